namespace Game.Entity;

/// <summary>Hurts everybody around. It never counts as a shot from somebody's hand.</summary>
public sealed class DamageZoneView : BlastView
{
    public override void OnSubscribeEvents() => Model.OnExplosion += OnExplosion;

    public override void OnUnsubscribeEvents() => Model.OnExplosion -= OnExplosion;

    private void OnExplosion()
    {
        // Gas grenades and their rockets are harmless, and must not make enemies flinch under a "0".
        if (Model.Damage == 0)
            return;

        foreach (var enemy in World.FindAround<IEnemyDamageable>(Transform.Position, Model.Data.DamageRadius, Model.Data.DamageLayer))
            enemy.ApplyDamage(Model.Damage, isCharacter: false);
    }
}
