/*
 * Starts loading the first level in the background and holds it back until the intro handler
 * reports its end. Only then is the level saved as the current scene, so a player who quits during
 * the intro hasn't moved on in the save.
 */
namespace Game.Core;

/// <summary>Loads the first level while the intro plays, and lets it take over at the end.</summary>
public sealed class FirstCutSceneLoader : Component
{
    [Authored] private readonly IntroCutscenesHandler _introCutscenesHandler = null!;
    [Authored] private readonly SceneData _firstSceneData = null!;

    private SceneLoader _sceneLoader = null!;
    private GameProgressController _gameProgressController = null!;
    private LoadSceneOperation? _firstSceneLoadingOperation;

    [Inject]
    public void Construct(SceneLoader sceneLoader, GameProgressController gameProgressController) =>
        (_sceneLoader, _gameProgressController) = (sceneLoader, gameProgressController);

    protected override void OnStart()
    {
        _firstSceneLoadingOperation = _sceneLoader.LoadSceneAsync(_firstSceneData, allowSceneActivation: false);
        _introCutscenesHandler.OnIntroComplete += OnIntroComplete;
    }

    private void OnIntroComplete()
    {
        // Unsubscribes first, so the level is released and saved once.
        _introCutscenesHandler.OnIntroComplete -= OnIntroComplete;
        // OnStart assigns the operation before it subscribes, so it can't be null here.
        _firstSceneLoadingOperation!.AllowSceneActivation = true;
        _gameProgressController.SetCurrentScene(_firstSceneData);
    }
}
