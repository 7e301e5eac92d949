"""The huge zombie: everything he does takes him time, and shakes the ground."""

from posing.moves import Book

from .common import falls, hits

LEGS = 1.4
MOVES = Book(arms=2.05, legs=LEGS, looks_up=20)
STANCE = {"body": (0, -0.05, 0), "hips": (6, 0, 0), "chest": (12, 0, 0), "head": (-8, 0, 0), "jaw": (2, 0, 0),
          "hand_left": (0.2, -0.46, 0.14), "hand_right": (0.16, -0.47, 0.14), "foot_left": (0.06, 0, 0.06),
          "foot_right": (-0.06, 0, 0.06)}
SLOW = {"chest": (2.5, 0.7), "head": (3, 0.5)}

hits(MOVES, STANCE, weight=3)
falls(MOVES, STANCE, heavy=1.5)

idle = MOVES.add("idle", 4.0, loops=True, base=STANCE, loose=SLOW)
idle.key(0, body=(0, -0.05, 0.03), hips=(6, 0, 3), chest=(14, 3, -3), head=(-6, 10, 6))
idle.key(1.0, chest=(7, 0, 0), hand_left=(0.22, -0.44, 0.2), hand_right=(0.18, -0.44, 0.2))
idle.key(2.0, body=(0, -0.07, -0.03), hips=(6, 0, -3), chest=(15, -3, 3), head=(-4, -12, -6), hand_left=(0.2, -0.47, 0.14),
         hand_right=(0.16, -0.47, 0.14))
idle.key(2.6, jaw=20, head=(-14, -10, 0))
idle.key(3.1, chest=(7, 0, 0), jaw=2, hand_left=(0.22, -0.44, 0.2), hand_right=(0.18, -0.44, 0.2))


def stomp(name, seconds, stride, sway, lean):
    """All his weight goes over one leg before the other dares to leave the ground."""
    walk = MOVES.add(name, seconds, loops=True, base=STANCE, loose=SLOW | {"chest": (4, 0.6)})
    part = seconds / 8
    walk.key(0, body=(0, -0.1, 0.03), hips=(lean, -10, 3), chest=(14, 12, -4), head=(-10, -2, 0),
             foot_left=(stride, 0.03, 0.05), foot_right=(-stride, 0.03, 0.06))
    walk.key(part * 0.6, True, body=(0, -0.15, 0.06), hips=(lean + 3, -8, sway * 0.7), foot_left=(stride * 0.75, 0, 0.05))
    walk.key(part * 2, body=(0, -0.03, 0.09), hips=(lean, 0, sway), chest=(10, 0, -sway * 0.6), foot_left=(0, 0, 0.05),
             foot_right=(-stride * 0.2, 0.16, 0.12))
    walk.key(part * 3.2, body=(0, -0.05, 0.05), foot_left=(-stride * 0.6, 0, 0.05), foot_right=(stride * 0.9, 0.14, 0.1))
    walk.key(0, hand_left=(0.02, -0.49, 0.16), hand_right=(0.32, -0.4, 0.1), jaw=2)
    walk.mirror()
    return walk


stomp("walk-drag", 1.5, 0.24, 7, 6)
stomp("walk-rock", 1.6, 0.25, 11, 4)
stomp("walk-lurch", 1.4, 0.22, 9, 12)
stomp("run", 1.1, 0.28, 8, 16)

appear = MOVES.add("appear", 2.6, loose=SLOW)
appear.key(0, body=(0, -1.9, 0), hips=0, chest=(20, 0, 0), head=0, hand_left=(0.2, 0.3, 0.1), hand_right=(0.2, 0.1, 0.1),
           foot_left=(0, -1.9, 0.06), foot_right=(0, -1.9, 0.06), jaw=0)
appear.key(0.3, True, hand_left=(0.34, 0.36, 0.12), body=(0, -1.66, 0)).key(0.65, hand_left=(0.4, 0, 0.2))
appear.key(0.8, True, hand_right=(0.36, 0.34, 0.14), body=(0, -1.4, 0))
appear.key(1.2, body=(0, -0.9, 0), hips=(20, 8, 0), chest=(24, 0, 6), head=(-24, 0, 0), hand_left=(0.34, -0.3, 0.24),
           hand_right=(0.36, -0.2, 0.2), foot_left=(0, -1.1, 0.06), foot_right=(0, -1.2, 0.06), jaw=24)
appear.key(1.7, body=(0, -0.36, 0), hips=(34, -6, 0), chest=(24, 0, 0), head=(-34, 0, 0), hand_left=(0.24, -0.44, 0.2),
           hand_right=(0.24, -0.44, 0.2), foot_left=(0.2, 0, 0.1), foot_right=(-0.2, -0.26, 0.06))
appear.key(1.95, foot_right=(-0.12, 0.02, 0.1))
appear.key(2.2, body=(0, 0, 0), hips=(-6, 0, 0), chest=(-10, 0, 0), head=(-10, 0, 0), hand_left=(0.1, -0.2, 0.4),
           hand_right=(0.1, -0.2, 0.4), jaw=34)
appear.key(2.6, **STANCE)
appear.call(2.5, "CallAppearedEvent")

# Both fists from far above his head. The ground needs a moment afterwards, and so does he.
attack = MOVES.add("attack", 1.9, loops=True, base=STANCE, loose={"chest": (6, 0.8)})
attack.key(0, **STANCE)
attack.key(0.6, body=(-0.08, 0, 0), hips=(-10, 0, 0), chest=(-22, 0, 0), head=(0, 0, 0), hand_left=(-0.02, 0.46, -0.02),
           hand_right=(-0.02, 0.46, -0.02), jaw=34, foot_left=(0.1, 0.04, 0.08))
attack.key(0.7, hand_left=(-0.08, 0.46, -0.02), hand_right=(-0.08, 0.46, -0.02))
attack.key(0.88, True, body=(0.1, -0.18, 0), hips=(28, 0, 0), chest=(32, 0, 0), head=(-34, 0, 0),
           hand_left=(0.4, -0.28, -0.14), hand_right=(0.4, -0.28, -0.14), jaw=0, foot_left=(0.18, 0, 0.08))
attack.key(0.98, body=(0.1, -0.14, 0), hand_left=(0.4, -0.24, -0.12), hand_right=(0.4, -0.24, -0.12))
attack.key(1.2, body=(0.1, -0.16, 0), hips=(26, 0, 0), chest=(30, 0, 0), hand_left=(0.36, -0.32, -0.08),
           hand_right=(0.36, -0.32, -0.08))
attack.call(0.87, "CallAttackedEvent").call(1.82, "CallAttackCompleteEvent")

# He does not climb: he leans on the fence and steps over it, one leg at a time.
FAR = 2.2 / LEGS
climb = MOVES.add("climb", 3.0, loose=SLOW)
climb.key(0, **STANCE)
climb.key(0.4, body=(0.1, -0.04, 0), chest=(24, 0, 0), hand_left=(0.34, -0.3, 0.1), hand_right=(0.34, -0.3, 0.1))
climb.key(0.6, True, chest=(30, 0, 0))
climb.key(1.0, body=(0.2, 0.14, -0.06), hips=(-6, 20, 12), chest=(14, 0, -8), head=(-10, -10, 0), foot_left=(0.5, 0.98, 0.16),
          hand_right=(0.3, -0.4, 0.12), jaw=20)
climb.key(1.35, body=(0.5, 0.12, 0), hips=(4, 10, 0), foot_left=(1.14, 0.5, 0.12), foot_right=(0, 0.06, 0.06))
climb.key(1.55, True, body=(0.84, -0.06, 0.02), hips=(14, 0, -4), chest=(22, 0, 0), foot_left=(1.24, 0, 0.08),
          foot_right=(0.1, 0.16, 0.08), jaw=0)
climb.key(2.0, body=(1.14, 0.06, 0.06), hips=(20, -24, -10), chest=(16, 0, 8), foot_left=(1.24, 0, 0.08),
          foot_right=(0.66, 1.0, 0.2), hand_left=(0.3, -0.4, 0.2), hand_right=(0.1, -0.4, 0.3))
climb.key(2.35, body=(1.34, 0, 0.04), foot_right=(FAR - 0.2, 0.4, 0.12))
climb.key(2.5, True, body=(FAR - 0.14, -0.14, 0), hips=(12, 0, 0), foot_right=(FAR - 0.06, 0, 0.06))
climb.key(2.7, foot_left=(FAR - 0.2, 0.08, 0.06))
climb.key(3.0, **STANCE | {"body": (FAR, -0.05, 0), "foot_left": (FAR + 0.06, 0, 0.06), "foot_right": (FAR - 0.06, 0, 0.06)})
