using Game.Events;

namespace Game.Entity;

/// <summary>
/// One goal of the player. It runs from <see cref="Start"/> to <see cref="Complete"/>, and reports progress over the bus.
/// It looks at the world only when the card has shown it: then it reports what is done already, and points the way.
/// </summary>
public abstract class BaseTask : Asset
{
    private const float ForcedObserveDelay = 1;

    [Authored] private readonly List<TaskActivationRequest> activationOnStart = [];
    [Authored] private readonly List<TaskActivationRequest> activationOnComplete = [];

    private Listeners? _listeners;
    private int _reportedBeforeCheck;

    /// <summary>The player has come closer to the goal, although the progress is the same: part of a price, for example.</summary>
    public event Action? OnSubTasksProgressed;

    /// <summary>The task has been shown, and has checked the world.</summary>
    public event Action? OnTaskReady;

    /// <summary>A press on the card shows the target.</summary>
    [Authored]
    public bool IsTaskObservable { get; private set; } = true;

    /// <summary>Arrows on the ground lead to the target.</summary>
    [Authored]
    public bool IsTaskForcedWayPointed { get; protected set; } = true;

    /// <summary>The camera shows the target by itself, a second after the start.</summary>
    [Authored]
    public bool IsTaskForcedObserved { get; private set; }

    /// <summary>An arrow floats over the target.</summary>
    [Authored]
    public bool IsTaskArrowed { get; private set; }

    /// <summary>The target. None for a task without a place.</summary>
    [Authored]
    public TaskID? TaskID { get; private set; }

    [Authored, NotBelow0]
    public int TaskProgressTarget { get; protected set; } = 1;

    [Authored]
    public TaskInfo TaskInfo { get; protected set; }

    /// <summary>The reporter that the task can't be done without: its class and id. Null if the task hears of its progress anyway.</summary>
    public virtual (Type Class, TaskID? ID)? Sender => null;

    public bool IsRunning => _listeners is not null;

    /// <summary>The world can't tell how far the task had come, so it goes on from the saved progress after a wave or a restart.</summary>
    public virtual bool IsProgressRestored => false;

    /// <summary>The id of the target, for kinds that are about their target and can't do without one.</summary>
    protected TaskID Subject => TaskID ?? throw new InvalidOperationException($"{this} needs a \"taskID\".");

    /// <summary>The task has been shown since it started.</summary>
    protected bool IsShown { get; private set; }

    /// <summary>Runs each time before <see cref="TaskInfo"/> is sent to the card.</summary>
    public virtual void OnTaskInitialize() { }

    public virtual void Start()
    {
        EarlyStart();
        (IsShown, _reportedBeforeCheck) = (false, 0);
        Apply(activationOnStart);

        if (IsTaskForcedObserved)
            GameStatics.World.Tweens.Call(ForcedObserveDelay, () => EventHolder<TaskEvents.Observe.OnTaskObserve>.CallEvent(new()));

        if (IsTaskArrowed && TaskID is not null)
            EventHolder<TaskEvents.OnTutorialArrow>.CallEvent(new(TaskID));

        _listeners = new Listeners()
            .On<TaskEvents.WayPoint.OnLoopActivated>(_ => OnLoopActivated())
            .On<TaskEvents.OnTaskShowingComplete>(_ => OnTaskShowingComplete());

        Listen(_listeners);
        _listeners.Add();
    }

    /// <summary>Ends the task: when it is done, but also when a wave interrupts it and when its scene is left.</summary>
    public virtual void Complete()
    {
        LeaveTarget();
        _listeners?.Remove();
        (_listeners, OnSubTasksProgressed, OnTaskReady) = (null, null, null);
    }

    public void ObserveTaskTarget()
    {
        if (IsTaskObservable && IsObserveCondition() && TaskID is not null)
            EventHolder<TaskEvents.Observe.OnCameraTargetRequest>.CallEvent(new(TaskID));
    }

    public void HighlightTaskTarget()
    {
        if (IsTaskObservable && TaskID is not null)
            EventHolder<TaskEvents.Observe.OnTaskTargetHighlight>.CallEvent(new(TaskID));
    }

    protected virtual void EarlyStart() { }

    /// <summary>Adds what the task hears while it runs.</summary>
    protected virtual void Listen(Listeners listeners) { }

    /// <summary>The first step of a showing: tell the card what the task needs.</summary>
    protected virtual void OnTaskShowed() { }

    /// <summary>The second step: ask the world, and report with <see cref="AddFound(int)"/>.</summary>
    protected virtual void OnTaskChecked() { }

    /// <summary>The third step, unless the check has completed the task.</summary>
    protected virtual void OnTaskAfterChecked() { }

    /// <summary>False keeps the camera from the target, for a task that shows something else instead.</summary>
    protected virtual bool IsObserveCondition() => true;

    /// <summary>The way pointer is back after a cutscene or dialogue.</summary>
    protected virtual void OnLoopActivated() => PointWayIfForced();

    protected void CallSubTasksProgressedEvent() => OnSubTasksProgressed?.Invoke();

    /// <summary>Reports progress. If that completes the task, the next one is running when this call returns.</summary>
    protected void AddProgress(int amount)
    {
        if (!IsRunning)
            return;

        if (!IsShown)
            _reportedBeforeCheck += amount;

        EventHolder<TaskEvents.Progression.OnAddProgression>.CallEvent(new(amount));
    }

    /// <summary>Reports what a check has found in the world, less what was reported while the card was still sliding.</summary>
    protected void AddFound(int amount)
    {
        var unreported = amount - _reportedBeforeCheck;
        _reportedBeforeCheck = 0;

        if (unreported != 0)
            AddProgress(unreported);
    }

    protected void AddFound(bool isDone) => AddFound(isDone ? 1 : 0);

    /// <summary>How many objects with this id are still to be dealt with.</summary>
    protected static int CountRemaining(TaskID id)
    {
        var count = new TaskEvents.Progression.ProgressCheckCallback();
        EventHolder<TaskEvents.Progression.OnProgressCheck>.CallEvent(new(id, count));
        return count.ProgressValue;
    }

    protected void PointWay()
    {
        if (TaskID is not null)
            EventHolder<TaskEvents.WayPoint.OnLoopTargetRequest>.CallEvent(new(TaskID));
    }

    protected void PointWayIfForced()
    {
        if (IsRunning && IsTaskForcedWayPointed)
            PointWay();
    }

    protected static void StopWay() => EventHolder<TaskEvents.WayPoint.OnStopLoop>.CallEvent(new());

    /// <summary>Switches the objects that are to be switched at the end, and takes the arrows away.</summary>
    protected void LeaveTarget()
    {
        Apply(activationOnComplete);
        StopWay();
    }

    private static void Apply(List<TaskActivationRequest> requests)
    {
        foreach (var request in requests)
            EventHolder<TaskEvents.OnTaskActivationRequest>.CallEvent(new(request));
    }

    private void OnTaskShowingComplete()
    {
        IsShown = true;
        PointWayIfForced();
        OnTaskShowed();
        OnTaskChecked();

        if (!IsRunning)
            return;

        OnTaskAfterChecked();
        OnTaskReady?.Invoke();
    }
}

/// <summary>Switches the objects of all <see cref="TaskActivator"/>s with this id. Content files write ["gate", true].</summary>
public readonly record struct TaskActivationRequest(TaskID ID, bool IsActivate);

/// <summary>A task that shows prices, which perks lower.</summary>
public interface IPerkDependTask
{
    void Initialize(IPerkBonusProvider perkBonusProvider);
}

/// <summary>A task that the list passes over while it is not available.</summary>
public interface ISkippableTask
{
    bool IsAvailable();
}
