namespace Game.Entity;

/// <summary>Hurts the enemy that the bullet hits.</summary>
public sealed class TriggerBulletView : FirstTouchBulletView
{
    protected override void Hurt(IEnemyDamageable? enemy, Vector3 direction)
    {
        enemy?.ApplyDamage(Model.Damage, Model.IsCharacter);
        enemy?.Push(direction);
    }
}
