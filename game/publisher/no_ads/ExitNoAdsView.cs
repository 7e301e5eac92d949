/*
 * Turns a press of the exit button into OnExitPress, the event that PropositionsNoAdsView also
 * raises when adverts end, so both ways out reach the same listeners.
 */
using Game.Events;

namespace Game.UI;

public sealed class ExitNoAdsView : NoAdsProposeView
{
    [Authored, FillsItself] private readonly NoAdsExitButton _noAdsExit = null!;

    public override void OnSubscribeEvents() => _noAdsExit.Subscribe(Exit);

    public override void OnUnsubscribeEvents() => _noAdsExit.Unsubscribe(Exit);

    private static void Exit() => EventHolder<UIEvents.NoAds.OnExitPress>.CallEvent(new());
}

public sealed class NoAdsExitButton : BaseButton;
