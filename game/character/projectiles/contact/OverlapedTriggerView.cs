/*
 * At the first touch, of a wall or an enemy, searches the radius around the bullet and damages
 * each enemy found once.
 */
namespace Game.Entity;

/// <summary>Hurts all enemies around the place of the hit.</summary>
public sealed class OverlapedTriggerView : FirstTouchBulletView
{
    [Authored] private readonly float _damageRadius;

    protected override void Hurt(IEnemyDamageable? enemy, Vector3 direction)
    {
        var place = Transform.Position;
        using var enemies = World.FindAround<IEnemyDamageable>(place, _damageRadius, GameConfig.Instance.Enemy.General.EnemyLayer);

        foreach (var near in enemies)
        {
            near.ApplyDamage(Model.Damage, Model.IsCharacter);
            // The push leads from the hit to each enemy, so the direction received, meant for the
            // touched one, is not used.
            near.Push((near.GetPosition() - place).Direction());
        }
    }
}
