"""Takes pictures of models for the UI: python3 art/icons/make.py [names]

Each .glb below the folders named here becomes content/icons/models/NAME.png (turrets: NAME_turret.png), on a clear ground, lit like the game.
"""

import math
import pathlib
import sys

import numpy as np

ART = pathlib.Path(__file__).resolve().parent.parent
CONTENT = ART.parent / "content"
sys.path.insert(0, str(ART / "models"))

from shaping import picture  # noqa: E402

SIZE = 192

# Folder of the models, how far the camera stands round to the side, looks down and leans over, and an end for the
# names, since a turret and a gun may share theirs.
VIEWS = {
    "resources": (32, 32, 0, ""),
    "tools": (-100, 8, 0, ""),
    "guns": (-75, 12, -28, ""),
    "turrets": (32, 30, 0, "_turret"),
    "figures": (22, 12, 0, ""),
    "lootables": (32, 25, 0, ""),
    "fences": (20, 20, 0, ""),
    "places": (32, 30, 0, ""),
    "vehicles": (50, 20, 0, ""),
    "scenery": (32, 30, 0, ""),
}

# Of the scenery, only what a task shows.
SCENERY = ("radio_mast",)

# Nobody needs a picture of broken things and of parts.
LEFT_OUT = ("_hit", "_ruin", "_damaged", "_medium", "_broken", "_pad", "_clutter", "_roof", "_walls", "post", "_shutter", "_cover")

# Models that show their best side elsewhere, or are so long that they would look thin from the side.
OWN_VIEWS = {"glass": (-28, 20, 0), "sniper_rifle": (-42, 14, -42)}

# Guns that are also carried in both hands get a second picture, NAME_pair.png.
PAIRS = ("pistol", "short_shotgun", "smg")


def take(path, yaw, pitch, roll, bust=False, size=SIZE):
    """Figures are seen from the chest up. Opacity comes from the difference between a white and a black background."""
    model = picture.load(path)
    points = model[0]
    scene = picture.Scene()
    scene.add(model)
    middle = (points.min(axis=0) + points.max(axis=0)) / 2
    camera = picture.Camera(middle, np.linalg.norm(np.ptp(points, axis=0)) * 4, yaw, pitch, field=20)
    lean = math.radians(roll)
    camera.right, camera.up = (camera.right * math.cos(lean) + camera.up * math.sin(lean),
                               camera.up * math.cos(lean) - camera.right * math.sin(lean))
    fit(camera, points[points[:, 1] > points[:, 1].max() * 0.55] if bust else points)
    light = {**picture.DAY, "from": (230, 55), "sun": (1.5, 1.35, 1.1), "sky": (0.5, 0.6, 0.95), "ground": (0.6, 0.5, 0.45)}
    white, black = (picture.draw(scene, camera, size, size, {**light, "fog": (ground,) * 3}, finer=3, north=-yaw) for ground in (1, 0))
    cover = 1 - (white - black).mean(axis=2, keepdims=True)
    colour = np.where(cover > 0.001, black / np.maximum(cover, 0.001), 0)
    return np.concatenate([colour, cover], axis=2)


def fit(camera, points):
    """Moves and zooms the camera until the model fills the picture."""
    for _ in range(4):
        pixels, _ = camera.project(points, 1, 1)
        low, high = pixels.min(axis=0), pixels.max(axis=0)
        away = (low + high) / 2 - 0.5
        distance = np.linalg.norm(camera.eye - points.mean(axis=0))
        camera.eye = camera.eye + (camera.right * away[0] - camera.up * away[1]) * 2 * distance / camera.zoom
        camera.zoom *= 0.97 / (high - low).max()


def pair(icon):
    """Two smaller copies of a picture, one in front of the other."""
    side = SIZE * 3 // 4
    solid = np.concatenate([icon[..., :3] * icon[..., 3:], icon[..., 3:]], axis=2)
    small = solid.repeat(3, axis=0).repeat(3, axis=1).reshape(side, 4, side, 4, 4).mean(axis=(1, 3))
    back, front = np.zeros_like(icon), np.zeros_like(icon)
    back[:side, :side] = small * (0.8, 0.8, 0.85, 1)
    front[-side:, -side:] = small
    both = front + back * (1 - front[..., 3:])
    return np.concatenate([both[..., :3] / np.maximum(both[..., 3:], 0.001), both[..., 3:]], axis=2)


def main(names):
    for folder, (yaw, pitch, roll, end) in VIEWS.items():
        for path in sorted((CONTENT / "models" / folder).glob("*.glb")):
            if folder == "scenery" and path.stem not in SCENERY:
                continue

            if path.stem in names or not names and not path.stem.endswith(LEFT_OUT):
                view = OWN_VIEWS.get(path.stem, (yaw, pitch, roll))
                icon = take(path, *view, bust=folder == "figures" and not path.stem.startswith("huge"))
                picture.save(CONTENT / "icons" / "models" / f"{path.stem}{end}.png", icon)
                if path.stem in PAIRS:
                    picture.save(CONTENT / "icons" / "models" / f"{path.stem}_pair.png", pair(icon))
                print(path.stem)


if __name__ == "__main__":
    main(sys.argv[1:])
