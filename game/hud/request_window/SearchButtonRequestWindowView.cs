using Game.Events;

namespace Game.UI;

/// <summary>Asks for the nearest source of the window's resource, in every state.</summary>
public sealed class SearchButtonRequestWindowView : RequestWindowView
{
    [Authored, FillsItself] private readonly RepairSearchButton _searchButton = null!;

    public override void OnSubscribeEvents() => _searchButton.Subscribe(Search);

    public override void OnUnsubscribeEvents() => _searchButton.Unsubscribe(Search);

    private void Search()
    {
        if (Model.ResourceData is { } resource)
            EventHolder<LootableEvents.OnLootableSearch>.CallEvent(new(resource, IgnoreLevel: true));
    }
}
