namespace Game.Core;

/// <summary>Remembers which scene the player is in, and which one he came from.</summary>
public sealed class GameProgressController(World world)
{
    private const string BootScene = "Boot";

    private ISaveLoadSystem _saveLoadSystem = null!;
    private SceneLoader _sceneLoader = null!;

    /// <summary>No scene has been played yet.</summary>
    public bool IsFirstIn => Progress.CurrentScene.Length == 0 || GetCurrentScene().SceneName == BootScene;

    private ProgressData Progress => _saveLoadSystem.Data.Progress;

    [Inject]
    public void Construct(ISaveLoadSystem saveLoadSystem, SceneLoader sceneLoader) =>
        (_saveLoadSystem, _sceneLoader) = (saveLoadSystem, sceneLoader);

    /// <summary>Fills in what a new save lacks: it begins with the scene after the boot.</summary>
    public void Initialize()
    {
        if (Progress.CurrentScene.Length == 0)
            Progress.CurrentScene = _sceneLoader.GetSceneByName(world.Scenes.BuildList[Progress.Level]).ID;

        if (Progress.LastScene.Length == 0)
            Progress.LastScene = Progress.CurrentScene;
    }

    public void SetCurrentScene(SceneData sceneData)
    {
        (Progress.LastScene, Progress.CurrentScene) = (Progress.CurrentScene, sceneData.ID);
        _saveLoadSystem.Save();
    }

    public SceneData GetCurrentScene() => _sceneLoader.GetSceneByID(Progress.CurrentScene);

    public SceneData GetLastScene() => _sceneLoader.GetSceneByID(Progress.LastScene);
}
