"""Puts the shapes of a model together into one mesh of numpy arrays."""

from __future__ import annotations

import dataclasses
import math

import numpy as np

from .notation import Library, Model, SourceError
from .solids import DRAWN

# Flat marks lie on each other like sheets of paper, so that none flickers through the next.
LAYER = 0.003


@dataclasses.dataclass
class Mesh:
    """Colours are sRGB as authored, `glow` is the alpha, `bones` numbers the model's bones or is -1."""

    points: np.ndarray
    normals: np.ndarray
    colours: np.ndarray
    glow: np.ndarray
    bones: np.ndarray
    triangles: np.ndarray

    @staticmethod
    def joined(meshes):
        offsets = np.cumsum([0] + [len(mesh.points) for mesh in meshes])
        fields = [np.concatenate([getattr(mesh, field.name) for mesh in meshes])
                  for field in dataclasses.fields(Mesh)[:-1]]
        return Mesh(*fields, np.concatenate([mesh.triangles + start for mesh, start in zip(meshes, offsets)]))

    def placed(self, placing):
        """A copy that stands elsewhere."""
        linear = placing[:3, :3]
        normals = self.normals @ np.linalg.inv(linear)
        return dataclasses.replace(self, points=self.points @ linear.T + placing[:3, 3],
                                   normals=normals / np.linalg.norm(normals, axis=1, keepdims=True))

    def only(self, triangles):
        """The same mesh with these triangles, and the points they need."""
        used = np.unique(triangles)
        numbers = np.zeros(len(self.points), int)
        numbers[used] = np.arange(len(used))
        return Mesh(self.points[used], self.normals[used], self.colours[used], self.glow[used], self.bones[used],
                    numbers[triangles])


def turn(x, y, z):
    """Turns about x first, then y, then z, by degrees."""
    (sx, cx), (sy, cy), (sz, cz) = ((math.sin(math.radians(a)), math.cos(math.radians(a))) for a in (x, y, z))
    return (np.array([[cz, -sz, 0], [sz, cz, 0], [0, 0, 1]]) @ np.array([[cy, 0, sy], [0, 1, 0], [-sy, 0, cy]])
            @ np.array([[1, 0, 0], [0, cx, -sx], [0, sx, cx]]))


def matrix(linear=np.eye(3), place=(0, 0, 0)):
    whole = np.eye(4)
    whole[:3, :3], whole[:3, 3] = linear, place
    return whole


def build(library: Library, model: Model, paints=()) -> Mesh:
    """The model's mesh as authored, without baked shade."""
    meshes = list(_meshes(library, model, matrix(np.eye(3) * model.scale), paints, None))
    if not meshes:
        raise SourceError(f"{model.where}: '{model.name}' has no shapes. Add some, or take the line away.")
    if "blended" in model.flags:
        for layer, mesh in enumerate(meshes):
            mesh.points[:, 2] += layer * LAYER
    return Mesh.joined(meshes)


def _meshes(library, model, outer, paints, copying_bone):
    names = list(model.bones)
    for shape in model.shapes:
        bone = copying_bone
        if bone is None:
            bone = names.index(shape.bone) if shape.bone else min(len(names), 1) - 1
        for placing in _placings(shape):
            try:
                if shape.kind != "copy":
                    yield _mesh(shape, outer @ placing, lambda name: library.colour(name, paints), bone, model)
                    continue
                inner = library.find(shape.copied, model)
                scaled = outer @ placing @ matrix(np.eye(3) * inner.scale)
                yield from _meshes(library, inner, scaled, shape.get("painted") or paints, bone)
            except SourceError as error:
                raise SourceError(f"{shape.where}: {error}") from error


def _placings(shape):
    """Where the shape stands: once, or again `mirrored` at x = 0 and `around` a place."""
    scale = shape.get("scaled", 1.0)
    own = matrix(turn(*shape.get("turned", 0, 0, 0)) @ np.diag(scale if len(scale) == 3 else [scale[0]] * 3),
                 shape.get("at", 0, 0, 0))
    count, *centre = shape.get("around", 1)
    centre = matrix(place=(*centre, 0) if centre else (0, 0, 0))
    for step in range(int(count)):
        there = centre @ matrix(turn(0, 0, 360 * step / count)) @ np.linalg.inv(centre) @ own
        yield there
        if "mirrored" in shape.words:
            yield matrix(np.diag([-1, 1, 1])) @ there


def _mesh(shape, placing, paint, bone, model):
    linear = placing[:3, :3]
    stands = "whole" not in model.flags and linear[2, 2] > 0.75 * np.linalg.norm(linear[:, 2])
    surface = DRAWN[shape.kind](shape, paint, stands and "below" not in shape.words)
    normals = np.array(surface.normals, float) @ np.linalg.inv(linear)
    normals /= np.maximum(np.linalg.norm(normals, axis=1, keepdims=True), 1e-9)
    if "skyward" in shape.words:
        normals[:] = 0, 0, 1
    triangles = np.array(surface.triangles, int)
    if np.linalg.det(linear) < 0:
        triangles = triangles[:, ::-1]
    return Mesh(np.array(surface.points, float) @ linear.T + placing[:3, 3], normals, np.array(surface.colours, float),
                np.array(surface.glow, float), np.full(len(normals), bone), triangles)
