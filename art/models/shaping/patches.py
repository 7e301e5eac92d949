"""What lies flat on the ground: each function turns a line of a plan into colour names with polygons, lowest first."""

from __future__ import annotations

import math

import numpy as np

from . import plan

RIM = 0.16  # The width of the second colour round a patch or beside a way.
JOINT = 0.05  # Half the gap between two slabs.
TOOTH = 0.42  # From one corner of a fringe to the next.


def patch(line, dice, clear):
    outline = line.places
    if rough := line.number("rough", 0):
        outline = _divided(_rounded(outline, closed=True), 2.2, closed=True)
        outline = outline + dice.uniform(-rough, rough, outline.shape)
    if len(line.names) > 1:
        yield line.names[1], outline + _outwards(outline) * (RIM + line.number("fringe", 0))
    if fringe := line.number("fringe", 0):
        outline = _divided(outline, TOOTH, closed=True)
        teeth = np.arange(len(outline)) % 2 * dice.uniform(0.3, 1.3, len(outline))
        outline = outline + _outwards(outline) * (teeth * fringe)[:, None]
    yield line.names[0], outline


def way(line, dice, clear):
    middle = _divided(_rounded(line.places, closed=False), 1.8, closed=False)
    half, rough = line.number("wide", 1.2) / 2, line.number("rough", 0.12)
    for colour, more in reversed(list(zip(line.names, (0, 1.5 * RIM)))):
        for piece in _band(middle, *(side * (half + more) + dice.uniform(-rough, rough, len(middle)) for side in (1, -1))):
            yield colour, piece
        if rough:
            for end in middle[[0, -1]]:
                yield colour, end + blot(dice, uneven=0.05) * (1, 1.3) * (half + more)


def stripe(line, dice, clear):
    """Paint, furrows and tyre tracks. With `rough` it runs in curves and swells and thins."""
    rough, half, apart = line.number("rough", 0), line.number("wide", 0.15) / 2, line.number("apart", 0)
    middle = _divided(_rounded(line.places, closed=False), 1.2, closed=False) if rough else line.places
    runs = [middle]
    if "dashes" in line.numbers:
        drawn, gap = line.numbers["dashes"]
        runs = [plan.at_lengths(middle, np.linspace(start, start + drawn, math.ceil(drawn) + 1))
                for start in np.arange(0, plan.lengths(middle)[-1] - drawn, drawn + gap)]
    for run in runs:
        for aside in {-apart / 2, apart / 2}:
            halves = half + dice.uniform(-rough, rough, len(run))
            for piece in _band(run, aside + halves, aside - halves):
                yield line.names[0], piece


def slabs(line, dice, clear):
    """Paving; the first colour is that of the joints. Some slabs are cracked, and some have lost a corner."""
    size = np.array(line.numbers["size"])
    low, high = line.places.min(axis=0), line.places.max(axis=0)
    middles = np.array([(x + row % 2 * size[0] / 2 * (size[0] != size[1]), z)
                        for row, z in enumerate(np.arange(low[1] + size[1] / 2, high[1], size[1]))
                        for x in np.arange(low[0] + size[0] / 2, high[0], size[0])])
    middles = middles[plan.inside(middles, line.places) & (dice.random(len(middles)) >= line.number("missing", 0))]
    square = np.array([(-1, -1), (1, -1), (1, 1), (-1, 1)])
    for middle in middles:
        yield line.names[0], middle + square * (size / 2 + JOINT)
    for middle in middles:
        colour, fate = dice.choice(line.names[1:]), dice.random()
        corners = middle + square * (size / 2 - JOINT) + dice.uniform(-0.02, 0.02, (4, 2))
        a, b, c, d = np.roll(corners, dice.integers(4), axis=0)
        if fate < 0.22:
            yield colour, np.array([a + (b - a) * dice.uniform(0.2, 0.5), b, c, d, a + (d - a) * dice.uniform(0.2, 0.5)])
        elif fate < 0.42 and size.min() > 0.9:
            crack = np.array([a + (b - a) * dice.uniform(0.3, 0.7), middle + dice.uniform(-0.2, 0.2, 2) * size,
                              d + (c - d) * dice.uniform(0.3, 0.7)])
            gap = (b - a) / np.linalg.norm(b - a) * 0.035
            yield colour, np.array([a, *(crack - gap), d])
            yield colour, np.array([b, *(crack + gap), c])
        else:
            yield colour, corners


def spots(line, dice, clear):
    for place, radius in _sized(line, dice, clear):
        yield dice.choice(line.names), place + blot(dice) * radius


def puddles(line, dice, clear):
    """The colours are those of the wet rim, the water and its gleam."""
    rim, water, gleam = line.names
    for place, radius in _sized(line, dice, clear):
        shape = _rounded(blot(dice, corners=6, uneven=0.35), closed=True, times=1) * radius
        yield rim, place + shape * 1.3
        yield water, place + shape
        for x, z, long in ((-0.2, 0.14, 0.3), (0.15, -0.12, 0.18)):
            yield gleam, place + (np.array([(-long, 0), (0, -0.05), (long, 0.03), (0, 0.06)]) + (x, z)) * radius


def cracks(line, dice, clear):
    for place, radius in _sized(line, dice, clear):
        for heading in dice.uniform(0, math.tau) + np.array([0, 2.2, 4.0]):
            turns = heading + np.array([0.5, -0.5, 0.4]) * dice.uniform(0.3, 1.3, 3)
            steps = np.column_stack([np.cos(turns), np.sin(turns)]) * radius * dice.uniform(0.2, 0.45, (3, 1))
            halves = np.array([0.055, 0.045, 0.035, 0])
            for piece in _band(place + np.vstack([(0, 0), np.cumsum(steps, axis=0)]), halves, -halves):
                yield line.names[0], piece


def blot(dice, corners=8, uneven=0.15):
    """An uneven oval of about radius 1."""
    angles = np.linspace(0, math.tau, corners + 1)[:-1] + dice.uniform(0, 1)
    return np.column_stack([np.cos(angles), 0.76 * np.sin(angles)]) * dice.uniform(1 - uneven, 1 + uneven, (corners, 1))


def _sized(line, dice, clear):
    low, high = line.numbers["radius"]
    places = plan.scatter(line, dice, [(corners, radius + low) for corners, radius in clear], 2 * high)
    return zip(places, dice.uniform(low, high, len(places)))


def _band(middle, left, right):
    """Four-sided pieces along a line, between two distances from it."""
    along = np.gradient(middle, axis=0)
    across = np.column_stack([-along[:, 1], along[:, 0]]) / np.linalg.norm(along, axis=1)[:, None]
    left, right = middle + across * left[:, None], middle + across * right[:, None]
    return [np.array([left[i], left[i + 1], right[i + 1], right[i]]) for i in range(len(middle) - 1)]


def _rounded(places, closed, times=2):
    """Cuts the corners."""
    for _ in range(times):
        after = np.roll(places, -1, axis=0) if closed else places[1:]
        here = places if closed else places[:-1]
        cut = np.stack([here * 0.75 + after * 0.25, here * 0.25 + after * 0.75], axis=1).reshape(-1, 2)
        places = cut if closed else np.concatenate([places[:1], cut, places[-1:]])
    return places


def _divided(places, step, closed):
    """The same line with a corner about every `step` metres."""
    ends = np.vstack([places, places[:1]]) if closed else places
    parts = [np.linspace(here, after, max(int(np.linalg.norm(after - here) / step), 1), endpoint=False)
             for here, after in zip(ends, ends[1:])]
    return np.concatenate(parts if closed else parts + [places[-1:]])


def _outwards(outline):
    after = np.roll(outline, -1, axis=0)
    along = after - np.roll(outline, 1, axis=0)
    winding = np.sign((outline[:, 0] * after[:, 1] - outline[:, 1] * after[:, 0]).sum())
    return winding * np.column_stack([along[:, 1], -along[:, 0]]) / np.linalg.norm(along, axis=1)[:, None]


LAID = {"patch": patch, "way": way, "line": stripe, "slabs": slabs, "spots": spots, "puddles": puddles, "cracks": cracks}
