namespace Game.UI;

/// <summary>Says that an attack begins, and which enemies come.</summary>
public sealed class ProtectMessage : BaseMessage
{
    [Authored, FillsItself] private readonly List<EnemyGroupVisualizer> _enemyGroups = [];

    /// <summary>
    /// Filled once by Init and used as a ring: a slot taken from the front goes back to the end.
    /// With slots A, B and C and two groups, A and B are shown, and the next wave starts at C.
    /// </summary>
    private readonly Queue<EnemyGroupVisualizer> _enemyGroupSeq = [];

    public void Init()
    {
        foreach (var slot in _enemyGroups)
            _enemyGroupSeq.Enqueue(slot);
    }

    public void SetWaveEnemyGroups(IReadOnlyList<ZombieGroup> groups)
    {
        foreach (var slot in _enemyGroups)
            slot.Deactivate();

        foreach (var group in groups)
        {
            // Fails only when the ring is empty, as it is before Init.
            if (!_enemyGroupSeq.TryDequeue(out var slot))
                return;

            slot.Activate();
            slot.Set(group.Data.Icon, group.Count);
            _enemyGroupSeq.Enqueue(slot);
        }
    }
}
