"""Lays the ground of a level from a plan, and merges the scenery on it that nobody touches.

A plan counts like the levels do: metres, x to the east, z to the north, turns clockwise from the north.
Later lines cover earlier ones. art/README.md explains the words.
"""

from __future__ import annotations

import dataclasses
import json
import math
import zlib

import numpy as np
from mathutils import Vector
from mathutils.geometry import delaunay_2d_cdt

from . import mesh as meshes
from . import shade
from .notation import NUMBER, SourceError
from .routes import Route

GRID = 4.0  # Light and fog are worked out at corners, so there must be one every few metres.
SECTION = 2.0  # The length of hedges and walls.


@dataclasses.dataclass
class Line:
    where: str
    word: str
    names: list[str]
    numbers: dict[str, list[float]]
    places: np.ndarray
    dice: np.random.Generator

    def number(self, word, otherwise):
        return self.numbers.get(word, [otherwise])[0]


def read(path):
    """The lines of a plan."""
    lines, routes = [], {}
    for number, text in enumerate(path.read_text().splitlines(), 1):
        text = text.strip()
        if not text or text.startswith("# "):
            continue
        head, _, outline = text.partition(":")
        word, *rest = head.split()
        names, numbers, values = [], {}, None
        try:
            for token in rest:
                if NUMBER.match(token):
                    (numbers.setdefault("", []) if values is None else values).append(float(token))
                elif token in ("wide", "rough", "apart", "at", "turned", "scaled", "radius", "solid", "every"):
                    values = numbers[token] = []
                elif token != "painted":
                    names.append(token)
            route, *where = outline.split() or [""]
            if route in routes:
                laid = list(routes[route].lay(word, numbers, [float(value) for value in where]))
            else:
                laid = [(numbers, np.array([place.split() for place in outline.split("/") if place.strip()], float))]
        except ValueError as error:
            raise SourceError(f"{path.name}:{number}: '{text}': {error}") from error
        if word == "route":
            routes[names[0]] = Route(laid[0][1])
            continue
        lines += [Line(f"{path.name}:{number}", word, names, own, places.reshape(-1, 2),
                       np.random.default_rng(zlib.crc32(text.encode()))) for own, places in laid]
    return lines


def pieces(library, lines):
    """Names and meshes: the ground and the merged scenery, each cut into squares so that drawing can skip most."""
    area = next((line.numbers[""] for line in lines if line.word == "ground"), None)
    if area is None:
        raise SourceError(f"{lines[0].where}: the plan has no 'ground' line, which says how far it reaches.")
    west, south, east, north, size = area
    floor = surface(lines, library.colour, west, south, east, north)
    middles = floor.points[floor.triangles].mean(axis=1)
    ready, standing = {}, {}
    for thing in things(lines):
        name, paints, placing = thing.line.names[0], thing.line.names[1:], thing.placing()
        if (name, *paints) not in ready:
            model = library.models.get(name)
            if model is None:
                raise SourceError(f"the plan wants '{name}', but there is no such model.")
            seen = shade.without_hidden(meshes.build(library, model, paints), whole=False)
            ready[name, *paints] = shade.shaded(seen)
        square = int((-placing[0, 3] - west) // size), int((-placing[1, 3] - south) // size)
        standing.setdefault(square, []).append(ready[name, *paints].placed(placing))
    for column in range(math.ceil((east - west) / size)):
        for row in range(math.ceil((north - south) / size)):
            here = ((-middles[:, 0] - west) // size == column) & ((-middles[:, 1] - south) // size == row)
            yield f"ground_{column}_{row}", floor.only(floor.triangles[here])
            if (column, row) in standing:
                yield f"scenery_{column}_{row}", meshes.Mesh.joined(standing[column, row])


def template(name, lines, pieces):
    """The text of a content template: the floor to stand on, the pieces to see, and boxes round all that is solid."""
    west, south, east, north, _ = next(line.numbers[""] for line in lines if line.word == "ground")
    children = [{"name": "Floor", "layer": "Ground", "at": [(west + east) / 2, -0.5, (south + north) / 2],
                 "BoxCollider": {"size": [east - west, 1, north - south]}}]
    for piece in pieces:
        renderer = {"model": f"{name}/{piece}"} | ({"castsShadow": False} if piece.startswith("ground") else {})
        children.append({"name": piece, "ModelRenderer": renderer})
    for place, turned, width, depth in obstacles(lines):
        children.append({"name": "Obstacle", "layer": "AIObstacle", "at": _short(place[0], 1, place[1]),
                         "turn": _short(turned)[0], "BoxCollider": {"size": _short(width, 2, depth)}})
    rows = ",\n".join("    " + json.dumps(child) for child in children)
    return f"// Made by art/models/build from art/models/grounds/{name}.txt.\n{{\n  \"children\": [\n{rows},\n  ],\n}}\n"


def _short(*numbers):
    return [round(float(number), 2) for number in numbers]


def patches(lines):
    """Colour names with their polygons, lowest first."""
    ways = [(line.places, line.number("wide", 1.2) / 2) for line in lines if line.word == "way"]
    for line in lines:
        if line.word == "patch":
            rough = line.number("rough", 0)
            yield line.names[0], [_uneven(_rounded(line.places), rough, line.dice) if rough else line.places]
        elif line.word == "way":
            yield line.names[0], _way(line)
        elif line.word == "spots":
            low, high = line.numbers["radius"]
            beside = [(places, half + high) for places, half in ways]
            for place in _strewn(line, beside, int(line.number("", 10)), 2 * high):
                radius = line.dice.uniform(low, high)
                angles = np.linspace(0, math.tau, 9)[:-1] + line.dice.uniform(0, 1)
                shape = np.column_stack([np.cos(angles), 0.72 * np.sin(angles)]) * line.dice.uniform(0.85, 1.15, (8, 1))
                yield line.names[0], [place + shape * radius]


def _rounded(places, closed=True):
    """Cuts the corners twice."""
    for _ in range(2):
        after = np.roll(places, -1, axis=0) if closed else places[1:]
        here = places if closed else places[:-1]
        cut = np.stack([here * 0.75 + after * 0.25, here * 0.25 + after * 0.75], axis=1).reshape(-1, 2)
        places = cut if closed else np.concatenate([places[:1], cut, places[-1:]])
    return places


def _uneven(places, rough, dice):
    steps = np.linalg.norm(np.roll(places, -1, axis=0) - places, axis=1)
    finer = np.concatenate([here + (after - here) * np.linspace(0, 1, max(int(step / 2.2), 1) + 1)[:-1, None]
                            for here, after, step in zip(places, np.roll(places, -1, axis=0), steps)])
    return finer + dice.uniform(-rough, rough, finer.shape)


def _way(line):
    """A trodden path as a chain of four-sided pieces."""
    middle = _rounded(line.places, closed=False)
    steps = np.linalg.norm(np.diff(middle, axis=0), axis=1)
    middle = np.concatenate([here + (after - here) * np.linspace(0, 1, max(int(step / 1.8), 1) + 1)[:-1, None]
                             for here, after, step in zip(middle, middle[1:], steps)] + [middle[-1:]])
    along = np.gradient(middle, axis=0)
    across = np.column_stack([-along[:, 1], along[:, 0]]) / np.linalg.norm(along, axis=1)[:, None]
    half, rough = line.number("wide", 1.2) / 2, line.number("rough", 0.12)
    left, right = (middle + across * side * (half + line.dice.uniform(-rough, rough, (len(middle), 1)))
                   for side in (1, -1))
    return [np.array([left[i], left[i + 1], right[i + 1], right[i]]) for i in range(len(middle) - 1)]


def inside(places, polygon):
    """Which places lie in the polygon."""
    x, y = places.T
    result = np.zeros(len(places), bool)
    for (x0, y0), (x1, y1) in zip(polygon, np.roll(polygon, -1, axis=0)):
        if y0 != y1:
            result ^= ((y0 > y) != (y1 > y)) & (x < (x1 - x0) * (y - y0) / (y1 - y0) + x0)
    return result


def surface(lines, colour, west, south, east, north):
    """One flat mesh, cut along all edges of the patches, so that nothing lies on top of anything."""
    layers = [(colour(name), polygons) for name, polygons in patches(lines)]
    columns, rows = np.arange(west, east + 0.1, GRID), np.arange(south, north + 0.1, GRID)
    points = [(x, y) for x in columns for y in rows]
    edges = [(i * len(rows) + j, i * len(rows) + j + 1) for i in range(len(columns)) for j in range(len(rows) - 1)]
    edges += [(i * len(rows) + j, (i + 1) * len(rows) + j) for i in range(len(columns) - 1) for j in range(len(rows))]
    for _, polygons in layers:
        for polygon in polygons:
            clipped = np.clip(polygon, (west, south), (east, north))
            edges += [(len(points) + i, len(points) + (i + 1) % len(polygon)) for i in range(len(polygon))]
            points += map(tuple, clipped)
    points, _, triangles, *_ = delaunay_2d_cdt([Vector(point) for point in points], edges, [], 0, 0.02)
    points, triangles = np.array(points), np.array(triangles)

    middles = points[triangles].mean(axis=1)
    chosen = np.full(len(triangles), -1)
    for number, (_, polygons) in enumerate(layers):
        for polygon in polygons:
            near = np.flatnonzero(((middles > polygon.min(axis=0)) & (middles < polygon.max(axis=0))).all(axis=1))
            chosen[near[inside(middles[near], polygon)]] = number
    triangles, chosen = triangles[chosen >= 0], chosen[chosen >= 0]

    corners, numbers = np.unique(np.column_stack([triangles.ravel(), np.repeat(chosen, 3)]), axis=0,
                                 return_inverse=True)
    places = points[corners[:, 0]]
    colours = np.array([layer[0] for layer in layers])[corners[:, 1]]
    return meshes.Mesh(np.column_stack([-places, np.zeros(len(places))]), np.tile([0.0, 0, 1], (len(places), 1)),
                       colours, np.zeros(len(places)), np.full(len(places), -1), numbers.reshape(-1, 3))


@dataclasses.dataclass
class Thing:
    """Something that stands on the ground."""

    line: Line
    place: np.ndarray
    turned: float
    scale: tuple | float = 1.0

    def placing(self):
        return meshes.matrix(meshes.turn(0, 0, -self.turned) @ np.diag(np.ones(3) * self.scale),
                             (-self.place[0], -self.place[1], 0))


def things(lines):
    free = [(line.places, line.number("", 1.0)) for line in lines if line.word == "free"]
    free += [(line.places, line.number("wide", 1.2) / 2 + 0.3) for line in lines if line.word == "way"]
    for line in lines:
        scale = line.number("scaled", 1)
        if line.word == "put":
            yield Thing(line, np.array(line.numbers["at"]), line.number("turned", 180), scale)
        elif line.word == "row":
            for here, after, length, turned in stretches(line):
                count = max(round(length / SECTION), 1)
                for step in range(count):
                    yield Thing(line, here + (after - here) * (step + 0.5) / count, turned + 180,
                                (length / count / SECTION, 1, 1))
        elif line.word == "strew":
            for place in _strewn(line, free, int(line.number("", 10)), line.number("apart", 1)):
                yield Thing(line, place, line.dice.uniform(0, 360), line.dice.uniform(0.8, 1.25) * scale)


def stretches(line):
    """The straight pieces of a row: beginning, end, length and turn."""
    for here, after in zip(line.places, line.places[1:]):
        along = after - here
        yield here, after, np.linalg.norm(along), math.degrees(math.atan2(-along[1], along[0]))


def obstacles(lines):
    """Place, turn, width and depth of everything solid."""
    for line in lines:
        if line.word == "row" and "solid" in line.numbers:
            for here, after, length, turned in stretches(line):
                yield (here + after) / 2, turned, length, line.numbers["solid"][0]
    for thing in things(lines):
        if thing.line.word != "row" and "solid" in thing.line.numbers:
            width, *depth = np.array(thing.line.numbers["solid"]) * thing.scale
            yield thing.place, thing.turned, width, depth[0] if depth else width


def _strewn(line, free, count, apart):
    """Random places in the line's polygon, some way apart and outside of what must stay free."""
    low, high = line.places.min(axis=0), line.places.max(axis=0)
    found = []
    for place in line.dice.uniform(low, high, (count * 12, 2)):
        if len(found) == count:
            break
        if inside(place[None], line.places)[0] and all(np.linalg.norm(place - other) > apart for other in found) \
                and all(_distance(place, places) > radius for places, radius in free):
            found.append(place)
    return found


def _distance(place, line):
    if len(line) == 1:
        return np.linalg.norm(place - line[0])
    along = np.diff(line, axis=0)
    share = np.clip(((place - line[:-1]) * along).sum(axis=1) / np.maximum((along ** 2).sum(axis=1), 1e-9), 0, 1)
    return np.linalg.norm(line[:-1] + along * share[:, None] - place, axis=1).min()
