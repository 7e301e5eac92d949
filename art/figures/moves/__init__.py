"""All moves, by the skeleton they are made for."""

from . import machines, people, zombies

ALL = {"people": people.MOVES, "zombies": zombies.ORDINARY, "quick": zombies.QUICK, "huge": zombies.HUGE}
MACHINES = machines.MOVES, machines.PARTS
