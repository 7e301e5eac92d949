namespace Game.Core;

/// <summary>Opens the scenes of the catalogue, and raises events for the fader and the quality controller meanwhile.</summary>
public sealed class SceneLoader : Component
{
    [Authored] private readonly AllSceneData _allSceneData = null!;

    /// <summary>Says, too, whether the scene may take over as soon as it is ready.</summary>
    public event Action<SceneData, bool>? OnSceneStartLoading;

    public event Action<SceneData>? OnSceneLoaded;

    public event Action<SceneData>? OnSceneStartUnloading;

    public event Action<SceneData>? OnSceneUnloaded;

    public event Action<SceneData>? OnSceneActivated;

    public bool HasScene(string sceneID) => _allSceneData.HasScene(sceneID);

    public SceneData GetSceneByName(string sceneName) => _allSceneData.GetSceneByName(sceneName);

    public SceneData GetSceneByID(string sceneID) => _allSceneData.GetSceneByID(sceneID);

    /// <summary>Changes the scene after this frame. Both events are raised at once: the caller runs on in the old scene.</summary>
    public void LoadScene(SceneData scene, bool isAdditive = false)
    {
        OnSceneStartLoading?.Invoke(scene, true);
        World.Scenes.Load(scene.SceneName, isAdditive);
        OnSceneLoaded?.Invoke(scene);
    }

    public void UnloadScene(SceneData scene)
    {
        OnSceneStartUnloading?.Invoke(scene);
        World.Scenes.Unload(scene.SceneName);
        OnSceneUnloaded?.Invoke(scene);
    }

    /// <summary>Loads a scene while the present one plays on. Let it take over with <see cref="LoadSceneOperation.AllowSceneActivation"/>.</summary>
    public LoadSceneOperation LoadSceneAsync(SceneData scene, bool allowSceneActivation, bool isAdditive = false, Action? onLoaded = null)
    {
        OnSceneStartLoading?.Invoke(scene, allowSceneActivation);
        var load = World.Scenes.LoadSlowly(scene.SceneName, isAdditive, allowSceneActivation);
        var operation = new LoadSceneOperation(World.Scenes, scene, load);

        operation.OnLoaded += () =>
        {
            onLoaded?.Invoke();
            OnSceneLoaded?.Invoke(scene);
        };

        operation.OnActivated += Operation_OnActivated;
        operation.AllowSceneActivation = allowSceneActivation;
        return operation;
    }

    public UnloadSceneOperation UnloadSceneAsync(SceneData scene, Action? onUnloaded = null)
    {
        OnSceneStartUnloading?.Invoke(scene);
        World.Scenes.Unload(scene.SceneName);
        var operation = new UnloadSceneOperation(World.Scenes, scene);

        operation.OnUnloaded += () =>
        {
            onUnloaded?.Invoke();
            OnSceneUnloaded?.Invoke(scene);
        };

        return operation;
    }

    private void Operation_OnActivated(LoadSceneOperation operation, SceneData data)
    {
        operation.OnActivated -= Operation_OnActivated;
        OnSceneActivated?.Invoke(data);
    }
}
