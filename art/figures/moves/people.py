"""How people move."""

from posing.moves import Move

MOVES = []


def move(*words, **more):
    MOVES.append(Move(*words, **more))
    return MOVES[-1]


idle = move("idle", 2.4, loops=True)
idle.key(0, body=(0, -0.01, 0.015), chest=(2, 0, 0), head=(-2, 6, 0), hand_left=(0.05, -0.5, 0.13), hand_right=(0.05, -0.5, 0.13))
idle.key(0.6, chest=(5, 0, 0), hand_left=(0.06, -0.49, 0.16), hand_right=(0.06, -0.49, 0.16))
idle.key(1.2, body=(0, -0.02, -0.015), chest=(2, 0, 0), head=(0, -8, 0), hand_left=(0.05, -0.5, 0.13), hand_right=(0.05, -0.5, 0.13))
idle.key(1.8, chest=(5, 0, 0), hand_left=(0.06, -0.49, 0.16), hand_right=(0.06, -0.49, 0.16))

# A stride goes from the heel of one foot to the heel of the other; the second half is its mirror.
walk = move("walk", 0.8, loops=True)
walk.key(0, body=(0, -0.05, 0), hips=(3, -8, 0), chest=(2, 14, 0), head=(0, -6, 0), foot_left=(0.3, 0.02, 0), foot_right=(-0.28, 0.06, 0))
walk.key(0.1, body=(0, -0.03, 0.02), hips=(3, -3, -4), foot_left=(0.16, 0, 0), foot_right=(-0.24, 0.14, 0))
walk.key(0.2, body=(0, 0, 0.03), hips=(3, 0, -5), foot_left=(0, 0, 0), foot_right=(0.02, 0.16, 0))
walk.key(0.3, foot_left=(-0.15, 0, 0), foot_right=(0.24, 0.1, 0))
walk.key(0, hand_left=(-0.2, -0.46, 0.12), hand_right=(0.26, -0.44, 0.1))
walk.key(0.2, hand_left=(0.02, -0.5, 0.13), hand_right=(0.02, -0.5, 0.13))
walk.mirror()
walk.call(0.02, "Step?").call(0.42, "Step?")
