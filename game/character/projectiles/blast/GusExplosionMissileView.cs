/*
 * When the projectile bursts, finds the gas areas within its damage radius and sets off each one.
 */
using Entities.Areas;

namespace Game.Entity;

/// <summary>Sets clouds of gas alight.</summary>
public sealed class GusExplosionMissileView : BlastView
{
    public override void OnSubscribeEvents() => Model.OnExplosion += OnExplosion;

    public override void OnUnsubscribeEvents() => Model.OnExplosion -= OnExplosion;

    private void OnExplosion()
    {
        using var clouds = World.FindAround<GasArea>(Transform.Position, Model.Data.DamageRadius, LayerMask.All);

        // The list stays in use until the loop ends, so a nested blast draws another.
        foreach (var cloud in clouds)
            cloud.DoExplosion();
    }
}
