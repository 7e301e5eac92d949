"""Turns the shapes of a model into one mesh: points, normals, colours and triangles as numpy arrays."""

from __future__ import annotations

import dataclasses
import math
import zlib

import numpy as np
from mathutils.geometry import tessellate_polygon

from . import solids
from .notation import Library, Model, Shape, SourceError

ABOVE_GROUND = 0.03


@dataclasses.dataclass
class Mesh:
    points: np.ndarray
    normals: np.ndarray
    colours: np.ndarray
    glow: np.ndarray
    bones: np.ndarray
    triangles: np.ndarray

    @staticmethod
    def joined(meshes):
        offsets = np.cumsum([0] + [len(mesh.points) for mesh in meshes])
        parts = [np.concatenate([getattr(mesh, field.name) for mesh in meshes])
                 for field in dataclasses.fields(Mesh)[:-1]]
        return Mesh(*parts, np.concatenate([mesh.triangles + start for mesh, start in zip(meshes, offsets)]))

    def keep(self, triangles):
        """The same mesh with only these triangles and the points they need."""
        used = np.unique(triangles)
        numbers = np.zeros(len(self.points), int)
        numbers[used] = np.arange(len(used))
        return Mesh(self.points[used], self.normals[used], self.colours[used], self.glow[used], self.bones[used],
                    numbers[triangles])


def turn(x, y, z):
    """The matrix that turns about x first, then y, then z, by degrees."""
    (sx, cx), (sy, cy), (sz, cz) = ((math.sin(math.radians(a)), math.cos(math.radians(a))) for a in (x, y, z))
    return (np.array([[cz, -sz, 0], [sz, cz, 0], [0, 0, 1]]) @ np.array([[cy, 0, sy], [0, 1, 0], [-sy, 0, cy]])
            @ np.array([[1, 0, 0], [0, cx, -sx], [0, sx, cx]]))


def placed(rotation=np.eye(3), place=(0, 0, 0)):
    matrix = np.eye(4)
    matrix[:3, :3], matrix[:3, 3] = rotation, place
    return matrix


def build(library: Library, model: Model) -> Mesh:
    """The model's mesh, not yet shaded. Bones are numbered in the order of `model.bones`."""
    meshes = list(_meshes(library, model, np.eye(4) * [model.scale] * 3 + [0, 0, 0, 1] if False else
                          np.diag([model.scale] * 3 + [1.0]), (), None))
    if not meshes:
        raise SourceError(f"{model.where}: '{model.name}' has no shapes.")
    return Mesh.joined(meshes)


def _meshes(library, model, outer, paints, bone):
    names = list(model.bones)
    for shape in model.shapes:
        number = bone if bone is not None else (names.index(shape.bone) if shape.bone else (0 if names else -1))
        for matrix in _copies(shape):
            try:
                if shape.kind == "copy":
                    inner = library.models.get(shape.copied)
                    if inner is None:
                        raise SourceError(f"there is no model '{shape.copied}' to copy.")
                    scale = np.diag([inner.scale] * 3 + [1.0])
                    yield from _meshes(library, inner, outer @ matrix @ scale, shape.get("painted"), number)
                else:
                    yield _mesh(library, shape, outer @ matrix, paints, number, "whole" in model.flags)
            except SourceError as error:
                raise SourceError(f"{shape.where}: {error}") from error
