using Game.Events;

namespace Game.Core;

/// <summary>Finds out where the enemies of a wave stand together, for the marks at the edge of the screen.</summary>
public sealed class EnemyGroups
{
    private readonly CrowdGroups<IWaveSpawner> _groups = new();
    private readonly List<Vector3> _centres = [];
    private readonly WaveEvents.OnEnemyGroupDeterminated _report;

    public EnemyGroups() => _report = new WaveEvents.OnEnemyGroupDeterminated(_centres);

    /// <summary>Raises the same payload in every frame, with new places.</summary>
    public void Report(List<IWaveSpawner> spawned)
    {
        _groups.Clear();
        _centres.Clear();

        foreach (var enemy in spawned)
        {
            if (enemy.IsActivateAndEnabled())
                _groups.Add(enemy, enemy.GetPosition());
        }

        while (_groups.Pending > 0)
        {
            _groups.TakeGroup();
            _centres.Add(CentreOf(_groups.Group));
        }

        EventHolder<WaveEvents.OnEnemyGroupDeterminated>.CallEvent(_report);
    }

    private static Vector3 CentreOf(IReadOnlyList<Vector3> group)
    {
        var sum = Vector3.Zero;

        for (var i = 0; i < group.Count; i++)
            sum += group[i];

        return sum / group.Count;
    }
}
