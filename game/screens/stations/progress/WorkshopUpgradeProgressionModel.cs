namespace Game.UI;

/// <summary>The panel of a station's running or finished work. Its durations are seconds.</summary>
public sealed class WorkshopUpgradeProgressionModel : BasePanelModel
{
    public event Action<string>? OnUpdateTimer;
    public event Action<float>? OnBarProgressionTimer;
    public event Action<float, float>? OnProgressionTimerRestore;
    public event Action? OnInit;
    public event Action? OnActivateClaim;
    public event Action? OnBlendProgress;
    public event Action? OnBlendComplete;
    public event Action? OnProgressRestore;
    public event Action? OnClaimRestore;
    public event Action? OnActivateSkip;
    public event Action? OnDeactivateSkip;
    public event Action? OnTimerSet;

    /// <summary>Raised in every frame of the countdown, with the whole seconds left.</summary>
    public event Action<int>? OnTimerUpdate;

    /// <summary>The station's running or last countdown; none before the first.</summary>
    public Timer? Timer { get; private set; }

    /// <summary>The level that a workshop makes; none at a crafting station.</summary>
    public BaseUpgradeData? UpgradeData { get; set; }

    public void SetTimer(Timer timer)
    {
        Timer?.OnUpdate -= OnTimerTick;
        Timer = timer;
        timer.OnUpdate += OnTimerTick;
        OnTimerSet?.Invoke();
    }

    public void CallUpdateTimerEvent(string text) => OnUpdateTimer?.Invoke(text);

    public void CallBarProgressionTimerEvent(float duration) => OnBarProgressionTimer?.Invoke(duration);

    public void CallProgressionTimerRestoreEvent(float duration, float leftDuration) => OnProgressionTimerRestore?.Invoke(duration, leftDuration);

    public void CallInitEvent() => OnInit?.Invoke();

    public void CallActivateClaimEvent() => OnActivateClaim?.Invoke();

    public void CallBlendProgressEvent() => OnBlendProgress?.Invoke();

    public void CallBlendCompleteEvent() => OnBlendComplete?.Invoke();

    public void CallProgressRestoreEvent() => OnProgressRestore?.Invoke();

    public void CallClaimRestoreEvent() => OnClaimRestore?.Invoke();

    public void CallActivateSkipEvent() => OnActivateSkip?.Invoke();

    public void CallDeactivateSkipEvent() => OnDeactivateSkip?.Invoke();

    private void OnTimerTick(TimeSpan left) => OnTimerUpdate?.Invoke((int)left.TotalSeconds);
}

public abstract class ToolProgressionView : Initiable<WorkshopUpgradeProgressionModel>;
