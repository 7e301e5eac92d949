namespace Game.Core;

/// <summary>The catalogue of all scenes that the game itself opens.</summary>
public sealed class AllSceneData : Asset
{
    [Authored] private readonly List<SceneData> _allSceneDatas = [];

    public IReadOnlyList<SceneData> All => _allSceneDatas;

    public bool HasScene(string sceneID) => _allSceneDatas.Exists(scene => scene.ID == sceneID);

    /// <exception cref="InvalidOperationException">The catalogue lacks the scene.</exception>
    public SceneData GetSceneByName(string sceneName) => _allSceneDatas.Find(scene => scene.SceneName == sceneName)
        ?? throw Missing($"called {sceneName}");

    /// <inheritdoc cref="GetSceneByName"/>
    public SceneData GetSceneByID(string sceneID) => _allSceneDatas.Find(scene => scene.ID == sceneID)
        ?? throw Missing($"with the id {sceneID}");

    private InvalidOperationException Missing(string scene) => new($"{this} has no scene {scene}. Add it to the catalogue in content/data.");
}
