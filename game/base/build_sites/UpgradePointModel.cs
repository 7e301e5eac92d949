namespace Game.Entity;

/// <summary>
/// A build site: its price, its chosen kind, and the events by which its views follow it from paying to the last upgrade. The
/// phase itself lives in the saved record alone.
/// </summary>
public sealed partial class UpgradePointModel : BaseModel
{
    public delegate int Time();

    public delegate Timer? TimerHandler();

    /// <summary>The choice screen shows a kind.</summary>
    public event Action<BaseTurretData>? OnBuildPreview;
    public event Action? OnPreviewTurretSet;

    /// <summary>The player has chosen a kind.</summary>
    public event Action<BaseTurretData>? OnBuildGet;

    /// <summary>The choice is saved, and building begins. The bus event of this name comes later, at the claim.</summary>
    public event Action? OnTurretBuilded;

    /// <summary>The finished build is claimed.</summary>
    public event Action? OnReplace;

    /// <summary>The player has earned a skip.</summary>
    public event Action? OnTimerSkip;
    public event Time? OnLeftedTimeRequest;
    public event TimerHandler? OnTimerRequest;

    [Authored]
    public TurretBuildData Data { get; set; } = null!;

    /// <summary>Nothing until a kind is chosen.</summary>
    public BaseTurretData? TurretData { get; private set; }

    /// <summary>The first turret of this site was claimed.</summary>
    public bool IsBuilded { get; private set; }

    /// <summary>Nothing until the player has first stopped in the pay zone.</summary>
    public TurretSaveUnit? Record => TurretSaveHandler.TryGetData(Data.ID, out var record) ? record : null;

    public TurretProgressType? Phase => Record?.ProgressType;

    public bool IsTimerRunning => Phase is TurretProgressType.Build or TurretProgressType.Upgrade;

    public void CallBuildPreviewEvent(BaseTurretData data) => OnBuildPreview?.Invoke(data);

    public void CallPreviewTurretSetEvent() => OnPreviewTurretSet?.Invoke();

    public void CallGetBuildEvent(BaseTurretData data)
    {
        TurretData = data;
        OnBuildGet?.Invoke(data);
    }

    public void CallTurretBuildedEvent() => OnTurretBuilded?.Invoke();

    public void CallReplaceEvent()
    {
        IsBuilded = true;
        OnReplace?.Invoke();
    }

    public void CallTimerSkipEvent() => OnTimerSkip?.Invoke();

    /// <summary>Whole seconds; 0 without a timer.</summary>
    public int CallLeftedTimeRequest() => OnLeftedTimeRequest?.Invoke() ?? 0;

    public Timer? CallTimerRequest() => OnTimerRequest?.Invoke();
}
