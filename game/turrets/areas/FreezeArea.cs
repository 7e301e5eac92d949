namespace Entities.Areas;

/// <summary>The ice that a freezer rocket leaves: enemies near the impact stand still, and those that walk in later are slowed.</summary>
public sealed class FreezeArea : BaseArea
{
    private const float TickSeconds = 0.5f;

    private readonly List<IEnemyDamageable> _freezedEnemies = [];
    private Action<IEnemyDamageable>? _onKilled;

    public void Initialize(float firstFreezeRadius, float freezeRadius, LayerMask freezeLayer, float speedCoef, float despawnDelay)
    {
        Begin(freezeRadius, despawnDelay);
        Freeze(FindEnemies(firstFreezeRadius, freezeLayer), 0);
        Run(KeepFreezing(freezeRadius, freezeLayer, speedCoef));
    }

    /// <summary>The slow-down has no time limit of its own, so it has to end with the area.</summary>
    protected override void OnDisable()
    {
        while (_freezedEnemies.Count > 0)
            Release(_freezedEnemies[^1]);
    }

    private IEnumerator<Wait> KeepFreezing(float radius, LayerMask layer, float speedCoef)
    {
        while (true)
        {
            yield return Wait.Seconds(TickSeconds);
            var inside = FindEnemies(radius, layer);
            Freeze(inside, speedCoef);

            for (var i = _freezedEnemies.Count - 1; i >= 0; i--)
            {
                if (!inside.Contains(_freezedEnemies[i]))
                    Release(_freezedEnemies[i]);
            }
        }
    }

    private void Freeze(List<IEnemyDamageable> enemies, float speedCoef)
    {
        foreach (var enemy in enemies)
        {
            if (_freezedEnemies.Contains(enemy))
                continue;

            enemy.StartSlowDownEffect(speedCoef, EffectFX.Freeze);
            enemy.OnEnemyKilled += _onKilled ??= Forget;
            _freezedEnemies.Add(enemy);
        }
    }

    private void Release(IEnemyDamageable enemy)
    {
        Forget(enemy);
        enemy.StopSlowDownEffect(EffectFX.Freeze);
    }

    private void Forget(IEnemyDamageable enemy)
    {
        enemy.OnEnemyKilled -= _onKilled;
        _freezedEnemies.Remove(enemy);
    }
}
