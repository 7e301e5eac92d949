namespace Game;

public class TaskSaveHandler
{
    private static ISaveLoadSystem _saveLoadSystem = NoSaveStore.Instance;

    /// <summary>The number of the present task, counted over all places from 1.</summary>
    public static int AnalyticsTaskIndex => _saveLoadSystem.Data.Task.SceneTransitionTaskIndex + _saveLoadSystem.Data.Task.TaskIndex + 1;

    public static void Init(ISaveLoadSystem loadSystem) => _saveLoadSystem = loadSystem;
}
