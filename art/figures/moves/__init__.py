"""All moves, by the skeleton they are made for."""

from . import people

ALL = {"people": people.MOVES}
