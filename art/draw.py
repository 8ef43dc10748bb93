#!/usr/bin/env python3
"""Draws the game's pictures: `python3 -B draw.py FOLDER` writes one SVG for each into the folder.

Each is to be rendered at its own size (rsvg-convert -o NAME.png NAME.svg), with the
font National Park (Debian: fonts-national-park) installed. level.svg is the template
of the 200 level buttons: @LEVEL@ in it stands for the number.
"""

import pathlib
import sys

from material import MAPLE, Picture, RED
from forms import block, hint_arrow, knob, lettered_button, rims, small_button, star
from levels import app_icon, board, end_panel, locked_button, toolbar
from menus import heading, help_scenes, locked_level, open_level, ribbon, splash, table, title

PICTURES = {
    # every screen
    "Blankbg": (1536, 2048, table),
    "icon": (256, 256, app_icon),

    # splash and title
    "splash": (1536, 2048, splash),
    "unlock": (1300, 380, title),
    "pro": (420, 210, ribbon),
    "play": (620, 230, lambda picture: lettered_button(picture, "play", "Play", 130)),
    "instruction": (620, 230, lambda picture: lettered_button(picture, "question", "How to play", 76)),

    # mode menu
    "selectmode": (1100, 200, lambda picture: heading(picture, "Choose a mode", 110)),
    "relax": (700, 250, lambda picture: lettered_button(picture, "cup", "Relax", 110, "no limit on moves")),
    "challenge": (700, 250, lambda picture: lettered_button(picture, "flag", "Challenge", 100, "every move counts")),

    # help
    "instructiontext": (1100, 190, lambda picture: heading(picture, "How to play", 110)),
    "detailinst": (1440, 980, help_scenes),

    # level select
    "select": (760, 190, lambda picture: heading(picture, "Choose a level", 84)),
    "homelevel": (200, 200, lambda picture: knob(picture, 100, 96, 96, "home")),
    "previous": (120, 270, lambda picture: small_button(picture, "left", 120, 270, 12, 1.1)),
    "next": (120, 270, lambda picture: small_button(picture, "right", 120, 270, 12, 1.1)),
    "level": (300, 380, open_level),
    "0": (300, 380, locked_level),
    "star80": (80, 80, lambda picture: star(picture, 40, 42, 33)),

    # a level
    "pannel": (1536, 274, toolbar),
    "home": (190, 190, lambda picture: knob(picture, 95, 91, 91, "home")),
    "refresh": (190, 190, lambda picture: knob(picture, 95, 91, 91, "replay")),
    "left": (110, 130, lambda picture: small_button(picture, "left", 110, 130)),
    "right": (110, 130, lambda picture: small_button(picture, "right", 110, 130)),
    "previous_lock": (110, 130, locked_button),
    "next_lock": (110, 130, locked_button),
    "frame1": (1536, 1536, rims),
    "board": (1440, 1440, board),
    "blocks_480_240": (480, 240, lambda picture: block(picture, 0, 0, 2, seed=3)),
    "blocks_720_240": (720, 240, lambda picture: block(picture, 0, 0, 3, seed=4)),
    "blocks_240_480": (240, 480, lambda picture: block(picture, 0, 0, 2, "y", seed=6)),
    "blocks_240_720": (240, 720, lambda picture: block(picture, 0, 0, 3, "y", seed=8)),
    "release_480_240": (480, 240, lambda picture: block(picture, 0, 0, 2, kind=RED, seed=5)),
    "arrow": (200, 130, lambda picture: hint_arrow(picture, 100, 65)),

    # its end
    "complete": (1340, 1260, lambda picture: end_panel(picture, "Level complete", RED)),
    "fail": (1340, 1260, lambda picture: end_panel(picture, "Out of moves", MAPLE)),
    "star": (230, 230, lambda picture: star(picture, 115, 119, 96)),
    "star_gray": (230, 230, lambda picture: star(picture, 115, 119, 96, carved=True)),
    "homebutton": (240, 240, lambda picture: knob(picture, 120, 114, 116, "home")),
    "replay": (240, 240, lambda picture: knob(picture, 120, 114, 116, "replay")),
    "nextLevel": (240, 240, lambda picture: knob(picture, 120, 114, 116, "forward")),
    "hint": (240, 240, lambda picture: knob(picture, 120, 114, 116, "bulb")),
    "hint_hover": (240, 240, lambda picture: knob(picture, 120, 114, 116, "bulb", pressed=True)),
}


def main():
    folder = pathlib.Path(sys.argv[1])
    folder.mkdir(parents=True, exist_ok=True)
    for name, (width, height, draw) in PICTURES.items():
        picture = Picture(width, height)
        draw(picture)
        (folder / f"{name}.svg").write_text(picture.svg())


if __name__ == "__main__":
    main()
