/*
 * Builds the states of a level, decides whether play begins at once or after the intro screen, and
 * settles the checkpoint. Init registers the states before it begins, since Begin asks for
 * LevelType.Start, and StartLevelState passes straight on to LevelType.Process. From there the
 * states call SetState themselves, in answer to events.
 */
namespace Game.Core;

/// <summary>Leads through a level: free play, attacks, the choice of turrets, and death.</summary>
public sealed class LevelSMController : PlaySMController<BaseLevelState, LevelStateBundles, LevelType>
{
    [Authored] private readonly bool _isRaid;

    [Inject] private readonly TaskController _taskController = null!;
    [Inject] private readonly TerritoryContainer _territoryContainer = null!;
    [Inject] private readonly CharacterController _character = null!;
    [Inject] private readonly CoroutineHandler _coroutineHandler = null!;

    /// <summary>A level without a vehicle has no waves.</summary>
    [Inject] private readonly MotorbikeController? _moto;

    /// <inheritdoc cref="SaveHandlers.IsRaid"/>
    public static bool IsRaid
    {
        get => SaveHandlers.IsRaid;
        internal set => SaveHandlers.IsRaid = value;
    }

    /// <summary>No wave is on, no turret is being chosen, and the character is alive.</summary>
    public bool IsFreePlay => currentState == LevelType.Process;

    public override void Init()
    {
        base.Init();
        var isFirstEntry = SaveDataInitialize();
        stateMachine = new StateMachine();

        bundles =
        [
            new(new NoneLevelState(this), LevelType.None),
            new(new StartLevelState(this, _territoryContainer), LevelType.Start),
            new(new ProcessLevelState(this), LevelType.Process),
            new(new UpgradeProcessLevelState(this), LevelType.Upgrade),
            new(new LoseLevelState(this, _character), LevelType.Lose),
        ];

        // DefenceLevelState works with the motorbike, so it is registered only if one was
        // injected.
        if (_moto is not null)
            bundles.Add(new(new DefenceLevelState(this, _character, _territoryContainer, _taskController, _moto, _coroutineHandler), LevelType.Defence));

        if (isFirstEntry)
            BeginAfterIntro();
        else
            Begin();

        Vantrel.LogGameLoadTime();
        _coroutineHandler.DelayedCoroutine(Vantrel.remoteConfig.ShowBannerDelay, Vantrel.ShowBanner);

        // A raid leaves the checkpoint alone. In a level, a checkpoint near (0, 0, 0) counts as
        // not yet saved, so the character's present position is stored; any other is applied to
        // the character.
        if (_isRaid)
            CharacterSaveHandler.InitializeRaidPower();
        else if (GeneralSaveHandler.GetCheckPoint().IsNear(Vector3.Zero))
            GeneralSaveHandler.SaveCheckPoint(_character.GetPosition());
        else
            _character.SetCheckointPosition();
    }

    /// <summary>Says whether the player enters a level for the first time, which begins with the intro screen.</summary>
    public bool SaveDataInitialize()
    {
        // Must be read before SetAsInitialized, or no entry would look like the first.
        var isFirstEntry = !GeneralSaveHandler.IsInitialized;

        if (isFirstEntry && !_isRaid)
            GeneralSaveHandler.SaveCheckPoint(_character.GetPosition());

        GeneralSaveHandler.SetAsInitialized();
        // A first entry during the welcome tutorial gives false, so Init calls Begin without the
        // intro screen.
        return isFirstEntry && !TutorialSaveHandler.IsWelcomeTutorial;
    }

    protected override void OnAwake()
    {
        // The flag is static and outlives the scene, so an ordinary level has to set it back to
        // false.
        IsRaid = _isRaid;
        SavedWave.Correct(_territoryContainer, _taskController);
    }

    protected override void Begin()
    {
        // The start state prepares the territories, so it is entered before the tasks are
        // initialized.
        SetState(LevelType.Start);
        _taskController.Initialize();
    }
}
