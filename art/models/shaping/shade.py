"""Takes away what nobody can see, and bakes soft shade into the colours."""

from __future__ import annotations

import numpy as np
from mathutils import Vector
from mathutils.bvhtree import BVHTree

RAY_LENGTH = 1.5
DARKEST = 0.55
INTO_FACE = 0.35
MOST_SAMPLES = 4
GROUND_SHADE = 0.3
GROUND_HEIGHT = 0.55
LOWEST_VIEW = 0.2  # The sine of the flattest angle from which things on the ground are looked at.


def directions(count, lowest):
    """Evenly spread over the part of a sphere that lies above `lowest`."""
    z = 1 - (np.arange(count) + 0.5) / count * (1 - lowest)
    angle = np.arange(count) * np.pi * (3 - 5 ** 0.5)
    flat = np.sqrt(1 - z * z)
    return np.column_stack([flat * np.cos(angle), flat * np.sin(angle), z])


def without_hidden(mesh, whole, finely=False):
    """Drops triangles that can be seen from no side. Parts that move are only hidden by themselves.

    Looking `finely` also finds those of which only a corner shows, and takes longer.
    """
    views = directions(48, -1.0) if whole else directions(32, LOWEST_VIEW)
    corners = mesh.points[mesh.triangles]
    normals = np.cross(corners[:, 1] - corners[:, 0], corners[:, 2] - corners[:, 0])
    areas = np.linalg.norm(normals, axis=1)
    normals /= np.maximum(areas, 1e-12)[:, None]
    spots = np.array([[1, 1, 1], [4, 1, 1], [1, 4, 1], [1, 1, 4], [8, 1, 1], [1, 8, 1], [1, 1, 8]], float)
    if finely:
        spots = np.array([[a, b, 12 - a - b] for a in range(13) for b in range(13 - a)]) + 0.1
    spots /= spots.sum(axis=1, keepdims=True)
    bones = mesh.bones[mesh.triangles[:, 0]]
    kept = np.zeros(len(corners), bool)
    for bone in np.unique(bones):
        tree = _tree(mesh.points, mesh.triangles[bones == bone])
        for index in np.flatnonzero((bones == bone) & (areas > 1e-9)):
            seen_from = views[views @ normals[index] > 0.02]
            places = spots @ corners[index] + normals[index] * 2e-3
            kept[index] = any(tree.ray_cast(Vector(place), Vector(view))[0] is None
                              for place in places for view in seen_from)
    return mesh.only(mesh.triangles[kept])


def shaded(mesh, around=None, on_ground=True, spinning=()):
    """The mesh with occlusion and the darkening towards the ground in its colours.

    `around` is a mesh that also takes light away, such as neighbours. Bones in `spinning` turn round and round, so
    one fixed shade serves all sides of them.
    """
    scene = [mesh] if around is None else [mesh, around]
    tree = _tree(np.concatenate([part.points for part in scene]),
                 np.concatenate([mesh.triangles] + [part.triangles + len(mesh.points) for part in scene[1:]]))
    rays = directions(32, 0.05)
    light, samples = np.zeros(len(mesh.points)), np.zeros(len(mesh.points))
    corners = mesh.points[mesh.triangles]
    # A corner often touches something. A little way into its triangles, the light is that of the whole face.
    inwards = corners + (corners.mean(axis=1, keepdims=True) - corners) * INTO_FACE
    for index, places in zip(mesh.triangles.ravel(), inwards.reshape(-1, 3)):
        if samples[index] < MOST_SAMPLES:
            normal = mesh.normals[index]
            weights = np.maximum(rays @ normal, 0) + 0.02
            start = Vector(places + normal * 0.04 + [0, 0, 0.01])
            free = [tree.ray_cast(start, Vector(ray), RAY_LENGTH)[0] is None for ray in rays]
            light[index] += np.dot(weights, free) / weights.sum()
            samples[index] += 1
    light /= np.maximum(samples, 1)
    light = DARKEST + (1 - DARKEST) * light
    if on_ground:
        low = np.clip(1 - mesh.points[:, 2] / GROUND_HEIGHT, 0, 1)
        light *= 1 - GROUND_SHADE * low * (1 - np.clip(mesh.normals[:, 2], 0, 1))
    for bone in spinning:
        light[mesh.bones == bone] = 0.9
    lit = (1 - mesh.glow) * light + mesh.glow
    mesh.colours = mesh.colours * lit[:, None]
    return mesh


def _tree(points, triangles):
    return BVHTree.FromPolygons(points.tolist(), triangles.tolist(), all_triangles=True)
