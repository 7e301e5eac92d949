namespace Game.Entity;

/// <summary>The ring at a turret's foot that shows its ammunition in per cent, or the seconds left of a reload.</summary>
public sealed class ReloadVisualizerController : BaseController<ReloadVisualizerModel, ReloadVisualizerView>
{
    public void Show() => model.CallShowEvent();

    public void Hide(Action? onComplete) => model.CallHideEvent(onComplete);

    public void StartFlick() => model.CallFlickStartEvent();

    public void CompleteFlick() => model.CallFlickCompleteEvent();

    public void StartReload(GeneralTurretData data) => model.CallReloadStartEvent(data);

    public void CompleteReload() => model.CallReloadCompleteEvent();

    /// <param name="value">From 0 to 1.</param>
    public void UpdateProgressBar(float value) => model.CallUpdateProgressBarEvent(value);

    /// <param name="value">Per cent.</param>
    public void UpdateProgressText(float value) => model.CallUpdateProgressTextEvent(value);

    /// <summary>Stops a running countdown, because an animated change of the count follows.</summary>
    public void UpdateReloadStatusSmoothly() => model.CallSmoothlyProgressUpdateEvent();
}

public abstract class ReloadVisualizerView : Initiable<ReloadVisualizerModel>;
