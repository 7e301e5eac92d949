/*
 * Wraps a background load and tells two moments apart: OnActivated when the scene is permitted to
 * take over, and OnLoaded when it has arrived. The arrival is recognised by the scene's name among
 * all that Scenes reports.
 */
namespace Game.Core;

/// <summary>A scene that loads in the background and may wait for permission to take over.</summary>
public sealed class LoadSceneOperation
{
    private readonly Scenes _scenes;
    private readonly SceneLoad _loadOperation;
    private readonly SceneData _loadSceneData;

    public LoadSceneOperation(Scenes scenes, SceneData sceneToLoad, SceneLoad loadOperation)
    {
        (_scenes, _loadSceneData, _loadOperation) = (scenes, sceneToLoad, loadOperation);
        _scenes.Loaded += OnSceneLoaded;
    }

    public event Action? OnLoaded;

    public event Action<LoadSceneOperation, SceneData>? OnActivated;

    /// <summary>
    /// Null until the scene has arrived; set before OnLoaded, so its handlers can read it.
    /// </summary>
    public Scene? LoadedScene { get; private set; }

    public bool IsDone => _loadOperation.IsDone;

    public float Progress => _loadOperation.Progress;

    /// <summary>While it is off, the scene before plays on.</summary>
    public bool AllowSceneActivation
    {
        get => _loadOperation.MayFinish;
        set
        {
            _loadOperation.MayFinish = value;

            // Raised each time true is set, even if it was true before.
            if (value)
                OnActivated?.Invoke(this, _loadSceneData);
        }
    }

    private void OnSceneLoaded(Scene scene)
    {
        // Other scenes may load in the meantime; they are skipped and the subscription stays.
        if (scene.Name != _loadSceneData.SceneName)
            return;

        // After the first match the operation stops listening, so loading the same scene again
        // later doesn't raise OnLoaded here.
        _scenes.Loaded -= OnSceneLoaded;
        LoadedScene = scene;
        OnLoaded?.Invoke();
    }
}
