/*
 * Fires a shot every SecondsPerShot from the start: the loop picks one random collider within the
 * radius and passes its enemy on to be hurt.
 */
namespace Dev;

/// <summary>Shoots at random enemies around it, without a turret: it hits, pushes, burns and freezes them.</summary>
public sealed class Hail : Component
{
    private readonly List<Collider> _targets = new(64);

    [Authored] private readonly int _damage = 12;
    [Authored] private readonly float _radius = 14;

    [Authored]
    public float SecondsPerShot { get; set; } = 0.4f;

    protected override void OnStart() => Run(Shoot());

    private IEnumerator<Wait> Shoot()
    {
        while (true)
        {
            yield return Wait.Seconds(SecondsPerShot);
            World.Physics.OverlapSphere(Transform.Position, _radius, GameConfig.Instance.Enemy.General.EnemyLayer, _targets);

            // The list is checked for entries before one is picked. A shot is lost if the
            // component is off after the wait, or if the picked collider has no IEnemyDamageable.
            if (Enabled && _targets.Count > 0 && World.Random.Pick(_targets).Get<IEnemyDamageable>() is { } enemy)
                Hit(enemy);
        }
    }

    private void Hit(IEnemyDamageable enemy)
    {
        var direction = (enemy.GetPosition() - Transform.Position).Flat().Direction();

        // Only draws 0 to 2 add an effect; the rest leave plain damage and the push below.
        switch (World.Random.Whole(0, 11))
        {
            case 0:
                // Whole-number division: a damage of 12 burns with 4.
                enemy.BurningEffect(3, 0.5f, _damage / 3);
                break;
            case 1:
                enemy.StartSlowDownEffect(2.5f, 0.4f, EffectFX.Freeze);
                break;
            case 2:
                enemy.SinglePushToDirection(direction * 6);
                break;
        }

        enemy.ApplyDamage(_damage, isCharacter: false);
        enemy.Push(direction);
    }
}
