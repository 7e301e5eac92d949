"""Chopping with whatever tool is in the hand: its handle points up, its blade to the front."""

from posing.moves import Book

MOVES = Book()

GRIP = {"held": 1, "gripped": 1, "grip": (0, 0.2, 0.02)}
STANCE = {"foot_left": (0.14, 0, 0.06), "foot_right": (-0.16, 0, 0.1)}


def swing(move, start, power=1.0, arms=True):
    """One chop of 0.72 seconds from over the right shoulder; a strong one reaches further back, and the body follows."""
    move.key(start, body=(-0.02, -0.04, -0.02), hips=(2, -12, 0), chest=(4, -14, 0), head=(4, 20, 0),
             hand_right=(0.26, -0.12, -0.06), weapon=(-8, 0, 16), **STANCE)
    move.key(start + 0.2, body=(-0.1 * power, -0.02 + 0.05 * (power - 1), -0.05), hips=(-6 * power, -22, 3),
             chest=(-12 * power, -26 * power, 8), head=(10, 40, 0), hand_right=(0.02, 0.26, 0.16),
             weapon=(-66 * power, 0, 22))
    move.key(start + 0.36, True, body=(0.12 * power, -0.13 * power, 0.03), hips=(16 * power, 12, -2),
             chest=(18, 22 * power, -4), head=(-12, -20, 0), hand_right=(0.42, -0.2, -0.12), weapon=(72, 10, 4))
    move.key(start + 0.44, body=(0.11 * power, -0.12 * power, 0.03), hips=(14 * power, 11, -2), chest=(16, 20 * power, -4),
             hand_right=(0.42, -0.18, -0.12), weapon=(68, 10, 4))
    if arms:
        move.call(start + 0.22, "ActivateLoot").call(start + 0.36, "CritLoot" if power > 1 else "Loot")
        move.call(start + 0.46, "LootHitOver").call(start + 0.54, "DeactivateLoot")


# Three chops, and a fourth with all his might.
gather = MOVES.add("gather", 4 * 0.72 + 0.14, loops=True, base=GRIP, loose={"chest": (9, 0.8)})
for number in range(3):
    swing(gather, number * 0.72)
swing(gather, 3 * 0.72 + 0.1, power=1.35)

# The tool bounces off and shakes him through.
failed = MOVES.add("gather-failed", 1.1, base=GRIP)
swing(failed, 0, arms=False)
failed.key(0.46, body=(-0.12, -0.02, 0), hips=(-8, -6, 0), chest=(-14, -18, 6), head=(12, 20, 0),
           hand_right=(0.2, 0.06, 0.02), weapon=(-24, 0, 30))
failed.key(0.54, hand_right=(0.26, -0.02, -0.04), weapon=(-10, 0, 14))
failed.key(0.6, hand_right=(0.21, 0.03, 0.03), weapon=(-22, 0, 30))
failed.key(0.66, hand_right=(0.25, -0.04, -0.03), weapon=(-12, 0, 16))
failed.key(0.74, body=(-0.05, -0.03, 0), hips=(-2, -8, 0), chest=(4, -8, 0), head=(14, 6, 0), hand_right=(0.24, -0.08, 0),
           weapon=(-14, 0, 24))
failed.key(0.88, head=(14, -14, 0)).key(1.0, head=(12, 16, 0)).key(1.1, head=(6, 8, 0))
failed.call(0.36, "LootFailedHit").call(1.08, "LootFailedOver")
