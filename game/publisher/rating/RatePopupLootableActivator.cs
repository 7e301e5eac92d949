namespace Game;

/// <summary>Asks for a rating when the lootable beside it is destroyed.</summary>
public sealed class RatePopupLootableActivator : Component
{
    [Authored, FillsItself] private readonly LootableController _lootable = null!;

    protected override void OnEnable() => _lootable.OnDestroyed += RatePopupController.ShowRatePopup;

    protected override void OnDisable() => _lootable.OnDestroyed -= RatePopupController.ShowRatePopup;
}
