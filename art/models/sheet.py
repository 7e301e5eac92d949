"""Draws contact sheets of finished models: python3 art/models/sheet.py PICTURE.png [names]

Every model stands in a cell of its own, seen from the game's camera angle, or with `--low` from lower down.
"""

import pathlib
import sys

import numpy as np

HERE = pathlib.Path(__file__).resolve().parent
PRODUCTS = HERE.parent.parent / "content" / "models"
sys.path.insert(0, str(HERE))

from shaping import picture  # noqa: E402

CELL = 210
COLUMNS = 6


def floor(size, parts=10):
    """In many pieces, so that those behind the camera can be left out."""
    steps = np.linspace(-size, size, parts + 1)
    points = np.array([(x, 0, z) for x in steps for z in steps])
    corners = [i * (parts + 1) + j for i in range(parts) for j in range(parts)]
    triangles = [(c + a, c + b, c + d) for c in corners for a, b, d in ((0, 1, parts + 2), (0, parts + 2, parts + 1))]
    colours = np.tile([0.75, 0.71, 0.67, 0.0], (len(points), 1))
    return points, np.tile([0.0, 1, 0], (len(points), 1)), colours, np.array(triangles), False


def cell(path, low):
    model = picture.load(path)
    points = model[0]
    middle = (points.min(axis=0) + points.max(axis=0)) / 2
    size = max(np.linalg.norm(np.ptp(points, axis=0)) / 2, 0.2)
    scene = picture.Scene()
    lifted = np.array([0, max(0, -points[:, 1].min()), 0])
    scene.add(model, place=lifted)
    scene.add(floor(size * 12))
    camera = picture.Camera(middle + lifted, size * 5.6, yaw=-32 if low else 0, pitch=32 if low else 55, field=24)
    return picture.draw(scene, camera, CELL, CELL)


def main(words):
    low = "--low" in words
    out, *names = [word for word in words if word != "--low"]
    paths = [path for path in sorted(PRODUCTS.rglob("*.glb"))
             if not names or str(path.relative_to(PRODUCTS)).startswith(tuple(names))]
    cells = [cell(path, low) for path in paths]
    cells += [np.ones((CELL, CELL, 3)) * 0.8] * (-len(cells) % COLUMNS)
    rows = [np.concatenate(cells[i:i + COLUMNS], axis=1) for i in range(0, len(cells), COLUMNS)]
    picture.save(pathlib.Path(out), np.concatenate(rows))
    print("\n".join(" ".join(path.stem for path in paths[i:i + COLUMNS]) for i in range(0, len(paths), COLUMNS)))


if __name__ == "__main__":
    main(sys.argv[1:])
