"""Reads what people write: recipes, the tables that hold them, and the paths between frequencies."""

import re
from dataclasses import dataclass, field
from pathlib import Path

import numpy as np

FOLDER = Path(__file__).parent / 'recipes'


@dataclass
class Layer:
    """One source with its marks. Times are in milliseconds, levels in decibels."""
    source: str
    detail: str
    filters: list = field(default_factory=list)
    rise: float = 1
    hold: float = 0
    fall: float | None = None
    wobbles: list = field(default_factory=list)
    sway: tuple = (0, 0)
    drive: float = 0
    level: float = 0
    start: float = 0
    repeats: list = field(default_factory=list)


def layers(recipe):
    """`noise lp900 d40; sin100>65 d45 -13` gives two layers."""
    return [_layer(text.split()) for text in recipe.split(';')]


def _layer(words):
    source, detail = re.fullmatch(r'([a-z]+):?(.*)', words[0]).groups()
    layer = Layer(source, detail)
    for word in words[1:]:
        sign, rest = re.fullmatch(r'([a-z]+|@|-)(.+)', word).groups()
        first, _, second = rest.partition('/')
        match sign:
            case 'lp' | 'hp' | 'bp': layer.filters.append((sign, first, float(second or .7)))
            case 'a': layer.rise = float(rest)
            case 'h': layer.hold = float(rest)
            case 'd': layer.fall = float(rest)
            case 'am' | 'rnd': layer.wobbles.append((sign, float(first), float(second) / 100))
            case 'vib': layer.sway = float(first), float(second)
            case 'dr': layer.drive = float(rest)
            case '-': layer.level = -float(rest)
            case '@': layer.start = float(rest)
            case 'x': layer.repeats.append((int(first), float(second)))
            case _: raise ValueError(f'"{word}" is no mark that a layer can have')
    return layer


def glide(text, count, rate, pace=1):
    """`400>80>90` runs through its points in equal times, straight in octaves; `/30`: within 30 ms."""
    path, _, within = text.partition('/')
    points = np.log2([float(point) for point in path.split('>')])
    if len(points) == 1:
        return np.full(count, 2 ** points[0])
    length = float(within) * pace * rate / 1000 if within else count
    return 2 ** np.interp(np.arange(count), np.linspace(0, length, len(points)), points)


def table(file):
    """The rows of a table under `recipes/`, as dictionaries."""
    lines = [line for line in (FOLDER / file).read_text().splitlines() if line and line[0] != '#']
    head, *rows = ([cell.strip() for cell in line.split('|')] for line in lines)
    return [dict(zip(head, row, strict=True)) for row in rows]


def instruments():
    return {row['instrument']: row['recipe'] for row in table('instruments.txt')}


def for_note(recipe, frequency, held):
    """An instrument's recipe with the note put in: `3f` and `hn` become numbers."""
    recipe = re.sub(r'([\d.]+)f\b', lambda match: f'{float(match[1]) * frequency:.4f}', recipe)
    return re.sub(r'\bhn\b', f'h{held:.2f}', recipe)


def pitch(name):
    """`F#5` in Hz."""
    letter, sharp, octave = re.fullmatch(r'([A-G])(#?)(\d)', name).groups()
    steps = 'C D EF G A B'.index(letter) + len(sharp) - 9
    return 440 * 2 ** (int(octave) - 4 + steps / 12)
