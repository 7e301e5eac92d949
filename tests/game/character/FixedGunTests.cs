/*
 * Checks a gun that stands fixed in the yard, and a character who draws a gun for a fight. The
 * constructor writes known damage and delay into gun_1 before the gun is put down, so the expected
 * numbers rest on these values. The tests call Aim, which aims and steps the world frame by frame,
 * then read the shot counter or the enemy's diary of hits.
 */
using System.Numerics;
using Engine;
using Game.Data;
using Game.Entity;
using Game.Entity.Weapon;
using Game.Events;
using Tests.Core;
using Tests.Progression;

namespace Tests.Character;

public sealed class FixedGunTests : IDisposable
{
    private readonly Yard _yard = new();
    private readonly BoostHandler _boosts = new();
    private readonly WeaponController _gun;
    private int _shots;

    public FixedGunTests()
    {
        // However the game's first gun shoots.
        var pistol = _yard.World.Assets.Get<WeaponData>("gun_1");
        // The strings name the backing fields of Damage and DelayPerShooting, so renaming either
        // property means changing its string too.
        TaskYard.Author(pistol, "<Damage>k__BackingField", 10);
        TaskYard.Author(pistol, "<DelayPerShooting>k__BackingField", 0.45f);

        _gun = _yard.Put<WeaponController>("weapons/fixed_gun", new Vector3(20, 1, 0));
        _gun.Initialize(_boosts);
        _gun.OnShooted += () => _shots++;
        _yard.Run.Step();
    }

    [Fact]
    public void It_shoots_in_its_rhythm_at_whoever_stands_before_it()
    {
        Aim(seconds: 0.2f);
        Assert.Equal(0, _shots);

        // With a delay of 0.45 s, one second holds shots at about 0, 0.45 and 0.9 s, hence three.
        var enemy = _yard.PutEnemy(new Vector3(20, 0, 4));
        Aim(seconds: 1);
        Assert.Equal(3, _shots);
        Assert.Equal(["hit 10", "hit 10"], enemy.Diary.Take(2));

        _boosts.Add(new ShootingSpeedBoost(0.5f));
        // The right side is read first, so before keeps the old count while _shots starts again
        // from zero. Half the delay, 0.225 s, fits four or five shots into the second measured
        // next.
        Aim(seconds: 0.4f);
        (_shots, var before) = (0, _shots);
        Aim(seconds: 1);
        Assert.InRange(_shots, 4, 5);
        Assert.True(before >= 4);
    }

    /// <summary>
    /// 10 * 1.25 is 12.5, which rounds to the even 12 and doubles to 24. Multiplying before
    /// rounding would give 25, and rounding up first 26.
    /// </summary>
    [Fact]
    public void Boosts_round_to_even_before_the_damage_is_multiplied()
    {
        _boosts.Add(new DamageBoost(1.25f));
        GameRun.Raise(new CharacterEvents.StartWeaponMultiply());
        var enemy = _yard.PutEnemy(new Vector3(20, 0, 4));
        Aim(seconds: 0.4f);
        Assert.Equal("hit 24", enemy.Diary[0]);
    }

    [Fact]
    public void It_changes_in_place()
    {
        _gun.Show();
        GameRun.Raise(new UpgradeWeaponEvents.OnClaimUpgrade());
        Assert.True(_gun.Object.GetInChildren<ModelRenderer>()!.Enabled);
        Assert.NotNull(_gun.Object.GetInChildren<ModelRenderer>()!.Model);
        _gun.Hide();
        Assert.False(_gun.Object.GetInChildren<ModelRenderer>()!.Enabled);
    }

    [Fact]
    public void A_character_with_the_older_parts_draws_it_for_a_fight_and_puts_it_away()
    {
        var veteran = _yard.Put<CharacterController>("range/veteran", new Vector3(-30, 0, 0));
        var gun = veteran.Object.GetInChildren<WeaponController>()!.Object.GetInChildren<ModelRenderer>()!;
        // The reach is switched off until the fight, so only a search that includes inactive
        // objects finds it.
        var reach = veteran.Object.GetInChildren<VisionZoneController>(includeInactive: true)!.Object;
        var enemy = _yard.PutEnemy(new Vector3(-26, 0, 0));
        Assert.Equal((false, false), (gun.Enabled, reach.IsActive));

        _yard.Run.Until(() => enemy.Diary.Contains("hit 10"));
        Assert.Equal((true, true), (gun.Enabled, reach.IsActive));

        enemy.Object.Destroy();
        _yard.Run.Run(seconds: 1);
        Assert.Equal((false, false), (gun.Enabled, reach.IsActive));
    }

    public void Dispose() => _yard.Dispose();

    private void Aim(float seconds)
    {
        for (var passed = 0f; passed < seconds; passed += TestWorld.Frame)
        {
            // Aiming has to be repeated for each frame, and comes before the step.
            _gun.Aiming();
            _yard.Run.Step();
        }
    }
}
