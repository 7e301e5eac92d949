/*
 * Builds every kind of turret on a proving ground and compares what its target suffers with the
 * turret's own data. MagazineOf turns the data into an expected number of hits, their damage and
 * their time span; EmptiesMagazine holds the recorded hits against it, and HasItsSpecialEffect
 * then tries what hits alone don't show, such as burning, slowing, pulling or boosting. Two more
 * tests check the range and the sounds. The levels of a kind follow each other on the same ground,
 * so each round has to clear up for the next.
 */
using System.Numerics;
using Engine;
using Game.Data;
using Game.Entity;

namespace Tests.Turrets;

/// <summary>Every kind at every level before real zombies: what it does to them is what its data says.</summary>
public sealed class EveryKindTests
{
    /// <summary>
    /// How far the target at (3, 4) is from the turret: the root of 9 + 16.
    /// </summary>
    private const float Distance = 5;

    public static readonly TheoryData<string> Kinds =
    [
        "machine_gun", "colt", "flamethrower", "mortar", "laser", "missile_launcher", "tesla", "frost_emitter", "ballista", "plasma_gun",
        "rocket_launcher", "gas_launcher", "freezer", "water_mines", "gravity_well", "boost", "freezer_rocket",
    ];

    [Theory]
    [MemberData(nameof(Kinds))]
    public void A_turret_does_what_its_data_says_at_all_three_levels(string kind)
    {
        using var ground = new ProvingGround();
        ground.Stand.FixedTarget = ProvingGround.At(3, 4);

        for (var level = 1; level <= 3; level++)
        {
            // Off the turret's resting line, so that it has to turn.
            var zombie = ground.Put(3, 4);
            var data = ground.Build(kind, level);

            // Kinds for which MagazineOf gives null have no countable hits and are judged by their
            // effect alone.
            if (MagazineOf(data) is { } magazine)
                EmptiesMagazine(ground, zombie, data, magazine);

            // Where there is a magazine, it has just been reloaded, so the effect is tried with a
            // full one.
            HasItsSpecialEffect(ground, zombie, data);
            zombie.Enemy.ImmediatelyRemove();
            ground.Stand.Clear();
            // Leaves time for areas and effects of this level to end, or they would hurt the next
            // target.
            ground.Run(seconds: 7);
        }
    }

    [Theory]
    [MemberData(nameof(Kinds))]
    public void A_turret_reaches_as_far_as_its_level_says(string kind)
    {
        using var ground = new ProvingGround();

        for (var level = 1; level <= 3; level++)
        {
            var range = ground.Build(kind, level).Overlap.OverlapRadius;
            // First just outside the range, then just inside. With a range of 6 the enemy stands
            // at -6.6 and then at -5.8.
            var zombie = ground.Put(-range - 0.6f, 0);
            ground.Stand.FixedTarget = ProvingGround.At(0, 9);
            ground.Run(seconds: 0.2f);
            Assert.False(IsNoticed(zombie));

            zombie.MoveTo(-range + 0.2f, 0);
            ground.Run(seconds: 0.2f);
            // For the freezer rocket the enemy must not become the target even within the range.
            Assert.Equal(kind != "freezer_rocket", IsNoticed(zombie));
            zombie.Enemy.ImmediatelyRemove();
        }

        // There is no common sign of notice: a boost station marks the enemy with a boost, a zone
        // goes over to its attack, and the others take the enemy as their target.
        bool IsNoticed(Dummy zombie) => ground.Model switch
        {
            BoostTurretModel => zombie.Enemy.GetBoost().TryGetBoostBy(BoostType.DamageReceive, out _),
            BaseZoneTurretModel => ground.State == "Attack",
            var model => model.IsTargetSame(zombie.Enemy),
        };
    }

    [Fact]
    public void Each_kind_is_heard_by_a_sound_that_no_other_makes()
    {
        using var ground = new ProvingGround();
        ground.Put(3, 4);
        ground.Field.Character.Transform.Position = ProvingGround.At(-3, -4);
        var heard = new HashSet<(string Kind, string Sound)>();
        var sources = new List<AudioSource>();

        foreach (var kind in Kinds.Select(row => row.Data))
        {
            ground.Build(kind);

            // Listens for four seconds, ten times a second, as a short sound may be over between
            // two looks.
            for (var tenth = 0; tenth < 40; tenth++)
            {
                ground.Run(seconds: 0.1f);
                // The list is used again, so the sources of the last look have to go first.
                sources.Clear();
                ground.Turret.GetAllInChildren(sources);
                // The clip's name counts up to its first dot, so "a.1" and "a.2" are the same
                // sound "a". The set keeps each pair of kind and sound once.
                heard.UnionWith(sources.Where(source => source.IsPlaying).Select(source => (kind, source.Clip!.Name.Split('.')[0])));
            }
        }

        // Keeps the sounds with a single maker. If one kind makes x and y and another only x, the
        // first is told by y, the second by nothing, and the test fails.
        var told = heard.GroupBy(entry => entry.Sound).Where(makers => makers.Count() == 1).Select(makers => makers.Single().Kind);
        Assert.Empty(Kinds.Select(row => row.Data).Except(told));
    }

    /// <summary>The hits of one magazine on one enemy: how many, how hard, and the seconds from the first to the last.</summary>
    private static Magazine? MagazineOf(GeneralTurretData data)
    {
        var (shots, damage) = (data.Reload.AmmoCapacity, data.Attack.Damage);

        // The Colt fires in pairs. Six shots with 0.1 seconds per muzzle and 0.5 per shooting make
        // two whole rounds of 0.7 and a last 0.1, so 1.5 seconds. For gas the damage is that of
        // the cloud, not of the attack.
        return data switch
        {
            MachinegunTurretData own => Paced(own.Machinegun.DelayBetweenAttack),
            PlasmagunTurretData own => Paced(own.Plasmagun.DelayBetweenAttack),
            BalistaTurretData own => Paced(own.Balista.DelayBetweenAttack),
            WaterMinesLauncherTurretData own => Paced(own.WaterMinesLauncher.DelayBetweenAttack),
            FreezerRocketTurretData own => Paced(own.FreezerRocket.DelayBetweenAttack),
            GasLauncherTurretData own => Paced(own.GasLauncher.DelayBetweenAttack) with { Damage = own.GasLauncher.AreaDamage },
            MissileTurretData own => Paced(own.Missile.DelayBetweenAttack) with { Leeway = 0.8f },
            BallisticTurretData => Paced(0),

            // Each attack adds a stream: one rocket, then two, then three.
            RocketLauncherTurretData own => new(shots, damage, 2 * own.RocketLauncher.DelayBetweenAttack),
            ColtTurretData { Colt: var colt } => new(shots, damage, (((shots / 2) - 1) * ((2 * colt.DelayPerMuzzle) + colt.DelayPerShooting)) + colt.DelayPerMuzzle),
            LazerTurretData own => Lasting(own.Lazer.DamagePerSecond),
            FreezerTurretData own => Lasting(own.Freezer.DamagePerSecond),
            FlamethrowerTurretData own => Lasting(own.Flamethrower.MainDamagePerTime) with { Damage = own.Flamethrower.MainDamage },
            DPSZoneData own => Lasting(own.DPS.DamagePerSeconds),
            FPSZoneData own => Lasting(own.FPS.DamagePerSeconds),
            _ => null,
        };

        // Between the shots there is one interval fewer than there are shots: 5 shots at 0.4
        // seconds take 1.6.
        Magazine Paced(float interval) => new(shots, damage, (shots - 1) * interval);

        Magazine Lasting(float interval)
        {
            // The ammunition gives the seconds of fire, and the interval divides them into ticks.
            // With 100 shots, 10 wasted every 0.5 seconds and a tick each 0.25, the fire lasts 5
            // seconds: 20 ticks, 4.75 seconds from first to last.
            var ticks = (int)MathF.Round(shots / data.Reload.AmmoWasteCount * data.Reload.AmmoWastePerTime / interval);
            return new(ticks, damage, (ticks - 1) * interval, Leeway: interval + 0.1f, Missing: 1);
        }
    }

    /// <summary>
    /// Expects a turret that has begun on a full magazine and an enemy that has only been hit from
    /// it, since all hits so far are counted.
    /// </summary>
    private static void EmptiesMagazine(ProvingGround ground, Dummy zombie, GeneralTurretData data, Magazine magazine)
    {
        ground.Until(() => ground.State == "Reload");
        var emptyAt = ground.World.Time.Now;
        // Waiting for the end of the reload measures it and also gives the last shots time to land
        // before they are counted.
        ground.Until(() => ground.State != "Reload");
        Assert.Equal(data.Reload.AmmoReloadTime, ground.World.Time.Now - emptyAt, 0.05);

        var hits = zombie.Hits.FindAll(hit => hit.Damage == magazine.Damage);
        Assert.InRange(hits.Count, magazine.Hits - magazine.Missing, magazine.Hits);
        // Hits are noticed only once a frame, so each of them adds a frame to the leeway.
        Assert.Equal(magazine.Seconds, hits[^1].Time - hits[0].Time, magazine.Leeway + (magazine.Hits * TestWorld.Frame));

        // Nothing else has hurt it, but for the fields of the ballista's bolts.
        var others = zombie.Hits.Except(hits).Select(hit => hit.Damage).Distinct();
        Assert.Equal(data is BalistaTurretData own ? [own.Balista.AreaDamage] : [], others);
    }

    private static void HasItsSpecialEffect(ProvingGround ground, Dummy zombie, GeneralTurretData data)
    {
        switch (data)
        {
            case FlamethrowerTurretData { Flamethrower: var flame }:
                ground.Run(seconds: 1);

                // Another target keeps the flame going: only an enemy that leaves a running flame burns.
                var next = ground.Put(1.8f, 2.4f);
                // Takes it out of the flame while the nearer enemy, on the same line from the
                // turret, still feeds it.
                zombie.MoveTo(-4, -4);
                zombie.Hits.Clear();
                ground.Run(flame.BurningDuration + 0.5f);
                // Only burning may hurt it now. A duration of 3 seconds with a tick each 0.5 gives
                // 6 hits.
                Assert.Equal(Enumerable.Repeat(flame.BurningDamage, (int)(flame.BurningDuration / flame.BurningPerDelay)), zombie.Hits.Select(hit => hit.Damage));
                next.Enemy.ImmediatelyRemove();
                break;
            case FPSZoneData { FPS: var frost }:
                ground.Run(seconds: 0.1f);
                Assert.Equal(frost.FreezeCoef, zombie.Pace, 0.001);
                break;
            case FreezerTurretData { Freezer: var ray }:
                // Beside the point where the ray meets the target's front, and farther from the turret.
                var neighbour = ground.Put(4.6f, 2.8f);
                var hitPoint = Vector3.Zero;
                // Each report replaces the one before, so the last point is used below.
                ground.Model.OnHitPoint += point => hitPoint = point;
                ground.Run(seconds: 1);
                // Not exactly 0, as the ray meets the body's front and not its middle.
                Assert.InRange(zombie.Pace, 0, 0.2);
                // The pace grows evenly with the distance from that point: 1 away with a radius of
                // 4 leaves 0.25.
                Assert.Equal((neighbour.Zombie.Position - hitPoint).Flat().Length() / ray.FreezeRadius, neighbour.Pace, 0.02);
                Assert.Empty(neighbour.Hits);
                neighbour.Enemy.ImmediatelyRemove();
                break;
            case FreezerRocketTurretData { FreezerRocket: var ice }:
                ground.Until(() => zombie.Pace == 0);
                // Comes when the ice is already there, 2.2 from the frozen one. It must be slowed
                // by the area but not frozen like the target.
                var late = ground.Put(3, 6.2f);
                ground.Run(seconds: 0.6f);
                Assert.Equal((0, ice.FreezeSpeedCoef), (zombie.Pace, MathF.Round(late.Pace, 3)));
                late.Enemy.ImmediatelyRemove();
                break;
            case LazerTurretData:
                // On the same line from the turret, 7 away instead of 5. The beam has to pass
                // through the first enemy and hurt both alike and at the same times.
                var behind = ground.Put(4.2f, 5.6f);
                zombie.Hits.Clear();
                ground.Run(seconds: 2);
                Assert.NotEmpty(behind.Hits);
                Assert.Equal(zombie.Hits, behind.Hits);
                behind.Enemy.ImmediatelyRemove();
                break;
            case GravityAOEZoneData { GravityAOE: var well }:
                // A body loses a push within a fifth of a second, so a steady pull moves it at a fifth of its force.
                ground.Run(seconds: 1);
                Assert.Equal(well.SpeedChangeCoef, zombie.Pace, 0.001);
                // A force of 10 has to bring the enemy 10 / 5 * 0.8 = 1.6 closer than it was at
                // first.
                Assert.Equal(well.PushForce / 5 * 0.8, Distance - Vector3.Distance(zombie.Zombie.Position, ProvingGround.At(0, 0)), 0.3);
                Assert.Empty(zombie.Hits);
                break;
            case BoostTurretData { Boost: var boost }:
                // He has to be in the zone too, since the station boosts him as well as weakening
                // the enemy.
                ground.Field.Character.Transform.Position = ProvingGround.At(-3, -3);
                ground.Run(seconds: 0.1f);
                zombie.Enemy.ApplyDamage(100, isCharacter: false);
                // The blow is dealt from outside, as the station does no damage. With a
                // coefficient of 1.2, 100 arrive as 120.
                Assert.Equal(Maths.Round(100 * boost.DamageCoef), zombie.Hits[^1].Damage);
                Assert.Equal(
                    new[] { boost.CharacterDamageCoef, boost.RecoveryCoef, boost.ShootingSpeedCoef }.Select(factor => Maths.Round(100 * factor)),
                    new[] { BoostType.Damage, BoostType.Recovery, BoostType.ShootingSpeed }.Select(type => ground.Field.Character.GetBoost.Apply(type, 100)));
                break;
        }
    }

    /// <param name="Leeway">Seconds by which flights may differ.</param>
    /// <param name="Missing">The last tick of a lasting attack may fall just after the magazine's end.</param>
    private sealed record Magazine(int Hits, int Damage, float Seconds, float Leeway = 0.35f, int Missing = 0);
}
