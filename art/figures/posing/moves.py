"""Moves are written as key poses: at a moment, some parts of the body are somewhere. What lies between is filled in here.

A pose is a set of channels, each with three numbers. For `body`, `hand.*` and `foot.*` they are metres forward, up and
outwards (the body's own third number goes left); for all others, degrees of leaning forward, turning left and tilting right.

    body           the hips, away from where they are when the figure stands
    hips           turns everything but the feet
    chest, head    turn against what is below them
    foot.left      the ankle, away from where it stands; the knee follows
    hand.left      the hand, seen from the shoulder, turning with the chest; the elbow follows
    elbow.left     swings the elbow out (first number, degrees)
    weapon         how a held thing points, against the chest, as far as `held` (first number, 0 to 1) says;
                   otherwise it follows the hand
    grip           where on the held thing the left hand grips it, as far as `gripped` (first number) says
    jaw            opens a zombie's mouth (first number)
"""

from __future__ import annotations

import numpy as np

RATE = 30
FINE = 120  # Springs are worked out in smaller steps than frames.

REST = {
    "body": (0, 0, 0), "hips": (0, 0, 0), "chest": (0, 0, 0), "head": (0, 0, 0), "weapon": (0, 0, 0), "held": (0, 0, 0),
    "grip": (0, 0, 0), "gripped": (0, 0, 0), "jaw": (0, 0, 0),
    "hand.left": (0.03, -0.53, 0.09), "hand.right": (0.03, -0.53, 0.09), "elbow.left": (25, 0, 0), "elbow.right": (25, 0, 0),
    "foot.left": (0, 0, 0), "foot.right": (0, 0, 0),
}
# What changes its sign in a mirror. Hands and feet count outwards, so they only change sides.
MIRRORED = {"body": (1, 1, -1), "hips": (1, -1, -1), "chest": (1, -1, -1), "head": (1, -1, -1)}
# How quickly and how softly parts follow: frequency and damping. Below a damping of 1 they swing past their goal.
LOOSE = {"head": (4.5, 0.5), "chest": (7, 0.7)}


class Book(list):
    """The moves of one file, in order. Long arms and legs make the same metres go further.

    The player looks from above: whoever should show him his face `looks_up` by some degrees in all he does.
    """

    def __init__(self, moves=(), arms=1.0, legs=1.0, looks_up=0, rest=None):
        super().__init__(moves)
        self.rest, self.looks_up = rest, looks_up
        self.sizes = {"hand.left": arms, "hand.right": arms, "foot.left": legs, "foot.right": legs, "body": legs}

    def add(self, name, seconds, loops=False, **more):
        self.append(Move(name, seconds, loops, sizes=self.sizes, looks_up=self.looks_up, rest=self.rest, **more))
        return self[-1]

    def variation(self, of, name, **channels):
        """The same move with some channels held still in another way."""
        made = self.add(name, of.seconds, of.loops, base={**of.base, **names(channels)}, loose=of.loose)
        made.keys = {channel: list(keys) for channel, keys in of.keys.items() if channel not in names(channels)}
        made.calls = list(of.calls)
        return made


def names(channels):
    """Python names cannot hold dots: hand_left is hand.left."""
    return {name.replace("_", "."): value if np.iterable(value) else (value, 0, 0)
            for name, value in channels.items()}


class Move:
    """One clip. Keys may leave out channels; `base` holds those that stay as they are throughout."""

    def __init__(self, name, seconds, loops=False, base=None, loose=None, sizes=None, looks_up=0, rest=None):
        self.name, self.seconds, self.loops, self.sizes, self.looks_up = name, seconds, loops, sizes or {}, looks_up
        self.base = {**(rest or REST), **names(base or {})}
        self.loose = {**LOOSE, **(loose or {})}
        self.keys, self.calls = {}, []

    def key(self, at, hit=False, **channels):
        """Names use `_` for the dot: hand_left. A `hit` arrives at full speed and stops dead."""
        for name, value in names(channels).items():
            if name not in self.base:
                raise KeyError(f"{self.name}: there is no channel '{name}'.")
            self.keys.setdefault(name, []).append((at, np.array(value, float), hit))
        return self

    def call(self, at, method):
        """The clip calls a method; with a question mark, only on figures that have it."""
        self.calls.append((at, method))
        return self

    def mirror(self):
        """Repeats the first half, with left and right exchanged, as the second."""
        half = self.seconds / 2
        for name, keys in list(self.keys.items()):
            other = name.replace("left", "RIGHT").replace("right", "left").replace("RIGHT", "right")
            self.keys.setdefault(other, [])
            self.keys[other] = self.keys[other] + [
                (at + half, value * MIRRORED.get(name, (1, 1, 1)), hit) for at, value, hit in keys if at < half]
        return self

    def frames(self):
        """For every frame, all channels."""
        count = max(round(self.seconds * RATE), 1)
        fine = np.arange(count * FINE // RATE + 1) / FINE * self.seconds / (count / RATE)
        channels = {}
        for name, value in self.base.items():
            still = np.tile(np.array(value, float), (len(fine), 1))
            values = self._curve(self.keys[name], fine) if name in self.keys else still
            if name in self.loose and name in self.keys:
                values = self._follow(values, *self.loose[name])
            channels[name] = values[::FINE // RATE] * self.sizes.get(name, 1)
        if self.looks_up:
            channels["head"] = channels["head"] - (self.looks_up, 0, 0)
        return [{name: values[frame] for name, values in channels.items()} for frame in range(count + 1)]

    def _curve(self, keys, times):
        keys = sorted(keys, key=lambda key: key[0])
        if self.loops:
            keys = self._repeated(keys)
        if len(keys) == 1:
            return np.tile(keys[0][1], (len(times), 1))
        at = np.array([key[0] for key in keys])
        values = np.array([key[1] for key in keys])
        slopes = np.diff(values, axis=0) / np.maximum(np.diff(at), 1e-6)[:, None]
        # Through a key the curve runs smoothly; at a turning point it eases in and out.
        through = np.zeros_like(values)
        before, after = slopes[:-1], slopes[1:]
        same = before * after > 0
        through[1:-1][same] = (2 * before * after)[same] / (before + after)[same]
        leaving, arriving = through.copy(), through.copy()
        for number, key in enumerate(keys):
            if key[2]:
                arriving[number], leaving[number] = slopes[max(number - 1, 0)] * 2, 0
        index = np.clip(np.searchsorted(at, times, "right") - 1, 0, len(at) - 2)
        long = (at[index + 1] - at[index])[:, None]
        t = np.clip((times - at[index])[:, None] / np.maximum(long, 1e-6), 0, 1)
        return ((2 * t**3 - 3 * t**2 + 1) * values[index] + (t**3 - 2 * t**2 + t) * long * leaving[index]
                + (3 * t**2 - 2 * t**3) * values[index + 1] + (t**3 - t**2) * long * arriving[index + 1])

    def _repeated(self, keys):
        """A few keys from the passes before and after. A wheel, which ends elsewhere than it began, goes on from there."""
        turned = 0
        if len(keys) > 1 and keys[0][0] == 0 and keys[-1][0] == self.seconds:
            turned = keys[-1][1] - keys[0][1]
            keys = keys[:-1]
        return [(at - self.seconds, value - turned, hit) for at, value, hit in keys[-2:]] + keys \
            + [(at + self.seconds, value + turned, hit) for at, value, hit in keys[:2]]

    def _follow(self, goals, frequency, damping):
        """A spring pulls the part to where it should be. In a loop it is let run until it repeats itself."""
        omega, step = 2 * np.pi * frequency, 1 / FINE
        place, speed = goals[0].copy(), np.zeros(3)
        for _ in range(4 if self.loops else 1):
            result = [place.copy()]
            for goal, before in zip(goals[1:], goals):
                speed += (omega**2 * (goal - place) + 2 * damping * omega * ((goal - before) / step - speed)) * step
                place = place + speed * step
                result.append(place.copy())
        if self.loops:
            result[0] = result[-1].copy()
        return np.array(result)
