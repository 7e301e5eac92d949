/*
 * Interrupts a zombie in the middle of a climb, a wound or an attack, takes it away and brings the
 * same object back with Revive. What the first life had begun would then show in the state, speed,
 * health bar or collider of the second. The tests share no zombie, since xUnit builds the class
 * anew for each of them.
 */
using Engine;
using Game.Data;
using Game.Entity;
using Game.Events;
using Tests.Core;

namespace Tests.Enemies;

/// <summary>Enemies come from a pool. Nothing that was begun in one life may reach into the next.</summary>
public sealed class SecondLifeTests : IDisposable
{
    private readonly Battlefield _field = new();

    [Fact]
    public void A_climb_that_was_broken_off_never_ends()
    {
        var zombie = _field.Send(Battlefield.BehindTheFence);
        _field.Run.Until(() => zombie.State == "FenceClimb");
        zombie.Controller.ImmediatelyRemove();
        Revive(zombie);
        zombie.Controller.WaveAwaitSpawn();

        // Gives a climb left over from the first life time to end and to overwrite the waiting
        // state.
        _field.Run.Run(3);

        Assert.Equal("WaveAwait", zombie.State);
    }

    [Fact]
    public void Who_dies_on_the_fence_stays_dead_and_can_be_hit_again_in_his_next_life()
    {
        var zombie = _field.Send(Battlefield.BehindTheFence);
        _field.Run.Until(() => zombie.State == "FenceClimb");
        _field.Run.Run(1);
        zombie.Controller.ApplyDamage(1000, false);
        // The climb was under way when he died; its end must not replace the state "Death".
        _field.Run.Run(1.1f);
        Assert.Equal("Death", zombie.State);
        Assert.False(zombie.Controller.Get<Collider>()!.Enabled);

        // By now the body has been cleared away, so the zombie can be used again.
        _field.Run.Run(1);
        Revive(zombie);
        zombie.Controller.SinglePushToDirection(new(0, 0, 3));

        Assert.Equal(("Idle", false, true), (zombie.State, zombie.Model.IsDead, zombie.Controller.Get<Collider>()!.Enabled));
        // Exactly 3: speed left over from the first life would change the sum.
        Assert.Equal(3, zombie.Controller.Get<Body>()!.Velocity.Length(), 0.001f);
    }

    [Fact]
    public void Who_was_hurt_when_he_was_removed_comes_back_with_a_full_health_bar()
    {
        var zombie = _field.SendInto(Battlefield.InTheYard);
        zombie.Controller.ApplyDamage(50, false);
        // One frame only, so the bar has barely begun to react when the zombie goes.
        _field.Run.Step();
        zombie.Controller.ImmediatelyRemove();
        Revive(zombie);

        _field.Run.Run(2);

        var bar = zombie.Controller.Object.GetInChildren<EnemiesHealthBar>(includeInactive: true)!.Object;
        Assert.All(["Health", "Lost"], part => Assert.Equal(1, bar.Find(part)!.Get<Image>()!.Fill));
    }

    [Fact]
    public void A_removed_enemy_frees_its_place_and_counts_as_no_kill()
    {
        var kills = GameRun.Hear<WaveEvents.OnEnemyKilled>();
        var zombie = _field.SendInto(new(0, 0, 6), "quick_zombie");
        _field.Run.Until(() => zombie.State == "TargetAttack");
        // Burning, slowed and holding a place at its target: three things that removal has to
        // undo.
        zombie.Controller.BurningEffect(9, 1, 1);
        zombie.Controller.StartSlowDownEffect(0.1f, EffectFX.Freeze);

        zombie.Controller.ImmediatelyRemove();

        Assert.Empty(kills);
        Assert.DoesNotContain(_field.Places, place => place.IsBusy);
        Assert.False(zombie.Controller.IsActivateAndEnabled());
        Revive(zombie);
        // Full running speed shows that the factor of 0.1 is gone.
        Assert.Equal((_field.World.Assets.Get<EnemyData>("quick_zombie").RunningSpeed, false), (zombie.Agent.MaxSpeed, zombie.Model.IsSlowDown));
    }

    public void Dispose() => _field.Dispose();

    /// <summary>As a wave does that takes the same one again.</summary>
    private static void Revive(Subject zombie)
    {
        zombie.Controller.Activate();
        zombie.Controller.SetAt(Battlefield.BehindTheFence, new(0, 0, -1));
    }
}
