namespace Game.UI;

public sealed class FixPanelModel : BaseModel
{
    public event Action? OnAppear;

    /// <summary>Carries the callback for the end of the fade.</summary>
    public event Action<Action>? OnDisappear;
    public event Action<LocalizationTextSetter>? OnHeadlineSet;

    /// <summary>Carries the point of the world that the panel stands over.</summary>
    public event Action<Vector3>? OnUpdatePosition;
    public event Action<IReadOnlyList<RepairableProgression>>? OnProgressionUpdate;
    public event Action<RepairableProgression>? OnSingleProgressionUpdate;

    /// <summary>The last payment has just arrived.</summary>
    public event Action? OnProgressionComplete;

    /// <summary>The panel shows a price that was paid before.</summary>
    public event Action? OnAppyEnable;
    public event Action? OnAppyDisable;

    public void CallAppearEvent() => OnAppear?.Invoke();

    public void CallDisappearEvent(Action onComplete) => OnDisappear?.Invoke(onComplete);

    public void CallHeadlineSetEvent(LocalizationTextSetter headline) => OnHeadlineSet?.Invoke(headline);

    public void CallUpdatePositionEvent(Vector3 worldPosition) => OnUpdatePosition?.Invoke(worldPosition);

    public void CallProgressionUpdateEvent(IReadOnlyList<RepairableProgression> progressions) => OnProgressionUpdate?.Invoke(progressions);

    public void CallSingleProgressionUpdateEvent(RepairableProgression progression) => OnSingleProgressionUpdate?.Invoke(progression);

    public void CallProgressionCompleteEvent() => OnProgressionComplete?.Invoke();

    public void CallApplyEnableEvent() => OnAppyEnable?.Invoke();

    public void CallAppyDisableEvent() => OnAppyDisable?.Invoke();
}
