/*
 * Gives the trader's states their common moves. Block and Await take no arguments, so they can be
 * subscribed to the model's events directly; HideWindow tells both the model's listeners and the
 * global UI.
 */
using Game.Events;

namespace Game.Entity;

public abstract class BaseTraiderState(TraiderModel model, StateSwitcherTraderView stateSwitcher) : BaseSimplifyState
{
    protected TraiderModel model { get; } = model;

    protected StateSwitcherTraderView stateSwitcher { get; } = stateSwitcher;

    protected void Block() => stateSwitcher.SetState(TraiderType.None);

    protected void Await() => stateSwitcher.SetState(TraiderType.Await);

    protected void HideWindow()
    {
        model.CallHideUIRequestEvent();
        EventHolder<UIEvents.Traider.OnHideUI>.CallEvent(new());
    }
}
