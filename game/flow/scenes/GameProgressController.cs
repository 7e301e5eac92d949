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

    /// <summary>Fills in what a new save lacks, or one whose scene is no longer part of the game. It begins after the boot.</summary>
    public void Initialize()
    {
        if (!_sceneLoader.HasScene(Progress.CurrentScene))
            Progress.CurrentScene = _sceneLoader.GetSceneByName(world.Scenes.BuildList[Progress.Level]).ID;

        if (!_sceneLoader.HasScene(Progress.LastScene))
            Progress.LastScene = Progress.CurrentScene;
    }

    public void SetCurrentScene(SceneData sceneData)
    {
        (Progress.LastScene, Progress.CurrentScene) = (Progress.CurrentScene, sceneData.ID);
        _saveLoadSystem.Save();
    }

    /// <summary>Saves the way to a scene and back to the open one, even if a developer has begun in that against the saved game.</summary>
    public void SetOutFor(SceneData sceneData)
    {
        Progress.CurrentScene = _sceneLoader.GetSceneByName(world.Objects.Current.Name).ID;
        SetCurrentScene(sceneData);
    }

    /// <summary>Makes the last scene the current one again. It is written with the next save, together with what the player brings back.</summary>
    public void ReturnToLastScene() => (Progress.LastScene, Progress.CurrentScene) = (Progress.CurrentScene, Progress.LastScene);

    public SceneData GetCurrentScene() => _sceneLoader.GetSceneByID(Progress.CurrentScene);

    public SceneData GetLastScene() => _sceneLoader.GetSceneByID(Progress.LastScene);
}
