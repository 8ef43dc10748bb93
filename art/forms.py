"""The forms that several pictures share: icons, blocks, the tray, stars, buttons and signs."""

import math

from material import (
    DOWN, FRAME, IVORY, LAMP, MAPLE, RED, SHADOW, TRAY, WALNUT, brass, cut, disc, dish, gilt, gradient,
    grain, inlay, letters, number, offset, path, rect, rim, screw, stops, wood,
)

CELL = 240  # a block's width, and a cell of the board

ICONS = {
    "home": "M0-42L46 0H32V38H10V12H-10V38H-32V0H-46Z",
    "play": "M-24-36L38 0L-24 36Z",
    "left": "M16-36L24-28L-4 0L24 28L16 36L-22 0Z",
    "right": "M-16-36L-24-28L4 0L-24 28L-16 36L22 0Z",
    "forward": "M-40-11H2V-34L42 0L2 34V11H-40Z",
    "replay": "M38 10A39 39 0 1 1 13-37L9-25A26 26 0 1 0 25 7ZM10-50L42-32L14-12Z",
    "bulb": "M-14 20C-14 6-31 2-31-16A31 31 0 0 1 31-16C31 2 14 6 14 20ZM-13 30H13V36L6 42H-6L-13 36Z",
    "lock": "M-31-2H31V38H-31ZM-23-2V-18A23 23 0 0 1 23-18V-2H11V-18A11 11 0 0 0-11-18V-2Z",
    "cup": "M-36-8H20V18A22 22 0 0 1-2 40H-14A22 22 0 0 1-36 18ZM24-2H28A14 14 0 0 1 28 26H22V17H28A5 5 0 0 0 28 7H24Z"
           "M-24-17C-33-27-15-32-24-44C-10-34-27-28-17-17ZM-2-17C-11-27 7-32-2-44C12-34-5-28 5-17Z",
    "flag": "M-28-44H-19V44H-28ZM-14-42L38-22L-14-2Z",
    "question": "M-22-22A22 22 0 1 1 8-2C2 2 0 6 0 12H-10C-10 2-8-4 0-10A11 11 0 1 0-11-22ZM-11 24H2V37H-11Z",
}
KEY_SIGN = "M-92-15H22V-50L94 0L22 50V15H-92Z"
HINT_ARROW = "M-80-16H10V-46L80 0L10 46V16H-80Z"


def icon(name, x, y, scale=1):
    return path(ICONS[name], x, y, scale, rounding=6)


# ---- the toy ---------------------------------------------------------------

def block(picture, x, y, cells, along="x", kind=MAPLE, seed=1, sign=True):
    """A block whose first cell begins at (x, y). The key block is red and carries a brass arrow."""
    width, height = (cells * CELL, CELL) if along == "x" else (CELL, cells * CELL)
    body = rect(x + 7, y + 7, width - 15, height - 16, 24)
    wood(picture, body, kind, along, seed, cast=7)
    sheen = picture.define("radialGradient", "sheen", 'cx=".22" cy=".18" r=".75"', stops((kind.lit, .32), (kind.lit, 0)))
    picture.add(body.draw(sheen))
    if kind is RED and sign:
        inlay(picture, path(KEY_SIGN, x + width / 2, y + height / 2, rounding=10))


def name_blocks(picture, x, y, gap):
    """The game's name on two blocks in one row of the tray, the red one on its way out."""
    block(picture, x, y, 2, seed=3)
    cut(picture, letters("Gang", x + CELL, y + 165, 190))
    x += 2 * CELL + gap
    block(picture, x, y, 2, kind=RED, seed=5, sign=False)
    gilt(picture, letters("way", x + CELL, y + 165, 190))


def floor(picture, x, y, columns, rows):
    """The tray's floor, a shallow pit for every cell."""
    everything = rect(x, y, columns * CELL, rows * CELL)
    picture.add(everything.draw(TRAY.base))
    grain(picture, everything, TRAY, seed=31, scale=3.2, strength=.6, straight=True)
    for column in range(columns):
        for row in range(rows):
            pit = rect(x + column * CELL + 1, y + row * CELL + 1, CELL - 2, CELL - 2, 16)
            rim(picture, pit, 12, TRAY.edge, TRAY.lit, .3)


def daylight(picture, x, y):
    """Light that falls through the gap beside (x, y) onto the exit row of the floor."""
    reach = 1.2 * CELL
    fade = picture.define("linearGradient", "daylight",
                          f'gradientUnits="userSpaceOnUse" x1="{x + 48 - reach}" y1="0" x2="{x + 48}" y2="0"',
                          stops((LAMP, 0), (LAMP, .5)))
    picture.add(rect(x + 48 - reach, y, reach, CELL).draw(fade))


def rims(picture):
    """The frame around the board, whose first cell begins at (48, 49); the third row is open on the right."""
    picture.add(rect(1440, 500, 96, 300).draw(TRAY.base))
    daylight(picture, 1488, 529)
    for x, y, width, height, along, seed in ((0, 0, 48, 1528, "y", 3), (1488, 0, 48, 530, "y", 4),
                                             (1488, 769, 48, 759, "y", 5), (48, 0, 1440, 49, "x", 1),
                                             (48, 1488, 1440, 40, "x", 2)):
        wood(picture, rect(x, y, width, height, 5), FRAME, along, seed, edge=10, cast=7 if y > 1400 else 0, straight=True)
    for y in (482, 770):
        fitting(picture, 1488, y, 48, 48)


def fitting(picture, x, y, width, height):
    """Brass on the end of a rim, beside the way out."""
    brass(picture, rect(x, y, width, height, 7), edge=8, cast=5)
    screw(picture, x + width / 2, y + height / 2, 9)


def hint_arrow(picture, x, y, scale=1):
    """Ivory with a dark edge: it has to stand out on light blocks and on the dark floor."""
    picture.add(path(HINT_ARROW, x, y, scale, rounding=30).draw("#3a1c08"),
                path(HINT_ARROW, x, y, scale, rounding=12).draw(gradient(picture, "ivory", (IVORY, "#f3d9a8"), DOWN)))


# ---- stars -----------------------------------------------------------------

def star_tips(radius):
    return [(radius * (.5 if i % 2 else 1) * math.sin(i * math.pi / 5),
             -radius * (.5 if i % 2 else 1) * math.cos(i * math.pi / 5)) for i in range(10)]


def star_outline(x, y, radius):
    tips = "L".join(f"{tip_x:.1f} {tip_y:.1f}" for tip_x, tip_y in star_tips(radius))
    return path(f"M{tips}Z", x, y, rounding=round(radius * .16, 1))


def star(picture, x, y, radius, carved=False):
    """A star of ten facets, each as bright as it faces the light; carved, it is a hollow in the wood."""
    outline = star_outline(x, y, radius)
    if carved:
        picture.add(offset(outline, WALNUT.lit, 2, 3, .7), outline.draw(TRAY.edge))
        dark, bright = (0x1c, 0x0d, 0x05), (0x6b, 0x42, 0x24)
    else:
        picture.add(offset(outline, SHADOW, radius * .03, radius * .07, .55),
                    outline.draw(gradient(picture, "gold", ("#ffe27a", "#c9780c"))))
        dark, bright = (0xe0, 0x8a, 0x0c), (0xff, 0xef, 0x9a)
    picture.add(f'<g transform="translate({number(x)} {number(y)})">')
    tips = star_tips(radius)
    for (ax, ay), (bx, by) in zip(tips, tips[1:] + tips[:1]):
        outward_x, outward_y = by - ay, ax - bx
        facing = (-.55 * outward_x - .83 * outward_y) / math.hypot(outward_x, outward_y)
        share = (1 - facing if carved else 1 + facing) / 2
        colour = "#" + "".join(f"{round(low + (high - low) * share):02x}" for low, high in zip(dark, bright))
        picture.add(f'<path d="M0 0L{ax:.1f} {ay:.1f}L{bx:.1f} {by:.1f}Z"'
                    f' fill="{colour}" stroke="{colour}" stroke-width=".7"/>')
    picture.add("</g>")


# ---- buttons and signs -----------------------------------------------------

def knob(picture, x, y, radius, name, pressed=False):
    """A round brass button with an icon cut into its dish."""
    body = disc(x, y, radius - 8)
    brass(picture, body, edge=radius * .12, cast=3 if pressed else 12)
    dish(picture, disc(x, y, radius * .74), edge=radius * .07)
    cut(picture, icon(name, x, y, round(radius / 88, 2)))
    if pressed:
        picture.add(body.draw("#5a2c08", 'fill-opacity=".3"'))


def small_button(picture, name, width, height, edge=9, scale=.9):
    brass(picture, rect(6, 4, width - 14, height - 18, width * .3), edge=edge, cast=8)
    cut(picture, icon(name, width / 2 - 1, height / 2 - 5, scale))


def lettered_button(picture, name, text, size, note=""):
    """A brass plate over the whole picture, with an icon, a text and perhaps a line under it."""
    width, height = picture.width, picture.height
    middle, centre = height / 2 - 8, width / 2 + 65
    brass(picture, rect(10, 6, width - 20, height - 22, 46), edge=14, cast=12)
    dish(picture, rect(26, 22, width - 52, height - 54, 32))
    cut(picture, icon(name, 110, middle, 1.25))
    cut(picture, letters(text, centre, middle + size * (.1 if note else .35), size))
    if note:
        cut(picture, letters(note, centre, middle + 70, 46), depth=1.5)


def sign(picture, shape, text, size, kind=MAPLE, seed=4):
    """A wooden sign, screwed on at both ends."""
    x, y, width, height = shape.box
    middle = y + height / 2
    wood(picture, shape, kind, seed=seed, cast=14)
    screw(picture, x + 42, middle, 14, 25)
    screw(picture, x + width - 42, middle, 14, 70)
    (gilt if kind is RED else cut)(picture, letters(text, x + width / 2, middle + size * .35, size))
