namespace Game.Entity;

/// <summary>Hurts everybody around. It never counts as a shot from somebody's hand.</summary>
public sealed class DamageZoneView : BlastView
{
    public override void OnSubscribeEvents() => Model.OnExplosion += OnExplosion;

    public override void OnUnsubscribeEvents() => Model.OnExplosion -= OnExplosion;

    private void OnExplosion()
    {
        foreach (var enemy in World.FindAround<IEnemyDamageable>(Transform.Position, Model.Data.DamageRadius, Model.Data.DamageLayer))
            enemy.ApplyDamage(Model.Damage, isCharacter: false);
    }
}
