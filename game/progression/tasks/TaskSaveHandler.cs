namespace Game;

/// <summary>Saves the player's place in the list of tasks, and the progress of the task at that place.</summary>
public class TaskSaveHandler
{
    private static ISaveLoadSystem _saveLoadSystem = NoSaveStore.Instance;

    public static event Action? OnInitialized;

    /// <summary>An index has been set, and is about to be saved.</summary>
    public static event Action? OnTaskIndexUpdate;

    /// <summary>The tasks of the present scene have begun.</summary>
    public static bool IsInitialized { get; private set; }

    /// <summary>The number of the present task, counted over all scenes from 1.</summary>
    public static int AnalyticsTaskIndex => Saved.SceneTransitionTaskIndex + Saved.TaskIndex + 1;

    public virtual int TaskIndex
    {
        get => Saved.TaskIndex;
        protected set => Saved.TaskIndex = value;
    }

    public virtual int TaskProgress
    {
        get => Saved.TaskProgress;
        protected set => Saved.TaskProgress = value;
    }

    protected static TaskSaveData Saved => _saveLoadSystem.Data.Task;

    public static void Init(ISaveLoadSystem loadSystem)
    {
        _saveLoadSystem = loadSystem;
        IsInitialized = true;
        OnInitialized?.Invoke();
    }

    public void SaveProgress(int progressValue)
    {
        TaskProgress = progressValue;
        _saveLoadSystem.Save();
    }

    public void SaveTaskIndex(int index)
    {
        TaskIndex = index;
        OnTaskIndexUpdate?.Invoke();
        _saveLoadSystem.Save();
    }

    public virtual void ClearProgress()
    {
        (TaskIndex, Saved.SceneTransitionTaskIndex) = (0, 0);
        SaveProgress(0);
    }

    internal static void Reset() =>
        (_saveLoadSystem, IsInitialized, OnInitialized, OnTaskIndexUpdate) = (NoSaveStore.Instance, false, null, null);
}
