"""Standing, walking, running, falling."""

from posing.moves import Book

MOVES = Book()

idle = MOVES.add("idle", 2.8, loops=True)
idle.key(0, body=(0, -0.01, 0.02), hips=(0, 0, 2), chest=(2, 0, -2), head=(-1, 8, 0))
idle.key(0.7, chest=(5, -2, -1), hand_left=(0.07, -0.49, 0.17), hand_right=(0.06, -0.49, 0.17))
idle.key(1.4, body=(0, -0.02, -0.02), hips=(0, 0, -2), chest=(2, 0, 2), head=(1, -10, 0),
         hand_left=(0.05, -0.5, 0.13), hand_right=(0.05, -0.5, 0.13))
idle.key(2.1, chest=(5, 2, 1), hand_left=(0.06, -0.49, 0.17), hand_right=(0.07, -0.49, 0.17))

# A stride goes from the heel of one foot to the heel of the other; the second half is its mirror.
walk = MOVES.add("walk", 0.68, loops=True)
walk.key(0, body=(0, -0.07, 0), hips=(5, -10, 0), chest=(3, 18, 0), head=(-3, -8, 0), foot_left=(0.36, 0.03, 0),
         foot_right=(-0.34, 0.08, 0), hand_left=(-0.26, -0.42, 0.14), hand_right=(0.32, -0.38, 0.06))
walk.key(0.085, body=(0, -0.06, 0.02), hips=(6, -5, -5), foot_left=(0.2, 0, 0), foot_right=(-0.3, 0.17, 0))
walk.key(0.17, body=(0, -0.005, 0.03), hips=(4, 0, -6), foot_left=(0.02, 0, 0), foot_right=(0.02, 0.19, 0.02),
         hand_left=(0.02, -0.48, 0.15), hand_right=(0.04, -0.48, 0.14))
walk.key(0.255, body=(0, 0, 0.02), foot_left=(-0.17, 0, 0), foot_right=(0.3, 0.13, 0))
walk.mirror()
walk.call(0.02, "Step?").call(0.36, "Step?")

# He leans into his run and flies between the steps.
run = MOVES.add("run", 0.48, loops=True)
run.key(0, body=(0, -0.1, 0), hips=(13, -14, 0), chest=(9, 26, 0), head=(-16, -12, 0), foot_left=(0.36, 0.02, -0.03),
        foot_right=(-0.5, 0.3, 0), hand_left=(-0.3, -0.22, 0.18), hand_right=(0.36, -0.1, -0.04))
run.key(0.06, body=(0, -0.14, 0.02), hips=(15, -6, -6), foot_left=(0.04, 0, -0.03), foot_right=(-0.3, 0.42, 0))
run.key(0.12, body=(0, -0.07, 0.02), hips=(14, 2, -6), foot_left=(-0.32, 0.02, 0), foot_right=(0.14, 0.36, 0),
        hand_left=(0.08, -0.34, 0.16), hand_right=(0.08, -0.34, 0.14))
run.key(0.18, body=(0, 0.04, 0), hips=(12, 10, 0), foot_left=(-0.52, 0.15, 0), foot_right=(0.42, 0.22, 0))
run.mirror()
run.call(0.02, "Step?").call(0.26, "Step?")

blocked = MOVES.add("blocked", 0.5)
blocked.key(0, body=(0.05, -0.02, 0), chest=(6, 0, 0), hand_left=(0.1, -0.45, 0.12), hand_right=(0.1, -0.45, 0.12),
            foot_left=(0.12, 0, 0), foot_right=(-0.12, 0.03, 0))
blocked.key(0.08, True, body=(0.1, -0.05, 0), hips=(8, 0, 0), chest=(10, 0, 0), head=(14, 0, 0), hand_left=(0.4, -0.08, 0.04),
            hand_right=(0.4, -0.02, 0.04))
blocked.key(0.24, body=(-0.1, -0.04, 0), hips=(-10, 0, 0), chest=(-10, 6, 0), head=(-8, 0, 0), hand_left=(0.3, -0.2, 0.22),
            hand_right=(0.3, -0.14, 0.24), foot_left=(0.05, 0.06, 0), foot_right=(-0.26, 0, 0))
blocked.key(0.5, body=(0, -0.01, 0), hips=0, chest=(3, 0, 0), head=(0, 0, 0), hand_left=(0.05, -0.5, 0.14),
            hand_right=(0.05, -0.5, 0.14), foot_left=(0, 0, 0), foot_right=(0, 0, 0))

# Thrown back, flat within 0.4 seconds; one bounce, and a hand that falls last.
death = MOVES.add("death", 1.2)
death.key(0, body=(0, -0.02, 0), hips=0, chest=(0, 0, 0), head=0, hand_left=(0.1, -0.45, 0.14), hand_right=(0.1, -0.45, 0.14),
          foot_left=0, foot_right=0)
death.key(0.1, body=(-0.15, 0.06, 0), hips=(-22, 6, 0), chest=(16, 0, 4), head=(24, 0, 0), hand_left=(0.36, 0.02, 0.2),
          hand_right=(0.4, -0.05, 0.16), foot_left=(0.05, 0.08, 0), foot_right=(-0.05, 0.02, 0))
death.key(0.38, True, body=(-0.58, -0.54, 0), hips=(-88, 12, 0), chest=(-4, 0, 0), head=(6, 0, 0),
          hand_left=(0.06, 0.1, 0.48), hand_right=(0.12, 0.3, 0.36), foot_left=(0.02, 0.2, 0.1),
          foot_right=(-0.04, 0.12, 0.06))
death.key(0.5, body=(-0.62, -0.46, 0), hips=(-82, 12, 0), head=(-8, 10, 0), hand_right=(0.1, 0.38, 0.3),
          foot_left=(0.02, 0.05, 0.12))
death.key(0.66, body=(-0.62, -0.55, 0), hips=(-89, 12, 0), head=(-2, 18, 0), hand_left=(-0.08, 0.02, 0.5),
          hand_right=(-0.08, 0.34, 0.38), foot_left=(0, 0.02, 0.14), foot_right=(-0.1, 0.04, 0.1))
