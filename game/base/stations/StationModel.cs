namespace Game.Entity;

/// <summary>What workshops and crafting stations have in common: a zone to walk into, panels, and one countdown at a time.</summary>
public abstract class StationModel : BaseModel
{
    public event Action? OnTriggerEnter;
    public event Action? OnTriggerExit;
    public event Action? OnBlockInteractions;
    public event Action? OnUnblockInteractions;
    public event Action? OnShowRequests;
    public event Action? OnHideRequests;
    public event Action? OnShowUI;
    public event Action? OnUpgradeRestore;
    public event Action? OnClaimRestore;
    public event Action? OnStartWork;
    public event Action? OnCompleteWork;

    /// <summary>Starts a countdown of this length.</summary>
    public event Action<TimeSpan>? OnTimerStart;

    /// <summary>Starts a countdown of this length with so many seconds left.</summary>
    public event Action<TimeSpan, int>? OnTimerRestored;

    /// <summary>Raised in every frame of a countdown, with the whole seconds left.</summary>
    public event Action<TimeSpan>? OnTimerUpdate;

    public event Action? OnTimerComplete;

    /// <summary>A skip was granted.</summary>
    public event Action? OnTimerSkip;

    public event Func<Timer?>? OnTimerRequest;
    public event Func<int>? OnLeftedTimeRequest;

    public bool IsCharacterInTrigger { get; private set; }

    public bool IsInteractionBlocked { get; private set; }

    /// <summary>The character stands in the zone and may use the station.</summary>
    public bool IsAttended => IsCharacterInTrigger && !IsInteractionBlocked;

    public void CallTriggerEnterEvent()
    {
        IsCharacterInTrigger = true;
        OnTriggerEnter?.Invoke();
    }

    public void CallTriggerExitEvent()
    {
        IsCharacterInTrigger = false;
        OnTriggerExit?.Invoke();
    }

    public void CallBlockInteractionsEvent()
    {
        IsInteractionBlocked = true;
        OnBlockInteractions?.Invoke();
    }

    public void CallUnblockInteractionsEvent()
    {
        IsInteractionBlocked = false;
        OnUnblockInteractions?.Invoke();
    }

    public void CallShowRequestsEvent() => OnShowRequests?.Invoke();

    public void CallHideRequestsEvent() => OnHideRequests?.Invoke();

    public void CallShowUIEvent() => OnShowUI?.Invoke();

    public void CallUpgradeRestoreEvent() => OnUpgradeRestore?.Invoke();

    public void CallClaimRestoreEvent() => OnClaimRestore?.Invoke();

    public void CallStartWorkEvent() => OnStartWork?.Invoke();

    public void CallCompleteWorkEvent() => OnCompleteWork?.Invoke();

    public void CallTimerStartEvent(TimeSpan duration) => OnTimerStart?.Invoke(duration);

    public void CallTimerRestoredEvent(TimeSpan duration, int leftDuration) => OnTimerRestored?.Invoke(duration, leftDuration);

    public void CallTimerUpdateEvent(TimeSpan left) => OnTimerUpdate?.Invoke(left);

    public void CallTimerCompleteEvent() => OnTimerComplete?.Invoke();

    public void CallTimerSkipEvent() => OnTimerSkip?.Invoke();

    /// <summary>The running or the last countdown; none before the first.</summary>
    public Timer? CallTimerRequest() => OnTimerRequest?.Invoke();

    /// <summary>Whole seconds left; 0 without a countdown.</summary>
    public int CallLeftedTimeRequest() => OnLeftedTimeRequest?.Invoke() ?? 0;
}

/// <summary>A view that serves any kind of station.</summary>
public abstract class StationView : Initiable<StationModel>;
