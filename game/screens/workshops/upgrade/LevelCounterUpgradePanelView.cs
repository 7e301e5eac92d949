namespace Game.UI;

/// <summary>Writes the number of the offered level.</summary>
public sealed class LevelCounterUpgradePanelView : ToolUpgradeView
{
    [Authored] private readonly Label _levelCounter = null!;
    [Authored] private readonly LocalizationTextFormatObjects _localizationLevelText = null!;

    public override void OnSubscribeEvents() => Model.OnLevelSet += OnLevelSet;

    public override void OnUnsubscribeEvents() => Model.OnLevelSet -= OnLevelSet;

    private void OnLevelSet(int level) => _localizationLevelText.Show(_levelCounter, level);
}
