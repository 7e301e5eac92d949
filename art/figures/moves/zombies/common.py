"""What every kind does in its own size: being hit, stumbling and falling."""


BLOWS = {"forward": (26, 8, 0), "backward": (-28, -10, 0), "left": (-6, 14, -26), "right": (-6, -14, 26)}


def hits(moves, stance, weight=1.0):
    """Short jerks of the upper body, laid over whatever the legs do. They are named after where the blow pushes."""
    for name, (lean, turn, tilt) in BLOWS.items():
        hit = moves.add(f"hit-{name}", 0.42, loose={"chest": (6, 0.6), "head": (4, 0.4)})
        hit.key(0, chest=stance["chest"], head=stance["head"], hand_left=stance["hand_left"], hand_right=stance["hand_right"],
                jaw=4)
        lean0, turn0, tilt0 = stance["chest"]
        back = -0.12 if lean < 0 else 0.1
        hit.key(0.05, True, chest=(lean0 + lean, turn0 + turn, tilt0 + tilt), head=(-lean * 0.7, -turn, -tilt * 0.8), jaw=26,
                hand_left=(0.24 - back, -0.1, 0.34), hand_right=(0.2 - back, -0.04, 0.32))
        hit.key(0.42, chest=stance["chest"], head=stance["head"], hand_left=stance["hand_left"],
                hand_right=stance["hand_right"], jaw=4)

    stumble = moves.add("stumble", 0.4)
    stumble.key(0, **stance)
    stumble.key(0.1, body=(-0.1 / weight, -0.05, 0.03), hips=(-8 / weight, -10 / weight, 3), foot_left=(-0.02, 0, 0.04),
                foot_right=(-0.24 / weight, 0.09 / weight, 0.08))
    stumble.key(0.22, body=(-0.08 / weight, -0.1, 0.02), foot_right=(-0.3 / weight, 0, 0.1), foot_left=(0.08, 0, 0.04))
    stumble.key(0.4, **stance)


def falls(moves, stance, heavy=1.0):
    """Thrown 0.6 metres, flat after 0.4 seconds. The heavier, the slower the way down and the lower the bounce."""
    lying = {"jaw": 22, "foot_left": (-0.06, 0.04, 0.12), "foot_right": (0.02, 0.04, 0.16)}
    down, after = 0.4 * heavy, 0.12 / heavy

    back = moves.add("death-backward", 1.1 * heavy)
    back.key(0, **stance)
    back.key(0.09, body=(-0.2, 0.07, 0), hips=(-26, 8, 0), chest=(-10, 0, 0), head=(22, 0, 0), jaw=30,
             hand_left=(0.4, 0.1, 0.14), hand_right=(0.44, 0, 0.1), foot_left=(0.04, 0.12, 0.04),
             foot_right=(0.1, 0.05, 0.06))
    back.key(down, True, body=(-0.6, -0.6, 0), hips=(-88, 14, 0), chest=(-2, 0, 0), head=(4, 0, 0),
             hand_left=(0.02, 0.16, 0.48), hand_right=(0.1, 0.42, 0.26), **lying)
    back.key(down + after, body=(-0.64, -0.6 + after * 0.7, 0), hips=(-80, 14, 0), hand_left=(0.12, 0.12, 0.46),
             foot_left=(-0.06, 0.16, 0.14))
    back.key(down + after * 2.4, True, body=(-0.65, -0.6, 0), hips=(-89, 14, 0), head=(-4, 24, 0),
             hand_left=(-0.12, 0.1, 0.52), hand_right=(-0.1, 0.42, 0.3), foot_left=(-0.1, 0.02, 0.16))

    ahead = moves.add("death-forward", 1.1 * heavy)
    ahead.key(0, **stance)
    ahead.key(0.1, body=(0.16, 0.02, 0), hips=(24, -10, 4), chest=(-16, 0, 0), head=(-28, 0, 0), jaw=30,
              hand_left=(0.2, 0.2, 0.36), hand_right=(0.1, 0.1, 0.42), foot_left=(-0.06, 0.08, 0.04),
              foot_right=(-0.04, 0.03, 0.06))
    ahead.key(down, True, body=(0.62, -0.57, 0), hips=(86, -14, 0), chest=(2, 0, 0), head=(-20, 0, 0),
              hand_left=(0.1, 0.44, 0.2), hand_right=(0.1, 0.1, 0.5), **lying)
    ahead.key(down + after, body=(0.66, -0.57 + after * 0.6, 0), hips=(80, -14, 0), foot_right=(-0.04, 0.24, 0.16),
              head=(-30, 0, 0))
    ahead.key(down + after * 2.4, True, body=(0.67, -0.58, 0), hips=(89, -14, 0), head=(-8, 36, 0),
              hand_left=(0.04, 0.46, 0.16), foot_right=(-0.04, 0.04, 0.18))
