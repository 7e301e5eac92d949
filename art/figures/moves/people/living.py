"""What helpers, shopkeepers and the rescued do: call, wait, talk, guard, throw, get hurt and get up again."""

from posing.moves import Book

from . import going
from .shooting import HOLDS, KICKS, changed, kick

MOVES = Book()
GUARD = {"body": (0, -0.05, 0), "foot_left": (0.13, 0, 0.05), "foot_right": (-0.14, 0, 0.07)}
FOLLOWS_CHEST = {"loose": {"chest": (9, 1), "head": (6, 0.8)}}

# Both arms up and a hop on each wave, so that he is seen from far away.
call = MOVES.add("call", 1.1, loops=True)
call.key(0, body=(0, -0.06, -0.02), hips=(0, 6, -3), chest=(-4, 4, -6), head=(-14, 0, -6), hand_left=(0.1, 0.42, 0.2),
         hand_right=(0.1, 0.4, 0.3), foot_left=(0, 0, 0.03), foot_right=(0, 0, 0.03))
call.key(0.27, body=(0, 0.09, 0), chest=(-8, 0, 0), hand_left=(0.04, 0.44, 0.34), hand_right=(0.04, 0.45, 0.2),
         foot_left=(0, 0.08, 0.02), foot_right=(0, 0.05, 0.02))
call.key(0.55, body=(0, -0.07, 0.02), hips=(0, -6, 3), chest=(-4, -4, 6), head=(-14, 0, 6), hand_left=(0.1, 0.4, 0.12),
         hand_right=(0.1, 0.42, 0.12), foot_left=(0, 0, 0.03), foot_right=(0, 0, 0.03))
call.key(0.82, body=(0, 0.05, 0), chest=(-8, 0, 0), hand_left=(0.04, 0.45, 0.3), hand_right=(0.04, 0.44, 0.34),
         foot_left=(0, 0.02, 0.02), foot_right=(0, 0.05, 0.02))

cheer = MOVES.variation(call, "cheer")
cheer.key(0.27, head=(-22, 0, 0))

# On the ground, arms round the knees, too tired to look up for long.
SITTING = {"body": (-0.12, -0.56, 0), "hips": (-16, 0, 0), "foot_left": (0.42, 0.02, 0.02), "foot_right": (0.4, 0.02, 0.02)}
exhausted = MOVES.add("exhausted", 3.2, loops=True, base=SITTING)
exhausted.key(0, chest=(30, 0, 0), head=(16, 0, 0), hand_left=(0.34, -0.36, -0.16), hand_right=(0.34, -0.36, -0.14))
exhausted.key(0.8, chest=(24, 0, 2), head=(12, 4, 0)).key(1.6, chest=(32, 0, -2), head=(20, 0, 0))
exhausted.key(2.2, chest=(24, 0, 0), head=(-12, 16, 0)).key(2.7, head=(-8, 10, 0))

# On his knees, hands behind his back.
KNEELING = {"body": (-0.06, -0.3, 0), "foot_left": (-0.34, 0.02, 0), "foot_right": (-0.34, 0.02, 0),
            "hand_left": (-0.28, -0.4, -0.16),
            "hand_right": (-0.28, -0.4, -0.14), "elbow_left": (60, 0, 0), "elbow_right": (60, 0, 0)}
captured = MOVES.add("captured", 2.4, loops=True, base=KNEELING)
captured.key(0, hips=(4, 0, 0), chest=(12, 0, 0), head=(16, -14, 0)).key(0.9, chest=(8, 5, 3), head=(4, 18, 0))
captured.key(1.2, True, chest=(14, -5, -3)).key(1.4, chest=(10, 6, 3)).key(1.6, chest=(14, -3, 0), head=(20, 6, 0))

release = MOVES.add("release", 1.5)
release.key(0, hips=(4, 0, 0), chest=(12, 0, 0), head=(16, 0, 0), **KNEELING)
release.key(0.22, True, chest=(-10, 0, 0), head=(-14, 0, 0), hand_left=(0.06, -0.32, 0.4), hand_right=(0.06, -0.32, 0.4),
            elbow_left=25, elbow_right=25)
release.key(0.6, body=(0.02, -0.24, 0), hips=(14, 0, 0), chest=(22, 0, 0), foot_left=(0.2, 0, 0.02),
            foot_right=(-0.3, 0.04, 0))
release.key(0.9, body=(0, 0.02, 0), hips=0, chest=(-4, 0, 0), head=(2, 0, 0), hand_left=(0.32, -0.2, -0.14),
            hand_right=(0.32, -0.2, -0.12), foot_left=0, foot_right=0)
release.key(1.05, body=(0, -0.01, 0), hand_left=(0.34, -0.18, -0.18))
release.key(1.18, hand_left=(0.28, -0.22, -0.12), chest=(4, 0, 0))
release.key(1.5, hand_left=(0.05, -0.5, 0.14), hand_right=(0.05, -0.5, 0.14), chest=(2, 0, 0), head=0)
release.call(1.45, "CallReleaseEvent")

# One hand explains, the other agrees.
talk = MOVES.add("talk", 2.6, loops=True)
talk.key(0, body=(0, -0.01, 0.02), chest=(3, 4, 0), head=(2, -4, 4), hand_right=(0.2, -0.34, 0.08),
         hand_left=(0.05, -0.5, 0.14))
talk.key(0.3, hand_right=(0.34, -0.12, 0.12), head=(8, -6, 4)).key(0.55, hand_right=(0.3, -0.24, 0.24), head=(-4, 0, 0))
talk.key(0.8, hand_right=(0.36, -0.1, 0.06), head=(8, 2, -2)).key(1.15, hand_right=(0.18, -0.36, 0.1), chest=(5, -4, 0))
talk.key(1.5, body=(0, -0.015, -0.02), hand_left=(0.3, -0.2, 0.2), head=(4, 8, -5))
talk.key(1.75, hand_left=(0.34, -0.14, 0.1), head=(-5, 6, -5))
talk.key(2.1, hand_left=(0.1, -0.46, 0.12), head=(6, 0, 0))

# Shot from behind a crate of his own making: legs apart, eyes on the fence.
guard = MOVES.add("guard", 3.0, loops=True, base=GUARD, **FOLLOWS_CHEST)
ready = HOLDS["long"]
guard.key(0, **ready)
guard.key(0.8, **changed(ready, chest=(2, 10, 0), head=(0, 12, 0)))
guard.key(1.3, **changed(ready, chest=(1, 10, 0), head=(0, 14, 0)))
guard.key(2.1, **changed(ready, chest=(2, -8, 0), head=(0, -14, 0), hand_right=(0, -0.01, 0)))

fire = MOVES.add("fire", 0.24, base=GUARD, **FOLLOWS_CHEST)
kick(fire, ready, *KICKS["long"])

reload_gun = MOVES.add("reload-gun", 1.6, base=GUARD, **FOLLOWS_CHEST)
reload_gun.key(0, **ready)
reload_gun.key(0.2, **changed(ready, chest=(8, 6, 0), head=(16, 6, 0), weapon=(16, 14, -20)))
reload_gun.key(0.42, gripped=0, hand_left=(0.02, -0.48, 0.1)).key(0.62, hand_left=(0.06, -0.44, 0.06))
reload_gun.key(0.9, gripped=1, grip=(0.1, -0.14, 0.02), weapon=(8, -18, -20))
reload_gun.key(0.96, True, weapon=(-2, -18, -16), grip=(0.1, -0.06, 0.02))
reload_gun.key(1.15, grip=(0.34, 0.04, 0.06)).key(1.25, True, grip=(0.16, 0.04, 0.06)).key(1.6, **ready)
reload_gun.call(1.5, "CallReloadCompletedEvent")

# Pulls the pin with his other hand, and throws with his whole back.
watch = MOVES.add("watch", 2.6, loops=True, base=GUARD)
watch.key(0, hand_right=(0.2, -0.3, 0.1), hand_left=(0.1, -0.44, 0.12), chest=(3, -8, 0), head=(0, 14, 0))
watch.key(0.5, hand_right=(0.22, -0.18, 0.1))
watch.key(0.9, hand_right=(0.2, -0.3, 0.1), head=(0, 10, 0), chest=(5, -4, 0))
watch.key(1.8, head=(0, -18, 0))

throw = MOVES.add("throw", 0.95, base=GUARD)
throw.key(0, hand_right=(0.2, -0.3, 0.1), hand_left=(0.1, -0.44, 0.12), chest=(3, -8, 0), head=0, body=(0, -0.05, 0), hips=0)
throw.key(0.16, hand_right=(0.34, -0.12, -0.14), hand_left=(0.32, -0.12, -0.16)).key(0.22, True, hand_left=(0.24, -0.1, 0.12))
throw.key(0.42, body=(-0.1, -0.08, -0.04), hips=(-10, -26, 4), chest=(-14, -30, 8), head=(10, 46, 0),
          hand_right=(-0.26, 0.3, 0.2), hand_left=(0.42, 0.12, 0), foot_left=(0.2, 0.1, 0.06))
throw.key(0.58, True, body=(0.14, -0.1, 0.02), hips=(14, 16, -2), chest=(20, 24, -6), head=(-14, -26, 0),
          hand_right=(0.42, 0.18, 0), hand_left=(-0.12, -0.38, 0.2), foot_left=(0.28, 0, 0.06), foot_right=(-0.2, 0.08, 0.07))
throw.key(0.7, hand_right=(0.2, -0.36, -0.2), chest=(24, 30, -6), body=(0.16, -0.12, 0.02))
throw.key(0.95, body=(0, -0.05, 0), hips=0, chest=(3, -8, 0), head=0, hand_right=(0.1, -0.42, 0.1),
          hand_left=(0.1, -0.44, 0.12), foot_left=(0.13, 0, 0.05), foot_right=(-0.14, 0, 0.07))
throw.call(0.53, "CallAnimationAttackEvent")

# At ease between the waves: the gun hangs, the weight is on one leg.
AT_EASE = {"held": 1, "gripped": 1, "grip": (0.28, 0, 0.05), "weapon": (36, 34, 0), "hand_right": (0.2, -0.38, 0),
           "elbow_right": (50, 0, 0)}
rest = MOVES.add("rest", 3.4, loops=True, base={"foot_left": (0.1, 0, 0.08), "foot_right": (0, 0, 0)})
rest.key(0, body=(0, -0.02, -0.05), hips=(0, 6, 4), chest=(4, 0, -4), head=(2, 10, 0), **AT_EASE)
rest.key(0.9, chest=(7, -2, -3), **changed(AT_EASE, hand_right=(0.01, 0.015, 0)))
rest.key(1.7, head=(4, -16, 4), chest=(4, 0, -4), **AT_EASE)
rest.key(2.5, chest=(7, 2, -3), head=(-4, -10, 0), **changed(AT_EASE, hand_right=(0.01, 0.015, 0)))

alert = MOVES.add("alert", 0.6, **FOLLOWS_CHEST)
alert.key(0, body=(0, -0.02, -0.05), hips=(0, 6, 4), chest=(4, 0, -4), head=(2, 10, 0), foot_left=(0.1, 0, 0.08),
          foot_right=(0, 0, 0), **AT_EASE)
alert.key(0.16, body=(0, 0.05, 0), hips=0, chest=(-8, 0, 0), head=(-10, 0, 0), weapon=(30, 10, 0),
          foot_left=(0.1, 0.06, 0.06), foot_right=(-0.08, 0.05, 0.04))
alert.key(0.34, True, **changed(ready, chest=(6, 0, 0), weapon=(-4, 0, 0)), body=(0, -0.1, 0), foot_left=(0.13, 0, 0.05),
          foot_right=(-0.14, 0, 0.07))
alert.key(0.6, body=(0, -0.05, 0), **ready)
alert.call(0.55, "CallIdleExitEvent")

# Down on one knee, then on the seat of his trousers, one hand on the wound and the other on the ground.
HURT = {"body": (-0.12, -0.55, 0), "hips": (-22, 10, 0), "chest": (18, 0, 10), "head": (20, 10, 6),
        "hand_left": (0.26, -0.34, -0.2), "hand_right": (-0.14, -0.48, 0.2), "foot_left": (0.36, 0.02, 0.04),
        "foot_right": (0.48, 0.02, 0.16)}
fall = MOVES.add("fall-down", 1.0)
fall.key(0, body=(0, -0.03, 0), hips=0, chest=(0, 0, 0), head=0, hand_left=(0.1, -0.45, 0.14), hand_right=(0.1, -0.45, 0.14),
         foot_left=0, foot_right=0)
fall.key(0.12, body=(-0.1, -0.06, -0.04), hips=(-8, 16, 4), chest=(-12, 10, 6), head=(-16, 0, 0),
         hand_left=(0.28, -0.3, -0.16), hand_right=(0.24, 0, 0.3))
fall.key(0.42, True, body=(0, -0.34, 0), hips=(10, 16, 0), chest=(26, 0, 0), head=(22, 0, 0), hand_right=(0.22, -0.3, 0.14),
         foot_left=(0.14, 0, 0.04), foot_right=(-0.3, 0.04, 0.02))
fall.key(0.55, body=(0, -0.3, 0), chest=(14, 0, 0), foot_right=(-0.1, 0.12, 0.08)).key(0.78, True, **HURT)
fall.key(0.86, body=(-0.12, -0.51, 0), chest=(10, 0, 10)).key(1.0, **HURT)

injured = MOVES.add("injured", 1.8, loops=True, base=HURT)
injured.key(0, chest=(18, 0, 10), head=(20, 10, 6))
injured.key(0.4, chest=(9, 2, 8), head=(4, 10, 6))
injured.key(1.1, chest=(20, -2, 10), head=(22, -6, 8))

stand = MOVES.add("stand-up", 1.5)
stand.key(0, **HURT)
stand.key(0.4, body=(0.02, -0.36, 0), hips=(36, 8, 0), chest=(16, 0, 0), head=(-10, 0, 0), hand_left=(0.3, -0.42, 0.1),
          hand_right=(0.3, -0.42, 0.14), foot_left=(0.12, 0, 0.06), foot_right=(-0.36, 0.05, 0))
stand.key(0.8, body=(0.02, -0.22, 0), hips=(26, 0, 0), chest=(26, 0, 0), head=(-20, 0, 0), hand_left=(0.34, -0.3, -0.02),
          hand_right=(0.1, -0.42, 0.2), foot_left=(0.12, 0, 0.05), foot_right=(-0.2, 0.04, 0))
stand.key(1.1, body=(0, 0.02, 0), hips=0, chest=(-8, 0, 0), head=(-6, 0, 0), hand_left=(0.1, -0.44, 0.2),
          hand_right=(0.1, -0.44, 0.2), foot_right=(-0.14, 0, 0.07))
stand.key(1.5, body=(0, -0.05, 0), chest=(4, 0, 0), head=0, hand_left=(0.12, -0.44, 0.12), hand_right=(0.12, -0.44, 0.12),
          foot_left=(0.13, 0, 0.05))
stand.call(1.4, "CallStandUpEvent")

get_up = MOVES.variation(stand, "get-up")
get_up.calls = []

alert_unarmed = MOVES.add("alert-unarmed", 0.6)
alert_unarmed.key(0, body=(0, -0.01, 0), hips=0, chest=(2, 0, 0), head=0, hand_left=(0.05, -0.5, 0.14),
                  hand_right=(0.05, -0.5, 0.14), foot_left=0, foot_right=0)
alert_unarmed.key(0.16, body=(0, 0.06, 0), chest=(-10, 0, 0), head=(-10, 0, 0), hand_left=(0.2, -0.2, 0.3),
                  hand_right=(0.2, -0.2, 0.3), foot_left=(0.08, 0.07, 0.04), foot_right=(-0.08, 0.05, 0.04))
alert_unarmed.key(0.34, True, body=(0, -0.11, 0), chest=(12, -8, 0), hand_right=(0.24, -0.24, 0.08),
                  hand_left=(0.14, -0.42, 0.14), foot_left=(0.13, 0, 0.05), foot_right=(-0.14, 0, 0.07))
alert_unarmed.key(0.6, body=(0, -0.05, 0), chest=(3, -8, 0), head=(0, 14, 0), hand_right=(0.2, -0.3, 0.1))
alert_unarmed.call(0.55, "CallIdleExitEvent")

hide = MOVES.add("hide", 1.6, loops=True, base={"body": (0, -0.16, 0)})
hide.key(0, hips=(6, 0, 0), chest=(14, 0, 0), head=(12, 0, 0), hand_left=(0.26, -0.26, -0.12), hand_right=(0.26, -0.26, -0.1))
hide.key(0.5, chest=(10, 4, 0), head=(-4, 18, 0))
hide.key(1.1, head=(0, -18, 0))

# Ducks out of the wardrobe, and stretches.
come_out = MOVES.add("come-out", 1.6)
come_out.key(0, body=(0, -0.16, 0), hips=(6, 0, 0), chest=(14, 0, 0), head=(12, 0, 0), hand_left=(0.26, -0.26, -0.12),
             hand_right=(0.26, -0.26, -0.1), foot_left=0, foot_right=0)
come_out.key(0.18, True, chest=(20, 0, 0), hand_left=(0.46, -0.06, 0.1), hand_right=(0.46, -0.06, 0.1))
come_out.key(0.45, body=(0.06, -0.2, 0), hips=(16, 0, 0), head=(-18, 20, 0), foot_left=(0.24, 0.06, 0),
             hand_left=(0.2, -0.3, 0.3), hand_right=(0.2, -0.3, 0.3))
come_out.key(0.75, body=(0, -0.04, 0), hips=0, head=(-8, -24, 0), foot_left=0, chest=(2, 0, 0))
come_out.key(1.1, body=(0, 0.03, 0), chest=(-16, 0, 0), head=(-16, 0, 0), hand_left=(0, 0.42, 0.26),
             hand_right=(0, 0.44, 0.22))
come_out.key(1.6, body=(0, -0.01, 0), chest=(2, 0, 0), head=0, hand_left=(0.05, -0.5, 0.14), hand_right=(0.05, -0.5, 0.14))
come_out.call(1.5, "CallWardrobeExitEvent")

# With the gun across the chest.
CARRYING = {"held": 1, "gripped": 1, "grip": (0.28, 0, 0.05), "weapon": (-28, 52, 0), "hand_right": (0.24, -0.36, -0.02),
            "elbow_right": (45, 0, 0)}
for pace in ("walk", "run"):
    MOVES.variation(next(move for move in going.MOVES if move.name == pace), f"{pace}-armed", **CARRYING)
