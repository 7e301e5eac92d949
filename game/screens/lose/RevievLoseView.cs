/*
 * Turns a press of the revive button into OnReviev on the bus, as long as the view is subscribed;
 * it revives nobody itself.
 */
using Game.Events;

namespace Game.UI;

public sealed class RevievLoseView : LoseView
{
    [Authored, FillsItself] private readonly ReviveButton _revive = null!;

    public override void OnSubscribeEvents() => _revive.Subscribe(OnPress);

    public override void OnUnsubscribeEvents() => _revive.Unsubscribe(OnPress);

    private static void OnPress() => EventHolder<UIEvents.OnReviev>.CallEvent(new());
}

public sealed class ReviveButton : BaseButton;
