#!/usr/bin/python3
"""Draws film strips of moves: art/figures/strips.py PICTURE.png FIGURE CLIP [CLIP ...] [--frames 8] [--holds guns/rifle]

Each clip gives two rows: as the game's camera sees it, and from the side.
"""

import argparse
import json
import pathlib
import struct
import sys

import numpy as np

HERE = pathlib.Path(__file__).resolve().parent
MODELS = HERE.parent.parent / "content" / "models"
sys.path[:0] = [str(HERE), str(HERE.parent / "models")]

from posing import body  # noqa: E402
from shaping import notation, picture  # noqa: E402

import moves  # noqa: E402

SPACING = 1.9


def bones_of(path):
    """For every point the name of its bone."""
    data = path.read_bytes()
    size = struct.unpack("<I", data[12:16])[0]
    head, binary = json.loads(data[20:20 + size]), data[28 + size:]
    accessor = head["accessors"][head["meshes"][0]["primitives"][0]["attributes"]["JOINTS_0"]]
    start = head["bufferViews"][accessor["bufferView"]].get("byteOffset", 0)
    kind = {5121: np.uint8, 5123: np.uint16}[accessor["componentType"]]
    joints = np.frombuffer(binary, kind, accessor["count"] * 4, start).reshape(-1, 4)[:, 0]
    return [head["nodes"][head["skins"][0]["joints"][joint]]["name"] for joint in joints]


def placed(skeleton, pose):
    """Turn and place of every bone in the model's space."""
    result = []
    for number, (turn, shift, _) in enumerate(body.solve(skeleton, pose)):
        parent = skeleton.parents[number]
        above, place = result[parent] if parent >= 0 else (np.eye(3), np.zeros(3))
        result.append((above @ turn, place + above @ (skeleton.offset(number) + shift)))
    return result


def posed(model, owners, skeleton, pose):
    points, normals, colours, triangles, blended = model
    points, normals = points.copy(), normals.copy()
    for number, (turn, place) in enumerate(placed(skeleton, pose)):
        mine = owners == number
        points[mine] = (points[mine] - skeleton.pivots[number]) @ turn.T + place
        normals[mine] = normals[mine] @ turn.T
    return points, normals, colours, triangles, blended


def floor(size):
    corners = np.array([[-1, 0, -1], [-1, 0, 1], [1, 0, 1], [1, 0, -1]], float) * size
    colours = np.tile([0.812, 0.773, 0.729, 0.0], (4, 1))
    return corners, np.tile([0.0, 1, 0], (4, 1)), colours, np.array([[0, 1, 2], [0, 2, 3]]), False


def strip(model, owners, skeleton, move, frames, held, yaw, pitch):
    poses = move.frames()
    last = len(poses) - 1
    chosen = [poses[round(last * step / (frames if move.loops else frames - 1))] for step in range(frames)]
    scene = picture.Scene()
    facing = body.turn(0, yaw, 0)
    size = skeleton["head"][1] / 1.33
    for step, pose in enumerate(chosen):
        place = np.array([(step - (frames - 1) / 2) * SPACING * size, 0, 0])
        scene.add(posed(model, owners, skeleton, pose), facing, place)
        if held:
            turn, hand = placed(skeleton, pose)[skeleton.names.index("weapon")]
            scene.add(held, facing @ turn, place + facing @ hand)
    scene.add(floor(frames * SPACING * size))
    width = 160 * frames
    camera = picture.Camera((0, 0.85 * size, 0), 40 * size, 0, pitch, field=2 * np.degrees(np.arctan(1.35 / 40)))
    return picture.draw(scene, camera, width, int(2.7 / SPACING * 160))


def main():
    parser = argparse.ArgumentParser(description=__doc__.splitlines()[0])
    parser.add_argument("picture", type=pathlib.Path)
    parser.add_argument("figure")
    parser.add_argument("clips", nargs="*")
    parser.add_argument("--frames", type=int, default=8)
    parser.add_argument("--holds")
    parser.add_argument("--side", action="store_true", help="only from the side")
    options = parser.parse_args()

    library = notation.Library(HERE / "shapes")
    kind = next(name for name in library.models if name.endswith("/" + options.figure)).split("/")[0]
    skeleton = body.Skeleton(library.models[kind + "/skeleton"].bones)
    path = MODELS / "figures" / f"{options.figure}.glb"
    owners = np.array([skeleton.names.index(name) for name in bones_of(path)])
    held = picture.load(MODELS / f"{options.holds}.glb") if options.holds else None
    chosen = [move for move in moves.ALL[kind] if not options.clips or move.name in options.clips]
    rows = []
    for move in chosen:
        views = [(90, 12)] if options.side else [(35, 55), (90, 12)]
        rows += [strip(picture.load(path), owners, skeleton, move, options.frames, held, *view) for view in views]
        print(move.name)
    picture.save(options.picture, np.concatenate(rows))


if __name__ == "__main__":
    main()
