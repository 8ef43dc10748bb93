"""The ways through the game's screens, and through level 1."""

import time
from typing import NamedTuple

CELL = 240
UP, DOWN, LEFT, RIGHT = (0, 1), (0, -1), (-1, 0), (1, 0)

SPLASH = ("splash.png", (768, 1024))
PLAY = ("play.png", (768, 1024))
RELAX = ("relax.png", (772, 1030))
CHALLENGE = ("challenge.png", (772, 750))
PAGE_ARROW = ("next.png", (1382, 1024))
FIRST_LEVEL, SECOND_LEVEL = (384, 1502), (768, 1502)
WIN_PANEL = ("nextLevel.png", (1086, 618))
PANEL_STARS = ((536, 1148), (786, 1348), (1036, 1148))


class Step(NamedTuple):
    picture: str
    start: tuple
    heading: tuple

    def ahead(self, distance):
        return tuple(start + distance * way for start, way in zip(self.start, self.heading))

    def drag(self, desktop):
        """Takes the block by the cell that it leaves, so that doing it twice moves it once."""
        desktop.drag(self.ahead(-.8 * CELL), self.ahead(.2 * CELL))

    def outcome(self):
        return self.picture, self.ahead(CELL)


def slide(picture, start, heading, cells):
    first = Step(picture, start, heading)
    return [first._replace(start=first.ahead(CELL * cell)) for cell in range(cells)]


SOLUTION = [
    *slide("blocks_240_720.png", (888, 878), UP, 2),
    *slide("blocks_480_240.png", (1248, 878), LEFT, 3),
    *slide("blocks_240_720.png", (888, 1358), DOWN, 3),
    *slide("blocks_240_720.png", (1368, 1358), DOWN, 3),
    *slide("release_480_240.png", (528, 1118), RIGHT, 3),
]
BOARD = (SOLUTION[0].picture, SOLUTION[0].start)


def insist(desktop, sight, gesture, outcome):
    """Makes the first gesture on a screen. The end of a fade can't be seen and takes no touch, so the
    gesture is repeated now and then while the screen stays as it was."""
    desktop.wait_to_see(*sight)
    next_try = 0

    def has_worked():
        nonlocal next_try
        if time.monotonic() > next_try and desktop.sees(*sight):
            gesture()
            next_try = time.monotonic() + 1
        return desktop.sees(*outcome)

    desktop.wait_until(has_worked, f"{outcome[0]} isn't seen at {outcome[1]}")


def press(desktop, button, outcome):
    insist(desktop, button, lambda: desktop.click(button[1]), outcome)


def take_first(desktop, step):
    insist(desktop, (step.picture, step.start), lambda: step.drag(desktop), step.outcome())


def take(desktop, step):
    step.drag(desktop)
    desktop.wait_to_see(*step.outcome())
