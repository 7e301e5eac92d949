namespace Game.Entity;

/// <summary>Hurts all enemies in the blast's radius. It never counts as a shot from a hand weapon.</summary>
public sealed class DamageZoneView : BlastView
{
    public override void OnSubscribeEvents() => Model.OnExplosion += OnExplosion;

    public override void OnUnsubscribeEvents() => Model.OnExplosion -= OnExplosion;

    private void OnExplosion()
    {
        // Gas grenades and their rockets are harmless, and must not make enemies flinch under a "0".
        if (Model.Damage == 0)
            return;

        using var enemies = World.FindAround<IEnemyDamageable>(Transform.Position, Model.Data.DamageRadius, Model.Data.DamageLayer);

        foreach (var enemy in enemies)
            enemy.ApplyDamage(Model.Damage, isCharacter: false);
    }
}
