/*
 * Passes each order on at once, within the caller's call, and keeps no state of its own here. A
 * view that subscribes late therefore misses what was sent before, and an order without
 * subscribers does nothing.
 */
namespace Game.Entity;

/// <summary>Carries the orders of a <see cref="ReloadVisualizerController"/> to its views.</summary>
public sealed class ReloadVisualizerModel : BaseModel
{
    public event Action? OnShow;
    /// <summary>
    /// Hands over an action for the subscriber to run when hiding is finished; nothing here runs
    /// it.
    /// </summary>
    public event Action<Action?>? OnHide;
    public event Action? OnFlickStart;
    public event Action? OnFlickComplete;
    public event Action<GeneralTurretData>? OnReloadStart;
    public event Action? OnReloadComplete;
    /// <summary>
    /// A share, while OnUpdateProgressText carries per cent: 6 of 24 units arrive as 0.25 and as
    /// 25.
    /// </summary>
    public event Action<float>? OnUpdateProgressBar;
    public event Action<float>? OnUpdateProgressText;
    public event Action? OnSmoothlyProgressUpdate;

    public void CallShowEvent() => OnShow?.Invoke();

    public void CallHideEvent(Action? onComplete) => OnHide?.Invoke(onComplete);

    public void CallFlickStartEvent() => OnFlickStart?.Invoke();

    public void CallFlickCompleteEvent() => OnFlickComplete?.Invoke();

    public void CallReloadStartEvent(GeneralTurretData data) => OnReloadStart?.Invoke(data);

    public void CallReloadCompleteEvent() => OnReloadComplete?.Invoke();

    public void CallUpdateProgressBarEvent(float value) => OnUpdateProgressBar?.Invoke(value);

    public void CallUpdateProgressTextEvent(float value) => OnUpdateProgressText?.Invoke(value);

    public void CallSmoothlyProgressUpdateEvent() => OnSmoothlyProgressUpdate?.Invoke();
}
