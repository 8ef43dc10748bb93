"""The pictures outside the levels: the table under every screen, splash, title, mode menu, help, level select."""

from material import (
    DOWN, FRAME, IVORY, MAPLE, RED, SHADOW, TRAY, WALNUT, cut, disc, gilt, gradient, inlay, letters,
    offset, path, rect, shadow, well, wood,
)
from forms import block, fitting, floor, hint_arrow, icon, knob, name_blocks, rims, sign, star, star_outline


# ---- every screen ----------------------------------------------------------

def lamplight(picture, lamp, dusk):
    """Light from the upper left over a whole screen; `lamp` is its strength, `dusk` the colour of its far end."""
    glow = picture.define("radialGradient", "lamplight", 'cx=".34" cy=".2" r="1"',
                          f'<stop offset="0" stop-color="#ffca80" stop-opacity="{lamp}"/>'
                          '<stop offset=".4" stop-color="#a8521c" stop-opacity=".06"/>'
                          f'<stop offset="1" stop-color="{dusk}" stop-opacity=".75"/>')
    picture.add(rect(0, 0, picture.width, picture.height).draw(glow))


def marquetry(picture):
    """Light wood let into the table: two thin lines along its edges and a compass rose."""
    for inset, width in ((30, 7), (46, 2.5)):
        line = rect(inset, inset, picture.width - 2 * inset, picture.height - 2 * inset, 40 - inset / 2)
        picture.add(line.draw("none", f'stroke="{MAPLE.base}" stroke-width="{width}" stroke-opacity=".5"'))
    for radius, width in ((420, 3), (396, 12)):
        ring = f'stroke="{MAPLE.base}" stroke-width="{width}" stroke-opacity=".2"'
        picture.add(disc(768, 1150, radius).draw("none", ring))
    for first, length in ((45, 396), (0, 640)):
        side = round(length * .16)
        for turn in range(first, 360, 90):
            picture.add(f'<g transform="translate(768 1150) rotate({turn})" fill-opacity=".18">'
                        f'<path d="M0 0L{-side} {-side}L0 {-length}Z" fill="{MAPLE.base}"/>'
                        f'<path d="M0 0L{side} {-side}L0 {-length}Z" fill="{SHADOW}"/></g>')


def table(picture):
    for i in range(4):
        wood(picture, rect(384 * i, 0, 384, 2048), WALNUT, "y", seed=20 + i, edge=5, cast=0,
             scale=2.2, strength=.7, straight=i != 2)
    marquetry(picture)
    lamplight(picture, .34, "#1f0801")


# ---- splash and title ------------------------------------------------------

def splash(picture):
    """A look into the tray from close above."""
    picture.add('<g transform="scale(1.5) translate(-512 -60)">')
    rims(picture)
    floor(picture, 288, 49, 5, 6)
    block(picture, 528, 49, 2, "y", seed=6)
    block(picture, 768, 49, 3, seed=4)
    block(picture, 1008, 289, 2, seed=9)
    name_blocks(picture, 528, 529, gap=30)
    block(picture, 768, 769, 3, "y", seed=8)
    block(picture, 288, 1009, 2, seed=12)
    block(picture, 1248, 1009, 2, "y", seed=13)
    picture.add("</g>")
    lamplight(picture, .14, "#5a2000")


def title(picture):
    picture.add('<g transform="translate(96 30)">')
    wood(picture, rect(0, 4, 956, 336, 30), FRAME, seed=6, cast=18, straight=True)
    open_end = picture.define("clipPath", "open-end", "", rect(0, 0, 956, 340).draw("#000"))
    picture.add(f'<g clip-path="{open_end}">')
    well(picture, rect(42, 46, 960, 252), edge=6)
    picture.add("</g>")
    fitting(picture, 908, 4, 48, 42)
    fitting(picture, 908, 298, 48, 42)
    name_blocks(picture, 50, 52, gap=44)
    picture.add("</g>")


def ribbon(picture):
    text = letters("200 levels", 210, 154, 58)
    for x, side in ((8, 1), (412, -1)):
        tail = path(f"M0 0H{92 * side}V78H0L{26 * side} 39Z", x, 118)
        picture.add(offset(tail, SHADOW, 3, 5, .5), tail.draw("#8c1a10"))
    band = rect(46, 94, 328, 82, 8)
    shadow(picture, band, 9)
    picture.add(band.draw(gradient(picture, "satin", ("#d8402a", "#ee6a49", "#c93420", "#a92416"), DOWN)),
                '<path d="M52 102H368M52 168H368" stroke="#ffd9a0" stroke-opacity=".75" stroke-width="2.5"'
                ' stroke-dasharray="9 6"/>',
                offset(text, SHADOW, 1, 3, .5), text.draw(IVORY))


def heading(picture, text, size):
    sign(picture, rect(10, 8, picture.width - 22, picture.height - 26, 26), text, size)


# ---- help ------------------------------------------------------------------

def help_scenes(picture):
    """Four scenes: a swipe is one step, free the red one quickly, the two modes, the hint."""
    wood(picture, rect(10, 4, 1418, 958, 40), WALNUT, seed=14, cast=14, scale=1.6, straight=True)
    for i, scene in enumerate((slide_scene, exit_scene, modes_scene, hint_scene)):
        picture.add(f'<g transform="translate({36 + i % 2 * 694} {30 + i // 2 * 462})">')
        well(picture, rect(0, 0, 672, 444, 26))
        scene(picture)
        picture.add("</g>")


def caption(picture, text, x=336, y=414):
    picture.add(letters(text, x, y, 50).draw(IVORY))


def hand(picture, x, y):
    """A pointing hand, its finger tip at (x, y)."""
    place = f'transform="translate({x} {y}) rotate(-22) scale(1.25)" fill="none" stroke-linecap="round"'
    for colour, more in (("#3a1c08", 12), (IVORY, 0)):
        picture.add(f'<g {place} stroke="{colour}">'
                    f'<path d="M0 10V70M21 46V80M39 50V82M55 56V84M-27 62L-8 88" stroke-width="{21 + more}"/>'
                    f'<path d="M12 84H44M20 100H40" stroke-width="{42 + more}"/></g>')
    picture.add(f'<path {place} d="M10 48V72M30 52V74M47 57V76" stroke="#b98d5a" stroke-width="3"/>')


def slide_scene(picture):
    """A block in a row of four cells, and the outline of where one swipe takes it."""
    picture.add('<g transform="translate(48 50) scale(.6)">')
    wood(picture, rect(-30, -30, 1020, 300, 20), FRAME, seed=6, cast=18, straight=True)
    floor(picture, 0, 0, 4, 1)
    picture.add(rect(247, 7, 465, 224, 24).draw("none", f'stroke="{IVORY}" stroke-width="9" stroke-dasharray="26 18"'))
    block(picture, 0, 0, 2, seed=3)
    picture.add("</g>")
    hint_arrow(picture, 406, 122, .62)
    hand(picture, 230, 140)
    caption(picture, "Slide blocks lengthwise:", y=358)
    caption(picture, "one swipe is one step")


def exit_scene(picture):
    picture.add('<g transform="translate(40 20) scale(.345)">')
    wood(picture, rect(0, 0, 1048, 806, 20), FRAME, seed=6, cast=18, straight=True)
    floor(picture, 44, 44, 4, 3)
    block(picture, 44, 44, 3, seed=4)
    block(picture, 44, 284, 2, "y", seed=6)
    block(picture, 284, 524, 3, seed=9)
    block(picture, 740, 284, 2, kind=RED, seed=5)
    picture.add("</g>")
    hint_arrow(picture, 546, 160, .8)
    for x, y in ((474, 76), (546, 54), (618, 76)):
        star(picture, x, y, 32)
    caption(picture, "Free the red one:", y=358)
    caption(picture, "be quick for more stars")


def modes_scene(picture):
    """Relax counts its moves up without an end (an 8 on its side), challenge counts them down to a red 0."""
    for y, name, counts, text in ((84, "cup", "1238", "Relax: moves count up"),
                                  (290, "flag", "3210", "Challenge: moves run out")):
        knob(picture, 90, y, 66, name)
        for i, count in enumerate(counts):
            last = count == "0"
            x = 238 + i * 118
            wood(picture, rect(x - 48, y - 48, 96, 92, 16), RED if last else MAPLE, seed=i + y, edge=8, cast=6)
            picture.add(f'<g transform="translate({x} {y}) rotate({90 if count == "8" else 0})">')
            (gilt if last else cut)(picture, letters(count, 0, 24, 72))
            picture.add("</g>")
        caption(picture, text, y=y + 110)


def hint_scene(picture):
    knob(picture, 336, 82, 62, "bulb")
    for x, opacity in ((88, 1), (340, .56)):
        picture.add(f'<g transform="translate({x} 166) scale(.52)" opacity="{opacity}">')
        block(picture, 0, 0, 2, seed=3)
        picture.add("</g>")
    hint_arrow(picture, 340, 228, .85)
    caption(picture, "Lost a challenge?", y=358)
    caption(picture, "Then a hint is offered")


# ---- level select ----------------------------------------------------------

def level_tray(picture):
    wood(picture, rect(12, 6, 276, 358, 30), WALNUT, "y", seed=7, edge=10, cast=12, scale=3, straight=True)


def open_level(picture):
    """The template of the level buttons: a block with the number, and hollows where the star badges will lie."""
    level_tray(picture)
    for x in (62, 150, 234):
        cut(picture, star_outline(x, 327, 28), (TRAY.edge, TRAY.light), WALNUT.lit, 1.5)
    wood(picture, rect(24, 18, 252, 256, 24), MAPLE, seed=11, edge=12, cast=6, scale=1.6)
    cut(picture, letters("@LEVEL@", 150, 190, 124))


def locked_level(picture):
    level_tray(picture)
    well(picture, rect(24, 18, 252, 256, 24))
    inlay(picture, icon("lock", 150, 146, 1.3))
