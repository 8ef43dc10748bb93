"""The pictures of a level: its toolbar, the board, the panels at its end, and the icon."""

import math

from material import ACROSS, DOWN, FRAME, LAMP, RED, SHADOW, WALNUT, gradient, inlay, rect, stops, well, wood
from forms import block, daylight, floor, icon, sign


def toolbar(picture):
    wood(picture, rect(0, 0, 1536, 274), WALNUT, seed=9, cast=0, scale=1.6, straight=True)
    well(picture, rect(335, 12, 844, 76, 28))    # time and moves
    well(picture, rect(364, 114, 804, 148, 40))  # the level's number, a button on either side


def locked_button(picture):
    wood(picture, rect(6, 4, 96, 112, 33), WALNUT, seed=3, edge=9, cast=8)
    inlay(picture, icon("lock", 54, 60, .7))


def board(picture):
    """The floor with the sign of the way out, in the shadow of the upper and left rims."""
    floor(picture, 0, 0, 6, 6)
    daylight(picture, 1440, 480)
    for x in (1274, 1326, 1378):
        inlay(picture, icon("right", x, 600))
    picture.add(rect(0, 0, 1440, 46).draw(gradient(picture, "under-rim", ((SHADOW, .75), (SHADOW, 0)), DOWN)),
                rect(0, 0, 36, 1440).draw(gradient(picture, "under-rim", ((SHADOW, .75), (SHADOW, 0)), ACROSS)))


def sunburst(picture, x, y, reach, rays):
    """Light behind the stars."""
    fade = picture.define("radialGradient", "rays", f'gradientUnits="userSpaceOnUse" cx="{x}" cy="{y}" r="{reach}"',
                          stops((LAMP, .42), (LAMP, 0)))
    ends = [(x + reach * math.cos(i * math.pi / rays), y + reach * math.sin(i * math.pi / rays)) for i in range(2 * rays)]
    beams = "".join(f"M{x} {y}L{ax:.0f} {ay:.0f}L{bx:.0f} {by:.0f}Z" for (ax, ay), (bx, by) in zip(ends[::2], ends[1::2]))
    inside = picture.define("clipPath", "inside", "", rect(84, 134, 1172, 1022, 24).draw("#000"))
    picture.add(f'<g clip-path="{inside}" fill="{fade}"><path d="{beams}"/>'
                f'<circle cx="{x}" cy="{y}" r="{reach}" opacity=".6"/></g>')


def end_panel(picture, text, kind):
    wood(picture, rect(20, 70, 1300, 1150, 60), FRAME, seed=12, edge=20, cast=30, scale=1.6, straight=True)
    well(picture, rect(70, 120, 1200, 1050, 36), edge=16)
    if kind is RED:
        sunburst(picture, 688, 400, 560, 12)
    sign(picture, rect(190, 10, 960, 150, 30), text, 106, kind, seed=5)


def app_icon(picture):
    wood(picture, rect(6, 4, 242, 240, 52), FRAME, seed=6, edge=12, straight=True)
    well(picture, rect(28, 26, 198, 196, 22))
    picture.add('<g transform="translate(31 28) scale(.27)">')
    block(picture, 0, 0, 3, seed=4)
    block(picture, 340, 240, 2, kind=RED, seed=5)
    block(picture, 0, 240, 2, "y", seed=3)
    block(picture, 240, 480, 2, seed=9)
    picture.add("</g>")
