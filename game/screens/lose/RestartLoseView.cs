/*
 * Turns a press of the restart button into OnRestart on the bus, as long as the view is
 * subscribed; it restarts nothing itself.
 */
using Game.Events;

namespace Game.UI;

public sealed class RestartLoseView : LoseView
{
    [Authored, FillsItself] private readonly RestartButton _restart = null!;

    public override void OnSubscribeEvents() => _restart.Subscribe(OnPress);

    public override void OnUnsubscribeEvents() => _restart.Unsubscribe(OnPress);

    private static void OnPress() => EventHolder<UIEvents.OnRestart>.CallEvent(new());
}

public sealed class RestartButton : BaseButton;
