"""Turns recipes into samples. README.md explains the notation."""

from dataclasses import dataclass
from zlib import crc32

import numpy as np

import recipe
from filters import RATE, gliding, steady

VOWELS = {'a': (750, 1150, 2500), 'e': (480, 1800, 2500), 'o': (450, 850, 2400), 'u': (320, 700, 2250)}
INSTRUMENTS = recipe.instruments()


@dataclass
class Take:
    """One take of a sound: its random numbers, and how it differs from the recipe."""
    luck: np.random.Generator
    pitch: float = 1
    throat: float = 1
    pace: float = 1
    detune: float = 0
    loop: int = 0

    def samples(self, milliseconds):
        return round(milliseconds * self.pace * RATE / 1000)


def luck(name, number=0):
    return np.random.default_rng(crc32(name.encode()) + number)


def peak_one(x):
    return x / max(np.abs(x).max(), 1e-12)


def add(whole, part, start, endless=False):
    """Adds `part` from `start` on. What runs over the end of an endless whole goes on at its start."""
    if endless:
        np.add.at(whole, (start + np.arange(len(part))) % len(whole), part)
    else:
        whole[start:start + len(part)] += part[:max(0, len(whole) - start)]


def wander(rate, count, take, endless):
    """A smooth random path between 0 and 1 that chooses a new aim `rate` times a second."""
    aims = max(1, round(rate * count / RATE)) if endless else int(rate * count / RATE) + 3
    heights = take.luck.random(aims)
    place = np.arange(count) * (aims / count if endless else rate / RATE)
    place += 0 if endless else take.luck.random()
    index = place.astype(int)
    blend = (1 - np.cos(np.pi * (place - index))) / 2
    return heights[index % aims] * (1 - blend) + heights[(index + 1) % aims] * blend


def cycles(frequency, take, endless):
    """How many cycles have gone by at each sample. An endless tone is under way already, and ends on a whole one."""
    passed = np.cumsum(frequency) / RATE
    if endless:
        passed *= max(1, round(passed[-1])) / passed[-1]
    return np.concatenate(([0], passed[:-1])) + (take.luck.random() if endless else 0)


# Sources. Each gets its own text, the layer, how many samples to give, and whether they form a loop.

def _frequency(text, layer, count, take, endless):
    rate, cents = layer.sway
    moment = np.arange(count) / RATE
    return (recipe.glide(text, count, RATE, take.pace) * take.pitch
            * 2 ** (cents / 1200 * np.sin(2 * np.pi * rate * moment)))


def sin(text, layer, count, take, endless):
    return np.sin(2 * np.pi * cycles(_frequency(text, layer, count, take, endless), take, endless))


def saw(text, layer, count, take, endless):
    """All harmonics below the limit of hearing, each from the two before it."""
    frequency = _frequency(text, layer, count, take, endless)
    angle = 2 * np.pi * cycles(frequency, take, endless)
    step, before, now, x = 2 * np.cos(angle), np.zeros(count), np.sin(angle), np.zeros(count)
    for harmonic in range(1, int(20000 / frequency.min()) + 1):
        x -= np.where(frequency * harmonic < 20000, now / harmonic, 0)
        before, now = now, step * now - before
    return x


def noise(text, layer, count, take, endless):
    return take.luck.standard_normal(count)


def ring(text, layer, count, take, endless):
    """A struck thing: the higher a part, the weaker it is and the sooner gone."""
    x, moment = np.zeros(count), np.arange(count) / RATE
    parts = [float(part) for part in text.split(',')]
    for part in parts:
        share = (parts[0] / part) ** .5
        own = part * take.pitch * (1 + take.detune * take.luck.uniform(-1, 1))
        life = (layer.fall or 100) * take.pace / 1000 * share
        x += share * np.sin(2 * np.pi * own * moment) * 10 ** (-3 * moment / life)
    return x


def grain(text, layer, count, take, endless):
    """`35:1200-5000/6`: 35 pings between these pitches, each gone in 6 ms."""
    number, spread = text.split(':')
    spread, life = spread.split('/')
    low, high = np.log2([float(end) for end in spread.split('-')])
    moment = np.arange(take.samples(float(life))) / RATE
    fade = 10 ** (-3 * np.arange(len(moment)) / len(moment))
    x = np.zeros(count)
    for _ in range(int(number)):
        pitch = take.pitch * 2 ** take.luck.uniform(low, high)
        ping = take.luck.uniform(.3, 1) * np.sin(2 * np.pi * pitch * moment) * fade
        add(x, ping, take.luck.integers(count), endless)
    return x


def voice(text, layer, count, take, endless):
    """A throat: hoarse pulses and breath through the three formants that make a vowel."""
    tones, vowels = text.split(':')
    strain = 1 + .025 * (2 * wander(12, count, take, endless) - 1) + .015 * (2 * wander(90, count, take, endless) - 1)
    passed = cycles(_frequency(tones, layer, count, take, endless) * strain, take, endless)
    pulse = np.sin(np.pi * np.minimum(passed % 1 / .6, 1)) ** 2
    pulse *= np.where(passed % 2 >= 1, 1 - .45 * wander(9, count, take, endless), 1)
    throat = peak_one(np.diff(pulse, prepend=0)) + .12 * take.luck.standard_normal(count)
    x = np.zeros(count)
    for hollow, (q, strength) in enumerate([(5, 1), (8, .6), (9, .3)]):
        path = '>'.join(str(VOWELS[vowel][hollow] * take.throat) for vowel in vowels.split('>'))
        x += strength * gliding(throat, 'bp', recipe.glide(path, count, RATE), q)
    return x


SOURCES = dict(sin=sin, saw=saw, noise=noise, ring=ring, grain=grain, voice=voice)


def _played(layer, take):
    """Notes of an instrument, one after the other, each held for nine tenths of its time."""
    notes, gap = layer.detail.split('/')
    notes = notes.split(',')
    sounds = [play(layer.source, recipe.pitch(note) * take.pitch, float(gap) * .9, take.luck) for note in notes]
    starts = [take.samples(float(gap) * i) for i in range(len(notes))]
    x = np.zeros(max(start + len(sound) for start, sound in zip(starts, sounds)))
    for start, sound in zip(starts, sounds):
        add(x, sound, start)
    return x


def play(instrument, frequency, held, chance):
    """One note, at peak 1."""
    text = recipe.for_note(INSTRUMENTS[instrument], frequency, held)
    return peak_one(mix(text, Take(chance)))


def _strike(layer, take):
    """The layer once, at its level."""
    endless = bool(take.loop) and layer.fall is None
    if layer.source in SOURCES:
        rise, hold = take.samples(layer.rise), take.samples(layer.hold)
        fall = take.samples(layer.fall or 100)
        count = take.loop if endless else rise + hold + fall
        x = SOURCES[layer.source](layer.detail, layer, count, take, endless)
    else:
        x = _played(layer, take)
        rise = hold = fall = 0
        count = len(x)

    for kind, path, q in layer.filters:
        frequencies = recipe.glide(path, count, RATE) * take.pitch
        moving = '>' in path
        x = gliding(x, kind, frequencies, q) if moving else steady(x, kind, frequencies[0], q, endless)

    if not endless and rise:
        x[:rise] *= np.arange(rise) / rise
        if layer.source != 'ring':
            x[rise + hold:] *= 10 ** (-3 * np.arange(fall) / fall)

    for kind, rate, depth in layer.wobbles:
        whole = round(rate * count / RATE) * RATE / count if endless else rate
        soft = (wander(rate, count, take, endless) if kind == 'rnd'
                else (1 - np.cos(2 * np.pi * whole * np.arange(count) / RATE)) / 2)
        x *= 1 - depth * soft

    if layer.source in SOURCES:
        x = peak_one(x)
    if layer.drive:
        x = peak_one(np.tanh(x * 10 ** (layer.drive / 20)))
    return x * 10 ** (layer.level / 20)


def mix(text, take):
    """All layers of a recipe, without the yard's echo."""
    hits = []
    for layer in recipe.layers(text):
        starts = [layer.start]
        for times, gap in layer.repeats:
            starts = [start + gap * i for i in range(times) for start in starts]
        hits += [(take.samples(start), _strike(layer, take)) for start in starts]
    x = np.zeros(take.loop or max(start + len(hit) for start, hit in hits))
    for start, hit in hits:
        add(x, hit, start, take.loop > 0)
    return x
