"""Seated people: on the motorbike, and behind the helicopter's gun. The figure's origin is the ground below the bike, or the gunner's perch."""

from posing.moves import Book

from .shooting import changed

MOVES = Book()

SADDLE = {"body": (-0.3, 0.27, 0), "hips": (14, 0, 0), "chest": (16, 0, 0), "head": (-26, 0, 0),
          "foot_left": (-0.08, 0.46, 0.2), "foot_right": (-0.08, 0.46, 0.2),
          "hand_left": (0.5, -0.04, 0.08), "hand_right": (0.5, -0.04, 0.08), "elbow_left": (50, 0, 0), "elbow_right": (50, 0, 0)}

# She looks back at the horde now and then.
ride = MOVES.add("ride", 3.2, loops=True, base=SADDLE)
for at in (0, 0.8, 1.6, 2.8):
    ride.key(at, **SADDLE).key(at + 0.2, body=(-0.3, 0.25, 0))
ride.key(2.0, head=(-16, 75, 0)).key(2.45, head=(-16, 85, 0))

PERCH = {"body": (0, -0.6, 0), "hips": (-4, 0, 0), "chest": (10, 0, 0), "head": (8, 0, 0),
         "foot_left": (0.52, -0.1, 0.14), "foot_right": (0.5, -0.14, 0.14),
         "hand_left": (0.42, 0.04, -0.1), "hand_right": (0.42, 0.04, -0.1), "elbow_left": (55, 0, 0), "elbow_right": (55, 0, 0)}

man_gun = MOVES.add("man-gun", 2.4, loops=True, base=PERCH)
man_gun.key(0, **PERCH).key(1.2, **changed(PERCH, chest=(2, 0, 0), head=(0, 5, 0)))

fire_gun = MOVES.add("man-gun-fire", 0.2, loops=True, base=PERCH, loose={"chest": (9, 1), "head": (9, 1)})
fire_gun.key(0, **PERCH).key(0.1, True, **changed(PERCH, chest=(-5, 1, 0), head=(3, 0, 0)))
