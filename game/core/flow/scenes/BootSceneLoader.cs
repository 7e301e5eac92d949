namespace Game.Core;

/// <summary>Prepares everything that the game needs before its first scene, and opens that scene.</summary>
public sealed class BootSceneLoader : Component
{
    [Authored] private readonly SceneData _firstSceneData = null!;

    [Inject] private readonly SceneLoader _sceneLoader = null!;

    protected override void OnStart() => _sceneLoader.LoadScene(_firstSceneData);
}
