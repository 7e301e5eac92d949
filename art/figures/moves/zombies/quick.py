"""The quick zombie: bent low, one arm trailing, never quite still."""

from posing.moves import Book

from .common import falls, hits

LEGS = 1.23
MOVES = Book(arms=1.26, legs=LEGS, looks_up=8)
STANCE = {"body": (-0.04, -0.14, 0), "hips": (14, 0, 0), "chest": (20, 0, 0), "head": (-28, 0, 0), "jaw": (6, 0, 0),
          "hand_left": (0.36, -0.2, 0.06), "hand_right": (-0.2, -0.36, 0.2), "foot_left": (0.2, 0, 0.04),
          "foot_right": (-0.24, 0, 0.06)}

hits(MOVES, STANCE)
falls(MOVES, STANCE, heavy=0.85)

# Twitches, sniffs, and cannot wait.
idle = MOVES.add("idle", 2.4, loops=True, base=STANCE, loose={"head": (7, 0.35)})
idle.key(0, body=(-0.04, -0.14, 0.03), hips=(14, -8, 3), chest=(22, 4, 0), head=(-28, 14, 10), hand_left=(0.34, -0.24, 0.08))
idle.key(0.3, body=(-0.04, -0.18, 0.03), chest=(18, 0, 0)).key(0.6, body=(-0.04, -0.13, 0.02), head=(-30, 14, 10))
idle.key(0.66, True, head=(-22, -24, -8), hand_right=(-0.24, -0.3, 0.24))
idle.key(1.1, body=(-0.05, -0.19, -0.02), head=(-20, -24, -8), chest=(24, -5, 0))
idle.key(1.3, hips=(14, 8, -3), hand_left=(0.42, -0.1, 0.04), jaw=20)
idle.key(1.5, True, head=(-36, 4, 16), jaw=4)
idle.key(1.9, head=(-34, 4, 14), body=(-0.04, -0.14, 0))

# A prowl: low, long steps with the shoulders rolling.
for name, sway, lift in (("walk-drag", 10, 0.16), ("walk-rock", 18, 0.24), ("walk-lurch", 26, 0.3)):
    prowl = MOVES.add(name, 0.86, loops=True, base=STANCE)
    prowl.key(0, body=(0, -0.17, 0.02), hips=(14, -14, 3), chest=(20, sway, -4), head=(-28, -sway * 0.6, 2),
              foot_left=(0.4, 0.02, 0), foot_right=(-0.4, 0.06, 0.03), hand_left=(0.1, -0.42, 0.12),
              hand_right=(0.3, -0.34, 0.08))
    prowl.key(0.11, body=(0, -0.2, 0.04), foot_left=(0.2, 0, 0), foot_right=(-0.3, lift, 0.04))
    prowl.key(0.215, body=(0, -0.11, 0.05), hips=(12, 0, 7), foot_left=(0, 0, 0), foot_right=(0.06, lift, 0.05))
    prowl.key(0.32, foot_left=(-0.2, 0, 0), foot_right=(0.36, lift * 0.7, 0.02))
    prowl.mirror()

run = MOVES.add("run", 0.5, loops=True, base=STANCE)
run.key(0, body=(0, -0.12, 0.01), hips=(22, -18, 0), chest=(18, 26, -4), head=(-40, -8, 4), foot_left=(0.5, 0.04, -0.02),
        foot_right=(-0.56, 0.38, 0.02))
run.key(0.06, body=(0, -0.2, 0.03), hips=(24, -10, 5), foot_left=(0.08, 0, -0.02), foot_right=(-0.36, 0.5, 0.04))
run.key(0.125, body=(0, -0.1, 0.03), foot_left=(-0.08, 0, 0), foot_right=(0.16, 0.42, 0.04))
run.key(0.2, body=(0, 0.06, 0), foot_left=(-0.6, 0.16, 0), foot_right=(0.5, 0.26, 0))
run.mirror()
run.key(0, hand_left=(0.46, 0, 0.04), hand_right=(-0.42, -0.1, 0.24), jaw=10).key(0.125, hand_right=(-0.46, 0.02, 0.2))
run.key(0.25, hand_left=(0.5, 0.12, 0.08), hand_right=(-0.4, -0.14, 0.26), jaw=24).key(0.375, hand_left=(0.48, 0.02, 0))

# Out of the ground like a cork.
appear = MOVES.add("appear", 1.1)
appear.key(0, body=(0, -1.8, 0), hips=0, chest=0, head=0, hand_left=(0.06, 0.5, 0), hand_right=(0.06, 0.5, 0),
           foot_left=(0, -1.8, 0), foot_right=(0, -1.8, 0), jaw=0)
appear.key(0.2, body=(0, -1.5, 0), foot_left=(0, -1.6, 0), foot_right=(0, -1.6, 0), head=(-30, 0, 0))
appear.key(0.46, body=(0.05, 0.42, 0), hips=(-14, 30, 0), chest=(-12, 0, 0), head=(-20, 0, 0), hand_left=(0.1, 0.34, 0.36),
           hand_right=(0.1, 0.3, 0.4), foot_left=(0.1, 0.44, 0.1), foot_right=(-0.2, 0.6, 0.1), jaw=34)
appear.key(0.66, True, body=(0, -0.32, 0), hips=(34, 0, 0), chest=(28, 0, 0), head=(-40, 0, 0), hand_left=(0.3, -0.4, 0.26),
           hand_right=(0.2, -0.4, 0.3), foot_left=(0.24, 0, 0.08), foot_right=(-0.26, 0, 0.1), jaw=0)
appear.key(0.82, body=(0, -0.24, 0), head=(-30, 24, 12)).key(1.1, **STANCE)
appear.call(1.04, "CallAppearedEvent")

# Left, right, and a snap of the teeth.
attack = MOVES.add("attack", 0.8, loops=True, base=STANCE, loose={"chest": (9, 0.8)})
attack.key(0, **STANCE)
attack.key(0.14, body=(-0.06, -0.06, 0), hips=(4, 20, 0), chest=(2, 34, 0), head=(-14, -40, 0), hand_left=(-0.1, 0.24, 0.34),
           hand_right=(0.2, -0.3, 0.1), jaw=26)
attack.key(0.26, True, body=(0.12, -0.2, 0), hips=(22, -14, 0), chest=(22, -28, 6), head=(-34, 30, 0),
           hand_left=(0.48, -0.1, -0.22), hand_right=(-0.14, 0.1, 0.42))
attack.key(0.34, hand_left=(0.3, -0.3, -0.26))
attack.key(0.46, True, chest=(24, 26, -6), head=(-36, -26, 0), hips=(22, 12, 0), hand_right=(0.48, -0.1, -0.22),
           hand_left=(0, -0.3, 0.3), jaw=0)
attack.key(0.56, hand_right=(0.2, -0.34, -0.1)).call(0.26, "CallAttackedEvent").call(0.76, "CallAttackCompleteEvent")

# One hand on the fence, and both legs over it.
FAR = 1.8 / LEGS
climb = MOVES.add("climb", 1.2)
climb.key(0, **STANCE)
climb.key(0.16, body=(-0.04, -0.3, 0), hips=(30, 0, 0), chest=(20, 0, 0), hand_left=(-0.2, -0.4, 0.2))
climb.key(0.36, body=(0.2, 0.4, 0), hips=(10, 10, 0), chest=(10, 0, 0), head=(-24, 0, 0), hand_left=(0.36, -0.3, 0.1),
          hand_right=(0.1, 0.3, 0.4), foot_left=(0.1, 0.5, 0), foot_right=(-0.16, 0.6, 0.04), jaw=30)
climb.key(0.58, body=(0.74, 0.84, -0.05), hips=(20, 50, -24), chest=(4, -20, 0), hand_left=(0.1, -0.52, 0.16),
          foot_left=(1.0, 1.26, 0.2), foot_right=(0.9, 1.2, -0.1))
climb.key(0.8, body=(1.26, 0.1, 0), hips=(20, 10, 0), chest=(14, 0, 0), hand_left=(0, 0, 0.5), hand_right=(0.2, 0.1, 0.46),
          foot_left=(FAR + 0.1, 0.2, 0.06), foot_right=(FAR - 0.36, 0.36, 0.08))
climb.key(0.9, True, body=(FAR - 0.1, -0.34, 0), hips=(34, 0, 0), chest=(28, 0, 0), head=(-40, 0, 0),
          foot_left=(FAR + 0.2, 0, 0.04), foot_right=(FAR - 0.24, 0, 0.06), jaw=0)
climb.key(1.2,
          **STANCE | {"body": (FAR - 0.04, -0.14, 0), "foot_left": (FAR + 0.2, 0, 0.04), "foot_right": (FAR - 0.24, 0, 0.06)})
