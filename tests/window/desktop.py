"""A display and a home for the real program, and the eyes, ears and hand of somebody who uses it.

Places are centres in design units, y upward. What a picture looks like and how a sound sounds is
taken from the art of the build that is played, so the art is free to change.
"""

import contextlib
import functools
import os
import pathlib
import signal
import subprocess
import tempfile
import time

import numpy
from PIL import Image, ImageGrab
from Xlib import X, display, protocol

ROOT = pathlib.Path(__file__).resolve().parents[2]
ASSETS = ROOT / "build/play/assets"
DESIGN_WIDTH, DESIGN_HEIGHT = 1536, 2048
PATIENCE = 60  # seconds after which what hasn't happened never will


class Failure(Exception):
    pass


@contextlib.contextmanager
def running(command, **options):
    """A process that ends with the block, and with this program however that ends."""
    process = subprocess.Popen(["setpriv", "--pdeathsig", "TERM", *command], start_new_session=True, **options)
    try:
        yield process
    finally:
        for request in (signal.SIGTERM, signal.SIGKILL):
            with contextlib.suppress(ProcessLookupError, subprocess.TimeoutExpired):
                os.killpg(process.pid, request)
                process.wait(5)


class Desktop(contextlib.ExitStack):
    """An upright display, which the game fills as it would a phone's."""

    def __init__(self, width, height):
        super().__init__()
        self.size = (width, height)
        self.home = pathlib.Path(self.enter_context(tempfile.TemporaryDirectory()))
        server = self.enter_context(running(
            ["Xvfb", "-displayfd", "1", "-screen", "0", f"{width}x{height}x24", "-noreset", "-nolisten", "tcp"],
            stdout=subprocess.PIPE, text=True))
        self.name = ":" + server.stdout.readline().strip()
        self.connection = self.enter_context(contextlib.closing(display.Display(self.name)))
        self.recording = self.home / "sound.raw"
        self.environment = {
            "PATH": os.environ["PATH"], "HOME": str(self.home), "DISPLAY": self.name,
            "SDL_AUDIODRIVER": "disk", "SDL_DISKAUDIOFILE": str(self.recording),
            "DBUS_SESSION_BUS_ADDRESS": "disabled:",  # or one is started, and stays
        }
        self.game = None

    # ---- the program and its window ----

    def play(self, command=(ROOT / "play",), **options):
        self.game = self.enter_context(running(command, env=self.environment, **options))
        self.wait_until(self.window, "no window opens", patience=20 * PATIENCE)  # it may have to be built

    def window(self):
        windows = self.connection.screen().root.query_tree().children
        return windows[0] if windows else None

    def hide(self):
        self.xdotool("windowunmap", "--sync", self.window().id)

    def show(self):
        self.xdotool("windowmap", "--sync", self.window().id)

    def close_window(self):
        """Sends what a window manager sends for the close button."""
        window, atom = self.window(), self.connection.intern_atom
        window.send_event(protocol.event.ClientMessage(
            window=window, client_type=atom("WM_PROTOCOLS"),
            data=(32, [atom("WM_DELETE_WINDOW"), X.CurrentTime, 0, 0, 0])))
        self.connection.flush()
        self.wait_until(lambda: self.game.poll() is not None, "the program goes on")
        if self.game.returncode != 0:
            raise Failure(f"the program ended with {self.game.returncode}")

    def stored(self, key):
        file = self.home / ".local/share/Gangway/settings"
        lines = file.read_text().splitlines() if file.exists() else []
        return next((int(line.split()[1]) for line in lines if line.split()[0] == key), 0)

    def wait_until(self, condition, complaint, patience=PATIENCE):
        end = time.monotonic() + patience
        while True:
            has_ended = self.game.poll() is not None
            if condition():
                return
            if has_ended:
                raise Failure(f"{complaint}: the program ended with {self.game.returncode}")
            if time.monotonic() > end:
                raise Failure(complaint)
            time.sleep(.02)

    # ---- the hand ----

    def xdotool(self, *words):
        subprocess.run(["xdotool", *map(str, words)], env=self.environment, check=True, timeout=PATIENCE)

    def pixel(self, x, y):
        return round(x * self.size[0] / DESIGN_WIDTH), round((DESIGN_HEIGHT - y) * self.size[1] / DESIGN_HEIGHT)

    def click(self, place):
        self.drag(place, place)

    def drag(self, start, end):
        self.xdotool("mousemove", *self.pixel(*start), "mousedown", 1, "mousemove", *self.pixel(*end), "mouseup", 1)

    # ---- the eyes ----

    def picture(self):
        return ImageGrab.grab(xdisplay=self.name)

    def sees(self, name, place, widened=1):
        """Whether that part of the screen has the colours of a picture, seen through half-closed eyes."""
        (width, height), expected = coarse(name)
        x, y = place
        width *= widened
        part = self.picture().crop((*self.pixel(x - width / 2, y + height / 2),
                                    *self.pixel(x + width / 2, y - height / 2)))
        seen = numpy.array(part.resize(expected.shape[1::-1], Image.Resampling.BOX), int)
        is_opaque = expected[..., 3] == 255
        is_alike = abs(seen - expected[..., :3]).max(axis=2) < 30
        return is_alike[is_opaque].mean() > .9

    def wait_to_see(self, name, place):
        self.wait_until(lambda: self.sees(name, place), f"{name} isn't seen at {place}")

    # ---- the ears ----

    def sound(self):
        """All that has been played since the start, on one channel."""
        samples = numpy.fromfile(self.recording, numpy.int16) if self.recording.exists() else numpy.zeros(0)
        return samples[::2].astype(float)

    def wait_to_hear(self, name, since):
        self.wait_until(lambda: likeness(self.sound()[since:], samples_of(name)) > .7, f"{name} isn't heard")


@functools.cache
def coarse(name):
    """The size of a picture, and the mean colours of its patches."""
    picture = Image.open(ASSETS / name).convert("RGBA")
    patches = (picture.width // 12, picture.height // 12)
    return picture.size, numpy.array(picture.resize(patches, Image.Resampling.BOX), int)


@functools.cache
def samples_of(name):
    """Without the hush around it, of which every decoder keeps another length."""
    raw = subprocess.check_output(["sox", ASSETS / name, "-t", "s16", "-r", "48000", "-c", "1", "-"])
    samples = numpy.frombuffer(raw, numpy.int16).astype(float)
    audible = numpy.flatnonzero(abs(samples) > abs(samples).max() / 100)
    return samples[audible[0]:audible[-1]]


def likeness(recording, sound):
    """The correlation of a sound with the stretch of a recording that is most like it: 1 for the same."""
    if len(recording) <= len(sound):
        return 0
    length = 1 << len(recording).bit_length()
    products = numpy.fft.irfft(numpy.fft.rfft(recording, length) * numpy.fft.rfft(sound, length).conj())
    energy = numpy.cumsum(numpy.append(0, recording ** 2))
    stretches = energy[len(sound):] - energy[:-len(sound)]
    return (products[:len(stretches)] / numpy.sqrt((stretches + 1) * (sound @ sound))).max()
