"""Writes moves as a .glb file that holds bones and animations only, and the calls of the clips beside it."""

from __future__ import annotations

import json
import struct

import numpy as np

from . import body


class _Buffer:
    def __init__(self):
        self.data, self.views, self.accessors = b"", [], []

    def add(self, values, kind):
        values = np.asarray(values, np.float32)
        self.views.append({"buffer": 0, "byteOffset": len(self.data), "byteLength": values.nbytes})
        self.data += values.tobytes()
        accessor = {"bufferView": len(self.views) - 1, "componentType": 5126, "count": len(values), "type": kind}
        if kind == "SCALAR":
            accessor |= {"min": [float(values.min())], "max": [float(values.max())]}
        self.accessors.append(accessor)
        return len(self.accessors) - 1


def write(path, skeleton, moves, solve):
    """`solve` turns the skeleton and a frame of a move into the turn, shift and size of every bone against its parent."""
    buffer = _Buffer()
    nodes = [{"name": name, "translation": skeleton.offset(number).tolist(),
              "children": [child for child, parent in enumerate(skeleton.parents) if parent == number]}
             for number, name in enumerate(skeleton.names)]
    head = {
        "asset": {"version": "2.0", "generator": "art/figures"},
        "scene": 0, "scenes": [{"nodes": [0]}],
        "nodes": [{key: value for key, value in node.items() if value} for node in nodes],
        "animations": [_animation(buffer, skeleton, move, solve) for move in moves],
    }
    head |= {"accessors": buffer.accessors, "bufferViews": buffer.views, "buffers": [{"byteLength": len(buffer.data)}]}
    text = json.dumps(head, separators=(",", ":")).encode()
    text += b" " * (-len(text) % 4)
    path.parent.mkdir(parents=True, exist_ok=True)
    path.write_bytes(struct.pack("<4sII", b"glTF", 2, 28 + len(text) + len(buffer.data))
                     + struct.pack("<I4s", len(text), b"JSON") + text
                     + struct.pack("<I4s", len(buffer.data), b"BIN\0") + buffer.data)
    _write_calls(path.with_suffix(".calls.json"), moves)


def _animation(buffer, skeleton, move, solve):
    poses = [solve(skeleton, frame) for frame in move.frames()]
    times = buffer.add(np.linspace(0, move.seconds, len(poses)), "SCALAR")
    outputs = []
    for number in range(len(skeleton.names)):
        turns, shifts, sizes = zip(*(pose[number] for pose in poses))
        # A clip in which nothing moves still needs something to say how long it lasts.
        if number == 0 or not np.allclose(turns, np.eye(3)):
            outputs.append(("rotation", number, buffer.add([body.quaternion(turn) for turn in turns], "VEC4")))
        if np.any(shifts):
            outputs.append(("translation", number, buffer.add(skeleton.offset(number) + np.array(shifts), "VEC3")))
        if not np.allclose(sizes, 1):
            outputs.append(("scale", number, buffer.add([[size] * 3 for size in sizes], "VEC3")))
    return {
        "name": move.name,
        "samplers": [{"input": times, "output": output} for _, _, output in outputs],
        "channels": [{"sampler": sampler, "target": {"node": node, "path": path}}
                     for sampler, (path, node, _) in enumerate(outputs)],
    }


def _write_calls(path, moves):
    lines = []
    for move in moves:
        notes = ['"loops": true'] if move.loops else []
        if move.calls:
            notes.append('"calls": [' + ", ".join(f'"{at:g} {method}"' for at, method in sorted(move.calls)) + "]")
        if notes:
            lines.append(f'  "{move.name}": {{ {", ".join(notes)} }}')
    head = "// Written by art/figures/build: which clips loop, and when they call whom."
    path.write_text(head + "\n{\n" + ",\n".join(lines) + "\n}\n")
