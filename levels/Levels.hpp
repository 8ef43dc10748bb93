/*
 * Declares the twenty tables of ten level pointers from which levelData picks a level by its
 * number.
 */
#pragma once

#include "levels/LevelData.hpp"

#include <array>

// The levels, ten to a file.
namespace gangway {

using TenLevels = std::array<const LevelData*, 10>;

// A const object at namespace scope is private to its source file by default. extern, seen by the
// defining file through this header, lets Levels.cpp reach the table.
extern const TenLevels levels1to10;
extern const TenLevels levels11to20;
extern const TenLevels levels21to30;
extern const TenLevels levels31to40;
extern const TenLevels levels41to50;
extern const TenLevels levels51to60;
extern const TenLevels levels61to70;
extern const TenLevels levels71to80;
extern const TenLevels levels81to90;
extern const TenLevels levels91to100;
extern const TenLevels levels101to110;
extern const TenLevels levels111to120;
extern const TenLevels levels121to130;
extern const TenLevels levels131to140;
extern const TenLevels levels141to150;
extern const TenLevels levels151to160;
extern const TenLevels levels161to170;
extern const TenLevels levels171to180;
extern const TenLevels levels181to190;
extern const TenLevels levels191to200;

} // namespace gangway
