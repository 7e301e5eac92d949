"""All moves, by the skeleton they are made for."""

from . import people, zombies

ALL = {"people": people.MOVES, "zombies": zombies.ORDINARY, "quick": zombies.QUICK, "huge": zombies.HUGE}
