"""Plays the tunes of recipes/tunes.txt."""

from dataclasses import dataclass, field

import numpy as np

import measure
import recipe
from filters import RATE, steady
from synth import add, luck, play

MAJOR, MINOR = (0, 2, 4, 5, 7, 9, 11), (0, 2, 3, 5, 7, 8, 10)
PLACES = dict(chords=-.35, arp=.35, lead=.12)


@dataclass
class Track:
    stem: str
    instrument: str
    lowest: int | None
    digits: str
    loudness: float
    passes: str
    grids: list


@dataclass
class Tune:
    name: str
    beats: float
    key: str
    loudness: float
    figures: list = field(default_factory=list)
    chords: list = field(default_factory=list)
    tracks: list = field(default_factory=list)

    @property
    def file(self):
        return f'{self.name}.ogg'

    @property
    def bar(self):
        return 4 * 60 / self.beats

    @property
    def passes(self):
        return max(int(number) for track in self.tracks for number in track.passes)

    @property
    def seconds(self):
        return self.bar * len(self.chords) * self.passes


def load():
    tunes = []
    for line in (recipe.FOLDER / 'tunes.txt').read_text().splitlines():
        match [] if line.startswith('#') else line.split():
            case ['tune', name, beats, key, loudness]:
                tunes.append(Tune(name, float(beats), key, float(loudness)))
            case ['figures', *figures]:
                tunes[-1].figures = [float(figure) for figure in figures]
            case ['chords', *chords] if not tunes[-1].chords:
                tunes[-1].chords = chords
            case []:
                pass
            case [stem, player, digits, loudness, passes, *grids]:
                instrument, _, lowest = player.partition('@')
                tunes[-1].tracks.append(
                    Track(stem, instrument, _key(lowest) if lowest else None, digits, float(loudness), passes, grids))
    return tunes


def draw(tune):
    """The whole tune in stereo, its end running into its start."""
    stereo = np.zeros((round(tune.seconds * RATE), 2))
    for track in tune.tracks:
        x = _perform(track, tune, luck(f'{tune.name} {track.stem} {track.instrument}'))
        share = len(track.passes) / tune.passes
        x *= 10 ** ((track.loudness - measure.whole(x)) / 20) * share ** .5
        angle = (1 + PLACES.get(track.stem, 0)) * np.pi / 4
        stereo += np.outer(x, (np.cos(angle), np.sin(angle)))
    stereo = _in_a_room(stereo)
    return stereo * 10 ** ((tune.loudness - measure.whole(stereo)) / 20)


def _perform(track, tune, chance):
    x = np.zeros(round(tune.seconds * RATE))
    for bar in range(len(tune.chords) * tune.passes):
        if str(bar // len(tune.chords) + 1) not in track.passes:
            continue
        grid = track.grids[bar % len(tune.chords) % len(track.grids)]
        step = tune.bar / len(grid)
        for place, sign in enumerate(grid):
            if sign in '.-':
                continue
            held = 1 + len(grid[place + 1:]) - len(grid[place + 1:].lstrip('-'))
            late = .12 * step if len(grid) == 16 and place % 2 else 0
            for strum, key in enumerate(_keys(sign, track, tune, tune.chords[bar % len(tune.chords)])):
                start = bar * tune.bar + place * step + late + strum * .012 + chance.uniform(0, .007)
                strength = 10 ** ((3 * (sign == 'X') + chance.uniform(-1, 1)) / 20)
                note = play(track.instrument, _frequency(key), held * step * 900, chance)
                add(x, strength * note, round(start * RATE), True)
    return x


def _keys(sign, track, tune, chord):
    """Which keys of a piano a sign of the grid means, C4 being 60."""
    if track.digits == 'drum':
        return [track.lowest or 60]

    root = _key(chord.rstrip('m') + '0')
    if track.digits == 'all':
        third = 3 if chord.endswith('m') else 4
        return sorted(_above(root + step, track.lowest) for step in (0, third, 7))

    home = _key(tune.key.rstrip('m') + '0')
    scale = MINOR if tune.key.endswith('m') else MAJOR
    first = scale.index((root - home) % 12) if track.digits == 'root' else 0
    octave, step = divmod(first + int(sign, 16) - 1, 7)
    start = _above(root if track.digits == 'root' else home, track.lowest)
    return [start - scale[first] + scale[step] + 12 * octave]


def _key(note):
    return round(69 + 12 * np.log2(recipe.pitch(note) / 440))


def _above(key, lowest):
    return lowest + (key - lowest) % 12


def _frequency(key):
    return 440 * 2 ** ((key - 69) / 12)


def _in_a_room(stereo):
    """The reverb of a small room, from different noise for each channel."""
    moment = np.arange(RATE * 800 // 1000)
    for ear in (0, 1):
        answer = luck('room', ear).standard_normal(len(moment)) * 10 ** (-3 * moment / len(moment))
        answer = steady(steady(answer, 'lp', 4500), 'hp', 300)
        answer *= (.02 / (answer ** 2).sum()) ** .5
        air = np.concatenate((np.zeros(RATE * 12 // 1000), answer))
        size = len(stereo)
        stereo[:, ear] += np.fft.irfft(np.fft.rfft(stereo[:, ear]) * np.fft.rfft(air, size), size)
    return stereo
