"""Makes the figures: blender -b -noaudio -P art/figures/build.py -- [names]

Every folder of art/figures/shapes holds figures with the same skeleton, so that they can share their moves.
"""

import copy
import pathlib
import sys

import numpy as np

HERE = pathlib.Path(__file__).resolve().parent
PRODUCTS = HERE.parent.parent / "content" / "models" / "figures"
sys.path[:0] = [str(HERE), str(HERE.parent / "models")]

from shaping import blender, mesh, notation, shade  # noqa: E402  (Blender does not look beside the script)

MOST_POINTS = 450


def line(model, bone):
    """A bone's name, its parent's, and so on up to the hips."""
    return [bone.name] + (line(model, model.bones[bone.parent]) if bone.parent else [])


def spread(shape, model):
    """The figure with its limbs away from its body: shade baked in this pose suits most others."""
    posed = copy.copy(shape)
    posed.points, posed.normals = shape.points.copy(), shape.normals.copy()
    for start, degrees in (("arm", 40), ("leg", 14)):
        for side, sign in (("left", -1), ("right", 1)):
            name = f"{start}.{side}"
            bones = [number for number, bone in enumerate(model.bones.values()) if name in line(model, bone)]
            turn, pivot = mesh.turn(0, sign * degrees, 0), np.array(model.bones[name].pivot)
            moved = np.isin(shape.bones, bones)
            posed.points[moved] = (shape.points[moved] - pivot) @ turn.T + pivot
            posed.normals[moved] = shape.normals[moved] @ turn.T
    return posed


def make(library, model):
    skeleton = library.models[model.name.split("/")[0] + "/skeleton"]
    model.bones, model.nodes = skeleton.bones, skeleton.nodes + model.nodes
    shape = shade.without_hidden(mesh.build(library, model), whole=True, finely=True)
    shape.colours = shade.shaded(spread(shape, model)).colours
    blender.clear()
    blender.add(model, shape)
    blender.export(PRODUCTS / f"{model.name.split('/')[-1]}.glb")
    return shape


def main(words):
    library = notation.Library(HERE / "shapes")
    for name, model in library.models.items():
        if "inner" in model.flags or not any(name.split("/")[-1].startswith(word) for word in words or [""]):
            continue
        shape = make(library, model)
        print(f"made {name}: {len(shape.points)} points", flush=True)
        if len(shape.points) > MOST_POINTS:
            raise notation.SourceError(f"{model.where}: {name} has {len(shape.points)} points; {MOST_POINTS} are allowed.")


if __name__ == "__main__":
    try:
        main(sys.argv[sys.argv.index("--") + 1:] if "--" in sys.argv else [])
    except notation.SourceError as error:
        sys.exit(f"error: {error}")
