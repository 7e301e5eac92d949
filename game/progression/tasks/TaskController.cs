using Game.Events;

namespace Game.Core;

/// <summary>
/// Leads through the scene's list of tasks: saves progress, starts the next task when one is complete, and lets the
/// defend task interrupt the list during a wave. The last task of the list repeats for ever.
/// </summary>
public sealed class TaskController : Component
{
    /// <summary>Seconds that the scene's objects get to restore their saved state before a task checks them.</summary>
    private const float ShowingDelay = 0.1f;

    /// <summary>
    /// Frames that the objects get at least. On a slow computer, the first frame alone lasts as long as the delay above.
    /// </summary>
    private const int ShowingFrames = 3;

    [Authored] private readonly TaskContainer _taskContainer = null!;
    [Authored] private readonly bool isRaid;

    [Inject] private readonly RaidProgressHandler raidProgressHandler = null!;

    private readonly TaskProgressHandler _taskProgressHandler = new();
    private ISaveLoadSystem _saveLoadSystem = null!;
    private IPerkBonusProvider _perkBonusProvider = null!;
    private TaskSaveHandler _taskSaveHandler = null!;
    private Listeners _listeners = null!;
    private Routine? _taskNotification;
    private Routine? _lateShowing;
    private int? _listedIndex;
    private bool _isObservingInProcess;
    private bool _isMainTaskProgression = true;

    public event Action? OnInitialized;

    /// <summary>
    /// Raised just before another listed task starts, so that its place is open when the task talks to it, and once more
    /// when that task has been shown.
    /// </summary>
    public event Action? OnTaskIndexUpdate;

    public bool IsInitialized { get; private set; }

    public IReadOnlyList<BaseTask> Tasks => _taskContainer.Tasks;

    /// <summary>The place in the list, also during a wave. Before the level has started, the saved place.</summary>
    public int CurrentTaskIndex => _listedIndex ?? (isRaid ? _saveLoadSystem.Data.Task.RaidTaskIndex : _saveLoadSystem.Data.Task.TaskIndex);

    /// <summary>The task on the card: a listed one, or the defend task.</summary>
    public BaseTask? CurrentTask => _taskProgressHandler.CurrentTask;

    [Inject]
    public void Construct(ISaveLoadSystem saveLoadSystem, ICharacterLevelSystem characterLevelSystem) =>
        (_saveLoadSystem, _perkBonusProvider) = (saveLoadSystem, characterLevelSystem.PerkBonusProvider);

    public int GetTaskIndex(BaseTask task) => _taskContainer.GetTaskIndex(task);

    /// <summary>Starts the saved task. Call it once, when the level starts.</summary>
    public void Initialize()
    {
        _taskSaveHandler = isRaid ? new RaidTaskSaveHandler() : new TaskSaveHandler();
        TaskSaveHandler.Init(_saveLoadSystem);
        Subscribe();
        var index = _taskSaveHandler.TaskIndex;

        if (GetListedTask(ref index) is { } task)
        {
            // The saved task was skipped. Its successor's progress, and the task after that, count from the saved place.
            if (index != _taskSaveHandler.TaskIndex)
            {
                _taskSaveHandler.SaveProgress(0);
                _taskSaveHandler.SaveTaskIndex(index);
            }

            _taskProgressHandler.InitializeTask(task, Prepare(task, index, isResumed: true));
            _lateShowing = Run(LateInitialize());
            ReportStart();
        }

        IsInitialized = true;
        OnInitialized?.Invoke();
    }

    /// <summary>Puts back the task that a lost wave has interrupted.</summary>
    public void DefenceTaskFailed()
    {
        _isMainTaskProgression = true;

        if (GetTask(CurrentTaskIndex) is not { } task)
            return;

        _taskProgressHandler.InitializeTask(task, Prepare(task, CurrentTaskIndex, isResumed: true));

        // The card plays no replacement here, and a task checks the world only when it is shown.
        _lateShowing = Run(LateInitialize());
    }

    protected override void OnCreate()
    {
        _taskProgressHandler.OnTaskInitialized += (info, progression) => EventHolder<TaskEvents.Progression.OnInit>.CallEvent(new(info, progression));
        _taskProgressHandler.OnProgressUpdate += OnProgressUpdate;
        _taskProgressHandler.OnTaskCompleted += OnTaskCompleted;
        _taskProgressHandler.OnSubTaskProgress += RestartNotification;
        _taskProgressHandler.OnTaskReady += () => OnTaskIndexUpdate?.Invoke();

        _listeners = new Listeners()
            .On<TaskEvents.Progression.OnAddProgression>(OnAddProgression)
            .On<TaskEvents.Progression.OnCompleteImmediately>(OnCompleteImmediately)
            .On<TaskEvents.Progression.OnReInit>(_ => _taskProgressHandler.ReInitializeTask())
            .On<TaskEvents.Progression.OnDefenceTaskInit>(OnDefenceTaskInit)
            .On<TaskEvents.Observe.OnTaskObserve>(OnTaskObserve)
            .On<TaskEvents.Observe.OnTaskObserveStart>(_ => _isObservingInProcess = true)
            .On<CameraEvents.OnTaskTargetObserving>(OnTaskTargetObserving)
            .On<TaskEvents.Observe.OnTaskObserveComplete>(_ => _isObservingInProcess = false);
    }

    protected override void OnDestroy()
    {
        if (!IsInitialized)
            return;

        _taskProgressHandler.Clear();
        _listeners.Remove();
        raidProgressHandler.OnRaidUnloadStart -= EndRaid;
    }

    private void Subscribe()
    {
        _listeners.Add();

        if (isRaid)
            raidProgressHandler.OnRaidUnloadStart += EndRaid;
    }

    /// <summary>The next raid begins with the first task, even if loot in the air would still complete the present one.</summary>
    private void EndRaid()
    {
        _taskProgressHandler.Clear();
        _taskSaveHandler.ClearProgress();
    }

    private BaseTask? GetTask(int index)
    {
        var task = _taskContainer.GetTaskAt(index);

        if (task is null)
            World.Log.Error("Task initializing error!");

        return task;
    }

    /// <summary>The first available task from an index on. If there is none, the last task of the list.</summary>
    private BaseTask? GetListedTask(ref int index)
    {
        for (; _taskContainer.GetTaskAt(index) is ISkippableTask skippable && !skippable.IsAvailable(); index++)
        {
            if (_taskContainer.IsTaskExistAt(index + 1))
                continue;

            World.Log.Error("Task initializing error!");
            break;
        }

        return GetTask(index);
    }

    /// <summary>Makes a listed task ready to start, and returns the progress that it starts with.</summary>
    /// <param name="isResumed">The saved task was left unfinished, by quitting or for a wave.</param>
    private int Prepare(BaseTask task, int index, bool isResumed)
    {
        _listedIndex = index;
        (task as IPerkDependTask)?.Initialize(_perkBonusProvider);
        OnTaskIndexUpdate?.Invoke();
        return isResumed && task.IsProgressRestored && index == _taskSaveHandler.TaskIndex ? _taskSaveHandler.TaskProgress : 0;
    }

    private void OnAddProgression(TaskEvents.Progression.OnAddProgression e)
    {
        _saveLoadSystem.InOneWrite(() => _taskProgressHandler.AddProgress(e.ToAdd));
        RestartNotification();
    }

    private void OnCompleteImmediately(TaskEvents.Progression.OnCompleteImmediately e)
    {
        _saveLoadSystem.InOneWrite(_taskProgressHandler.CompleteTask);
        RestartNotification();
    }

    private void OnProgressUpdate(TaskProgression progression)
    {
        if (_isMainTaskProgression)
            _taskSaveHandler.SaveProgress(progression.CurrentProgress);

        EventHolder<TaskEvents.Progression.OnUpdate>.CallEvent(new(progression));
    }

    private void OnTaskCompleted()
    {
        // The card shows the next task, and a second showing would count its progress twice.
        Stop(_lateShowing);
        EventHolder<TaskEvents.Progression.OnComplete>.CallEvent(new());

        if (!isRaid)
            HobrineHandler.CompleteTaskEvent(TaskSaveHandler.AnalyticsTaskIndex);

        var next = _taskSaveHandler.TaskIndex + (_isMainTaskProgression ? 1 : 0);

        if (_taskContainer.IsTaskExistAt(next))
            InitNextTask(next);
        else
            LoopCurrentTask();

        if (_isMainTaskProgression)
            _taskSaveHandler.SaveProgress(0);

        _isMainTaskProgression = true;
    }

    private void InitNextTask(int index)
    {
        if (GetListedTask(ref index) is not { } task)
            return;

        _taskProgressHandler.NextTask(task, Prepare(task, index, isResumed: !_isMainTaskProgression));
        _taskSaveHandler.SaveTaskIndex(index);
        ReportStart();
    }

    private void LoopCurrentTask()
    {
        if (GetTask(_taskSaveHandler.TaskIndex) is not { } task)
            return;

        _taskProgressHandler.NextTask(task, Prepare(task, _taskSaveHandler.TaskIndex, isResumed: false));
        ReportStart();
    }

    private void ReportStart()
    {
        if (!isRaid)
            HobrineHandler.StartTaskEvent(TaskSaveHandler.AnalyticsTaskIndex);

        RestartNotification();
    }

    private void OnDefenceTaskInit(TaskEvents.Progression.OnDefenceTaskInit e)
    {
        _taskContainer.DefendTask.SetTaskTarget(e.Target);
        _taskProgressHandler.InitializeDefenceTask(_taskContainer.DefendTask);
        _isMainTaskProgression = false;
        EventHolder<TaskEvents.Progression.OnRenew>.CallEvent(new());
        Stop(_taskNotification);
    }

    private void OnTaskObserve(TaskEvents.Observe.OnTaskObserve e)
    {
        if (!_isObservingInProcess)
            _taskProgressHandler.ObserveTaskTarget();
    }

    private void OnTaskTargetObserving(CameraEvents.OnTaskTargetObserving e)
    {
        if (_isObservingInProcess)
            _taskProgressHandler.HighlightTaskTarget();
    }

    private void RestartNotification()
    {
        Stop(_taskNotification);

        if (_taskSaveHandler.TaskIndex + 1 >= GameConfig.Instance.Task.Notify.StartFromTask)
            _taskNotification = Run(TaskNotification());
    }

    /// <summary>Reminds of the card, as long as a press on it would show something.</summary>
    private IEnumerator<Wait> TaskNotification()
    {
        while (true)
        {
            yield return Wait.Seconds(GameConfig.Instance.Task.Notify.NotifyEverySeconds);

            if (CurrentTask is { IsTaskObservable: true })
                EventHolder<TaskEvents.OnTaskPressNotify>.CallEvent(new());
        }
    }

    private IEnumerator<Wait> LateInitialize()
    {
        var restored = World.Time.Frame + ShowingFrames;
        yield return Wait.Seconds(ShowingDelay);

        while (World.Time.Frame < restored)
            yield return Wait.NextFrame;

        EventHolder<TaskEvents.OnTaskShowingComplete>.CallEvent(new());
    }
}
