using Game.Events;

namespace Game.Entity;

/// <summary>Asks the HUD to show which tool the lootable needs.</summary>
public sealed class UIAnchorLootableObjectView : LootableView
{
    [Authored] private readonly Transform _uiAnchor = null!;

    public override void OnSubscribeEvents() => Model.OnFailHit += OnFailHit;

    public override void OnUnsubscribeEvents() => Model.OnFailHit -= OnFailHit;

    private void OnFailHit() => EventHolder<LootableEvents.OnFailedMessageSet>.CallEvent(new(_uiAnchor, Model.Data.Level));
}
