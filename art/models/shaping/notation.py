"""Reads the text sources of the models.

A source holds any number of models, named after its folder. Everything is in metres and degrees, x to the right, y to
the back (a model looks towards -y), z up, with the origin on the ground in the middle:

    model mortar
    copy base painted #5FB548
    part head pivot 0 0 0.7
    soft box 1 0.78 0.24 at 0 0.05 0.93 steel bevel 0.05
    part barrel pivot 0 0.2 1.1 of head
    prism 10 sides radius 0.36 0.32 high 1.02 at 0 0.23 1.01 turned 32 0 0 green
    node muzzle at 0 -0.4 2.02 turned 32 0 0

art/README.md explains every word.
"""

from __future__ import annotations

import dataclasses
import pathlib
import re

SHAPES = ("soft box", "prism", "tube", "ring", "blob", "plate", "mark", "skirt", "flat ring", "flat", "copy")

# The counts of numbers that may follow a word.
NUMBERS = {
    "at": (3, ), "turned": (3, ), "from": (3, ), "to": (3, ), "scaled": (1, 3), "bevel": (1, ), "taper": (2, ),
    "shift": (2, ), "round": (1, ), "glow": (1, ), "opacity": (1, 2), "sides": (0, ), "points": (0, ), "by": (1, ),
    "radius": (1, 2), "high": (1, ), "thick": (1, ), "wide": (1, ), "dashes": (2, ), "over": (2, ), "around": (1, 3),
    "faceted": (0, ), "mirrored": (0, ), "double": (0, ), "open": (0, ), "closed": (0, ),
    "skyward": (0, ),
}
FLAGS = {"whole", "held", "blended", "inner"}
COLOURS = ("below", "above", "top", "edge", "front", "end", "painted")
NUMBER = re.compile(r"-?\d*\.?\d+$")


class SourceError(Exception):
    """Says which line of which source cannot be understood, and why."""


@dataclasses.dataclass
class Bone:
    name: str
    pivot: tuple[float, float, float]
    parent: str | None


@dataclasses.dataclass
class Node:
    """An empty place on a model, such as the end of a barrel. Its front is the model's front, turned."""

    name: str
    bone: str | None
    place: tuple[float, float, float]
    turned: tuple[float, float, float]


@dataclasses.dataclass
class Shape:
    kind: str
    where: str
    bone: str | None = None
    copied: str = ""
    numbers: list[float] = dataclasses.field(default_factory=list)
    words: dict[str, list] = dataclasses.field(default_factory=dict)
    colours: list[str] = dataclasses.field(default_factory=list)
    outline: list[list[str]] = dataclasses.field(default_factory=list)

    def get(self, word, *otherwise):
        """The values after a word, or what the caller gives in their place."""
        return self.words.get(word, otherwise)


@dataclasses.dataclass
class Model:
    """Its flags: `whole` keeps undersides, for things that tumble or fly; `held` things never touch the ground;
    `blended` makes a see-through flat mark; `inner` means that it is only there to be copied."""

    name: str
    where: str
    scale: float = 1.0
    flags: set[str] = dataclasses.field(default_factory=set)
    shapes: list[Shape] = dataclasses.field(default_factory=list)
    bones: dict[str, Bone] = dataclasses.field(default_factory=dict)
    nodes: list[Node] = dataclasses.field(default_factory=list)


class Library:
    """All models of a folder of sources, and the palette they share."""

    def __init__(self, folder):
        self.models: dict[str, Model] = {}
        self.palette: dict[str, str] = {}
        folder = pathlib.Path(folder)
        files = sorted(folder.rglob("*.txt"), key=lambda path: (path.name != "palette.txt", path))
        if not files:
            raise SourceError(f"{folder} holds no .txt sources. Run art/models/build from a whole working copy.")
        for file in files:
            self._read(file, "".join(part + "/" for part in file.relative_to(folder).parts[:-1]))

    def find(self, name, near):
        """The model to copy: one beside the copying model, or else one named in full."""
        found = self.models.get(near.name.rpartition("/")[0] + "/" + name) or self.models.get(name)
        if found is None:
            raise SourceError(f"there is no model '{name}' to copy.")
        return found

    def colour(self, name, paints=()):
        """The red, green and blue (0 to 1) of a hexadecimal, palette or paint colour."""
        if name in ("paint", "paint2"):
            if len(paints) < len(name) - 4:
                raise SourceError(f"nothing says what '{name}' is. Copy the model with 'painted'.")
            return self.colour(paints[name == "paint2"])
        code = self.palette.get(name, name)
        if not re.fullmatch("#[0-9A-Fa-f]{6}", code):
            raise SourceError(f"there is no word or colour '{name}'. Add it to palette.txt or write it as #RRGGBB.")
        return tuple(int(code[i:i + 2], 16) / 255 for i in (1, 3, 5))

    def _read(self, file, folder):
        model, bone = None, None
        for number, line in enumerate(file.read_text().splitlines(), 1):
            first, _, rest = line.strip().partition(" ")
            if first in ("", "#"):
                continue
            where = f"{file.name}:{number}"
            try:
                if first == "colour":
                    name, self.palette[name] = rest.split()
                elif first == "model":
                    model, bone = self._model(folder, rest.split(), where), None
                elif model is None:
                    raise SourceError("it stands before the first 'model' line.")
                elif first == "part":
                    bone = _bone(rest.split(), model)
                elif first == "node":
                    model.nodes.append(_node(rest.split(), bone))
                else:
                    model.shapes.append(self._shape(line.strip(), bone, where))
            except (SourceError, ValueError, IndexError) as error:
                raise SourceError(f"{where}: '{line.strip()}': {error}") from error

    def _model(self, folder, words, where):
        name = folder + words[0]
        if name in self.models:
            raise SourceError(f"a second model of this name; the first is in {self.models[name].where}.")
        scale = float(words[words.index("scaled") + 1]) if "scaled" in words else 1.0
        self.models[name] = Model(name, where, scale, set(words[1:]) & FLAGS)
        return self.models[name]

    def _shape(self, line, bone, where):
        kind = next((kind for kind in SHAPES if line.startswith(kind + " ")), None)
        if kind is None:
            raise SourceError(f"it begins with no known shape. There are: {', '.join(SHAPES)}.")
        head, _, outline = line[len(kind):].partition(":")
        shape = Shape(kind, where, bone, outline=[place.split() for place in outline.split("/") if place.strip()])
        words = head.split()
        if kind == "copy":
            shape.copied = words.pop(0)
        values = shape.numbers
        for position, word in enumerate(words):
            if NUMBER.match(word):
                values.append(float(word))
            elif word in NUMBERS or word in COLOURS:
                values = shape.words[word] = []
            elif word in ("paint", "paint2") or self.colour(word):
                before = words[position - 1] if position else ""
                (values if before in COLOURS or "painted" in shape.words else shape.colours).append(word)
        if not shape.colours and kind not in ("copy", "skirt"):
            raise SourceError("it has no colour.")
        for word, values in shape.words.items():
            if word in NUMBERS and len(values) not in NUMBERS[word]:
                raise SourceError(f"'{word}' wants {' or '.join(map(str, NUMBERS[word]))} numbers.")
        return shape


def _bone(words, model):
    """`part head pivot 0 0 0.7 of base` begins a part; `part head` alone goes on with it."""
    name = words[0]
    if name not in model.bones:
        pivot = tuple(map(float, words[2:5])) if "pivot" in words else (0.0, 0.0, 0.0)
        parent = words[-1] if "of" in words else next(iter(model.bones), None)
        if parent is not None and parent not in model.bones:
            raise SourceError(f"there is no part '{parent}' yet. Begin it further up.")
        model.bones[name] = Bone(name, pivot, parent)
    return name


def _node(words, bone):
    turned = tuple(map(float, words[6:9])) if "turned" in words else (0.0, 0.0, 0.0)
    return Node(words[0], bone, tuple(map(float, words[2:5])), turned)
