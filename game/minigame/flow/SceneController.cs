/*
 * Builds the states of the flight, links them in one line and enters the first. The states do the
 * work and report through IsComplete, while the conditions given to At decide when to move on. The
 * chase alone ends from outside, through the enemy manager's OnTargetKillReached, which sets a
 * flag here. Construct has to run before OnCreate, because the states receive the injected
 * services in their constructors.
 */
namespace Game.MiniGame;

/// <summary>Conducts the flight: intro, camera to the gun, aiming lesson, chase, outro, next scene.</summary>
// Last of all, since the intro acts on the others while it is entered.
[Priority(10)]
public sealed class SceneController : StateDriven
{
    [Authored] private readonly DirectionalLight _directionalLight = null!;
    [Authored] private readonly Timeline _introCutSceneDirector = null!;

    /// <summary>Seconds into the intro at which the light comes on.</summary>
    [Authored] private readonly float _introCutsceneOutroTime = 3.4f;

    [Authored] private readonly Timeline _outroCutSceneDirector = null!;

    /// <summary>Seconds into the outro at which the chase is switched off.</summary>
    [Authored] private readonly float _cutsceneIntroTime = 5;

    /// <summary>Seconds that the outro lasts.</summary>
    [Authored] private readonly float _outroCutsceneTime = 15;

    [Authored] private readonly VirtualCamera _startCamera = null!;
    [Authored] private readonly AimTutorialUI _aimTutorialUI = null!;
    [Authored] private readonly MinigunController _minigunController = null!;
    [Authored] private readonly HelicopterController _helicopterController = null!;
    [Authored] private readonly MotorcycleController _motorcycleController = null!;
    [Authored] private readonly CutsceneAnimator _firstPartRide = null!;
    [Authored] private readonly AudioSource _musicSource = null!;
    [Authored] private readonly AudioSource _helicopterAudio = null!;
    [Authored] private readonly SceneData _nextScene = null!;

    /// <summary>Where the game goes on at its next start.</summary>
    [Authored] private readonly SceneData _saveScene = null!;

    private SceneLoader _sceneLoader = null!;
    private EnemyManager _enemyManager = null!;
    private CameraController _cameraController = null!;
    private GameProgressController _gameProgressController = null!;
    private FogController _fogController = null!;
    private SoundHandler _soundHandler = null!;
    /// <summary>
    /// Goes from false to true once and is never reset, so the chase can't be resumed within this
    /// scene.
    /// </summary>
    private bool _isTargetReached;

    [Inject]
    public void Construct(
        EnemyManager enemyManager,
        SceneLoader sceneLoader,
        CameraController cameraController,
        GameProgressController gameProgressController,
        FogController fogController,
        SoundHandler soundHandler)
    {
        (_enemyManager, _sceneLoader, _cameraController) = (enemyManager, sceneLoader, cameraController);
        (_gameProgressController, _fogController, _soundHandler) = (gameProgressController, fogController, soundHandler);
    }

    /// <summary>
    /// Enters the intro through CreateStates, then holds enemies, helicopter, gun and motorcycle
    /// still. They stay so through the film, the camera move and the lesson, until
    /// Gameplay_SceneState enables them.
    /// </summary>
    protected override void OnCreate()
    {
        CreateStates();
        _soundHandler.MuteMusic();
        Vantrel.HideBanner();
        _enemyManager.DisableAll();
        _helicopterController.DisableAI();
        _minigunController.DisableAI();
        _motorcycleController.DisableAI();
        _enemyManager.OnTargetKillReached += OnTargetKillReached;
    }

    protected override void OnDestroy() => _enemyManager.OnTargetKillReached -= OnTargetKillReached;

    private void CreateStates()
    {
        // The light's delay belongs to the opening film. The similarly named _cutsceneIntroTime
        // belongs to the closing one and goes to the outro below.
        var intro = new IntroCutScene_SceneState(_introCutSceneDirector, _directionalLight, _introCutsceneOutroTime);
        var helicopterIntro = new HelicopterIntro_SceneState(_cameraController, _startCamera, _fogController, _musicSource, _helicopterAudio);
        var aimTutorial = new AimTutorial_SceneState(_aimTutorialUI, _minigunController);
        var gameplay = new Gameplay_SceneState(_enemyManager, _helicopterController, _motorcycleController, _minigunController, _firstPartRide);
        var outro = new OutroCutScene_SceneState(
            _outroCutSceneDirector, _enemyManager, _helicopterController, _motorcycleController, _minigunController, _directionalLight,
            _fogController, _cutsceneIntroTime, _outroCutsceneTime, _musicSource, _helicopterAudio);
        var loadNextScene = new LoadNextScene_SceneState(_nextScene, _saveScene, _gameProgressController, _sceneLoader);

        // The conditions read the states' properties each time they are asked, so a state ends by
        // changing what its IsComplete returns and needn't know its successor.
        At(intro, helicopterIntro, () => intro.IsComplete && !aimTutorial.IsComplete);
        At(helicopterIntro, aimTutorial, () => helicopterIntro.IsComplete);
        At(aimTutorial, gameplay, () => aimTutorial.IsComplete);
        // The event may come in the middle of a frame, so it only leaves a flag for this condition
        // to find.
        At(gameplay, outro, () => _isTargetReached);
        At(outro, loadNextScene, () => outro.IsComplete);
        // Comes after the links, so that the machine has its way onward before the first state is
        // entered.
        stateMachine.SetState(intro);
    }

    /// <summary>
    /// Saves at the moment of victory. LoadNextScene_SceneState sets the same scene again before it
    /// loads, so the two have to keep using _saveScene alike.
    /// </summary>
    private void OnTargetKillReached()
    {
        _isTargetReached = true;

        // The chase is won, also for a player who quits during the closing film.
        _gameProgressController.SetCurrentScene(_saveScene);
    }
}
