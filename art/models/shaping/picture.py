"""Draws finished .glb models with the game's own light, so that they can be judged without starting the game.

A small painter on numpy: it finds the nearest triangle for every pixel, then lights all pixels together.
"""

from __future__ import annotations

import json
import math
import struct
import zlib

import numpy as np

DAY = {
    "from": (236, 48), "sun": (1.34, 1.15, 0.80), "sky": (0.29, 0.44, 0.90), "ground": (0.36, 0.27, 0.20),
    "fog": (0.941, 0.863, 0.706), "fog_range": (20, 46, 0.55),
}


class Scene:
    """Triangles in glTF axes: x, y up and z."""

    def __init__(self):
        self.parts, self.count = [], 0

    def add(self, model, linear=np.eye(3), place=(0, 0, 0)):
        points, normals, colours, triangles, blended = model
        self.parts.append((points @ linear.T + place, normals @ np.linalg.inv(linear),
                           np.column_stack([colours, np.full(len(points), float(blended))]), triangles + self.count))
        self.count += len(points)

    def arrays(self):
        return [np.concatenate([part[i] for part in self.parts]) for i in range(4)]


def read(path):
    """The description in a .glb file, and the numbers behind it."""
    data = path.read_bytes()
    size = struct.unpack("<I", data[12:16])[0]
    return json.loads(data[20:20 + size]), data[28 + size:]


def load(path):
    """Points, normals, colours with glow, triangles, and whether the model is a see-through mark."""
    head, body = read(path)

    def array(number):
        accessor = head["accessors"][number]
        view = head["bufferViews"][accessor["bufferView"]]
        kind = {5121: np.uint8, 5123: np.uint16, 5125: np.uint32, 5126: np.float32}[accessor["componentType"]]
        wide = {"SCALAR": 1, "VEC3": 3, "VEC4": 4}[accessor["type"]]
        values = np.frombuffer(body, kind, accessor["count"] * wide, view.get("byteOffset", 0)).reshape(-1, wide)
        return values / np.iinfo(kind).max if accessor.get("normalized") else values

    primitive = head["meshes"][0]["primitives"][0]
    points, normals, colours = (array(primitive["attributes"][name]).astype(float)
                                for name in ("POSITION", "NORMAL", "COLOR_0"))
    blended = head["materials"][0].get("alphaMode") == "BLEND"
    return points, normals, colours, array(primitive["indices"]).reshape(-1, 3).astype(int), blended


class Camera:
    """Looks at a target from so far away. Yaw 0 sees the fronts of models; pitch is how far it looks down."""

    def __init__(self, target, distance, yaw=0, pitch=55, field=45):
        yaw, pitch = math.radians(yaw), math.radians(pitch)
        self.back = np.array([math.sin(yaw) * math.cos(pitch), math.sin(pitch), math.cos(yaw) * math.cos(pitch)])
        self.right = np.array([math.cos(yaw), 0, -math.sin(yaw)])
        self.up = np.cross(self.back, self.right)
        self.eye = np.array(target) + self.back * distance
        self.zoom = 1 / math.tan(math.radians(field) / 2) if field else None

    def project(self, points, width, height):
        """Pixels, and the depth in front of the eye."""
        seen = (points - self.eye) @ np.column_stack([self.right, self.up, -self.back])
        depth = np.maximum(seen[:, 2], 0.1)
        scale = height / 2 * self.zoom / depth
        return np.column_stack([width / 2 + seen[:, 0] * scale, height / 2 - seen[:, 1] * scale]), seen[:, 2]


def draw(scene, camera, width, height, time=DAY, fog=False, finer=2, north=0):
    """An array of sRGB pixels from 0 to 1. The sun's place counts from the north, -z unless `north` turns it."""
    points, normals, colours, triangles = scene.arrays()
    wide, high = width * finer, height * finer
    pixels, depths = camera.project(points, wide, high)
    solid = colours[triangles[:, 0], 4] < 0.5
    in_front = (depths[triangles] > 0.15).all(axis=1)
    hit, weights = _nearest(pixels, 1 / np.maximum(depths, 0.1), triangles, solid & in_front, wide, high)

    azimuth, rise = (math.radians(angle) for angle in time["from"])
    azimuth += math.radians(north)
    sun = np.array([math.sin(azimuth) * math.cos(rise), math.sin(rise), -math.cos(azimuth) * math.cos(rise)])
    shadow = _Shadow(points, triangles[solid], sun)

    picture = np.ones((high * wide, 3)) * time["fog"]
    seen = np.flatnonzero(hit >= 0)
    _light(picture, seen, hit[seen], weights[seen], points, normals, colours, triangles, camera, sun, shadow, time, fog)
    over, weights = _nearest(pixels, 1 / np.maximum(depths, 0.1), triangles, ~solid & in_front, wide, high,
                             _depth_of(hit, triangles, weights, depths))
    marks = np.flatnonzero(over >= 0)
    colour = np.einsum("pk,pkc->pc", weights[marks], colours[triangles[over[marks]]])
    picture[marks] += (colour[:, :3] - picture[marks]) * colour[:, 3:4]
    return picture.reshape(height, finer, width, finer, 3).mean(axis=(1, 3))


def _light(picture, seen, hit, weights, points, normals, colours, triangles, camera, sun, shadow, time, fog):
    corners = triangles[hit]
    place, normal, colour = (np.einsum("pk,pkc->pc", weights, values[corners]) for values in (points, normals, colours))
    normal /= np.maximum(np.linalg.norm(normal, axis=1, keepdims=True), 1e-6)
    facing = np.maximum(normal @ sun, 0) * shadow.free(place, normal)
    half = (0.5 + 0.33 * normal[:, 1])[:, None]
    light = facing[:, None] * time["sun"] + np.array(time["ground"]) * (1 - half) + np.array(time["sky"]) * half
    shade = colour[:, :3] ** 2 * (light * (1 - colour[:, 3:4]) + colour[:, 3:4])
    if fog:
        near, far, most = time["fog_range"]
        far_off = np.clip((np.linalg.norm(place - camera.eye, axis=1) - near) / (far - near), 0, 1)[:, None] * most
        shade = shade * (1 - far_off) + np.array(time["fog"]) ** 2 * far_off
    picture[seen] = np.sqrt(np.clip(shade, 0, 1))


def _depth_of(hit, triangles, weights, depths):
    nearness = np.zeros(len(hit))
    seen = hit >= 0
    nearness[seen] = 1 / np.einsum("pk,pk->p", weights[seen], depths[triangles[hit[seen]]])
    return nearness


def _nearest(pixels, nearness, triangles, wanted, width, height, start=None):
    """For every pixel the triangle on top, or -1, and its place between the corners."""
    best = np.zeros(width * height) if start is None else start * 0.9995
    hit, weights = np.full(width * height, -1), np.zeros((width * height, 3))
    best, hit, weights = best.reshape(height, width), hit.reshape(height, width), weights.reshape(height, width, 3)
    corners = pixels[triangles]
    low = np.clip(np.floor(corners.min(axis=1)), 0, (width, height)).astype(int)
    high = np.clip(np.ceil(corners.max(axis=1)) + 1, 0, (width, height)).astype(int)
    first, second = corners[:, 1] - corners[:, 0], corners[:, 2] - corners[:, 0]
    area = first[:, 0] * second[:, 1] - first[:, 1] * second[:, 0]
    for index in np.flatnonzero(wanted & (area < -1e-6) & (low < high).all(axis=1)):
        (x0, y0), (x1, y1) = low[index], high[index]
        x, y = np.arange(x0, x1) + 0.5 - corners[index, 0, 0], np.arange(y0, y1)[:, None] + 0.5 - corners[index, 0, 1]
        (fx, fy), (sx, sy) = first[index], second[index]
        b, c = (x * sy - y * sx) / area[index], (y * fx - x * fy) / area[index]
        near = nearness[triangles[index]]
        a = 1 - b - c
        depth = a * near[0] + b * near[1] + c * near[2]
        on_top = (a >= 0) & (b >= 0) & (c >= 0) & (depth > best[y0:y1, x0:x1])
        if on_top.any():
            best[y0:y1, x0:x1][on_top] = depth[on_top]
            hit[y0:y1, x0:x1][on_top] = index
            weights[y0:y1, x0:x1][on_top] = np.stack([a * near[0], b * near[1], c * near[2]], -1)[on_top] \
                / depth[on_top][:, None]
    return hit.ravel(), weights.reshape(-1, 3)


class _Shadow:
    """The scene as the sun sees it."""

    SIZE = 2048

    def __init__(self, points, triangles, sun):
        right = np.cross([0, 1, 0], sun)
        right /= np.linalg.norm(right)
        self.frame = np.column_stack([right, np.cross(sun, right), sun])
        seen = points @ self.frame
        used = seen[np.unique(triangles)]
        self.low, self.scale = used[:, :2].min(axis=0), self.SIZE / np.ptp(used[:, :2], axis=0).max()
        self.floor = used[:, 2].min() - 1
        pixels = (seen[:, :2] - self.low) * self.scale
        pixels[:, 1] = self.SIZE - pixels[:, 1]
        hit, weights = _nearest(pixels, seen[:, 2] - self.floor, triangles, np.full(len(triangles), True), self.SIZE,
                                self.SIZE)
        self.height = np.zeros(len(hit))
        heights = (seen[:, 2] - self.floor)[triangles[hit]]
        self.height = np.where(hit >= 0, 1 / np.maximum((weights / np.maximum(heights, 1e-9)).sum(axis=1), 1e-9), 0)
        self.height = self.height.reshape(self.SIZE, self.SIZE)

    def free(self, places, normals):
        seen = (places + normals * 0.03) @ self.frame
        x, y = ((seen[:, :2] - self.low) * self.scale).T
        y = self.SIZE - y
        free = np.zeros(len(places))
        for dx, dy in ((-0.7, -0.7), (0.7, -0.7), (0, 0), (-0.7, 0.7), (0.7, 0.7)):
            column, row = (np.clip((v + d).astype(int), 0, self.SIZE - 1) for v, d in ((x, dx), (y, dy)))
            free += self.height[row, column] < seen[:, 2] - self.floor + 0.02 + 1.5 / self.scale
        return free / 5


def save(path, picture):
    rows = (np.clip(picture, 0, 1) * 255 + 0.5).astype(np.uint8)
    height, width, depth = rows.shape
    raw = b"".join(b"\0" + row.tobytes() for row in rows)

    def chunk(name, data):
        return struct.pack(">I", len(data)) + name + data + struct.pack(">I", zlib.crc32(name + data))

    path.parent.mkdir(parents=True, exist_ok=True)
    path.write_bytes(b"\x89PNG\r\n\x1a\n" + chunk(b"IHDR", struct.pack(">IIBBBBB", width, height, 8, 2 if depth == 3 else 6, 0, 0, 0))
                     + chunk(b"IDAT", zlib.compress(raw, 6)) + chunk(b"IEND", b""))
