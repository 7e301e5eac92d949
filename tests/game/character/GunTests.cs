/*
 * Fires the game's guns at straw men on the range and compares damage, rhythm and hands with what
 * is expected. A test puts up men, takes a gun, listens to its shots through Hear and keeps Aim
 * running for some seconds. AimStart and AimComplete bracket a fight, and several tests depend on
 * what these calls reset. Shot times come from the world's clock, so they are exact to the frame.
 */
using Game;
using Game.Data;
using Game.Entity;

namespace Tests.Character;

public sealed class GunTests : IDisposable
{
    private readonly Range _range = new();

    [Theory]
    [InlineData(1), InlineData(2), InlineData(3), InlineData(4), InlineData(5), InlineData(6)]
    [InlineData(7), InlineData(8), InlineData(9), InlineData(10), InlineData(11), InlineData(12)]
    public void Every_gun_does_the_damage_that_its_card_promises(int level)
    {
        var man = _range.Put(0, 3);
        var gun = _range.Take($"gun_{level}");
        gun.AimStart();
        // Five seconds of lead-in keep the start, such as a machine gun's spin-up, out of the
        // average. Only damage done in the 30 s after it counts, and it may differ from the card
        // by 7 percent.
        _range.Aim(gun, 5);
        var before = man.CharacterDamage;

        _range.Aim(gun, 30);

        var promised = _range.World.Assets.Get<WeaponData>($"gun_{level}").DPS;
        Assert.InRange((man.CharacterDamage - before) / 30f, promised * 0.93f, promised * 1.07f);
        Assert.Empty(_range.Errors);
    }

    /// <summary>
    /// 7 * 1.5 is 10.5 and becomes 10, while 9 * 1.5 is 13.5 and becomes 14. Both cases are needed:
    /// rounding halves up would pass the second alone, and cutting off the first alone.
    /// </summary>
    [Theory]
    [InlineData(7, 10)]
    [InlineData(9, 14)]
    public void Boosts_round_halves_to_even_before_the_multiplier_counts(int damage, int boosted)
    {
        var boosts = new BoostHandler();
        boosts.Add(new DamageBoost(1.5f));
        var man = _range.Put(0, 3);
        var gun = _range.Take(new WeaponData { Damage = damage, Weapon = _range.World.Templates.Get<IWeapon>("weapons/pistol") }, boosts);

        _range.Aim(gun, 0.3f);
        Assert.Equal(boosted, man.Damage);

        gun.SetMultiplyStatus(true);
        // Ending the aim lets the gun fire at once in the next one. The man's damage adds up, so
        // the second shot comes on top of the first.
        gun.AimComplete();
        _range.Aim(gun, 0.3f);
        Assert.Equal(boosted + (boosted * VantrelManager.remoteConfig.WeaponMultiplyValue), man.Damage);
    }

    [Fact]
    public void Two_guns_take_turns_and_two_submachine_guns_fire_together()
    {
        _range.Put(0, 3);
        var pistols = _range.Take("gun_3");
        var single = _range.Hear(pistols);
        _range.Aim(pistols, 1);
        Assert.Equal(["right", "left", "right", "left"], single.Select(shot => shot.Hand));

        var submachineGuns = _range.Take("gun_9");
        var pairs = _range.Hear(submachineGuns);
        _range.Aim(submachineGuns, 0.1f);
        Assert.Equal(["right", "left", "right", "left"], pairs.Select(shot => shot.Hand));
        // Both hands fire within one frame and read the same clock, so the times can be compared
        // exactly.
        Assert.Equal(pairs[0].At, pairs[1].At);
    }

    [Fact]
    public void A_submachine_gun_fires_six_quick_shots_and_then_pauses()
    {
        _range.Put(0, 3);
        var gun = _range.Take("gun_6");
        var shots = _range.Hear(gun);

        _range.Aim(gun, 2.5f);

        // Pairs each shot with the next and marks a gap above 0.3 s with a dash. Three bursts of
        // six shots make 18 shots and 17 gaps: five dots, a dash, five dots, a dash, five dots.
        var pauses = shots.Zip(shots.Skip(1), (one, next) => next.At - one.At > 0.3 ? "-" : ".");
        Assert.Equal(".....-.....-.....", string.Concat(pauses));
    }

    [Fact]
    public void A_machine_gun_spins_up_for_a_second_at_every_aim_and_fires_faster_and_faster()
    {
        _range.Put(0, 3);
        var gun = _range.Take("gun_11");
        var shots = _range.Hear(gun);

        // The second aim must not profit from the first.
        gun.AimStart();
        _range.Aim(gun, 0.7f);
        gun.AimComplete();
        gun.AimStart();
        // 0.7 and 0.95 s together exceed the second of spin-up, so silence here shows that the
        // second aim began from nothing.
        _range.Aim(gun, 0.95f);
        Assert.Empty(shots);

        _range.Aim(gun, 4);
        Assert.Equal(0.3, shots[1].At - shots[0].At, 0.02);
        Assert.Equal(0.1, shots[^1].At - shots[^2].At, 0.02);
    }

    [Fact]
    public void Guns_fire_only_at_enemies_ahead_and_at_once_in_the_next_fight()
    {
        // This man stands to the side of a character who looks north.
        _range.Put(3, 0);
        var gun = _range.Take("gun_10");
        var shots = _range.Hear(gun);
        _range.Aim(gun, 1);
        Assert.Empty(shots);

        _range.Put(0, 6);
        _range.Aim(gun, 0.3f);
        // One shot falls in each stretch of 0.3 s, so the second aim doesn't wait for the pause
        // after the first shot.
        gun.AimComplete();
        _range.Aim(gun, 0.3f);
        Assert.Equal(2, shots.Count);
    }

    [Theory]
    [InlineData("gun_10", 0.8f)]
    [InlineData("gun_3", 7)]
    [InlineData("gun_9", 1.1f)]
    public void Whoever_is_aimed_at_is_hit_however_near_he_is(string name, float distance)
    {
        var man = _range.Put(0, distance);
        var gun = _range.Take(name);
        var shots = _range.Hear(gun);

        _range.Aim(gun, 2);
        // Lets the last bullets arrive before shots and hits are compared.
        _range.Run(0.5f);

        Assert.Equal(shots.Count, man.Hits);
    }

    [Fact]
    public void Guns_grow_into_the_hands_and_leave_with_their_weapon()
    {
        var pair = _range.Take("gun_8");
        Assert.True(pair.IsActive);

        pair.AimComplete();
        _range.Run(0.2f);
        // Shown again while it is still going away, the pair must stay: the earlier farewell may
        // not switch it off later.
        pair.Show();
        _range.Run(0.4f);
        Assert.True(pair.IsActive);

        pair.AimComplete();
        _range.Run(0.4f);
        Assert.False(pair.IsActive);

        // The guns hang in the hands and not under the weapon's own object, so PreDestroy comes
        // first to take them out. The check then looks for leftovers under the character's
        // children.
        pair.PreDestroy();
        ((Engine.Component)pair).Object.DestroyNow();
        Assert.Empty(_range.Character.Transform.Children.SelectMany(hand => hand.Children));
    }

    [Theory]
    [InlineData("gun_4")]
    [InlineData("gun_11")]
    public void Firing_leaves_no_garbage(string name)
    {
        _range.Put(0, 6);
        var gun = _range.Take(name);
        gun.AimStart();
        // Three seconds of fire come first, so that what is made only once, at the start, isn't
        // counted.
        _range.Aim(gun, 3);

        Assert.Equal(0, Garbage.Of(() => _range.Aim(gun, 2)));
    }

    public void Dispose() => _range.Dispose();
}
