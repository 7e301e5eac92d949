namespace Game.UI;

/// <summary>A saved level between a button that lowers it and one that raises it.</summary>
public abstract class BaseUpgradeCheatCanvasView : CheatCanvasView
{
    [Authored] private readonly Label _level = null!;
    [Authored] private readonly BaseButton _upgrade = null!;
    [Authored] private readonly BaseButton _downgrade = null!;

    public override void OnInitedEnable() => Initialize();

    public override void OnSubscribeEvents()
    {
        _upgrade.Subscribe(OnUpgrade);
        _downgrade.Subscribe(OnDowngrade);
    }

    public override void OnUnsubscribeEvents()
    {
        _upgrade.Unsubscribe(OnUpgrade);
        _downgrade.Unsubscribe(OnDowngrade);
    }

    /// <summary>Shows the saved level.</summary>
    protected abstract void Initialize();

    protected abstract void OnUpgrade();

    protected abstract void OnDowngrade();

    protected void SetLevel(int level) => _level.Text = level.ToText();
}
