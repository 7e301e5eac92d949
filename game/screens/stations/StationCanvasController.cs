using Game.Events;

namespace Game.UI;

/// <summary>Turns a station's announcements into the steps of its canvas. It lies outside the object that it hides.</summary>
public abstract class StationCanvasController<T, TKind> : BaseController<T, Initiable<T>> where T : StationCanvasModel, new()
{
    [Authored] private readonly SceneObject _canvas = null!;

    private Listeners _listeners = null!;

    /// <summary>Names the bus events that only this kind of canvas reacts to.</summary>
    protected abstract Listeners Hear(Listeners listeners);

    protected override void OnControllerAwake() => _listeners = Hear(new Listeners())
        .On<StationEvents<TKind>.OnActivation>(_ => _canvas.SetActive(true))
        .On<StationEvents<TKind>.OnDeactivation>(_ => _canvas.SetActive(false))
        .On<StationEvents<TKind>.OnBlendProgress>(_ => model.CallBlendProgressEvent())
        .On<StationEvents<TKind>.OnBlendComplete>(_ => model.CallBlendCompleteEvent())
        .On<StationEvents<TKind>.OnClaim>(_ => model.CallActivateClaimEvent())
        .On<StationEvents<TKind>.OnProgressRestore>(_ => model.CallProgressRestoreEvent())
        .On<StationEvents<TKind>.OnClaimRestore>(_ => model.CallClaimRestoreEvent());

    protected override void OnControllerEnable()
    {
        base.OnControllerEnable();
        _listeners.Add();
    }

    protected override void OnControllerDisable()
    {
        base.OnControllerDisable();
        _listeners.Remove();
    }
}
