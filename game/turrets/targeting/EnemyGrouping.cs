namespace Game.Entity;

/// <summary>Sorts enemies into groups in single forward passes: an enemy that a pass has set aside isn't asked again for that group.</summary>
public sealed class EnemyGrouping
{
    /// <summary>Metres from any member within which an enemy joins a group.</summary>
    private const float GroupDistance = 3;

    private readonly List<(IEnemyDamageable Enemy, Vector3 Position)> _pending = new(64);
    private readonly List<Vector3> _group = new(64);

    /// <summary>The first member of the largest group, and of the earlier one among equals; nothing without enemies.</summary>
    public IEnemyDamageable? GroupTargetOvelap(List<IEnemyDamageable> enemies)
    {
        _pending.Clear();

        foreach (var enemy in enemies)
            _pending.Add((enemy, enemy.GetPosition()));

        IEnemyDamageable? best = null;

        for (var largest = 0; _pending.Count > largest;)
        {
            var seed = _pending[0].Enemy;
            TakeGroup();

            if (_group.Count > largest)
                (best, largest) = (seed, _group.Count);
        }

        return best;
    }

    /// <summary>Moves the first pending enemy, and all that join it, into the group.</summary>
    private void TakeGroup()
    {
        _group.Clear();
        _group.Add(_pending[0].Position);
        var setAside = 0;

        for (var i = 1; i < _pending.Count; i++)
        {
            if (IsNearGroup(_pending[i].Position))
                _group.Add(_pending[i].Position);
            else
                _pending[setAside++] = _pending[i];
        }

        _pending.RemoveRange(setAside, _pending.Count - setAside);
    }

    private bool IsNearGroup(Vector3 position)
    {
        // PERF: the query lists neighbours together, so the latest member is the likeliest.
        for (var i = _group.Count - 1; i >= 0; i--)
        {
            if (Vector3.DistanceSquared(_group[i], position) <= GroupDistance * GroupDistance)
                return true;
        }

        return false;
    }
}
