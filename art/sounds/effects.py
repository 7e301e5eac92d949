"""Effects, loops and weather: every row of the tables, drawn as often as it says."""

from dataclasses import dataclass

import numpy as np

import measure
import recipe
from filters import RATE, steady
from synth import Take, luck, mix

TABLES = 'rewards blasts guns screens yard people turrets zombies steps weather'.split()


@dataclass
class Kind:
    """A body that shares the recipes of the ordinary zombie."""
    ending: str = ''
    pitch: float = 1
    throat: float = 1
    pace: float = 1
    louder: float = 0


KINDS = [Kind(), Kind('_quick', 1.9, 1.25, .6), Kind('_huge', .6, .75, 1.5, 4)]


@dataclass
class Effect:
    """One row of a table for one kind of body, with the figures that its takes should have on average."""
    name: str
    recipe: str
    takes: int
    dry: bool
    loudness: float
    seconds: float
    loop: bool
    peak: float
    centre: float
    loud: float | None
    kind: Kind

    def file(self, take):
        name = f'{self.name}.{take}' if self.takes > 1 else self.name
        # OGG would break the seam of a short loop.
        return name + ('.wav' if self.loop and self.seconds <= 3 else '.ogg')


def load():
    """All effects in all tables."""
    return [effect for name in TABLES for row in recipe.table(name + '.txt') for effect in _effects(row)]


def _effects(row):
    bodies = KINDS if '/' in row['peak'] else KINDS[:1]
    for i, kind in enumerate(bodies):
        length, peak, hz, loud = (row[key].split('/')[i] for key in ('ms', 'peak', 'Hz', 'loud'))
        loop = length.startswith('loop')
        yield Effect(
            row['sound'] + kind.ending, row['recipe'], int(row['takes']), row['air'] == 'dry',
            float(row['LUFS']) + kind.louder, float(length[4:]) if loop else float(length) / 1000,
            loop, float(peak), float(hz), None if loud == '-' else float(loud), kind)


def draw(effect, number):
    """The samples of one take, ready to be written."""
    chance = luck(effect.name, number)
    stray = effect.takes > 1
    pitch = effect.kind.pitch * (1 + .04 * chance.uniform(-1, 1) * stray)
    loop = round(effect.seconds * RATE) if effect.loop else 0
    x = mix(effect.recipe, Take(chance, pitch, effect.kind.throat, effect.kind.pace, .015 * stray, loop))
    if not effect.dry:
        x = _in_the_yard(x, effect.loop)
    x = steady(x, 'hp', 30, endless=effect.loop)
    x = _rest_at_zero(x) if effect.loop else _cut(x)
    loudness = measure.whole(x) if effect.loop else measure.loudest(x)
    return x * 10 ** ((effect.loudness - loudness) / 20)


def _yard():
    """The yard's impulse response: short echoes from fence, shed and tarpaulin."""
    moment = np.arange(RATE * 350 // 1000)
    answer = luck('tarp').standard_normal(len(moment)) * 10 ** (-3 * moment / len(moment))
    answer = steady(steady(answer, 'lp', 3000), 'hp', 250)
    answer *= (.025 / (answer ** 2).sum()) ** .5
    return np.concatenate((np.zeros(RATE * 9 // 1000), answer))


YARD = _yard()


def _in_the_yard(x, endless):
    size = len(x) if endless else len(x) + len(YARD)
    air = np.zeros(size)
    np.add.at(air, np.arange(len(YARD)) % size, YARD)
    answer = np.fft.irfft(np.fft.rfft(x, size) * np.fft.rfft(air), size)
    answer[:len(x)] += x
    return answer


# OGG smears an attack over the 128 samples before it, so they must be there.
LEAD = 128


def _cut(x):
    """Ends where nothing louder than -60 dB follows."""
    end = np.flatnonzero(abs(x) > abs(x).max() / 1000)[-1] + 1
    fade = min(end, RATE * 8 // 1000)
    x = x[:end].copy()
    x[-fade:] *= np.linspace(1, 0, fade)
    return np.concatenate((np.zeros(LEAD), x))


def _rest_at_zero(loop):
    """Turns a loop so that it starts where the wave is almost at rest, or its first start would click."""
    still = np.maximum(abs(loop), abs(np.roll(loop, 1)))
    calm = np.flatnonzero(still < abs(loop).max() / 100)
    return np.roll(loop, -(calm[0] if len(calm) else still.argmin()))
