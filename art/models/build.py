"""Makes the game's models: blender -b -noaudio -P art/models/build.py -- [--share 1/4] [names]

Without names it makes them all. `--share 1/4` makes every fourth one, so that several can work side by side.
"""

import functools
import pathlib
import shutil
import sys

HERE = pathlib.Path(__file__).resolve().parent
PRODUCTS = HERE.parent.parent / "content" / "models"
TEMPLATES = HERE.parent.parent / "content" / "templates" / "grounds"
sys.path.insert(0, str(HERE))

from shaping import blender, ground, mesh, notation, plan, shade  # noqa: E402  (Blender does not look beside the script)


def make(library, model):
    shape = mesh.build(library, model)
    if "blended" not in model.flags:
        shape = shade.without_hidden(shape, "whole" in model.flags, finely=not model.flags & {"whole", "held"})
        spinning = [number for number, bone in enumerate(model.bones) if bone.startswith(("wheel", "rotor", "spin"))]
        shape = shade.shaded(shape, on_ground=not model.flags & {"whole", "held"}, spinning=spinning)
    blender.clear()
    blender.add(model, shape)
    blender.export(PRODUCTS / f"{model.name}.glb")
    report(model.name, shape)


def lay(library, path):
    """The pieces of a ground, all in the level's own place, and a template that puts them there."""
    lines = plan.read(path)
    pieces = dict(ground.pieces(library, lines))
    shutil.rmtree(PRODUCTS / "grounds" / path.stem, ignore_errors=True)
    for name, shape in pieces.items():
        blender.clear()
        blender.add(notation.Model(name, path.name), shape)
        blender.export(PRODUCTS / "grounds" / path.stem / f"{name}.glb")
        report(f"grounds/{path.stem}/{name}", shape)
    template = TEMPLATES / f"{path.stem}_ground.json"
    template.parent.mkdir(parents=True, exist_ok=True)
    template.write_text(ground.template(path.stem, lines, pieces))


def report(name, shape):
    print(f"made {name}: {len(shape.points)} points, {len(shape.triangles)} triangles", flush=True)


def main(words):
    share, of = 0, 1
    if words[:1] == ["--share"]:
        share, of = (int(number) for number in words[1].split("/"))
        words = words[2:]
    library = notation.Library(HERE / "shapes")
    jobs = {f"grounds/{path.stem}": functools.partial(lay, library, path)
            for path in sorted((HERE / "grounds").iterdir())}
    jobs |= {name: functools.partial(make, library, model)
             for name, model in library.models.items() if "inner" not in model.flags}
    wanted = [name for name in jobs if not words or name.startswith(tuple(words))]
    if not wanted:
        raise notation.SourceError(f"No model begins with {' or '.join(words)}. The names stand in art/models/shapes.")
    for name in wanted[share::of]:
        jobs[name]()


if __name__ == "__main__":
    try:
        main(sys.argv[sys.argv.index("--") + 1:] if "--" in sys.argv else [])
    except notation.SourceError as error:
        sys.exit(f"error: {error}")
