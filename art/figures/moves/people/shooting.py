"""Guns: how each kind is held, kicks, comes out and goes away, and the steps of somebody who aims while he walks.

The upper body of these clips is laid over the legs of others, so only `shoot-walk-*` and `shoot-stand` care about feet.
"""

import math

from posing.moves import Book

MOVES = Book()
SHOULDER = 0.33


def reach(side, forward, up, left, turned=0.0):
    """A place before the middle of the chest, at shoulder height, as the hand of a turned chest sees it."""
    angle, sign = math.radians(turned), 1 if side == "left" else -1
    straight, aside = (forward * math.cos(angle) + left * math.sin(angle), left * math.cos(angle) - forward * math.sin(angle))
    return straight, up, sign * (aside - sign * SHOULDER)


def holding(turned, forward, up, left, grip=None, lean=4):
    """Both hands on a gun that points ahead while the chest is turned away."""
    pose = {"chest": (lean, turned, 0), "head": (-lean, -turned * 0.9, 0), "held": 1, "weapon": (-lean, -turned, 0),
            "hand_right": reach("right", forward, up, left, turned), "elbow_right": (40, 0, 0), "elbow_left": (30, 0, 0)}
    return pose | ({"gripped": 1, "grip": grip} if grip else {})


# By number of the kind: WeaponIndex in the animator.
HOLDS = {
    "pistol": holding(-8, 0.45, -0.1, -0.06, (-0.02, -0.08, 0.07)),
    "pair": holding(0, 0.44, -0.1, -0.2) | {"hand_left": reach("left", 0.44, -0.1, 0.2)},
    "long": holding(-32, 0.3, -0.18, -0.14, (0.3, -0.02, 0.06)),
    "compact": holding(-22, 0.36, -0.16, -0.1, (0.2, -0.05, 0.08)),
    "heavy": holding(-34, 0.16, -0.4, -0.26, (0.3, 0.1, 0.1), lean=-4),
}
# How far the gun jumps back, how much it climbs, and how much of that the shoulders feel.
KICKS = {"pistol": (0.09, 12, 3), "pair": (0.09, 10, 2), "long": (0.1, 4, 4), "compact": (0.05, 2, 2), "heavy": (0.06, 1, 3)}


def changed(pose, **by):
    """The pose with some channels moved by so much."""
    return pose | {name: tuple(a + b for a, b in zip(pose.get(name, (0, 0, 0)), change)) for name, change in by.items()}


def kick(move, pose, back, climb, shake, hands=("right", )):
    struck = changed(pose, chest=(-shake, 0, 0), head=(shake * 0.6, 0, 0), weapon=(-climb, 0, 0),
                     **{f"hand_{hand}": (-back, climb * 0.002, 0) for hand in hands})
    move.key(0, **pose).key(0.04, True, **struck)
    move.key(0.15, **changed(pose, weapon=(climb * 0.15, 0, 0))).key(move.seconds, **pose)


for kind, pose in HOLDS.items():
    hold = MOVES.add(f"hold-{kind}", 2.0, loops=True, loose={"chest": (9, 1), "head": (9, 1)})
    hold.key(0, **pose).key(1.0, **changed(pose, chest=(2, 0, 0), hand_right=(0, -0.012, 0), head=(-1, 3, 0)))
    kick(MOVES.add(f"shoot-{kind}", 0.22, loose={"chest": (9, 1), "head": (9, 1)}), pose, *KICKS[kind])

for hand in ("left", "right"):
    single = MOVES.add(f"shoot-pair-{hand}", 0.2, loose={"chest": (9, 1), "head": (9, 1)})
    kick(single, HOLDS["pair"], *KICKS["pair"], hands=(hand, ))
    turn = 7 if hand == "left" else -7
    single.key(0.05, chest=(0, turn, 0))

# The gun comes over the right shoulder. The animator blends on into the hold of its kind.
draw = MOVES.add("draw", 0.36, base={"held": 1})
draw.key(0, chest=(2, 0, 0), head=(0, 0, 0), hand_right=(0.05, -0.48, 0.14), hand_left=(0.05, -0.48, 0.14), weapon=(80, 0, 0))
draw.key(0.13, chest=(-10, -26, 0), head=(6, 24, 0), hand_right=(-0.2, 0.2, 0.1), hand_left=(0.22, -0.3, 0),
         weapon=(-100, 0, 20))
draw.key(0.3, True, chest=(10, -8, 0), head=(-6, 8, 0), hand_right=reach("right", 0.47, -0.06, -0.08),
         hand_left=reach("left", 0.4, -0.14, 0.06), weapon=(10, 0, 0))
draw.key(0.36, chest=(6, -10, 0), hand_right=reach("right", 0.42, -0.1, -0.08))

put_away = MOVES.add("put-away", 0.46, base={"held": 1})
put_away.key(0, chest=(4, -10, 0), head=(-4, 10, 0), hand_right=reach("right", 0.42, -0.12, -0.1),
             hand_left=reach("left", 0.36, -0.14, 0.06), weapon=(0, 0, 0))
put_away.key(0.1, chest=(8, 0, 0), hand_right=(0.34, -0.26, 0.02), hand_left=(0.2, -0.36, 0.08), weapon=(14, 0, 0))
put_away.key(0.26, chest=(-8, -24, 0), head=(4, 20, 0), hand_right=(-0.18, 0.2, 0.12), weapon=(-100, 0, 20))
put_away.key(0.46, chest=(2, 0, 0), head=(0, 0, 0), hand_right=(0.05, -0.48, 0.14), hand_left=(0.05, -0.48, 0.14),
             weapon=(-60, 0, 0))

# Shows off what he has found, racks it, and is ready.
reload = MOVES.add("reload", 1.3, base={"held": 1})
ready = HOLDS["long"]
reload.key(0, **ready)
reload.key(0.25, chest=(-6, -20, 4), head=(8, 14, 10), hand_right=(0.3, -0.02, -0.12), weapon=(-50, 20, -14), gripped=1,
           grip=(0.26, 0, 0.06))
reload.key(0.55, weapon=(-46, 24, -10), grip=(0.3, 0, 0.06)).key(0.64, True, grip=(0.08, 0, 0.07), chest=(-2, -26, 4))
reload.key(0.72, grip=(0.1, 0, 0.07)).key(0.82, True, grip=(0.32, 0, 0.06), chest=(-8, -18, 4))
reload.key(1.05, **changed(ready, weapon=(6, 0, 0), chest=(3, 0, 0))).key(1.3, **ready)

stand = MOVES.add("shoot-stand", 1.6, loops=True)
stand.key(0, body=(0, -0.06, 0), foot_left=(0.15, 0, 0.06), foot_right=(-0.16, 0, 0.08), hips=(2, -6, 0))
stand.key(0.8, body=(0, -0.075, 0.01), hips=(3, -4, 0))


# When in half a stride, how high the hips are, and where on its way (1 to -1) the foot on the ground and the lifted one are.
STEP = ((0, -0.13, 1, -0.9, 0.06), (0.065, -0.12, 0.5, -0.6, 0.16),
        (0.13, -0.07, 0, 0, 0.17), (0.195, -0.08, -0.5, 0.7, 0.12))


def steps(name, forward, left):
    """Crouched steps at 3.5 metres a second; the hips keep facing ahead."""
    stride = MOVES.add(f"shoot-walk-{name}", 0.52, loops=True)
    for half, planted, lifted in ((0, "left", "right"), (0.26, "right", "left")):
        for at, height, on_ground, in_air, lift in STEP:
            apart = 0.08 + abs(left) * 0.05
            feet = {f"foot_{foot}": (forward * way * 0.44, up, apart + left * way * (0.36 if foot == "left" else -0.36))
                    for foot, way, up in ((planted, on_ground, 0), (lifted, in_air, lift))}
            stride.key(half + at, body=(forward * 0.03, height, left * 0.03), hips=(forward * 6 + 2, 0, -left * 6), **feet)
        stride.call(half + 0.02, "Step?")


for name, forward, left in (("forward", 1, 0), ("back", -1, 0), ("left", 0, 1), ("right", 0, -1)):
    steps(name, forward, left)
