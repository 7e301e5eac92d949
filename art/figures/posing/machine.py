"""Machines move part by part. A clip may name parts that only some machines have: the others leave them out.

Each part has three channels: `barrel` shifts it (metres forward, up and left), `barrel_turn` turns it (degrees leaning
forward, turning left and tilting right), `barrel_size` makes it larger or smaller (1 leaves it as it is).
"""

import numpy as np

from .body import turn
from .moves import Book


class Parts:
    """Parts without places: the clips only say how far each moves away from where it is."""

    def __init__(self, names):
        self.names, self.parents = list(names), [-1] + [0] * (len(names) - 1)

    def offset(self, _):
        return np.zeros(3)


def book(parts):
    rest = {}
    for part in parts.names:
        rest |= {part: (0, 0, 0), f"{part}.turn": (0, 0, 0), f"{part}.size": (1, 0, 0)}
    return Book(rest=rest)


def solve(parts, pose):
    result = []
    for part in parts.names:
        forward, up, left = pose[part]
        result.append((turn(*pose[f"{part}.turn"]), np.array([left, up, forward]), pose[f"{part}.size"][0]))
    return result
