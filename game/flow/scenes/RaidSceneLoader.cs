/*
 * Changes scenes for a raid by handing both directions to the injected SceneLoader, leaving
 * isAdditive at its default of false, so Construct must run before either method.
 */
namespace Game.Core;

/// <summary>Leads into a raid, and home again.</summary>
public sealed class RaidSceneLoader : Component
{
    private SceneLoader _sceneLoader = null!;

    [Inject]
    public void Construct(SceneLoader sceneLoader) => _sceneLoader = sceneLoader;

    public void LoadRaid(RaidData nextRaidData) => _sceneLoader.LoadScene(nextRaidData.raidSceneData);

    public void UnloadRaid(SceneData toScene) => _sceneLoader.LoadScene(toScene);
}
