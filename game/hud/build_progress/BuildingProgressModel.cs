namespace Game.UI;

/// <summary>The site and the timer that a progress panel follows, and the events of its views.</summary>
public sealed class BuildingProgressModel : BaseModel
{
    public event Action? OnInit;
    public event Action<Vector3>? OnPositionSet;
    public event Action<string>? OnUpdateTimer;

    /// <summary>Seconds of the whole wait.</summary>
    public event Action<float>? OnBarProgressionTimer;

    /// <summary>Seconds of the whole wait, and seconds left.</summary>
    public event Action<float, float>? OnBarProgressionRestoreInit;
    public event Action<Sprite>? OnIconSet;

    /// <summary>The time is up.</summary>
    public event Action? OnComplete;
    public event Action? OnClaimed;
    public event Action? OnActivateSkip;
    public event Action? OnDeactivateSkip;
    public event Action? OnTimerSet;

    /// <summary>In every frame, with the seconds left.</summary>
    public event Action<int>? OnTimerUpdate;

    /// <summary>Nothing for a claim that was loaded from a saved game.</summary>
    public Timer? Timer { get; private set; }

    public TurretBuildData Data { get; private set; } = null!;

    public void SetTimer(Timer timer)
    {
        Timer?.OnUpdate -= PassOnUpdate;
        Timer = timer;
        Timer.OnUpdate += PassOnUpdate;
        OnTimerSet?.Invoke();
    }

    public void CallInitEvent(TurretBuildData data)
    {
        Data = data;
        OnInit?.Invoke();
    }

    public void CallPositionSetEvent(Vector3 worldPosition) => OnPositionSet?.Invoke(worldPosition);

    public void CallUpdateTimerEvent(string text) => OnUpdateTimer?.Invoke(text);

    public void CallBarProgressionTimerEvent(float duration) => OnBarProgressionTimer?.Invoke(duration);

    public void CallBarProgressionRestoreInitEvent(float duration, float leftDuration) => OnBarProgressionRestoreInit?.Invoke(duration, leftDuration);

    public void CallIconSetEvent(Sprite icon) => OnIconSet?.Invoke(icon);

    public void CallCompleteEvent() => OnComplete?.Invoke();

    public void CallClaimedEvent() => OnClaimed?.Invoke();

    public void CallActivateSkipEvent() => OnActivateSkip?.Invoke();

    public void CallDeactivateSkipEvent() => OnDeactivateSkip?.Invoke();

    private void PassOnUpdate(TimeSpan left) => OnTimerUpdate?.Invoke(Timer!.TimeLeft);
}
