namespace Game.UI;

/// <summary>Says that an attack begins, and who comes.</summary>
public sealed class ProtectMessage : BaseMessage
{
    [Authored, FillsItself] private readonly List<EnemyGroupVisualizer> _enemyGroups = [];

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
            if (!_enemyGroupSeq.TryDequeue(out var slot))
                return;

            slot.Activate();
            slot.Set(group.Data.Icon, group.Count);
            _enemyGroupSeq.Enqueue(slot);
        }
    }
}

/// <summary>A kind of enemy, and how many of it.</summary>
public sealed class EnemyGroupVisualizer : Switchable
{
    [Authored] private readonly Image _icon = null!;
    [Authored] private readonly Label _counter = null!;

    public void Set(Sprite icon, int count)
    {
        _icon.Sprite = icon;
        _counter.Text = $"x{count.ToText()}";
    }
}

public sealed class ProtectMessageInGameView : InGameView
{
    [Authored, FillsItself] private readonly ProtectMessage _protectMessage = null!;

    public override void OnInitializing()
    {
        _protectMessage.Init();
        _protectMessage.Deactivate();
    }

    public override void OnSubscribeEvents() => Model.OnShowProtectMessage += OnShowProtectMessage;

    public override void OnUnsubscribeEvents() => Model.OnShowProtectMessage -= OnShowProtectMessage;

    private void OnShowProtectMessage(IReadOnlyList<ZombieGroup> groups)
    {
        _protectMessage.Activate();
        _protectMessage.SetWaveEnemyGroups(groups);
        _protectMessage.Show(_protectMessage.Deactivate);
    }
}
