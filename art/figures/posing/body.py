"""Turns a pose of hands and feet into the turns of bones. Axes as in the .glb files: x left, y up, z forward."""

from __future__ import annotations

import math

import numpy as np

DOWN = np.array([0.0, -1, 0])


class Skeleton:
    def __init__(self, bones):
        """Takes the bones of a model source, whose x is left, y back and z up."""
        self.names = list(bones)
        self.parents = [self.names.index(bone.parent) if bone.parent else -1 for bone in bones.values()]
        self.pivots = np.array([(x, z, -y) for x, y, z in (bone.pivot for bone in bones.values())])

    def __getitem__(self, name):
        return self.pivots[self.names.index(name)]

    def offset(self, number):
        parent = self.parents[number]
        return self.pivots[number] - (self.pivots[parent] if parent >= 0 else 0)


def turn(lean, left, tilt):
    """Tilts first, then leans, then turns."""
    (sx, cx), (sy, cy), (sz, cz) = ((math.sin(math.radians(a)), math.cos(math.radians(a))) for a in (lean, left, tilt))
    return (np.array([[cy, 0, sy], [0, 1, 0], [-sy, 0, cy]]) @ np.array([[1, 0, 0], [0, cx, -sx], [0, sx, cx]])
            @ np.array([[cz, -sz, 0], [sz, cz, 0], [0, 0, 1]]))


def solve(skeleton: Skeleton, pose):
    """The turn, shift and size of every bone against its parent. Only the hips are ever shifted."""
    turns, places = {}, {}
    forward, up, left = pose["body"]
    moved = np.array([left, up, forward])
    turns["hips"], places["hips"] = turn(*pose["hips"]), skeleton["hips"] + moved
    for bone, below in (("chest", "hips"), ("head", "chest")):
        turns[bone] = turns[below] @ turn(*pose[bone])
        places[bone] = places[below] + turns[below] @ (skeleton[bone] - skeleton[below])
    for side, sign in (("left", 1), ("right", -1)):
        _leg(skeleton, pose, side, sign, turns, places)
        if not (side == "left" and pose["gripped"][0] > 0):
            _arm(skeleton, pose, side, sign, turns, places)
    _hold(skeleton, pose, turns, places)
    if pose["gripped"][0] > 0:
        _arm(skeleton, pose, "left", 1, turns, places)
    if "jaw" in skeleton.names:
        turns["jaw"] = turns["head"] @ turn(pose["jaw"][0], 0, 0)
    return [(turn, moved if number == 0 else np.zeros(3), 1) for number, turn in enumerate(_against_parents(skeleton, turns))]


def _leg(skeleton, pose, side, sign, turns, places):
    thigh, shin = f"leg.{side}", f"shin.{side}"
    forward, up, out = pose[f"foot.{side}"]
    joint = places["hips"] + turns["hips"] @ (skeleton[thigh] - skeleton["hips"])
    length = abs(skeleton[shin][1] - skeleton[thigh][1])
    ankle = np.array([skeleton[thigh][0] + sign * out, skeleton[shin][1] - length + up, skeleton[thigh][2] + forward])
    # The knee points where the hips do, a little outwards.
    knee = turn(0, pose["hips"][1] * 0.6 + sign * 8, 0) @ np.array([0, 0.15, 1.0])
    turns[thigh], turns[shin] = _bend(joint, ankle, length, length, knee, 1)


def _arm(skeleton, pose, side, sign, turns, places):
    upper, lower = f"arm.{side}", f"forearm.{side}"
    frame = turns["chest"]
    joint = places["chest"] + frame @ (skeleton[upper] - skeleton["chest"])
    forward, up, out = pose[f"hand.{side}"]
    hand = joint + frame @ np.array([sign * out, up, forward])
    if side == "left" and pose["gripped"][0] > 0:
        forward, up, left = pose["grip"]
        gripped = places["weapon"] + turns["weapon"] @ np.array([left, up, forward])
        hand = hand + (gripped - hand) * pose["gripped"][0]
    swing = math.radians(pose[f"elbow.{side}"][0])
    elbow = frame @ np.array([sign * math.sin(swing), -0.55 * math.cos(swing), -math.cos(swing)])
    long = abs(skeleton[lower][1] - skeleton[upper][1])
    turns[upper], turns[lower] = _bend(joint, hand, long, long + 0.01, elbow, -1)
    places[lower] = joint + turns[upper] @ (skeleton[lower] - skeleton[upper])


def _hold(skeleton, pose, turns, places):
    if "weapon" not in skeleton.names:
        return
    arm = "forearm.right"
    places["weapon"] = places[arm] + turns[arm] @ (skeleton["weapon"] - skeleton[arm])
    turns["weapon"] = _between(turns[arm], turns["chest"] @ turn(*pose["weapon"]), pose["held"][0])


def _bend(joint, end, upper, lower, towards, front):
    """Two bones that reach from a joint to an end, their middle pointing `towards` something."""
    way = end - joint
    far = np.linalg.norm(way)
    reach = min(max(far, abs(upper - lower) + 1e-3), (upper + lower) * 0.9995)
    along = way / far if far > 1e-6 else DOWN
    aside = towards - along * np.dot(towards, along)
    aside /= max(np.linalg.norm(aside), 1e-6)
    cosine = (upper**2 + reach**2 - lower**2) / (2 * upper * reach)
    middle = along * cosine * upper + aside * math.sqrt(max(1 - cosine**2, 0)) * upper
    return _frame(middle, aside * front), _frame(along * reach - middle, aside * front)


def _frame(bone, front):
    """The turn that makes a hanging bone point along `bone`, its front towards `front`."""
    up = -bone / np.linalg.norm(bone)
    front = front - up * np.dot(front, up)
    front /= max(np.linalg.norm(front), 1e-6)
    return np.column_stack([np.cross(up, front), up, front])


def _between(one, two, share):
    if share <= 0 or share >= 1:
        return two if share >= 1 else one
    a, b = quaternion(one), quaternion(two)
    mixed = a * (1 - share) + b * share * (1 if np.dot(a, b) >= 0 else -1)
    return matrix(mixed / np.linalg.norm(mixed))


def _against_parents(skeleton, turns):
    return [turns[name] if parent < 0 else turns[skeleton.names[parent]].T @ turns[name]
            for name, parent in zip(skeleton.names, skeleton.parents)]


def quaternion(m):
    """x, y, z, w of a turn."""
    w = 1 + m[0, 0] + m[1, 1] + m[2, 2]
    if w > 1e-4:
        return np.array([m[2, 1] - m[1, 2], m[0, 2] - m[2, 0], m[1, 0] - m[0, 1], w]) / (2 * math.sqrt(w))
    i = int(np.argmax(np.diag(m)))
    j, k = (i + 1) % 3, (i + 2) % 3
    size = math.sqrt(max(1 + m[i, i] - m[j, j] - m[k, k], 1e-12))
    result = np.zeros(4)
    result[i], result[j], result[k] = size / 2, (m[j, i] + m[i, j]) / (2 * size), (m[k, i] + m[i, k]) / (2 * size)
    result[3] = (m[k, j] - m[j, k]) / (2 * size)
    return result


def matrix(q):
    x, y, z, w = q
    return np.array([[1 - 2 * (y * y + z * z), 2 * (x * y - w * z), 2 * (x * z + w * y)],
                     [2 * (x * y + w * z), 1 - 2 * (x * x + z * z), 2 * (y * z - w * x)],
                     [2 * (x * z - w * y), 2 * (y * z + w * x), 1 - 2 * (x * x + y * y)]])
