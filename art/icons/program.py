"""Draws the icons of the program itself: python3 art/icons/program.py

The motorbike becomes dev/packing/icon.ico for Windows and dev/packing/icon.icns for macOS. Both hold a .png for each size.
"""

import pathlib
import struct
import tempfile

from make import ART, CONTENT, VIEWS, picture, take

PRODUCTS = ART.parent / "dev" / "packing"

# What macOS calls a picture of this many pixels a side. It shrinks them for the smaller sizes.
NAMES = {32: b"ic11", 64: b"ic12", 128: b"ic07", 256: b"ic08", 512: b"ic09"}


def png(size):
    yaw, pitch, roll, _ = VIEWS["vehicles"]

    with tempfile.TemporaryDirectory() as folder:
        path = pathlib.Path(folder) / "icon.png"
        picture.save(path, take(CONTENT / "models" / "vehicles" / "motorbike.glb", yaw, pitch, roll, size=size))
        return path.read_bytes()


def ico(pngs):
    place = 6 + 16 * len(pngs)
    head = struct.pack("<HHH", 0, 1, len(pngs))

    for size, data in pngs.items():
        head += struct.pack("<BBBBHHII", size % 256, size % 256, 0, 0, 1, 32, len(data), place)
        place += len(data)

    return head + b"".join(pngs.values())


def icns(pngs):
    parts = b"".join(NAMES[size] + struct.pack(">I", 8 + len(data)) + data for size, data in pngs.items())
    return b"icns" + struct.pack(">I", 8 + len(parts)) + parts


if __name__ == "__main__":
    icons = {size: png(size) for size in (16, 32, 48, 64, 128, 256, 512)}
    PRODUCTS.mkdir(exist_ok=True)
    (PRODUCTS / "icon.ico").write_bytes(ico({size: icons[size] for size in (16, 32, 48, 64, 256)}))
    (PRODUCTS / "icon.icns").write_bytes(icns({size: icons[size] for size in NAMES}))
