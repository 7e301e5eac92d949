using Game.Events;

namespace Game.Core;

/// <summary>Finds out where the enemies of a wave stand together, for the marks at the edge of the screen.</summary>
public sealed class EnemyGroups
{
    /// <summary>Metres between two neighbours of a group.</summary>
    private const float Reach = 3;

    private readonly List<Vector3> _ungrouped = [];
    private readonly List<Vector3> _members = [];
    private readonly List<Vector3> _centres = [];
    private readonly WaveEvents.OnEnemyGroupDeterminated _report;

    public EnemyGroups() => _report = new WaveEvents.OnEnemyGroupDeterminated(_centres);

    /// <summary>Raises the same payload in every frame, with new places.</summary>
    public void Report(List<IWaveSpawner> spawned)
    {
        _ungrouped.Clear();
        _centres.Clear();

        foreach (var enemy in spawned)
        {
            if (enemy.IsActivateAndEnabled())
                _ungrouped.Add(enemy.GetPosition());
        }

        while (_ungrouped.Count > 0)
            _centres.Add(TakeGroup());

        EventHolder<WaveEvents.OnEnemyGroupDeterminated>.CallEvent(_report);
    }

    /// <summary>The first enemy gathers those behind it in the list, one look at each.</summary>
    private Vector3 TakeGroup()
    {
        _members.Clear();
        _members.Add(_ungrouped[0]);
        var sum = _ungrouped[0];
        var left = 0;

        for (var i = 1; i < _ungrouped.Count; i++)
        {
            if (IsNearGroup(_ungrouped[i]))
            {
                _members.Add(_ungrouped[i]);
                sum += _ungrouped[i];
            }
            else
            {
                _ungrouped[left++] = _ungrouped[i];
            }
        }

        _ungrouped.RemoveRange(left, _ungrouped.Count - left);
        return sum / _members.Count;
    }

    private bool IsNearGroup(Vector3 position)
    {
        foreach (var member in _members)
        {
            if (Vector3.Distance(member, position) <= Reach)
                return true;
        }

        return false;
    }
}
