namespace Game.Entity;

/// <summary>Chooses a target from the largest group of enemies.</summary>
public sealed class EnemyGrouping
{
    private readonly CrowdGroups<IEnemyDamageable> _groups = new();

    /// <summary>The first member of the largest group, and of the earlier one among equals; nothing without enemies.</summary>
    public IEnemyDamageable? GroupTargetOvelap(List<IEnemyDamageable> enemies)
    {
        _groups.Clear();

        foreach (var enemy in enemies)
            _groups.Add(enemy, enemy.GetPosition());

        IEnemyDamageable? best = null;

        for (var largest = 0; _groups.Pending > largest;)
        {
            var first = _groups.TakeGroup();

            if (_groups.Group.Count > largest)
                (best, largest) = (first, _groups.Group.Count);
        }

        return best;
    }
}
