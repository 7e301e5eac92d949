"""How the three kinds of zombies move. They share how they are hit and how they fall."""

from . import huge, ordinary, quick

ORDINARY, QUICK, HUGE = ordinary.MOVES, quick.MOVES, huge.MOVES
