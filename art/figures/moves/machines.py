"""Turrets, their previews and crafting stations."""

from posing import machine

PARTS = machine.Parts([
    "base", "head", "barrel", "barrel.1", "barrel.2", "barrel.3", "barrel.4", "barrel.5", "bolt", "rocket", "arm", "mine",
    "ball", "ring", "snowflake", "sign", "piston.1", "piston.2", "piston.3", "piston.4", "house", "product", "spin.gear",
])
MOVES = machine.book(PARTS)

ready = MOVES.add("ready", 1.0, loops=True)

# Back within 0.04 seconds, home in 0.15. What flies off is gone at once, and grows again.
attack = MOVES.add("attack", 0.4)
for part in ("barrel", "head"):
    kick = 0.12 if part == "barrel" else 0.03
    attack.key(0, **{part: 0})
    attack.key(0.04, True, **{part: (-kick, 0, 0)})
    attack.key(0.19, **{part: (kick * 0.1, 0, 0)})
    attack.key(0.26, **{part: 0})
for part in ("bolt", "rocket", "mine"):
    attack.key(0, **{f"{part}_size": 1}).key(0.02, **{f"{part}_size": 0.01}).key(0.16, **{f"{part}_size": 0.01})
    attack.key(0.32, **{f"{part}_size": 1.12}).key(0.4, **{f"{part}_size": 1})
attack.key(0, arm_turn=0).key(0.05, True, arm_turn=(62, 0, 0)).key(0.4, arm_turn=0)
for number in range(1, 6):
    start = (number - 1) * 0.06
    attack.key(start, **{f"barrel_{number}": 0})
    attack.key(start + 0.04, True, **{f"barrel_{number}": (-0.1, 0, 0)})
    attack.key(start + 0.15, **{f"barrel_{number}": 0})

prepare = MOVES.add("prepare", 0.5)
prepare.key(0, barrel_turn=0, head=0)
prepare.key(0.3, barrel_turn=(-10, 0, 0), head=(0, 0.05, 0))
prepare.key(0.4, barrel_turn=(-7, 0, 0))
prepare.key(0.5, barrel_turn=(-8, 0, 0))

second = MOVES.add("second-attack", 0.3)
second.key(0, head=0, head_turn=0).key(0.04, True, head=(-0.07, 0, 0), head_turn=(-4, 0, 0)).key(0.3, head=0, head_turn=0)

# Rays and flames shake the barrel for as long as they last; fields swell.
burn = MOVES.add("burn", 0.2, loops=True)
for at, back, side in ((0, -0.05, 1), (0.05, -0.08, -1), (0.1, -0.045, 0.5), (0.15, -0.075, -0.8)):
    burn.key(at, barrel=(back, 0, 0), barrel_turn=(side * 0.7, side * 0.5, 0), ball_size=1.1 + side * 0.05,
             ring_size=1.04 + side * 0.03)

# Shells, belts and tanks go in one after the other.
reload = MOVES.add("reload", 1.05, loops=True)
for step in range(3):
    at = step * 0.35
    reload.key(at, barrel_turn=(16, 0, 0), barrel=(-0.03, 0, 0), head=0, ball_size=0.86, bolt_size=0.6, rocket_size=0.6,
               mine_size=0.6, arm_turn=(20, 0, 0))
    reload.key(at + 0.12, True, barrel_turn=(19, 0, 0), barrel=(-0.1, 0, 0), head=(0, -0.025, 0), ball_size=0.94)
    reload.call(at + 0.12, "CallReloadStepEvent?")

loaded = MOVES.add("loaded", 0.45)
loaded.key(0, barrel_turn=(16, 0, 0), barrel=(-0.03, 0, 0), ball_size=0.86, bolt_size=0.6, rocket_size=0.6, mine_size=0.6,
           arm_turn=(20, 0, 0))
loaded.key(0.2, barrel_turn=(-5, 0, 0), barrel=(0.03, 0, 0), ball_size=1.1, bolt_size=1.12, rocket_size=1.12, mine_size=1.12,
           arm_turn=(-6, 0, 0))
loaded.key(0.45, barrel_turn=0, barrel=0, ball_size=1, bolt_size=1, rocket_size=1, mine_size=1, arm_turn=0)

field = MOVES.add("field", 2.4, loops=True)
field.key(0, ball=0, ring_turn=(0, 0, 0), sign=0, snowflake_turn=0)
field.key(0.6, ball=(0, 0.03, 0), ball_size=1.08, piston_1=(0, 0.1, 0), piston_3=(0, 0.1, 0), piston_2=0, piston_4=0,
          sign=(0, 0.05, 0), ring=(0, 0.05, 0))
field.key(1.8, ball=(0, -0.02, 0), ball_size=0.96, piston_1=0, piston_3=0, piston_2=(0, 0.1, 0), piston_4=(0, 0.1, 0),
          sign=(0, -0.03, 0), ring=(0, -0.03, 0))

surge = MOVES.add("surge", 0.9)
surge.key(0, ball_size=1, ring_size=1, snowflake_size=1, sign_size=1).key(0.08, ball_size=0.86, snowflake_size=0.9)
surge.key(0.2, ball_size=1.28, ring_size=1.16, snowflake_size=1.2, sign_size=1.15).key(0.45, ball_size=1.05, ring_size=1.02)
surge.key(0.9, ball_size=1, ring_size=1, snowflake_size=1, sign_size=1)

# The ghost of a turret looks about while it is built, and becomes solid with a jump.
building = MOVES.add("building", 4.0, loops=True)
building.key(0, head_turn=0)
building.key(1.0, head_turn=(0, 28, 0))
building.key(1.6, head_turn=(0, 28, 0))
building.key(2.6, head_turn=(0, -28, 0))
building.key(3.2, head_turn=(0, -28, 0))

# A kind that is on offer turns and pretends to fire.
offer = MOVES.add("offer", 2.4, loops=True)
offer.key(0, head_turn=(0, -14, 0)).key(0.4, head_turn=(0, 14, 0)).key(1.5, head_turn=(0, 14, 0)).key(1.9, head_turn=(0, -14, 0))
for shot in (0.55, 0.85, 1.15):
    offer.key(shot, barrel=0, ball_size=1, snowflake_size=1, sign_size=1)
    offer.key(shot + 0.04, True, barrel=(-0.12, 0, 0), ball_size=1.2, snowflake_size=1.15, sign_size=1.12)
    offer.key(shot + 0.22, barrel=0, ball_size=1, snowflake_size=1, sign_size=1)
    offer.call(shot, "Shoot?")
offer.call(0.5, "LazerAppear")
offer.call(1.4, "LazerDisappear")

claim = MOVES.add("claim", 0.7)
claim.key(0, base_size=1).key(0.09, base_size=0.82).key(0.24, base=(0, 0.24, 0), base_size=1.14, head_turn=(0, 0, 0))
claim.key(0, base=0)
claim.key(0.36, True, base=0, base_size=0.94)
claim.key(0.46, base=(0, 0.03, 0), base_size=1.03)
claim.key(0.56, base=0, base_size=1)
claim.call(0.66, "Claimed")

work = MOVES.add("work", 1.2, loops=True)
for beat in range(2):
    at = beat * 0.6
    work.key(at, house=0, house_size=1, house_turn=0)
    work.key(at + 0.1, True, house=(0, -0.03, 0), house_size=1.03, house_turn=(0, 0, 1.2 - beat * 2.4))
    work.key(at + 0.3, house=(0, 0.03, 0), house_size=0.99, house_turn=0)
    # A workshop's sign jumps on its roof and comes down with each stroke.
    work.key(at + 0.1, True, sign=0, sign_turn=0, sign_size=1)
    work.key(at + 0.42, sign=(0, 0.4, 0), sign_turn=(0, 26 - beat * 52, 0), sign_size=1.12)
    work.call(at + 0.1, "Strike?")
for step in range(5):
    work.key(step * 0.3, spin_gear_turn=(0, step * 45, 0))
