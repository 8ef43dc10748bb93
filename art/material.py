"""What the game's pictures are made of: one palette, one light, wood, brass and letters.

A Picture collects the parts of one SVG, a Shape is an outline without a look, and
wood(), brass(), cut() and inlay() give it one. Lengths are design units, y grows
downward, and the light comes from the upper left.
"""

import math
import random
from typing import NamedTuple


# ---- palette ---------------------------------------------------------------

class Wood(NamedTuple):
    light: str  # the face where the light falls
    base: str   # the face away from the light
    grain: str
    lit: str    # edges turned to the light
    edge: str   # edges turned away from it


MAPLE = Wood("#f9d9a0", "#de9f55", "#8f4f1b", "#fff3d0", "#7d4516")   # blocks and signs
RED = Wood("#ea5b3c", "#ad2415", "#5d0c08", "#ffc9a0", "#560b06")     # the key block
WALNUT = Wood("#8b5731", "#5d361c", "#2e170a", "#d9a069", "#200f06")  # the table and its panels
FRAME = Wood("#a4602f", "#6a3616", "#311507", "#f2bb80", "#220d04")   # the tray's rims
TRAY = Wood("#4d2d1a", "#3a2113", "#1a0b04", "#8a5c39", "#140903")    # its floor, and every hollow

BRASS = ("#fff0bd", "#eec76c", "#c99238", "#edc56a", "#a36a1d")
BRUSHED = ("#dcaa4c", "#f3d385", "#dfb050")  # the face of a brass button
GILT = ("#fff1bf", "#e6b04c")                # letters let into wood
ROUTED = ("#2b1204", "#6d3b18")              # letters cut into it
IVORY = "#fff6e0"
LAMP = "#ffb45a"
SHADOW = "#140802"

ACROSS, DOWN, SLANTED = (0, 0, 1, 0), (0, 0, 0, 1), (0, 0, .35, 1)


# ---- shapes and pictures ---------------------------------------------------

class Shape(NamedTuple):
    tag: str
    outline: str
    text: str = ""
    rounding: float = 0  # extra width all round, with rounded corners
    box: tuple = ()   # x, y, width and height of a rectangle or disc
    corner: float = 0

    def draw(self, colour, extra=""):
        stroke = f' stroke="{colour}" stroke-width="{self.rounding}" stroke-linejoin="round"' if self.rounding else ""
        head = f'<{self.tag} {self.outline} fill="{colour}"{stroke} {extra}'.rstrip()
        return f"{head}>{self.text}</{self.tag}>" if self.text else f"{head}/>"


def number(value):
    return f"{value:.1f}".removesuffix(".0")


def rect(x, y, width, height, corner=0):
    return Shape("rect", f'x="{number(x)}" y="{number(y)}" width="{number(width)}" height="{number(height)}"'
                         f' rx="{number(corner)}"', box=(x, y, width, height), corner=corner)


def disc(x, y, radius):
    return Shape("circle", f'cx="{number(x)}" cy="{number(y)}" r="{number(radius)}"',
                 box=(x - radius, y - radius, 2 * radius, 2 * radius))


def path(d, x=0, y=0, scale=1, rounding=0):
    """An outline drawn around (0, 0), placed at (x, y)."""
    return Shape("path", f'd="{d}" transform="translate({number(x)} {number(y)}) scale({scale})"', rounding=rounding)


def letters(text, x, y, size):
    """A line of text, centred at x, its baseline at y."""
    return Shape("text", f'x="{number(x)}" y="{number(y)}" font-size="{size}" text-anchor="middle"'
                         ' font-family="National Park, Liberation Sans" font-weight="900"', text)


class Picture:
    def __init__(self, width, height):
        self.width, self.height = width, height
        self.definitions = {}
        self.parts = []

    def add(self, *markup):
        self.parts.extend(markup)

    def define(self, tag, name, attributes, content):
        """Puts a gradient or clip path among the definitions, once; returns the reference to it."""
        key = (tag, name, attributes, content)
        if key not in self.definitions:
            self.definitions[key] = f"{name}-{1 + sum(other[1] == name for other in self.definitions)}"
        return f"url(#{self.definitions[key]})"

    def svg(self):
        definitions = [f'<{tag} id="{identifier}" {attributes}>{content}</{tag}>'
                       for (tag, _, attributes, content), identifier in self.definitions.items()]
        return "\n".join([f'<svg xmlns="http://www.w3.org/2000/svg" width="{self.width}" height="{self.height}">',
                          "<defs>", *definitions, "</defs>", *self.parts, "</svg>"]) + "\n"


def stops(*colours):
    """Gradient stops at equal distances; a colour is a text, or a text and its opacity."""
    colours = [colour if isinstance(colour, tuple) else (colour, 1) for colour in colours]
    return "".join(f'<stop offset="{number(100 * i / (len(colours) - 1))}%" stop-color="{colour}" stop-opacity="{opacity}"/>'
                   for i, (colour, opacity) in enumerate(colours))


def gradient(picture, name, colours, direction=SLANTED):
    """A linear gradient over the shape's own box."""
    x1, y1, x2, y2 = direction
    return picture.define("linearGradient", name, f'x1="{x1}" y1="{y1}" x2="{x2}" y2="{y2}"', stops(*colours))


# ---- light -----------------------------------------------------------------
# Soft edges are drawn as layers: a blur would cost ten times as much.

def grown(shape, margin):
    """The same rectangle or disc, larger by `margin` on every side."""
    x, y, width, height = shape.box
    if shape.tag == "circle":
        return disc(x + width / 2, y + height / 2, width / 2 + margin)
    return rect(x - margin, y - margin, width + 2 * margin, height + 2 * margin, max(0, shape.corner + margin))


def shadow(picture, shape, reach):
    """The shadow of a rectangle or disc on what lies under it."""
    layers = 5 + round(reach / 3)
    picture.add(f'<g transform="translate({number(reach * .25)} {number(reach * .5)})" fill-opacity="{1 / layers:.3f}">',
                *(grown(shape, reach * (i / (layers - 1) - .5)).draw(SHADOW) for i in range(layers)), "</g>")


def rim(picture, shape, width, upper, lower, strength=.85):
    """The rounded edge of a rectangle or disc: `upper` on its top and left, `lower` on its bottom and right."""
    turn = 28 if shape.tag == "circle" else 3  # a corner turns away from the light at once, a disc slowly
    light = picture.define("linearGradient", "rim", 'x1="0" y1="0" x2="1" y2="1"',
                           f'<stop offset="{50 - turn}%" stop-color="{upper}"/>'
                           f'<stop offset="{50 + turn}%" stop-color="{lower}"/>')
    steps = max(3, round(width / 2))
    step = width / steps
    picture.add(f'<g fill="none" stroke="{light}" stroke-width="{step + .4:.1f}">',
                *(grown(shape, -step * (i + .5)).draw("none", f'stroke-opacity="{strength * (1 - i / steps) ** 1.6:.2f}"')
                  for i in range(steps)), "</g>")


def offset(shape, colour, dx, dy, opacity):
    """The shape again, a little off its place: the lit or the dark side of its edge."""
    place = f'translate({number(dx)} {number(dy)})'
    return f'<g transform="{place}" fill-opacity="{opacity}" stroke-opacity="{opacity}">{shape.draw(colour)}</g>'


# ---- wood ------------------------------------------------------------------

def curve(points):
    """A smooth line close to the points, through the first and the last."""
    first, *rest = [(round(x), round(y, 1)) for x, y in points]
    line = f"M{first[0]} {number(first[1])}"
    for (ax, ay), (bx, by) in zip(rest, rest[1:]):
        line += f"Q{ax} {number(ay)} {number((ax + bx) / 2)} {number((ay + by) / 2)}"
    return line + f"L{rest[-1][0]} {number(rest[-1][1])}"


def rings(length, width, rnd, scale, straight):
    """The year rings on the face of a plank `length` long: a plank is cut at a small angle
    to the heart of its tree, so every ring is a long arch that closes where the saw left it.
    A straight one comes from beside the heart and shows only the sides of the arches."""
    heart = width * (rnd.choice((-.9, 1.9)) if straight else rnd.choice((rnd.uniform(.15, .4), rnd.uniform(.6, .85))))
    depth, rise = 14 * scale, .1
    phases = [rnd.uniform(0, 2 * math.pi) for _ in range(3)]

    def bend(x, y):
        x, y = x / scale, y / scale
        return scale * (y + 5 * math.sin(x / 150 + phases[0] + y / 170)
                        + 2.2 * math.sin(x / 61 + phases[1] + y / 90) + math.sin(x / 23 + phases[2]))

    lines = []
    radius = depth
    outermost = math.hypot(max(heart, width - heart), depth + rise * length) + 10 * scale
    while radius < outermost:
        radius += 9 * scale * rnd.uniform(.55, 1.45)
        tip = (radius - depth) / rise
        closed = tip < length
        steps = max(5, round(min(tip, length) / (45 * scale)))
        sides = []
        for side in (-1, 1):
            points = []
            for i in range(steps + 1):
                along = (i / steps) ** (2 if closed else 1)  # an arch needs more points near its tip
                x = (tip if closed else length) * (1 - along)
                y = heart + side * math.sqrt(max(0, radius ** 2 - (depth + rise * x) ** 2))
                points.append((x, bend(x, y)))
            sides.append(points)
        for line in [sides[0][::-1] + sides[1][1:]] if closed else sides:
            if any(-4 < y < width + 4 for _, y in line):
                lines.append(curve(line))
    return lines


def fibres(length, width, rnd, count):
    return "".join(f"M{rnd.randrange(-30, int(length))} {rnd.randrange(int(width))}h{rnd.randrange(20, 90)}"
                   for _ in range(int(count)))


def grain(picture, shape, kind, along="x", seed=1, scale=1, strength=1, straight=False):
    """The grain of a rectangular piece; `scale` grows with the distance from which it is seen."""
    x, y, width, height = shape.box
    length, across = (width, height) if along == "x" else (height, width)
    rnd = random.Random(seed)
    fine, middle, strong = [], [], []
    for line in rings(length, across, rnd, scale, straight):
        rnd.choice((fine, fine, middle, middle, strong)).append(line)

    def lines(drawn, width, opacity, colour=kind.grain):
        return (f'<path d="{"".join(drawn)}" stroke="{colour}" stroke-width="{number(width * scale)}"'
                f' stroke-opacity="{opacity * strength:.2f}"/>') if drawn else ""

    inside = picture.define("clipPath", "outline", "", shape.draw("#000"))
    turn = "1 0 0 1" if along == "x" else "0 1 1 0"
    picture.add(f'<g clip-path="{inside}"><g transform="matrix({turn} {number(x)} {number(y)})" fill="none">',
                lines(middle + strong, 11, .10), lines(strong, 6, .14),
                lines(fine, 1.4, .22), lines(middle, 1.8, .34), lines(strong, 2.6, .34))
    if scale <= 1.5:
        picture.add(lines(fibres(length, across, rnd, length * across / 4000), 1.2, .26),
                    lines(fibres(length, across, rnd, length * across / 6000), 1.4, .16, kind.lit))
    picture.add("</g></g>")


def wood(picture, shape, kind, along="x", seed=1, edge=14, cast=8, **look):
    """A piece of wood: the shadow that it casts, its face, the grain and its rounded edges."""
    if cast:
        shadow(picture, shape, cast)
    picture.add(shape.draw(gradient(picture, "face", (kind.light, kind.base))))
    grain(picture, shape, kind, along, seed, **look)
    rim(picture, shape, edge, kind.lit, kind.edge)


def well(picture, shape, edge=12):
    """A hollow in the wood from which labels, stars and buttons stand out."""
    picture.add(shape.draw(gradient(picture, "well", (TRAY.edge, TRAY.base, TRAY.light))))
    rim(picture, shape, edge, TRAY.edge, WALNUT.lit, .7)


# ---- brass, letters and signs ----------------------------------------------

def brass(picture, shape, edge=12, cast=10):
    shadow(picture, shape, cast)
    picture.add(shape.draw(gradient(picture, "brass", BRASS)))
    rim(picture, shape, edge, "#fffbe6", "#6b3f0c", .9)


def dish(picture, shape, edge=6):
    """The brushed face of a brass button, a little lower than its edge."""
    picture.add(shape.draw(gradient(picture, "brushed", BRUSHED)))
    rim(picture, shape, edge, "#7a4a12", "#fff4cc", .6)


def cut(picture, shape, colours=ROUTED, lip="#ffeec4", depth=3):
    """A shape cut into what lies under it: dark below its upper edge, light on its lower one."""
    picture.add(offset(shape, lip, depth * .6, depth, .8), shape.draw(gradient(picture, "cut", colours, DOWN)))


def inlay(picture, shape, colours=BRASS, direction=SLANTED):
    """Metal let into wood, flush with it."""
    picture.add(offset(shape, SHADOW, -1.5, -2, .55), offset(shape, IVORY, 1.5, 2, .4),
                shape.draw(gradient(picture, "metal", colours, direction)))


def gilt(picture, shape):
    inlay(picture, shape, GILT, DOWN)


def screw(picture, x, y, radius=13, turn=30):
    brass(picture, disc(x, y, radius), 4, 5)
    picture.add(f'<path d="M{-radius * .62:.1f} 0H{radius * .62:.1f}" transform="translate({x} {y}) rotate({turn})"'
                f' stroke="{ROUTED[0]}" stroke-width="{radius * .24:.1f}" opacity=".7"/>')
