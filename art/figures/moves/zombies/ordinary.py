"""The ordinary zombie: hunched, arms out, one foot always late."""

from posing.moves import Book

from .common import falls, hits

MOVES = Book(arms=1.08, looks_up=10)
STANCE = {"body": (0.02, -0.06, 0), "hips": (6, 0, 0), "chest": (15, 0, 0), "head": (-10, 0, 0), "jaw": (4, 0, 0),
          "hand_left": (0.34, -0.24, 0.04), "hand_right": (0.22, -0.38, 0.08), "foot_left": (0.06, 0, 0.02),
          "foot_right": (-0.1, 0, 0.05)}

hits(MOVES, STANCE)
falls(MOVES, STANCE)

idle = MOVES.add("idle", 3.2, loops=True, base=STANCE)
idle.key(0, body=(0.02, -0.06, 0.04), hips=(6, 0, 3), chest=(16, 4, -5), head=(-6, 10, 12), hand_left=(0.3, -0.3, 0.04))
idle.key(0.9, chest=(11, 0, 0), head=(-14, -6, 2), hand_left=(0.35, -0.2, 0.06), hand_right=(0.25, -0.34, 0.1))
idle.key(1.6, body=(0, -0.07, -0.04), hips=(5, 0, -3), chest=(18, -5, 5), head=(-4, -14, -14), hand_left=(0.32, -0.28, 0.04),
         jaw=2)
idle.key(2.1, head=(-8, -10, -12), jaw=16).key(2.5, chest=(12, 0, 2), jaw=4, hand_right=(0.2, -0.4, 0.08))

# The left foot steps; the right one is dragged after it, and the whole body helps.
drag = MOVES.add("walk-drag", 1.1, loops=True, base=STANCE)
drag.key(0, body=(0, -0.09, 0.02), hips=(8, -12, 4), chest=(16, 10, -6), head=(-12, 0, 8), foot_left=(0.4, 0.02, 0),
         foot_right=(-0.32, 0.01, 0.07))
drag.key(0.2, body=(0.03, -0.05, 0.05), hips=(6, -8, 8), foot_left=(0.12, 0, 0), foot_right=(-0.44, 0.03, 0.1))
drag.key(0.5, body=(0, -0.1, 0.01), hips=(12, 12, -4), chest=(20, -14, 6), head=(-18, 0, -8), foot_left=(-0.28, 0.01, 0),
         foot_right=(0.16, 0.02, 0.12))
drag.key(0.62, foot_right=(0.2, 0, 0.1), foot_left=(-0.36, 0.06, 0))
drag.key(0.85, body=(-0.02, -0.03, -0.04), hips=(4, 0, -7), foot_left=(0.1, 0.17, 0.03), foot_right=(-0.1, 0, 0.08))
drag.key(0, hand_left=(0.36, -0.2, 0.02), hand_right=(0.26, -0.36, 0.06))
drag.key(0.5, hand_left=(0.4, -0.1, 0), hand_right=(0.12, -0.44, 0.12), jaw=14)

# Both arms straight out, rocking from one stiff leg to the other.
rock = MOVES.add("walk-rock", 1.04, loops=True, base=STANCE | {"chest": (8, 0, 0)})
rock.key(0, body=(0, -0.06, 0.02), hips=(4, -12, 0), chest=(8, 8, 0), head=(-6, 0, 0), foot_left=(0.34, 0.04, 0.03),
         foot_right=(-0.34, 0.04, 0.05), hand_left=(0.52, -0.04, -0.06), hand_right=(0.5, -0.1, -0.04))
rock.key(0.13, body=(0, -0.03, 0.06), hips=(5, -8, 8), foot_left=(0.18, 0, 0.03), foot_right=(-0.26, 0.1, 0.07))
rock.key(0.26, body=(0, 0, 0.08), hips=(4, 0, 11), head=(-6, 4, -14), foot_left=(0, 0, 0.03), foot_right=(0, 0.12, 0.12))
rock.key(0.39, body=(0, -0.02, 0.06), foot_left=(-0.17, 0, 0.03), foot_right=(0.28, 0.09, 0.07))
rock.mirror()

# Lurches: a slow pull, then two quick falls forward.
lurch = MOVES.add("walk-lurch", 1.2, loops=True, base=STANCE)
lurch.key(0, body=(-0.02, -0.08, -0.03), hips=(4, 16, -6), chest=(14, 12, -12), head=(2, -10, 22),
          foot_left=(0.3, 0.02, 0.02), foot_right=(-0.2, 0.05, 0.02))
lurch.key(0.22, body=(0.08, -0.14, 0.03), hips=(16, 4, 4), chest=(26, -8, -4), foot_left=(0.06, 0, 0.02),
          foot_right=(0.16, 0.12, 0.04))
lurch.key(0.34, body=(0.05, -0.13, 0), foot_left=(-0.12, 0, 0.02), foot_right=(0.42, 0.02, 0.04))
lurch.key(0.7, body=(0, -0.04, 0.04), hips=(2, -14, 8), chest=(8, -14, 8), head=(-16, 8, -10), foot_left=(-0.42, 0.03, 0.02),
          foot_right=(-0.02, 0, 0.03))
lurch.key(1.0, body=(-0.02, 0, 0), foot_left=(0.1, 0.2, 0.04), foot_right=(-0.24, 0, 0.03))
lurch.key(0, hand_left=(0.04, -0.5, 0.1), hand_right=(0.4, -0.1, 0.1))
lurch.key(0.3, hand_left=(-0.16, -0.44, 0.18), hand_right=(0.48, 0.02, 0), jaw=20)
lurch.key(0.7, hand_left=(0.2, -0.46, 0.06), hand_right=(0.32, -0.26, 0.14), jaw=4)

run = MOVES.add("run", 0.62, loops=True, base=STANCE)
run.key(0, body=(0, -0.1, 0.02), hips=(14, -14, 4), chest=(18, 16, -4), head=(-24, -4, 6), foot_left=(0.42, 0.04, 0),
        foot_right=(-0.46, 0.22, 0.04))
run.key(0.08, body=(0, -0.16, 0.03), hips=(16, -8, 6), foot_left=(0.11, 0, 0), foot_right=(-0.3, 0.34, 0.06))
run.key(0.16, body=(0, -0.07, 0.03), foot_left=(-0.08, 0, 0), foot_right=(0.14, 0.28, 0.08))
run.key(0.31, body=(0, -0.08, -0.02), hips=(14, 12, -5), chest=(22, -14, 5), head=(-26, 6, -8), foot_left=(-0.5, 0.24, 0),
        foot_right=(0.34, 0.04, 0.05))
run.key(0.4, body=(0, -0.14, -0.03), foot_left=(-0.3, 0.36, 0.02), foot_right=(0.06, 0, 0.05))
run.key(0.5, body=(0, -0.06, 0), foot_left=(0.16, 0.28, 0.02), foot_right=(-0.22, 0.01, 0.04))
run.key(0, hand_left=(0.42, -0.06, 0.02), hand_right=(0.5, 0.02, 0.04), jaw=8)
run.key(0.31, hand_left=(0.52, 0.06, 0), hand_right=(0.36, -0.14, 0.1), jaw=22)

# One hand breaks the ground, then the other; he heaves himself out and finds his feet.
appear = MOVES.add("appear", 1.7)
appear.key(0, body=(-0.1, -1.95, 0), hips=(0, 0, 0), chest=(4, 0, 0), head=(-20, 0, 0), hand_left=(0.1, 0.5, -0.1),
           hand_right=(0.1, 0.3, 0), foot_left=(0, -1.95, 0), foot_right=(0, -1.95, 0), jaw=0)
appear.key(0.16, True, body=(-0.1, -1.6, 0), hand_left=(0.12, 0.52, -0.06)).key(0.34, hand_left=(0.44, 0.24, 0.06))
appear.key(0.44, True, hand_right=(0.4, 0.3, 0.1), body=(-0.1, -1.4, 0))
appear.key(0.75, body=(-0.06, -0.95, 0), hips=(12, 14, 0), chest=(26, 0, 8), head=(-34, 0, 0), hand_left=(0.4, -0.12, 0.24),
           hand_right=(0.42, 0.02, 0.2), foot_left=(-0.1, -1.1, 0), foot_right=(-0.1, -1.2, 0), jaw=30)
appear.key(1.02, body=(0, -0.42, 0), hips=(40, -10, 0), chest=(22, 0, -6), head=(-40, 0, 0), hand_left=(0.3, -0.4, 0.2),
           hand_right=(0.28, -0.42, 0.18), foot_left=(0.22, 0, 0.08), foot_right=(-0.24, -0.3, 0.04))
appear.key(1.2, foot_right=(-0.18, 0.02, 0.06))
appear.key(1.38, body=(0, 0, 0), hips=(-4, 0, 4), chest=(-8, 8, 0), head=(-10, 0, 16), hand_left=(0.2, -0.1, 0.3),
           hand_right=(0.16, -0.2, 0.3), jaw=24)
appear.key(1.7, **STANCE)
appear.call(1.62, "CallAppearedEvent")

# Rears up, then both claws and the teeth come down.
attack = MOVES.add("attack", 1.1, loops=True, base=STANCE)
attack.key(0, **STANCE)
attack.key(0.3, body=(-0.1, 0, 0), hips=(-8, -6, 0), chest=(-14, -8, 0), head=(-6, 0, 0), hand_left=(0.14, 0.46, 0.08),
           hand_right=(0.06, 0.44, 0.2), jaw=34, foot_left=(0.12, 0.08, 0.02))
attack.key(0.46, True, body=(0.16, -0.16, 0), hips=(20, 8, 0), chest=(30, 6, 0), head=(-26, 0, 0),
           hand_left=(0.48, -0.2, -0.1), hand_right=(0.5, -0.16, -0.04), jaw=0, foot_left=(0.26, 0, 0.02))
attack.key(0.6, body=(0.14, -0.15, 0), hand_left=(0.34, -0.4, -0.1), hand_right=(0.36, -0.36, -0.08), head=(-20, 14, 10),
           foot_left=(0.26, 0, 0.02))
attack.key(0.72, head=(-20, -16, -10))
attack.call(0.45, "CallAttackedEvent").call(1.04, "CallAttackCompleteEvent")

# Up and over a fence of 1.3 metres, headlong; what lies before the feet ends 1.8 metres further on.
climb = MOVES.add("climb", 2.0)
climb.key(0, **STANCE)
climb.key(0.25, body=(0.1, -0.08, 0), chest=(4, 0, 0), head=(-30, 0, 0), hand_left=(0.44, 0.22, 0),
          hand_right=(0.4, 0.1, 0.04))
climb.key(0.4, True, hand_right=(0.44, 0.24, 0))
climb.key(0.65, body=(0.2, 0.5, 0), hips=(10, 8, 0), chest=(20, 0, 0), hand_left=(0.36, -0.14, 0.04),
          hand_right=(0.36, -0.1, 0.04), foot_left=(0.3, 0.62, 0), foot_right=(0, 0.3, 0.04), jaw=24)
climb.key(0.95, body=(0.5, 0.86, 0), hips=(48, 12, 0), chest=(20, 0, 0), head=(-44, 0, 0), hand_left=(0.3, -0.36, 0.14),
          hand_right=(0.24, -0.4, 0.16), foot_left=(0.5, 1.18, 0.1), foot_right=(-0.1, 0.9, 0.1))
climb.key(1.2, body=(1.0, 0.72, 0), hips=(64, -10, 0), chest=(4, 0, 0), hand_left=(0.2, 0.4, 0.2), hand_right=(0.3, 0.3, 0.3),
          foot_left=(0.8, 1.3, 0.1), foot_right=(0.46, 1.36, 0.1))
climb.key(1.44, True, body=(1.5, -0.4, 0), hips=(34, -14, 0), chest=(26, 0, 0), head=(-20, 0, 0),
          hand_left=(0.26, -0.44, 0.2), hand_right=(0.26, -0.44, 0.24), foot_left=(1.66, 0.02, 0.06),
          foot_right=(1.2, 0.04, 0.08), jaw=0)
climb.key(1.7, body=(1.72, -0.2, 0), hips=(14, 0, 6), head=(-10, 20, 16), foot_right=(1.6, 0.08, 0.06))
climb.key(2.0, **{**STANCE, "body": (1.82, -0.06, 0), "foot_left": (1.86, 0, 0.02), "foot_right": (1.7, 0, 0.05)})
