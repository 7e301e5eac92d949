/*
 * Prepares the save and everything that reads it, then opens the first scene. OnCreate does the
 * preparing in a fixed order, and OnStart runs the coroutine that waits and loads.
 * GameProgressController decides between the intro and the saved scene.
 */
namespace Game.Core;

/// <summary>Loads the saved game, hands it to the save handlers, and opens the scene that the player is in.</summary>
public sealed class BootSceneLoader : Component
{
    /// <summary>
    /// Saved as Progress.Level. GameProgressController takes BuildList[2] from it if the saved
    /// scene is missing from the catalogue.
    /// </summary>
    private const int FirstGameLevel = 2;

    [Authored] private readonly SceneData _firstCutSceneData = null!;
    [Authored] private readonly SceneData _firstSceneData = null!;

    private ISaveLoadSystem _saveLoadSystem = null!;
    private GameResourcesController _resourcesController = null!;
    private GameProgressController _gameProgressController = null!;
    private SceneLoader _sceneLoader = null!;

    [Inject]
    public void Construct(
        ISaveLoadSystem sls,
        GameResourcesController resourcesController,
        GameProgressController gameProgressController,
        SceneLoader sceneLoader)
    {
        (_saveLoadSystem, _resourcesController) = (sls, resourcesController);
        (_gameProgressController, _sceneLoader) = (gameProgressController, sceneLoader);
    }

    protected override void OnCreate()
    {
        World.Drawing.TargetFrameRate = 60;
        _saveLoadSystem.Initialize();
        TutorialSaveHandler.Init(_saveLoadSystem);

        // Before anything else reads the save, or it would carry old values into the new game.
        if (TutorialSaveHandler.IsWelcomeTutorial)
            BeginAnew();

        // Copies the coins out of the save, so a new game must have been cleaned by now.
        _resourcesController.Initialize();
        // Fills in a missing current scene, which LoadFirstScene relies on.
        _gameProgressController.Initialize();
        SaveHandlers.Initialize(_saveLoadSystem);
        ResourcesSaveHandler.RecoverFlights();
        Localization.Instance.OnServiceCreated();
    }

    protected override void OnStart() => Run(LoadFirstScene());

    private void BeginAnew()
    {
        // Cleaning comes first, so that it can't wipe the level and scene set below.
        _saveLoadSystem.Data.CleanProgress();
        _saveLoadSystem.Data.Progress.Level = FirstGameLevel;
        _saveLoadSystem.Data.Progress.CurrentScene = _firstSceneData.ID;
        _saveLoadSystem.Save();
    }

    private IEnumerator<Wait> LoadFirstScene()
    {
        yield return Wait.Seconds(0.1f);
        yield return Wait.Until(static () => Vantrel.initialized);
        // IsFirstIn is true for an empty scene id or the boot scene. After BeginAnew the id is
        // that of the first level, so that scene opens instead of the intro.
        _sceneLoader.LoadScene(_gameProgressController.IsFirstIn ? _firstCutSceneData : _gameProgressController.GetCurrentScene());
    }
}
