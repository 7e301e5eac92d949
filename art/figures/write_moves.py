"""Writes the moves: one file for everybody who shares a skeleton, content/moves/KIND.glb."""

import pathlib
import sys

HERE = pathlib.Path(__file__).resolve().parent
PRODUCTS = HERE.parent.parent / "content" / "moves"
sys.path[:0] = [str(HERE), str(HERE.parent / "models")]

from posing import body, glb, machine  # noqa: E402
from shaping import notation  # noqa: E402

import moves  # noqa: E402


def write(kind, skeleton, made, solve):
    glb.write(PRODUCTS / f"{kind}.glb", skeleton, made, solve)
    print(f"made moves of {kind}: {len(made)} clips")


library = notation.Library(HERE / "shapes")
for kind, made in moves.ALL.items():
    write(kind, body.Skeleton(library.models[kind + "/skeleton"].bones), made, body.solve)
made, parts = moves.MACHINES
write("machines", parts, made, machine.solve)
