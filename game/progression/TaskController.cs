namespace Game.Core;

/// <summary>The list of things to do in a level.</summary>
public sealed class TaskController : Component
{
    [Inject] private readonly ISaveLoadSystem _saveLoadSystem = null!;

    /// <summary>Starts the present task; once the level has begun.</summary>
    public void Initialize() => TaskSaveHandler.Init(_saveLoadSystem);

    /// <summary>Puts the task back that the wave has interrupted.</summary>
    public void DefenceTaskFailed() { }
}
