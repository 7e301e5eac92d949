/*
 * While subscribed, turns a press of the exit button into the shop's exit event; it closes nothing
 * itself, but relies on that event's listeners.
 */
using Game.Events;

namespace Game.UI;

public sealed class ExitShopView : ShopUIView
{
    [Authored, FillsItself] private readonly ExitShopButton _exitShopButton = null!;

    public override void OnSubscribeEvents() => _exitShopButton.Subscribe(Exit);

    public override void OnUnsubscribeEvents() => _exitShopButton.Unsubscribe(Exit);

    private static void Exit() => EventHolder<UIEvents.Shop.OnExitPress>.CallEvent(new());
}

public sealed class ExitShopButton : BaseButton;
