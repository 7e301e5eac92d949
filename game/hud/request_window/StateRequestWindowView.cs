/*
 * Subscribes three abstract methods to the model's state events, so that a derived view only
 * describes its looks. A derived view that overrides the subscription methods must call the base,
 * as ButtonRequestWindowView does, or it no longer hears of state changes.
 */
namespace Game.UI;

/// <summary>A view that has one look for each of the window's three states.</summary>
public abstract class StateRequestWindowView : RequestWindowView
{
    protected static RequestWindowBlock Settings => GameConfig.Instance.UI.RequestWindow;

    public override void OnSubscribeEvents()
    {
        Model.OnAvailable += OnAvailable;
        Model.OnUnavailable += OnUnavailable;
        Model.OnCompleted += OnCompleted;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnAvailable -= OnAvailable;
        Model.OnUnavailable -= OnUnavailable;
        Model.OnCompleted -= OnCompleted;
    }

    protected abstract void OnAvailable();

    protected abstract void OnUnavailable();

    protected abstract void OnCompleted();
}
