/*
 * Watches for the end of one scene's unloading, matched by name among the scenes that Unloaded
 * reports, and then sets IsDone before it raises OnUnloaded.
 */
namespace Game.Core;

public sealed class UnloadSceneOperation
{
    private readonly Scenes _scenes;
    private readonly SceneData _unloadSceneData;

    public UnloadSceneOperation(Scenes scenes, SceneData sceneToUnload)
    {
        (_scenes, _unloadSceneData) = (scenes, sceneToUnload);
        _scenes.Unloaded += OnSceneUnloaded;
    }

    public event Action? OnUnloaded;

    public bool IsDone { get; private set; }

    private void OnSceneUnloaded(Scene scene)
    {
        if (scene.Name != _unloadSceneData.SceneName)
            return;

        // Letting go first means a later unload of the same name can't raise OnUnloaded again.
        _scenes.Unloaded -= OnSceneUnloaded;
        IsDone = true;
        OnUnloaded?.Invoke();
    }
}
