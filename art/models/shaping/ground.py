"""Lays the ground of a level from a plan, and merges the scenery on it that nobody touches."""

from __future__ import annotations

import collections
import dataclasses
import json
import math

import numpy as np
from mathutils import Vector
from mathutils.geometry import delaunay_2d_cdt

from . import mesh as meshes
from . import patches, plan, shade
from .notation import SourceError

# Lamps, fog and mottling are worked out at corners, so there must be some in every piece, and one every few metres.
CORNERS_ALONG_PIECE = 4
WIDEST_GRID = 4.0
UNSEEN_BEND = 0.015  # Metres: less than a pixel.
SECTION = 2.0  # The length of hedges and walls.
UNDER_THINGS = np.array([0.94, 0.88, 0.74])  # What is left of the ground's red, green and blue below things: worn earth, not shadow, for it outlasts them.
MOTTLE = np.array([0.06, 0.045, 0.02])  # How far they drift over some metres.


def pieces(library, lines):
    """Names and meshes: ground, scenery and low litter, each cut into squares so that drawing can skip most."""
    area = next((line.numbers[""] for line in lines if line.word == "ground"), None)
    if area is None:
        raise SourceError(f"{lines[0].where}: the plan has no 'ground' line, which says how far it reaches.")
    west, south, east, north, size = area
    floor = surface(lines, library.colour, west, south, east, north, min(size / CORNERS_ALONG_PIECE, WIDEST_GRID))
    middles = floor.points[floor.triangles].mean(axis=1)
    ready, standing = {}, {}
    for thing in things(lines):
        paints, placing = [name for name in thing.line.names if "/" not in name], thing.placing()
        if (thing.model, *paints) not in ready:
            model = library.models.get(thing.model)
            if model is None:
                raise SourceError(f"{thing.line.where}: the plan wants '{thing.model}', but there is no such model.")
            seen = shade.without_hidden(meshes.build(library, model, paints), whole=False)
            ready[thing.model, *paints] = shade.shaded(seen)
        square = int((-placing[0, 3] - west) // size), int((-placing[1, 3] - south) // size)
        kind = "litter" if "low" in thing.line.numbers else "scenery"
        standing.setdefault((kind, *square), []).append(ready[thing.model, *paints].placed(placing))
    for column in range(math.ceil((east - west) / size)):
        for row in range(math.ceil((north - south) / size)):
            here = ((-middles[:, 0] - west) // size == column) & ((-middles[:, 1] - south) // size == row)
            yield f"ground_{column}_{row}", floor.only(floor.triangles[here])
            for kind in ("scenery", "litter"):
                if (kind, column, row) in standing:
                    yield f"{kind}_{column}_{row}", meshes.Mesh.joined(standing[kind, column, row])


def template(name, lines, pieces):
    """The text of a content template: the floor to stand on, the pieces to see, colliders round all that is solid,
    and a spline for each route."""
    west, south, east, north, _ = next(line.numbers[""] for line in lines if line.word == "ground")
    children = [{"name": "Floor", "layer": "Ground", "at": [(west + east) / 2, -0.5, (south + north) / 2],
                 "BoxCollider": {"size": [east - west, 1, north - south]}}]
    for piece in pieces:
        renderer = {"model": f"{name}/{piece}"} | ({} if piece.startswith("scenery") else {"castsShadow": False})
        children.append({"name": piece, "ModelRenderer": renderer})
    for place, turned, width, *depth in obstacles(lines):
        collider = ({"turn": _short(turned)[0], "BoxCollider": {"size": _short(width, 2, *depth)}} if depth else
                    {"CapsuleCollider": {"radius": _short(width / 2)[0], "height": _short(width + 2)[0]}})
        children.append({"name": "Obstacle", "layer": "AIObstacle", "at": _short(place[0], 1, place[1])} | collider)
    for line in lines:
        if line.word == "route":
            points = [_short(x, 0, z) for x, z in line.places]
            children.append({"name": line.names[0], "Spline": {"isClosed": True, "points": points}})
    rows = ",\n".join("    " + json.dumps(child) for child in children)
    return f"// Made by art/models/build from art/models/grounds/{name}.\n{{\n  \"children\": [\n{rows},\n  ],\n}}\n"


def _short(*numbers):
    return [round(float(number), 2) for number in numbers]


def surface(lines, colour, west, south, east, north, step):
    """One flat mesh, cut wherever the colour changes, so that nothing lies on top of anything."""
    clear = plan.kept_clear(lines, ("way", "bare"))
    layers = [(colour(name), polygon) for line in lines if line.word in patches.LAID
              for name, polygon in patches.LAID[line.word](line, line.dice(), clear)]
    shades = list(_shades(lines))
    grid = [(x, y) for x in np.arange(west, east + 0.1, step) for y in np.arange(south, north + 0.1, step)]
    points, edges = [], []
    for polygon in [polygon for _, polygon in layers] + shades:
        edges += [(len(points) + i, len(points) + (i + 1) % len(polygon)) for i in range(len(polygon))]
        points += map(tuple, np.clip(polygon, (west, south), (east, north)))

    # The first cut follows all outlines. The second keeps only those that can be seen, which halves the triangles.
    points, triangles = _cut(points, edges)
    borders = _borders(triangles, _paint(points[triangles].mean(axis=1), layers, shades))
    used, edges = np.unique(_straightened(points, borders), return_inverse=True)
    points, triangles = _cut([*points[used], *grid], edges.reshape(-1, 2).tolist())
    colours = _paint(points[triangles].mean(axis=1), layers, shades)
    triangles, colours = triangles[colours[:, 0] >= 0], colours[colours[:, 0] >= 0]

    corners, numbers = np.unique(np.column_stack([triangles.ravel(), np.repeat(colours, 3, axis=0)]), axis=0,
                                 return_inverse=True)
    places = points[corners[:, 0].astype(int)]
    return meshes.Mesh(np.column_stack([-places, np.zeros(len(places))]), np.tile([0.0, 0, 1], (len(places), 1)),
                       _mottled(corners[:, 1:], places), np.zeros(len(places)), np.full(len(places), -1),
                       numbers.reshape(-1, 3))


def _shades(lines):
    """The outlines of the darker ground under things."""
    for line in lines:
        if line.word == "shade":
            dice = line.dice()
            for place in plan.scatter(line, dice, [], line.number("", 1)):
                yield place + patches.blot(dice) * dice.uniform(*line.numbers["radius"])
    dice = np.random.default_rng(0)
    for thing in things(lines):
        if "shaded" in thing.line.numbers:
            yield thing.place + patches.blot(dice) * thing.line.number("shaded", 1) * thing.scale


def _cut(points, edges):
    points, _, triangles, *_ = delaunay_2d_cdt([Vector(point) for point in points], edges, [], 0, 0.004)
    return np.array(points), np.array(triangles)


def _paint(places, layers, shades):
    """The colour at each place; negative where nothing lies."""
    order = np.argsort(places[:, 0])
    eastings = places[order, 0]

    def within(polygon):
        low, high = polygon.min(axis=0), polygon.max(axis=0)
        near = order[slice(*np.searchsorted(eastings, (low[0], high[0])))]
        near = near[(places[near, 1] > low[1]) & (places[near, 1] < high[1])]
        return near[plan.inside(places[near], polygon)]

    colours, shaded = np.full((len(places), 3), -1.0), np.zeros(len(places), bool)
    for colour, polygon in layers:
        colours[within(polygon)] = colour
    for polygon in shades:
        shaded[within(polygon)] = True
    colours[shaded] *= UNDER_THINGS
    return colours


def _borders(triangles, colours):
    """The edges between triangles of different colours, as pairs of points."""
    edges = np.sort(np.stack([triangles, np.roll(triangles, 1, axis=1)], axis=2).reshape(-1, 2), axis=1)
    sides, counts = np.unique(np.column_stack([edges, np.repeat(colours, 3, axis=0)]), axis=0, return_counts=True)
    return np.unique(sides[counts == 1, :2].astype(int), axis=0)


def _straightened(points, edges):
    """The same borders without the points at which they hardly bend, such as where a covered outline crosses them."""
    neighbours = collections.defaultdict(set)
    for a, b in edges.tolist():
        neighbours[a].add(b)
        neighbours[b].add(a)
    for point, ends in neighbours.items():
        if len(ends) != 2:
            continue
        a, b = ends
        (x, y), (px, py) = points[b] - points[a], points[point] - points[a]
        if b not in neighbours[a] and abs(x * py - y * px) < UNSEEN_BEND * math.hypot(x, y):
            neighbours[a] ^= {point, b}
            neighbours[b] ^= {point, a}
            ends.clear()
    return np.array(sorted((a, b) for a, ends in neighbours.items() for b in ends if a < b))


def _mottled(colours, places):
    x, z = places.T
    drift = np.sin(0.55 * x + 1.9 * np.sin(0.31 * z)) * np.sin(0.62 * z + 1.7 * np.sin(0.37 * x))
    return np.clip(colours * (1 + drift[:, None] * MOTTLE), 0, 1)


@dataclasses.dataclass
class Thing:
    """Something that stands on the ground."""

    line: plan.Line
    model: str
    place: np.ndarray
    turned: float
    scale: tuple | float = 1.0

    def placing(self):
        return meshes.matrix(meshes.turn(0, 0, -self.turned) @ np.diag(np.ones(3) * self.scale),
                             (-self.place[0], -self.place[1], 0))


def things(lines):
    bare = plan.kept_clear(lines, ("way", "bare"))
    bare += [(place[None], max(line.numbers["solid"]) / 2)
             for line in lines if line.word == "put" and "solid" in line.numbers for place in line.places]
    free = bare + plan.kept_clear(lines, ("free", ))
    for line in lines:
        dice, scale = line.dice(), line.number("scaled", 1)
        models = [name for name in line.names if "/" in name]
        if line.word == "put":
            for place in line.places:
                yield Thing(line, dice.choice(models), place, line.number("turned", 180), scale)
        elif line.word == "row":
            for here, after, length, turned in stretches(line):
                count = max(round(length / SECTION), 1)
                for step in range(count):
                    yield Thing(line, dice.choice(models), here + (after - here) * (step + 0.5) / count, turned + 180,
                                (length / count / SECTION, 1, 1))
        elif line.word == "strew":
            for place in plan.scatter(line, dice, bare if "low" in line.numbers else free, line.number("apart", 1)):
                yield Thing(line, dice.choice(models), place, dice.uniform(0, 360), dice.uniform(0.8, 1.25) * scale)


def stretches(line):
    """The straight pieces of a row: beginning, end, length and turn."""
    for here, after in zip(line.places, line.places[1:]):
        along = after - here
        yield here, after, np.linalg.norm(along), math.degrees(math.atan2(-along[1], along[0]))


def obstacles(lines):
    """Place, turn, width and depth of everything solid. What is round has no depth."""
    for line in lines:
        if line.word == "row" and "solid" in line.numbers:
            for here, after, length, turned in stretches(line):
                yield (here + after) / 2, turned, length, line.numbers["solid"][0]
        elif line.word == "block":
            for place in line.places:
                yield place, 0, *line.numbers[""]
    for thing in things(lines):
        if thing.line.word != "row" and "solid" in thing.line.numbers:
            yield thing.place, thing.turned, *np.array(thing.line.numbers["solid"]) * thing.scale
