"""Routes: closed curves in a ground plan, along which other lines count their places in metres."""

from __future__ import annotations

import math

import numpy as np

STEP = 4.0  # Metres between two places of a stretch.


class Route:
    """The same Catmull-Rom curve that a closed Spline of the engine leads through these points."""

    def __init__(self, points):
        before, here, after, beyond = (np.roll(points, -shift, axis=0)[:, None] for shift in (-1, 0, 1, 2))
        t = np.linspace(0, 1, 21)[:-1, None]
        leave, arrive, rise = (after - before) / 2, (beyond - here) / 2, after - here
        curve = here + t * (leave + t * (3 * rise - 2 * leave - arrive + t * (leave + arrive - 2 * rise)))
        self.curve = np.concatenate([curve.reshape(-1, 2), points[:1]])
        self.metres = np.concatenate([[0], np.cumsum(np.linalg.norm(np.diff(self.curve, axis=0), axis=1))])

    def heading(self, along):
        """Degrees clockwise from the north."""
        east, north = self._middle(along + 1) - self._middle(along - 1)
        return math.degrees(math.atan2(east, north))

    def place(self, along, aside):
        """So many metres from the start, and so many to the right."""
        turn = math.radians(self.heading(along))
        return self._middle(along) + aside * np.array([math.cos(turn), -math.sin(turn)])

    def stretch(self, start, end, aside, other_side=None):
        """A line beside the route; with two sides, the outline of the band between them."""
        line = np.array([self.place(along, aside) for along in np.linspace(start, end, math.ceil(abs(end - start) / STEP) + 1)])
        return line if other_side is None else np.concatenate([line, self.stretch(end, start, other_side)])

    def _middle(self, along):
        return np.array([np.interp(along % self.metres[-1], self.metres, axis) for axis in self.curve.T])

    def lay(self, word, numbers, where):
        """The numbers and places of the plain lines that a line on this route stands for."""
        every = numbers.get("every", [None])[0]
        if word == "put":
            *stops, aside = where
            for along in np.arange(*stops, every) if every else stops:
                turned = numbers.get("turned", [180])[0] + self.heading(along)
                yield numbers | {"at": list(self.place(along, aside)), "turned": [turned]}, np.zeros((0, 2))
        elif every:
            for along in np.arange(where[0], where[1], every):
                yield numbers, self.stretch(along, along + every / 2, *where[2:])
        else:
            yield numbers, self.stretch(*where)
