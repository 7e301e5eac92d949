using Game.Events;

namespace Game.UI;

/// <summary>A panel over a station of the kind <typeparamref name="TKind"/>. It hears the bus only while it is shown.</summary>
public abstract class BaseToolPanelController<T, K, TKind> : GeneralViewsController<T, K, BasePanelModel>, IStategyActivator
    where T : BasePanelModel, new()
    where K : Initiable<T>
{
    private Listeners _listeners = null!;

    /// <summary>Names the bus events that this panel reacts to.</summary>
    protected virtual Listeners Hear(Listeners listeners) => listeners;

    protected override void OnControllerAwake() => _listeners = Hear(new Listeners())
        .On<StationEvents<TKind>.OnUpdatePosition>(e => model.CallUpdatePositionEvent(e.WorldPosition));

    protected override void OnControllerEnable()
    {
        base.OnControllerEnable();
        _listeners.Add();
        model.CallAppearEvent();
    }

    protected override void OnControllerDisable()
    {
        base.OnControllerDisable();
        _listeners.Remove();
    }
}
