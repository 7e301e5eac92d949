/*
 * Plays turrets through their states in a ProvingGround and compares state, target, ammunition,
 * hits and visible parts with what is expected. A test usually builds a turret, puts zombies at
 * places counted from it, lets time pass with Run or Until, and then looks. Moving, killing or
 * removing a zombie is what drives the turret from one state to the next. Some tests address a
 * single helper instead, such as the grouping of enemies, the prediction of a lead or a rotator.
 * Parts are looked up on the turret that stands at that moment, so Build has to come before Part.
 */
using System.Numerics;
using Engine;
using Game.Config;
using Game.Data;
using Game.Entity;
using Tests.Progression;

namespace Tests.Turrets;

/// <summary>Idle, aim, attack and reload, and what the player sees of them.</summary>
public sealed class TurretCycleTests : IDisposable
{
    /// <summary>
    /// xUnit creates the class anew for each test and each row of a theory, so changed data and
    /// leftover zombies do not reach the next one.
    /// </summary>
    private readonly ProvingGround _ground = new();

    [Fact]
    public void A_turret_that_has_fired_reloads_before_it_rests_and_shows_all_of_it()
    {
        // A magazine of the test's own.
        var data = _ground.World.Assets.Get<MachinegunTurretData>("machine_gun_1");
        // Changed before Build, so that the turret starts with this magazine. The figures below
        // depend on it: 30 rounds for the percentages, 2.5 seconds for the countdown.
        TaskYard.Author(data, "<Reload>k__BackingField", data.Reload with { AmmoCapacity = 30, AmmoReloadTime = 2.5f });
        _ground.Build("machine_gun");
        var (ring, tile) = (Part<ReloadVisualizerController>().Object, Part<VisionZoneController>().Object);
        var head = Part<HorizontalTurretRotator>().Transform;
        Assert.False(ring.IsActive || tile.IsActive);

        var zombie = _ground.Put(-5, 0);
        _ground.Until(() => _ground.Model.Ammo == 7);
        _ground.Run(seconds: 0.2f);
        Assert.True(ring.IsActive && tile.IsActive);
        // 7 of 30 rounds are 23.3 percent: the label rounds up to 24, while the ring is filled to
        // 0.23. One more shot would bring both to 20 percent.
        Assert.Equal(("24%", 0.23), (Part<Label>().Text, Math.Round(ring.Find("Disc/Fill")!.Get<Image>()!.Fill, 2)));
        // The zombie stands due west; headings count clockwise from north, hence 270.
        Assert.Equal(270, head.WorldAngles.Y, 1.0);

        zombie.Kill();
        var texts = new List<string>();
        _ground.Run(seconds: 0.05f);

        while (_ground.State == "Reload")
        {
            // The label is read after the step, so the frame that ends the reload is recorded too.
            _ground.Field.Run.Step();
            texts.Add(Part<Label>().Text);
        }

        // Distinct keeps the order of first appearance. Seconds are rounded down: 2.5 starts as
        // "2s", and the last part of a second reads "0s".
        Assert.Equal(["2s", "1s", "0s", "100%"], texts.Distinct());
        _ground.Run(seconds: 1);
        Assert.Equal(("Idle", 30), (_ground.State, _ground.Model.Ammo));
        Assert.False(ring.IsActive || tile.IsActive);
        // Compared as a difference of angles, because a heading just below 360 is as good as one
        // just above 0.
        Assert.Equal(0, Angles.Difference(0, head.WorldAngles.Y), 0.1);
    }

    [Fact]
    public void The_ring_pulses_anew_in_each_attack()
    {
        _ground.Build("laser");

        for (var attack = 0; attack < 3; attack++)
        {
            var zombie = _ground.Put(0, 5);
            _ground.Until(() => _ground.State == "Attack");
            // From the second round on, a pulse has already run. The ring must be back at its
            // normal size when the next attack begins.
            Assert.Equal(1, Part<ReloadVisualizerController>().Object.Find("Disc/Fill")!.Transform.LocalScale.X, 0.01f);

            _ground.Run(GameConfig.Instance.Turret.Reload.FlickDuration);
            zombie.Kill();
            // Without the return to Idle the next zombie could be met within the same attack.
            _ground.Until(() => _ground.State == "Idle");
        }
    }

    [Theory]
    [InlineData("machine_gun", false)]
    [InlineData("boost", true)]
    public void A_claimed_turret_shows_the_range_of_its_level(string kind, bool keepsShowing)
    {
        _ground.Stand.Build(_ground.World.Assets.Get<BaseTurretData>(kind), level: 3).DemonstateVisionZone();
        var tile = Part<VisionZoneController>().Object;
        var range = _ground.Model.GeneralData.Overlap.OverlapRadius;

        _ground.Run(seconds: 2);
        Assert.Equal(range, tile.Transform.WorldScale.X, 0.01);

        _ground.Run(seconds: 3);
        // A hidden tile counts as 0 whatever scale it has kept. After five seconds in all, the
        // machine gun's tile is gone and the boost's still has its full size.
        Assert.Equal(keepsShowing ? range : 0, tile.IsActive ? tile.Transform.WorldScale.X : 0, 0.01);
    }

    [Fact]
    public void The_nearest_enemy_outside_the_blind_zone_takes_over_but_the_freezer_keeps_its_own()
    {
        // At 1.9 the near zombie is inside the launcher's blind zone, so the far one is chosen; at
        // 2 it is outside and takes over.
        var (far, near) = (_ground.Put(0, 8), _ground.Put(1.9f, 0));
        _ground.Build("rocket_launcher");
        _ground.Run(seconds: 0.1f);
        Assert.Same(far.Enemy, _ground.Model.Target);

        near.MoveTo(2, 0);
        _ground.Run(seconds: 0.05f);
        Assert.Same(near.Enemy, _ground.Model.Target);

        // Out of reach while the freezer is built, so that the freezer settles on the far zombie
        // first. The near one then comes closer and must not draw it away.
        near.MoveTo(-20, 0);
        _ground.Build("freezer");
        _ground.Run(seconds: 0.5f);
        near.MoveTo(3, 0);
        _ground.Run(seconds: 0.5f);
        Assert.Same(far.Enemy, _ground.Model.Target);

        far.Kill();
        _ground.Run(seconds: 0.05f);
        // Only the death of its own target makes the freezer change, and it does so without
        // leaving the attack.
        Assert.Equal((near.Enemy, "Attack"), (_ground.Model.Target, _ground.State));

        near.MoveTo(-20, 0);
        _ground.Run(seconds: 0.05f);
        Assert.Equal((null, "Reload"), (_ground.Model.Target, _ground.State));
    }

    [Theory]
    [InlineData("before the first rocket")]
    [InlineData("after the first rocket")]
    public void A_rocket_launcher_that_has_fired_on_after_losing_its_target_fights_the_next_one(string lost)
    {
        var first = _ground.Put(0, 6);
        _ground.Build("rocket_launcher");
        // The two rows differ in the magazine: the first stops with the attack begun and no rocket
        // gone, the second as soon as one is missing.
        _ground.Until(() => lost == "before the first rocket" ? _ground.State == "Attack" : !_ground.Model.IsAmmoFull);
        first.Enemy.ImmediatelyRemove();
        _ground.Run(seconds: 12);
        // Lost after the first rocket, the target leaves a launcher that has reloaded within the
        // 12 seconds. Lost before it, the launcher has still fired and now rests with a magazine
        // that is not full. From both conditions it has to fight again.
        Assert.Equal(lost == "after the first rocket", _ground.Model.IsAmmoFull);

        var next = _ground.Put(0, 6);
        _ground.Run(seconds: 7);
        Assert.NotEmpty(next.Hits);
    }

    [Fact]
    public void A_beam_pauses_while_it_swings_to_a_new_target_and_leaves_no_listener_behind()
    {
        _ground.Build("laser");
        // Counted before there is a target, as the measure for the count at the end.
        var idle = Leaks.Handlers(_ground.Model);
        // Only the first is in range; the others wait far outside until they are moved in, each
        // nearer than the target before.
        var zombies = new[] { _ground.Put(0, 8), _ground.Put(30, 0), _ground.Put(32, 0) };
        _ground.Run(seconds: 0.5f);
        var events = new List<string>();
        Action started = () => events.Add("start"), ended = () => events.Add("over");
        _ground.Model.OnAttackStart += started;
        _ground.Model.OnAttackOver += ended;

        // Two changes before it has aimed at either.
        zombies[1].MoveTo(6, 0);
        _ground.Field.Run.Step();
        zombies[2].MoveTo(-4, 0);
        _ground.Run(seconds: 1);
        // Each change of target ends the beam, at 6 and again at 4. It starts once, when the
        // turret has aimed at the last one.
        Assert.Equal(["over", "over", "start"], events);

        // The test's own listeners would otherwise be counted as left behind.
        _ground.Model.OnAttackStart -= started;
        _ground.Model.OnAttackOver -= ended;
        Array.ForEach(zombies, zombie => zombie.Kill());
        _ground.Until(() => _ground.State == "Idle");
        Assert.Equal(idle, Leaks.Handlers(_ground.Model));
    }

    /// <summary>
    /// In the first row 2.5 has a neighbour on either side, yet 0 is wanted, so the enemy with the
    /// most neighbours is not what is sought. The fourth row takes 0 and 3 as a group, which beats
    /// the lone 10 before it. The last has two groups of two, and the earlier in the list wins. All
    /// stand at the same depth, so only x separates them.
    /// </summary>
    [Theory]
    [InlineData(new[] { 0, 2.5f, 5, 10 }, 0)]
    [InlineData(new[] { 10, 0, 2.5f }, 1)]
    [InlineData(new[] { 0, 5, 2.5f, 7, 7.5f }, 1)]
    [InlineData(new[] { 10, 0, 3f }, 1)]
    [InlineData(new[] { 10, 11, 0, 1f }, 0)]
    public void The_first_member_of_the_largest_group_is_chosen(float[] places, int chosen)
    {
        var enemies = places.Select(x => (IEnemyDamageable)_ground.Put(x, 5).Enemy).ToList();

        Assert.Same(enemies[chosen], new EnemyGrouping().GroupTargetOvelap(enemies));
    }

    [Fact]
    public void The_mortar_lobs_over_an_enemy_that_stands_before_its_crowd()
    {
        var (inFront, crowd) = (_ground.Put(0, 2), new[] { _ground.Put(0, 8), _ground.Put(0, 9) });
        _ground.Build("mortar");
        _ground.Run(seconds: 2);

        Assert.Empty(inFront.Hits);
        // Exactly one hit each: two seconds are enough for one shell to land among both, but not
        // for a second.
        Assert.All(crowd, zombie => Assert.Single(zombie.Hits));
    }

    [Fact]
    public void A_missile_launcher_that_loses_its_target_prepares_anew_in_real_time()
    {
        var seconds = ((MissileTurretData)_ground.Build("missile_launcher")).Missile.AttackPreparationTime;
        var zombie = _ground.Put(0, 8);
        // Stops 0.2 seconds before the preparation would be complete, then takes the target away
        // and brings it back.
        _ground.Run(seconds - 0.2f);
        zombie.MoveTo(0, 2);
        _ground.Run(seconds: 0.05f);
        zombie.MoveTo(0, 8);
        _ground.World.Time.Scale = 0.1f;

        // Had the first preparation counted, the attack would have begun after 0.2 seconds. Had
        // the slowed clock counted, only a tenth of the time would have passed and the attack
        // below would come too late.
        _ground.Run(seconds - 0.1f);
        Assert.Equal("Preparation", _ground.State);

        _ground.Run(seconds: 0.2f);
        Assert.Equal("Attack", _ground.State);
    }

    [Theory]
    [InlineData(1 / 60f)]
    [InlineData(1 / 15f)]
    public void A_lead_is_the_way_that_the_target_walks_during_flight_and_fuse(float frame)
    {
        _ground.Build("boost");
        var target = new SceneObject(_ground.World, "Target").Transform;
        _ground.World.Objects.Place(target.Object);
        target.Position = ProvingGround.At(0, 10);
        Vector3? answer = null;

        // The answer comes through the callback in a later frame, so the target has to keep
        // walking until then.
        BallisticTurretController.CalculatePrediction(_ground.Turret.Transform, target, 0.1f, point => answer = point, 0.5f, 0.1f);

        while (answer is null)
        {
            target.Position += Vector3.UnitX * (2 * frame);
            _ground.World.Step(frame);
        }

        // The target walks 2 a second. Its distance of 10 at 0.1 seconds each makes 1 second of
        // flight, and 0.5 of fuse is added: 1.5 seconds, or 3 units ahead. Both frame lengths must
        // give the same.
        Assert.Equal(2 * 1.5f, answer.Value.X - target.Position.X, 0.01);
    }

    [Fact]
    public void Rotators_keep_their_limits_and_a_turned_turret_keeps_its_heading_for_a_reload()
    {
        // Turned before Build, so that the turret's own heading is 90.
        _ground.Stand.Transform.Children[0].LocalAngles = new Vector3(0, 90, 0);
        _ground.Build("ballista");
        var bow = Part<FreeTurretRotator>();
        bow.Init(new RotationTurretBlock { Speed = 1, IsHorizontalLimits = true, MinHorizontalLimit = -45, MaxHorizontalLimit = 45 });

        bow.RotateTo(ProvingGround.At(0, 5), speed: 1000);
        // The limits count from the turret's heading: 90 minus 45 is 45. The target, due north at
        // 0, lies beyond that, so the bow stops at the limit.
        Assert.Equal(45, bow.Transform.WorldAngles.Y, 0.1);

        bow.RotateVerticalToDefault();
        _ground.Run(seconds: 1);
        // Only the tilt goes back to its default; the bow still points north-east and level.
        Assert.Equal(0, Vector3.Distance(Vector3.Normalize(new Vector3(1, 0, 1)), bow.Transform.Forward), 0.01);
    }

    [Fact]
    public void A_zone_with_a_trigger_for_turrets_is_woken_by_a_neighbour_but_not_by_itself()
    {
        var template = _ground.World.Templates.Get<DPSTurretController>("range/watchful_tesla");
        var tesla = _ground.World.Objects.Current.Services.Copy(template, ProvingGround.At(3, 0), Quaternion.Identity).Get<BaseStateSwitchView>()!;
        var neighbours = new List<ITurret>();
        ((BaseZoneTurretModel)tesla.Model).OnTurretEnter += neighbours.Add;
        // Alone, the tesla must stay idle although it is a turret within its own zone.
        _ground.Run(seconds: 0.2f);
        Assert.IsAssignableFrom<IIdleTurretState>(tesla.CurrentState);

        _ground.Build("machine_gun");
        _ground.Run(seconds: 0.2f);
        Assert.IsType<AttackDPSState>(tesla.CurrentState);
        // One entry in all: the neighbour is announced once, and the tesla itself not at all.
        Assert.Equal([_ground.Stand.Turret!], neighbours);
    }

    [Fact]
    public void Shots_pass_a_friend_who_is_hidden_from_the_enemies()
    {
        // As a companion is while he trains or recovers.
        _ground.Field.Character.Object.Layer = _ground.World.Layers["Default"];
        // Right in the line of fire, half way to the zombie.
        _ground.Field.Character.SetPosition(ProvingGround.At(0, 4));
        var gun = _ground.Build("machine_gun");
        var zombie = _ground.Put(0, 8);

        _ground.Run(seconds: 2);
        // The amount tells the gun's hits from damage of another size.
        Assert.Contains(zombie.Hits, hit => hit.Damage == gun.Attack.Damage);
    }

    [Fact]
    public void The_freezer_fires_on_after_a_reload_although_another_enemy_has_stepped_before_its_own()
    {
        _ground.Build("freezer");
        _ground.Put(0, 7);
        _ground.Until(() => _ground.State == "Reload");

        var blocker = _ground.Put(0, 4);
        // This wait is the check itself: the reloaded freezer has to hurt the one who now stands
        // in the way.
        _ground.Until(() => blocker.Hits.Count > 0);
    }

    [Fact]
    public void Perks_raise_damage_and_range_at_once()
    {
        var gun = _ground.Build("machine_gun");
        // Just beyond the reach that the turret has without perks.
        var zombie = _ground.Put(0, gun.Overlap.OverlapRadius + 0.8f);
        _ground.Run(seconds: 1);
        Assert.Empty(zombie.Hits);

        _ground.Field.Run.SetBonus("turret_damage", 100);
        _ground.Field.Run.SetBonus("turret_atk_range", 10);
        _ground.Field.Run.Grant("turret_damage", "turret_atk_range");
        _ground.Run(seconds: 1);
        // A bonus of 100 doubles the damage, and the very first hit must already have it. The
        // turret's data keeps its plain value, or twice that value would not match.
        Assert.Equal(2 * gun.Attack.Damage, zombie.Hits[0].Damage);
    }

    [Fact]
    public void A_steady_frame_of_searching_turning_and_freezing_leaves_no_garbage()
    {
        _ground.Put(0, 6);
        _ground.Put(1, 6);

        foreach (var kind in new[] { "freezer", "gas_launcher", "mortar", "gravity_well" })
        {
            _ground.Build(kind);
            // Lets searching, turning and the first shots settle, so that the single step measured
            // next is a steady one.
            _ground.Run(seconds: 2);
            // The kind is in both tuples only so that a failure names the turret.
            Assert.Equal((kind, 0), (kind, Garbage.Of(_ground.Field.Run.Step)));
        }
    }

    public void Dispose() => _ground.Dispose();

    /// <summary>
    /// Finds inactive parts as well, because ring and tile are switched off while the turret rests.
    /// </summary>
    private T Part<T>() where T : class => _ground.Turret.GetInChildren<T>(includeInactive: true)!;
}
