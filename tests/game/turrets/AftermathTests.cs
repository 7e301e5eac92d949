/*
 * Ends attacks, areas and lives at awkward moments and checks that no hit, boost, slowness or
 * event handler stays behind. Most tests build a turret on the stand of _ground, put up dummies
 * that record their hits and their pace, and let time run. The others take gas, ice and electric
 * areas straight from the pools through Spawn, without a turret. The times and distances depend on
 * each other, so changing one may make a test miss the moment it is about.
 */
using Entities.Areas;
using Game.Data;
using Game.Entity;
using Game.Events;
using Tests.Core;

namespace Tests.Turrets;

/// <summary>An upgrade destroys a turret at any moment, and enemies and areas are used again: nothing may outlive its source.</summary>
public sealed class AftermathTests : IDisposable
{
    private readonly ProvingGround _ground = new();

    [Theory]
    [MemberData(nameof(EveryKindTests.Kinds), MemberType = typeof(EveryKindTests))]
    public void A_turret_that_is_destroyed_in_mid_attack_leaves_nothing_behind(string kind)
    {
        _ground.Stand.FixedTarget = ProvingGround.At(0, 5);
        // Within the boost station's zone, but out of his gun's reach even if the enemy is dragged to the turret.
        _ground.Field.Character.Transform.Position = ProvingGround.At(-1, -9);
        var zombie = _ground.Put(0, 5);
        // Taken before any turret is built, as the measure for the end.
        var handlers = WaitingForDeathOf(zombie);

        // In the delay before a shot, in its flight, and in what follows.
        foreach (var seconds in new[] { 0.1f, 0.7f, 2.2f })
        {
            _ground.Build(kind);
            _ground.Run(seconds);
            _ground.Stand.Clear();
        }

        // Eight seconds are for what is still in flight or burning. Only then are the hits
        // cleared, and the next two seconds must bring none.
        _ground.Run(seconds: 8);
        zombie.Hits.Clear();
        _ground.Run(seconds: 2);

        Assert.Empty(zombie.Hits);
        Assert.Equal(1, zombie.Pace);
        // A boost multiplies what it is applied to, so 100 comes back as 100 only if none is left.
        Assert.Equal((100, 100), (zombie.Enemy.GetBoost().Apply(BoostType.DamageReceive, 100), _ground.Field.Character.GetBoost.Apply(BoostType.Damage, 100)));
        Assert.Equal(handlers, WaitingForDeathOf(zombie));
        Assert.Equal((0, 0), (_ground.Count<IBulletSpawnable>(), _ground.Count<BaseArea>()));
    }

    [Theory]
    [InlineData("colt")]
    [InlineData("mortar")]
    [InlineData("laser")]
    [InlineData("tesla")]
    [InlineData("freezer_rocket")]
    public void A_turret_that_was_switched_off_in_mid_attack_fights_on_afterwards(string kind)
    {
        _ground.Stand.FixedTarget = ProvingGround.At(0, 5);
        var zombie = _ground.Put(0, 5);
        _ground.Build(kind);
        // The magazine is no longer full once the first shot is under way, so the turret is
        // switched off in the middle of its attack.
        _ground.Until(() => !_ground.Model.IsAmmoFull);

        _ground.Turret.SetActive(false);
        _ground.Run(seconds: 3);
        // A shot that was already flying may land while the turret is off. Clearing the hits
        // leaves only those of the new attack to end the wait below.
        zombie.Hits.Clear();
        _ground.Turret.SetActive(true);

        _ground.Until(() => zombie.Hits.Count > 0);
        Assert.Equal(_ground.Model.Damage, zombie.Hits[0].Damage);
    }

    [Fact]
    public void An_enemy_that_the_first_lick_of_flame_kills_is_not_hurt_in_its_next_life()
    {
        var victim = _ground.Put(0.4f, 5, "zombie");
        // Hurt beforehand, so that the first lick of flame is enough to kill it.
        victim.Enemy.ApplyDamage(59, isCharacter: false);
        // This one stands nearer and keeps the flame going after the victim's death, as the check
        // of the state at the end confirms.
        _ground.Put(0, 3);
        _ground.Build("flamethrower");
        _ground.Until(() => victim.Zombie.Model.IsDead);

        victim.Enemy.ImmediatelyRemove();
        // Takes enemies from the field until the same object comes back in a new life. It is then
        // put far from the flame, so a hit could only come from its former life.
        _ground.Until(() => _ground.Field.Take().Controller == victim.Enemy);
        victim.MoveTo(20, 0);
        victim.Hits.Clear();
        _ground.Run(seconds: 1);

        Assert.Equal("Attack", _ground.State);
        Assert.Empty(victim.Hits);
    }

    [Fact]
    public void Each_boost_station_takes_back_only_its_own_boost()
    {
        var zombie = _ground.Put(0, 3);
        _ground.Build("boost", level: 3);
        // The zombie at (0, 3) is 3 away from both stations and so gets both boosts.
        var weaker = TurretStand.Place(_ground.World, ProvingGround.At(3, 3));
        _ground.Run(seconds: 0.1f);
        weaker.Build(_ground.World.Assets.Get<BaseTurretData>("boost"), level: 1);
        _ground.Run(seconds: 0.1f);

        weaker.Clear();
        _ground.Run(seconds: 0.1f);

        var stronger = _ground.World.Assets.Get<BoostTurretData>("boost_3").Boost.DamageCoef;
        // Only the boost of level 3 may be left. With a coefficient of 1.5, 100 would become 150.
        Assert.Equal(100 * stronger, zombie.Enemy.GetBoost().Apply(BoostType.DamageReceive, 100), 0.5f);
    }

    [Fact]
    public void A_player_who_dies_at_a_boost_station_wakes_without_its_boosts()
    {
        var player = _ground.Field.Character;
        _ground.Build("boost");
        player.SetPosition(ProvingGround.At(0, 3));
        _ground.Until(() => player.GetBoost.TryGetBoostBy(BoostType.Damage, out _));

        player.ApplyDamage(1000, isCharacter: false);
        _ground.Run(seconds: 0.5f);
        GameRun.Raise(new LevelEvents.OnRestart(IsReviev: false));
        // He wakes outside the zone, so a boost that he still has can only be an old one.
        player.SetPosition(ProvingGround.At(-15, 0));
        _ground.Run(seconds: 0.5f);

        Assert.False(player.GetBoost.TryGetBoostBy(BoostType.Damage, out _));
    }

    [Fact]
    public void A_zone_notices_an_enemy_that_has_crawled_out_of_the_ground_inside_it()
    {
        _ground.Build("frost_emitter");
        var zombie = _ground.Field.Send(ProvingGround.At(0, 3), "tough_zombie");
        _ground.Run(seconds: 0.5f);
        // It already stands in the zone but is still coming out of the ground. It won't enter the
        // zone a second time, so the station has to notice it where it is.
        Assert.False(zombie.Model.IsSlowDown);

        _ground.Until(() => zombie.Model.IsSlowDown);
    }

    [Fact]
    public void Touching_clouds_explode_one_after_the_other_once_each_and_come_back_whole()
    {
        // The clouds are at 0 and 5 with a radius of 3. The enemy at 2 is reached by both, the one
        // at 7 only by the second.
        var (between, beyond) = (_ground.Put(2, 5), _ground.Put(7, 5));

        for (var round = 1; round <= 2; round++)
        {
            var clouds = new[] { Cloud(0), Cloud(5) };
            _ground.Run(seconds: 0.6f);
            // After 0.6 seconds a cloud has sunk from height 1 to 0.1 and has its full size. In
            // the second round this also shows that a used cloud was restored.
            Assert.All(clouds, cloud => Assert.Equal((1, 0.1), (cloud.Transform.LocalScale.X, Math.Round(cloud.Transform.Position.Y, 3))));

            clouds[0].DoExplosion();
            // The second call must change nothing. In round 1 the counts are 1 and 0 here, then 2
            // and 1 when the other cloud has followed; round 2 brings 3 and 1, then 4 and 2.
            clouds[0].DoExplosion();
            Assert.Equal(((2 * round) - 1, round - 1), (between.Hits.Count, beyond.Hits.Count));

            // The first round's life timers would end in the midst of the second.
            _ground.Run(seconds: 0.7f);
            Assert.Equal((2 * round, round, 0), (between.Hits.Count, beyond.Hits.Count, _ground.Count<GasArea>()));
        }

        GasArea Cloud(float x)
        {
            var cloud = Spawn<GasArea>("gas", x, 5);
            cloud.Initialize(radius: 3, _ground.World.Layers.Mask("Enemy"), damage: 10, otherExplosionDelay: 0.25f, despawnDelay: 1.5f);
            return cloud;
        }
    }

    [Fact]
    public void Ice_lets_go_of_those_who_leave_and_of_all_when_it_melts()
    {
        var (caught, leaving) = (_ground.Put(0, 5), _ground.Put(2, 5));
        Spawn<FreezeArea>("ice", 0, 5).Initialize(firstFreezeRadius: 1, freezeRadius: 3, _ground.World.Layers.Mask("Enemy"), speedCoef: 0.5f, despawnDelay: 2);
        _ground.Run(seconds: 0.6f);
        // One stands in the middle, within the first radius of 1, and is frozen. The other, 2
        // away, is only slowed to the coefficient.
        Assert.Equal((0, 0.5f), (caught.Pace, leaving.Pace));

        leaving.MoveTo(6, 5);
        _ground.Run(seconds: 0.5f);
        Assert.Equal((0, 1), (caught.Pace, leaving.Pace));

        // By now 0.6 + 0.5 + 1.3 = 2.4 seconds have passed, more than the 2 that the ice lasts.
        _ground.Run(seconds: 1.3f);
        Assert.Equal(1, caught.Pace);
    }

    [Fact]
    public void An_electric_field_hits_once_a_period_and_still_while_it_shrinks()
    {
        var zombie = _ground.Put(0, 5);
        var start = _ground.World.Time.Now;
        Spawn<EMPArea>("electric", 1, 5).Initialize(radius: 2, _ground.World.Layers.Mask("Enemy"), damage: 5, damageDelay: 1, despawnDelay: 3);
        _ground.Run(seconds: 5);

        // The first hit comes after a full period, not at once. The third falls on the moment when
        // the field's time is up, and nothing follows in the two seconds after it.
        Assert.Equal([1, 2, 3], zombie.Hits.Select(hit => Math.Round(hit.Time - start, 1)));
    }

    public void Dispose() => _ground.Dispose();

    /// <summary>
    /// Gives the handlers of the enemy's death as lines of text, so that two moments can be
    /// compared by content. Letter case is ignored in the search for the event's name.
    /// </summary>
    private static string[] WaitingForDeathOf(Dummy zombie) =>
        Array.FindAll(Leaks.Handlers(zombie.Enemy), line => line.Contains(nameof(IEnemyDamageable.OnEnemyKilled), StringComparison.OrdinalIgnoreCase));

    /// <summary>In the air, as a projectile leaves it.</summary>
    private T Spawn<T>(string area, float x, float z) where T : class => _ground.World.Pools.Take(
        _ground.World.Templates.Get($"turrets/areas/{area}").Get<T>()!, ProvingGround.At(x, z) with { Y = 1 }, System.Numerics.Quaternion.Identity);
}
