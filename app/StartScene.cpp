/*
 * Builds the title screen, from which one button leads to the choice of mode and the other to the
 * help. Both act only after their press animation has run.
 */
#include "app/StartScene.hpp"

#include "app/AdBridge.hpp"
#include "app/GameState.hpp"
#include "app/HelpScene.hpp"
#include "app/Interface.hpp"
#include "app/MenuScene.hpp"
#include "app/Progress.hpp"
#include "engine/scene/Application.hpp"

namespace gangway {

// These are the pictures that the constructor and its helpers put on the screen; one added there
// belongs here too.
std::vector<std::string> StartScene::pictures() {
    return {"Blankbg.png", "unlock.png", "pro.png", "play.png", "instruction.png"};
}

StartScene::StartScene() {
    loadAdmobJNI();
    // Refreshes the highest level only; the stars in the game state stay as they are.
    loadHighestLevel();
    addBackground(*this);
    addPicture(*this, "unlock.png", {768, 1848});
    addPicture(*this, "pro.png", {1186, 1648});
    addPlayButton();
    addInstructionButton();
}

void StartScene::addPlayButton() {
    engine::ImageButton& playItem = addLoneButton(*this, "play.png", {768, 1024});
    playItem.action = [&playItem] {
        game.chmod = Mode::relax;
        pressAndThen(playItem, 0.8F,
                     [] { engine::director().replaceScene(MenuScene::scene(), 0.5F); });
    };
}

void StartScene::addInstructionButton() {
    engine::ImageButton& instructionItem =
        addLoneButton(*this, "instruction.png", {768, 758.5185F});
    instructionItem.action = [&instructionItem] {
        // The advertisement is asked for after the animation, just before the help screen replaces
        // this one.
        pressAndThen(instructionItem, 0.8F, [] {
            showAdmobJNI();
            engine::director().replaceScene(HelpScene::scene(), 0.5F);
        });
    };
}

} // namespace gangway
