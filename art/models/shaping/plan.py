"""Reads the plan of a ground, and finds the places that its lines speak of.

A plan counts like the levels do: metres, x to the east, z to the north, turns clockwise from the north.
art/README.md explains the words.
"""

from __future__ import annotations

import dataclasses
import zlib

import numpy as np

from .notation import NUMBER, SourceError
from .routes import Route

WORDS = {"ground", "patch", "way", "line", "slabs", "spots", "puddles", "cracks", "shade", "row", "put", "strew", "free",
         "bare", "block", "route"}
OPTIONS = {"wide", "rough", "fringe", "apart", "at", "turned", "scaled", "radius", "solid", "shaded", "along", "clumps",
           "low", "dashes", "size", "missing", "repeat", "every"}
TRIES = 14  # Places tried for each thing that is to be strewn.


@dataclasses.dataclass
class Line:
    where: str
    word: str
    names: list[str]
    numbers: dict[str, list[float]]
    places: np.ndarray
    seed: int

    def number(self, word, otherwise):
        return self.numbers.get(word, [otherwise])[0]

    def dice(self):
        """Random numbers that depend on this line alone, so that changing one line leaves the others as they were."""
        return np.random.default_rng(self.seed)


def read(path):
    """The lines of a plan: one file, or all files of a folder in the order of their names."""
    lines, routes = [], {}
    for file in sorted(path.glob("*.txt")) if path.is_dir() else [path]:
        for number, text in enumerate(file.read_text().splitlines(), 1):
            if not text.strip() or text.startswith("# "):
                continue
            try:
                for line in _lines(text.strip(), f"{file.name}:{number}", routes):
                    if line.word == "route":
                        routes[line.names[0]] = Route(line.places)
                    lines += _repeated(line)
            except ValueError as error:
                raise SourceError(f"{file.name}:{number}: '{text}': {error}") from error
    return lines


def _lines(text, where, routes):
    """What one line of text stands for: itself or, on a route, several."""
    head, _, outline = text.partition(":")
    word, *rest = head.split()
    if word not in WORDS:
        raise ValueError(f"it begins with no known word. There are: {', '.join(sorted(WORDS))}.")
    names, numbers, values = [], {}, None
    for token in rest:
        if NUMBER.match(token):
            (numbers.setdefault("", []) if values is None else values).append(float(token))
        elif token in OPTIONS:
            values = numbers[token] = []
        elif token != "painted":
            names.append(token)
    route, *metres = outline.split() or [""]
    if route in routes:
        laid = routes[route].lay(word, numbers, [float(value) for value in metres])
    else:
        laid = [(numbers, [place.split() for place in outline.split("/") if place.strip()])]
    for own, places in laid:
        yield Line(where, word, names, own, np.array(own.get("at", places), float).reshape(-1, 2),
                   zlib.crc32(text.encode()))


def _repeated(line):
    count, *step = line.numbers.get("repeat", [1, 0, 0])
    return [dataclasses.replace(line, places=line.places + np.array(step) * i, seed=line.seed + i)
            for i in range(int(count))]


def kept_clear(lines, words):
    """Lines on the ground with the distance to keep from each, for the plan's lines that begin with these words."""
    return [(line.places, line.number("wide", 1.2) / 2 + 0.3 if line.word == "way" else line.number("", 1.0))
            for line in lines if line.word in words]


def scatter(line, dice, clear, apart):
    """The line's own places or, if it gives a count, so many random ones that keep out of what must stay clear."""
    found = _random_places(line, dice, clear, apart) if "" in line.numbers else line.places
    if "clumps" in line.numbers:
        members, radius = line.numbers["clumps"]
        found = np.repeat(found, int(members), axis=0)
        found = _outside(found + dice.normal(0, radius / 2, found.shape), clear)
    return found


def _random_places(line, dice, clear, apart):
    count = int(line.number("", 0))
    if "along" in line.numbers:
        reach = line.number("along", 1)
        tried = _on(line.places, dice.uniform(0, 1, count * TRIES)) + dice.uniform(-reach, reach, (count * TRIES, 2))
    else:
        tried = dice.uniform(line.places.min(axis=0), line.places.max(axis=0), (count * TRIES, 2))
        tried = tried[inside(tried, line.places)]
    found = np.empty((0, 2))
    for place in _outside(tried, clear):
        if len(found) < count and (np.linalg.norm(found - place, axis=1) > apart).all():
            found = np.vstack([found, place])
    return found


def inside(places, polygon):
    """Which places lie in the polygon."""
    x, y = places.T
    result = np.zeros(len(places), bool)
    for (x0, y0), (x1, y1) in zip(polygon, np.roll(polygon, -1, axis=0)):
        if y0 != y1:
            result ^= ((y0 > y) != (y1 > y)) & (x < (x1 - x0) * (y - y0) / (y1 - y0) + x0)
    return result


def lengths(corners):
    """Metres from the first corner to each."""
    return np.concatenate([[0], np.cumsum(np.linalg.norm(np.diff(corners, axis=0), axis=1))])


def at_lengths(corners, metres):
    return np.column_stack([np.interp(metres, lengths(corners), corners[:, axis]) for axis in (0, 1)])


def _on(corners, shares):
    return at_lengths(corners, shares * lengths(corners)[-1])


def _outside(places, clear):
    for corners, radius in clear:
        places = places[_distances(places, corners) > radius]
    return places


def _distances(places, corners):
    if len(corners) == 1:
        return np.linalg.norm(places - corners[0], axis=1)
    along, offsets = np.diff(corners, axis=0), places[:, None] - corners[:-1]
    shares = np.clip((offsets * along).sum(axis=2) / np.maximum((along ** 2).sum(axis=1), 1e-9), 0, 1)
    return np.linalg.norm(offsets - along * shares[..., None], axis=2).min(axis=1)
