"""How people move: everybody on the player's side shares these clips."""

from . import gathering, going, living, riding, shooting

MOVES = going.MOVES + gathering.MOVES + shooting.MOVES + living.MOVES + riding.MOVES
