namespace Game.Core;

/// <summary>Runs one task at a time and counts its progress. The <see cref="TaskController"/> decides which task that is.</summary>
public sealed class TaskProgressHandler
{
    private BaseTask? _currentTask;
    private TaskProgression _taskProgression;

    public event Action<TaskInfo, TaskProgression>? OnTaskInitialized;
    public event Action<TaskProgression>? OnProgressUpdate;
    public event Action? OnTaskCompleted;
    public event Action? OnSubTaskProgress;
    public event Action? OnTaskReady;

    public BaseTask? CurrentTask => _currentTask;

    /// <summary>Announces a task's contents, then starts it.</summary>
    public void InitializeTask(BaseTask task, int progress)
    {
        Take(task, progress);
        ReInitializeTask();
        Start(task);
    }

    /// <summary>Starts a task without announcing it: the card asks for the contents while it is slid aside.</summary>
    public void NextTask(BaseTask task, int progress)
    {
        Take(task, progress);
        Start(task);
        task.OnTaskReady += () => OnTaskReady?.Invoke();
    }

    public void InitializeDefenceTask(BaseTask task)
    {
        Take(task, progress: 0);
        Start(task);
    }

    /// <summary>Announces the contents of the current task again.</summary>
    public void ReInitializeTask()
    {
        if (_currentTask is null)
            return;

        _currentTask.OnTaskInitialize();
        OnTaskInitialized?.Invoke(_currentTask.TaskInfo, _taskProgression);
    }

    public void AddProgress(int toAdd)
    {
        if (_currentTask is not { IsRunning: true } task)
            return;

        _taskProgression.AddProgress(toAdd);
        OnProgressUpdate?.Invoke(_taskProgression);

        if (!_taskProgression.IsCompleted)
            return;

        task.Complete();
        OnTaskCompleted?.Invoke();
    }

    public void CompleteTask()
    {
        _taskProgression.Complete();
        AddProgress(0);
    }

    /// <summary>Stops the current task, however far it has come.</summary>
    public void Clear()
    {
        if (_currentTask is { IsRunning: true })
            _currentTask.Complete();
    }

    public void ObserveTaskTarget() => _currentTask?.ObserveTaskTarget();

    public void HighlightTaskTarget() => _currentTask?.HighlightTaskTarget();

    private void Take(BaseTask task, int progress)
    {
        Clear();
        _currentTask = task;
        _taskProgression = new TaskProgression(task.TaskProgressTarget);
        _taskProgression.AddProgress(progress);
    }

    private void Start(BaseTask task)
    {
        task.Start();
        task.OnSubTasksProgressed += () => OnSubTaskProgress?.Invoke();
    }
}
