"""Makes the figures: blender -b -noaudio -P art/figures/build.py -- [names]

Every folder of art/figures/shapes holds figures with the same skeleton, so that they can share their moves. Enemies are
also cut at the neck: the game puts heads on bodies as it likes.
"""

import copy
import pathlib
import sys

import numpy as np

HERE = pathlib.Path(__file__).resolve().parent
PRODUCTS = HERE.parent.parent / "content" / "models" / "figures"
BODIES = PRODUCTS.parent / "bodies"
sys.path[:0] = [str(HERE), str(HERE.parent / "models")]

from shaping import blender, mesh, notation, shade  # noqa: E402  (Blender does not look beside the script)

MOST_POINTS = 450
HEAD = ("head", "jaw")

ENEMIES = ("zombies", "quick", "huge")

# From far away nobody sees narrower bevels, and round things of this size might as well be balls. In metres.
BEVEL = 0.1
HAND = 0.3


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


def coarse(library):
    """Makes all figures of a library as they look from far away: the same solids in the same places, with fewer faces."""
    for shape in (shape for model in library.models.values() for shape in model.shapes):
        if shape.kind == "tube":
            shape.numbers[0] = 4
            shape.words["radius"] = [radius * 1.15 for radius in shape.get("radius")]
        elif shape.kind == "ring":
            shape.numbers[0], shape.words["by"] = round(28 * shape.get("radius")[0]), [3]
        elif shape.kind == "soft box" and (bevel := shape.get("bevel", 0.03)[0]) < BEVEL:
            if shape.get("round", 0)[0] > 0.3 and max(shape.numbers) < HAND:
                shape.kind, shape.numbers, shape.words["radius"] = "blob", [12], [0.58 * max(shape.numbers)]
            else:
                shape.numbers, shape.words["bevel"] = [size - 0.3 * bevel for size in shape.numbers], [0]
    return library


def cut(shape, model):
    """The head, and the rest."""
    heads = np.isin(np.array(list(model.bones))[shape.bones], HEAD)
    for part, belongs in (("head", heads), ("body", ~heads)):
        yield part, shape.only(shape.triangles[belongs[shape.triangles[:, 0]]])


def make(library, name):
    """Builds the figure, with the skeleton of its folder and with soft shade."""
    model = library.models[name]
    skeleton = library.models[name.split("/")[0] + "/skeleton"]
    model.bones, model.nodes = skeleton.bones, skeleton.nodes + model.nodes
    shape = shade.without_hidden(mesh.build(library, model), whole=True, finely=True)
    shape.colours = shade.shaded(spread(shape, model)).colours
    return model, shape


def write(model, shape, path):
    blender.clear()
    blender.add(model, shape)
    blender.export(path)


def main(words):
    fine, simple = notation.Library(HERE / "shapes"), coarse(notation.Library(HERE / "shapes"))
    for path, model in fine.models.items():
        folder, _, name = path.rpartition("/")
        if "inner" in model.flags or not any(name.startswith(word) for word in words or [""]):
            continue
        model, shape = make(fine, path)
        write(model, shape, PRODUCTS / f"{name}.glb")
        print(f"made {path}: {len(shape.points)} points", flush=True)
        if len(shape.points) > MOST_POINTS:
            raise notation.SourceError(f"{model.where}: {path} has {len(shape.points)} points; {MOST_POINTS} are allowed.")
        if folder in ENEMIES:
            for ending, seen in (("", shape), ("_far", make(simple, path)[1])):
                for part, piece in cut(seen, model):
                    write(model, piece, BODIES / f"{name}_{part}{ending}.glb")


if __name__ == "__main__":
    try:
        main(sys.argv[sys.argv.index("--") + 1:] if "--" in sys.argv else [])
    except notation.SourceError as error:
        sys.exit(f"error: {error}")
