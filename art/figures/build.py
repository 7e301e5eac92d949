"""Makes the figures: blender -b -noaudio -P art/figures/build.py -- [names]

Every folder of art/figures/shapes holds figures with the same skeleton, so that they can share their moves. Enemies are
also cut at the neck: the game puts heads on bodies as it likes.
"""

import copy
import dataclasses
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

# From far away nobody sees anything smaller, in metres.
ENEMIES = {"zombies": 0.12, "quick": 0.12, "huge": 0.24}
LIKE = 0.3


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


def cut(shape, model, detail):
    """The head and the rest, each as seen from nearby and from far away."""
    bones = np.array(list(model.bones))[shape.bones]
    for part, belongs in (("head", np.isin(bones, HEAD)), ("body", ~np.isin(bones, HEAD))):
        piece = shape.only(shape.triangles[belongs[shape.triangles[:, 0]]])
        yield part, piece
        yield f"{part}_far", coarse(piece, detail)


def coarse(shape, detail):
    """What is left of a shape from far away: points of like colour that lie close together become one. Eyes stay."""
    groups, number = [], np.zeros(len(shape.points), int)
    for point, (place, colour, bone) in enumerate(zip(shape.points, shape.colours, shape.bones)):
        near = (group for group, first in enumerate(groups)
                if bone == shape.bones[first] and not shape.glow[point] + shape.glow[first]
                and np.linalg.norm(place - shape.points[first]) < detail
                and np.linalg.norm(colour - shape.colours[first]) < LIKE)
        number[point] = next(near, len(groups))
        if number[point] == len(groups):
            groups.append(point)
    merged = dataclasses.replace(shape, **{
        field: np.array([getattr(shape, field)[number == group].mean(axis=0) for group in range(len(groups))])
        for field in ("points", "normals", "colours", "glow")})
    merged.normals /= np.maximum(np.linalg.norm(merged.normals, axis=1, keepdims=True), 1e-9)
    merged.bones, triangles = shape.bones[groups], number[shape.triangles]
    a, b, c = triangles.T
    return merged.only(triangles[(a != b) & (b != c) & (a != c)])


def make(library, model):
    skeleton = library.models[model.name.split("/")[0] + "/skeleton"]
    model.bones, model.nodes = skeleton.bones, skeleton.nodes + model.nodes
    shape = shade.without_hidden(mesh.build(library, model), whole=True, finely=True)
    shape.colours = shade.shaded(spread(shape, model)).colours
    folder, name = model.name.split("/")
    write(model, shape, PRODUCTS / f"{name}.glb")
    if folder in ENEMIES:
        for part, piece in cut(shape, model, ENEMIES[folder]):
            write(model, piece, BODIES / f"{name}_{part}.glb")
    return shape


def write(model, shape, path):
    blender.clear()
    blender.add(model, shape)
    blender.export(path)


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
