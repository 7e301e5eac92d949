"""Lists the finished models with what authors need to know of them, in content/models/index.txt."""

import pathlib
import sys

HERE = pathlib.Path(__file__).resolve().parent
PRODUCTS = HERE.parent.parent / "content" / "models"
sys.path.insert(0, str(HERE))

from shaping import picture  # noqa: E402

HEADING = """\
# Made by art/models/build. Sizes are width, height and depth in metres; a model that isn't turned looks north.
# Parts in [brackets] move by themselves; places after the colon are points to hold on to or to shoot from.
"""


def line(path):
    head = picture.read(path)[0]
    mesh = next(node for node in head["nodes"] if "mesh" in node)
    accessors = head["accessors"]
    shape = accessors[head["meshes"][0]["primitives"][0]["attributes"]["POSITION"]]
    size = " x ".join(f"{high - low:.1f}" for low, high in zip(shape["min"], shape["max"]))
    joints = head["skins"][mesh["skin"]]["joints"] if "skin" in mesh else []
    below = {child for node in head["nodes"] for child in node.get("children", [])}
    points = [node["name"] for number, node in enumerate(head["nodes"])
              if number in below and number not in joints and "mesh" not in node]
    bones = f" [{' '.join(sorted(head['nodes'][joint]['name'] for joint in joints))}]" if joints else ""
    places = f": {' '.join(sorted(points))}" if points else ""
    return f"{path.relative_to(PRODUCTS).with_suffix('')}  {size}{bones}{places}"


def main():
    paths = sorted(path for path in PRODUCTS.rglob("*.glb") if "grounds" not in path.parts)
    (PRODUCTS / "index.txt").write_text(HEADING + "\n" + "\n".join(map(line, paths)) + "\n")


if __name__ == "__main__":
    main()
