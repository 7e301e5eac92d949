using Game.Events;

namespace Dev;

/// <summary>
/// Keeps enemies coming without end: each one that is gone is replaced by one of its kind. The siege, which
/// is a demo and an endurance test, lives by it.
/// </summary>
public sealed class EndlessWave : Component
{
    private readonly List<(IWaveSpawner Enemy, PresentUse Life)> _present = [];

    [Authored] private readonly List<Transform> _places = [];

    /// <summary>The kinds of enemies, which are spawned in turn.</summary>
    [Authored]
    public List<EnemyData> Enemies { get; set; } = [];

    /// <summary>How many enemies live at once.</summary>
    [Authored]
    public int Crowd { get; set; } = 30;

    [Authored]
    public float SecondsPerEnemy { get; set; } = 0.6f;

    public IEnumerable<IWaveSpawner> Present => _present.Where(static entry => !entry.Life.IsOver).Select(static entry => entry.Enemy);

    protected override void OnStart() => Run(Send());

    private IEnumerator<Wait> Send()
    {
        while (true)
        {
            var place = _present.FindIndex(static entry => entry.Life.IsOver);

            if (place < 0 && _present.Count < Crowd)
            {
                place = _present.Count;
                _present.Add(default);
            }

            if (place >= 0)
                Call(place);

            yield return Wait.Seconds(SecondsPerEnemy);
        }
    }

    private void Call(int place)
    {
        var data = Enemies[place % Enemies.Count];

        EventHolder<PoolEvents.Enemy.OnEnemyRequest>.CallEvent(new(data.Type, enemy =>
        {
            if (enemy is null)
                return;

            _present[place] = (enemy, new PresentUse(((Component)enemy).Object));
            var hole = World.Random.Pick(_places);
            enemy.SetData(data);
            enemy.Activate();
            enemy.SetAt(hole.Position + (hole.Right * World.Random.Range(-1.5f, 1.5f)), hole.Forward);
            enemy.WaveAttackSpawn();
        }));
    }
}
