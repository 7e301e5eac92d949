/*
 * Puts companions through waves of enemies, and checks how they attack, reload, take damage,
 * recover and heal. A test opens a Camp, usually with one companion restored from a stored save,
 * then begins a wave and sends enemies by hand. It lets game time run until a condition holds or
 * for some seconds, and compares the companion's model with what is expected. Leaving the test
 * disposes the camp, which also fails on logged errors that it does not expect.
 */
using System.Numerics;
using Engine;
using Game.Core;
using Game.Data;
using Game.Entity;
using Game.Events;
using Game.NPCs;
using Game.UI;
using Tests.Core;
using Tests.Progression;

namespace Tests.People;

public sealed class CompanionFightTests
{
    private static readonly Vector3 BehindTheFence = new(-4.5f, 0, 17);

    [Fact]
    public void Rowan_shoots_what_comes_near_reloads_and_stands_down_after_the_wave()
    {
        using var camp = Camp.With(1);
        var (rowan, kills) = (camp.Rowan.Model, GameRun.Hear<WaveEvents.OnEnemyKilled>());
        var (gun, states) = (camp.Rowan.Object.GetInChildren<Weapon>()!, new List<NPCState>());
        rowan.OnStateSwitch += states.Add;

        camp.BeginWave();
        camp.Send(BehindTheFence);
        camp.Run.Until(() => kills.Count == 1);
        // The wave may end only after the reload is over, or the second Guard would be missing
        // from the sequence below.
        camp.Run.Until(() => rowan.CurrentState == NPCState.Guard);
        camp.EndWave();

        Assert.Equal([NPCState.Guard, NPCState.Attack, NPCState.Reload, NPCState.Guard, NPCState.Idle], states);
        camp.Run.Run(0.3f);
        Assert.True(gun.IsFullAmmo);
        Assert.False(camp.Shows<ReloadUI>());
    }

    [Fact]
    public void A_hunter_at_arms_length_is_shot_through_several_magazines()
    {
        using var camp = Camp.With(1);
        var (rowan, kills, reloads, blows) = (camp.Rowan.Model, GameRun.Hear<WaveEvents.OnEnemyKilled>(), 0, 0);
        rowan.OnReloadCompleted += () => reloads++;
        rowan.OnDamageVisualize += _ => blows++;
        // Each blow is answered with the upgrade event for the level he already has, to keep him
        // in the fight until the kill.
        rowan.OnDamaged += (_, _) => rowan.CallUpgradeEvent(rowan.UpgradeData);

        // The health is exactly 34 times the damage of one bullet. It is written to the backing
        // field by name, so renaming the Health property breaks this string.
        TaskYard.Author(camp.World.Assets.Get<EnemyData>("huge_zombie"), "<Health>k__BackingField", 34 * rowan.UpgradeData.Damage);

        camp.BeginWave();
        camp.Send(BehindTheFence, "huge_zombie");
        camp.Run.Until(() => blows > 0);
        // The magazines give 12 + 12 + 10 bullets, so he reloads after bullets 12 and 24. The wait
        // stops at the kill, before a later reload could be counted.
        camp.Run.Until(() => kills.Count == 1);

        // He takes 34 bullets, out of magazines of 12.
        Assert.Equal(2, reloads);
    }

    [Fact]
    public void Skyler_blows_up_a_group_with_grenades_that_come_back()
    {
        using var camp = Camp.With(2);
        var (kills, throws) = (GameRun.Hear<WaveEvents.OnEnemyKilled>(), 0);
        camp.Skyler.Model.OnGrenadeThrow += () => throws++;
        camp.Skyler.Model.OnDamaged += (_, _) => camp.Skyler.Model.CallUpgradeEvent(camp.Skyler.Model.UpgradeData);

        camp.BeginWave();
        camp.Send(new Vector3(5, 0, 17));
        // The two stand one unit apart, so that one grenade can hurt both.
        camp.Send(new Vector3(6, 0, 17));
        camp.Run.UntilLater(() => kills.Count == 2);
        camp.Run.Run(3);

        // This is the number of grenades that one zombie takes. If each grenade hurts both, that
        // many throws are enough; if each hurts one, it takes twice as many, and one more is
        // allowed. With health 100 and damage 40, it would be 3 hits and 3 to 7 throws.
        var hits = Math.Ceiling((double)camp.World.Assets.Get<EnemyData>("zombie").Health / camp.Skyler.Model.UpgradeData.Damage);
        Assert.InRange(throws, hits, (2 * hits) + 1);
        Assert.False(camp.Shows<Grenade>() || camp.Skyler.Model.IsRotationLock);
        Assert.Equal(NPCState.Guard, camp.Skyler.Model.CurrentState);
    }

    [Theory]
    [InlineData(0, 1, 8)]
    [InlineData(-5, 3, -2)]
    [InlineData(0.5f, 0, 0)]
    public void The_arc_of_a_grenade_passes_through_its_target(float x, float y, float z)
    {
        var (from, target) = (new Vector3(0, 2, 0), new Vector3(x, y, z));
        var velocity = Grenade.LaunchVelocity(from, target, 33, 10)!.Value;
        // Horizontal speed stays constant in flight, so distance over speed gives the time of
        // arrival: 8 units at 4 a second take 2 seconds.
        var seconds = target.Flat().Length() / velocity.Flat().Length();

        // The fall is half the gravity of 10 times the time squared, which is 20 units after 2
        // seconds.
        Assert.Equal(0, Vector3.Distance(target, from + (velocity * seconds) - (Vector3.UnitY * 5 * seconds * seconds)), 0.001f);
    }

    [Fact]
    public void A_throw_at_a_target_too_high_for_any_arc_is_skipped()
    {
        using var camp = Camp.With(2);
        var skyler = camp.Skyler.Model;
        var bird = camp.World.Objects.Current.Roots.First(root => root.Name == "Light").Transform;
        // The light serves as a target nine units above him and one ahead, too steep for the
        // throw.
        bird.Position = camp.Skyler.GetPosition() + new Vector3(0, 9, 1);
        camp.BeginWave();

        skyler.CallAttackEvent(bird);
        // The attack begins as usual, with the grenade shown and his rotation locked. Skipping the
        // throw must undo both, or he would stay locked.
        Assert.True(camp.Shows<Grenade>(camp.Skyler) && skyler.IsRotationLock);
        camp.Run.Run(0.8f);

        Assert.False(camp.Shows<Grenade>() || skyler.IsRotationLock);
    }

    [Fact]
    public void He_is_hurt_only_on_guard_and_heals_only_between_waves()
    {
        using var camp = Camp.With(1);
        var rowan = camp.Rowan.Model;
        var (full, step) = (rowan.UpgradeData.Health, rowan.UpgradeData.HealingValue);
        // He is not on guard before the wave, so this damage must not count.
        CheatSettings.CallNPCDamageEvent();
        Assert.Equal(full, rowan.CurrentHealth);

        camp.BeginWave();
        CheatSettings.CallNPCDamageEvent();
        camp.Run.Run(2);
        Assert.Equal(full - 20, rowan.CurrentHealth);

        camp.EndWave();
        camp.Run.Run(1);
        camp.BeginWave();
        camp.Run.Run(2);
        // One second between the waves gives one healing step, and the two seconds of the new wave
        // add none.
        Assert.Equal(full - 20 + step, rowan.CurrentHealth);

        camp.EndWave();
        camp.Run.Run(20);
        Assert.Equal(full, rowan.CurrentHealth);
    }

    [Fact]
    public void Knocked_out_he_is_left_alone_until_he_has_recovered_and_then_fights_on()
    {
        using var camp = Camp.With(1);
        var rowan = camp.Rowan.Model;
        var away = (int)rowan.UpgradeData.RecoveryTime.TotalSeconds;
        camp.BeginWave();
        var zombie = camp.Send(BehindTheFence, "huge_zombie");
        camp.Run.Until(() => rowan.IsHauntingEnemiesMax);

        camp.Rowan.ApplyDamage(500, isCharacter: false);
        var fellAt = camp.World.Time.Now;
        camp.Run.Run(3);
        // Three seconds into the recovery, the saved timer has gone down by three, and the enemy
        // no longer counts as hunting him.
        Assert.Equal((NPCState.Recovery, false, away - 3), (rowan.CurrentState, rowan.IsHauntingEnemiesMax, camp.Saves.GetSavedNPCBy(1)!.Timer));

        // The zombie has to be gone before he gets up, or it could hurt him again and spoil the
        // check for full health.
        zombie.ApplyDamage(1000, isCharacter: false);
        camp.Run.UntilLater(() => rowan.CurrentState == NPCState.Guard);
        // He is back on guard between 1 and 2.5 seconds after the recovery time itself.
        Assert.InRange(camp.World.Time.Now - fellAt, away + 1, away + 2.5);
        Assert.Equal((rowan.UpgradeData.Health, "NPC"), (rowan.CurrentHealth, camp.World.Layers.Names[camp.Rowan.Object.Layer]));
        Assert.False(camp.Shows<TimerNPCCanvas>());
        Assert.Equal(1, camp.Rowan.Object.GetInChildren<HealthBar>(includeInactive: true)!.Object.Find("Health")!.Get<Image>()!.Fill);
    }

    [Fact]
    public void A_knock_out_in_the_last_moment_of_a_wave_is_not_undone_by_its_end()
    {
        using var camp = Camp.With(1);
        camp.BeginWave();

        // The event is raised directly because EndWave also runs 0.4 seconds, and the blow has to
        // fall before any time passes.
        GameRun.Raise(new WaveEvents.OnLevelDefenceExit());
        camp.Rowan.ApplyDamage(500, isCharacter: false);
        camp.Run.Run(3);

        Assert.Equal((NPCState.Recovery, 0), (camp.Rowan.Model.CurrentState, camp.Rowan.Model.CurrentHealth));
    }

    [Fact]
    public void A_companion_who_joins_a_running_wave_can_be_hunted()
    {
        using var camp = Camp.Open();
        camp.BeginWave();

        // No step runs between this call and the check, so he must be on guard, with his collider
        // on, at once.
        camp.Rowan.InitializeIdle(camp.Rowan.Model.Preset, 1);

        Assert.Equal((NPCState.Guard, true), (camp.Rowan.Model.CurrentState, camp.Rowan.Get<CapsuleCollider>()!.Enabled));
    }
}
