namespace Game.Entity;

/// <summary>The enemies that are after one character. Those that have gone back to their pool don't count.</summary>
public sealed class Hunters
{
    private readonly List<(IEnemyDamageable Enemy, PresentUse Life)> _hunters = [];

    public int Count
    {
        get
        {
            _hunters.RemoveAll(static hunter => hunter.Life.IsOver);
            return _hunters.Count;
        }
    }

    public void Add(IEnemyDamageable enemy) => _hunters.Add((enemy, new PresentUse(enemy.GetTransform().Object)));

    public void Remove(IEnemyDamageable enemy)
    {
        var place = _hunters.FindIndex(hunter => hunter.Enemy == enemy);

        if (place >= 0)
            _hunters.RemoveAt(place);
    }

    /// <summary>Sends all of them back to their path.</summary>
    public void Release()
    {
        var released = _hunters.ToArray();
        _hunters.Clear();

        foreach (var (enemy, life) in released)
        {
            if (!life.IsOver)
                enemy.AttackRelease();
        }
    }
}
