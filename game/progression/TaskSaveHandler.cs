namespace Game;

/// <summary>Remembers how far the player has come in the list of tasks.</summary>
public class TaskSaveHandler
{
    private static ISaveLoadSystem _saveLoadSystem = NoSaveStore.Instance;

    public static event Action? OnInitialized;

    public static event Action? OnTaskIndexUpdate;

    /// <summary>The tasks of the present place have begun.</summary>
    public static bool IsInitialized { get; private set; }

    /// <summary>The number of the present task, counted over all places from 1.</summary>
    public static int AnalyticsTaskIndex => _saveLoadSystem.Data.Task.SceneTransitionTaskIndex + _saveLoadSystem.Data.Task.TaskIndex + 1;

    public static void Init(ISaveLoadSystem loadSystem)
    {
        _saveLoadSystem = loadSystem;
        IsInitialized = true;
        OnInitialized?.Invoke();
    }

    public static void SaveTaskIndex(int index)
    {
        _saveLoadSystem.Data.Task.TaskIndex = index;
        OnTaskIndexUpdate?.Invoke();
        _saveLoadSystem.Save();
    }

    internal static void Reset() =>
        (_saveLoadSystem, IsInitialized, OnInitialized, OnTaskIndexUpdate) = (NoSaveStore.Instance, false, null, null);
}
