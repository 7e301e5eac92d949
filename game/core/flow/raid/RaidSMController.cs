using Game.Events;

namespace Game.Core;

/// <summary>
/// Leads through a raid that has no waves and no turrets. It begins with the intro screen, and ends when others load the
/// scene from which the player came.
/// </summary>
// Others read their saves while they are created, and have to know from which record.
[Priority(-20)]
public sealed class RaidSMController : BaseController<BaseRaidState, RaidStateBundles, RaidType>
{
    [Inject] private readonly PlayerSMController _player = null!;
    [Inject] private readonly CameraSMController _camera = null!;
    [Inject] private readonly UISMController _ui = null!;
    [Inject] private readonly CharacterController _characterController = null!;

    public override void Init()
    {
        base.Init();
        CharacterSaveHandler.InitializeRaidPower();
        stateMachine = new StateMachine();

        bundles =
        [
            new(new NoneRaidState(this), RaidType.None),
            new(new StartRaidState(this), RaidType.Start),
            new(new ProcessRaidState(this), RaidType.Process),
            new(new LoseRaidState(this, _characterController), RaidType.Lose),
        ];

        EventHolder<LevelEvents.OnIntroFadeOut>.AddListener(OnIntroFadeOut);
        _ui.IntroFading();
    }

    protected override void OnAwake() => LevelSMController.IsRaid = true;

    protected override void OnStart()
    {
        _player.Init();
        _camera.Init();
        _ui.Init();
        Init();
    }

    protected override void OnPause() => GeneralSaveHandler.SaveCurrentTime();

    protected override void OnResume() => EventHolder<ApplicationEvents.OnApplicationPause>.CallEvent(new());

    protected override void OnQuit() => GeneralSaveHandler.SaveCurrentTime();

    protected override void OnDestroyEvent()
    {
        base.OnDestroyEvent();
        EventHolder<LevelEvents.OnIntroFadeOut>.RemoveListener(OnIntroFadeOut);
    }

    private void OnIntroFadeOut(LevelEvents.OnIntroFadeOut e)
    {
        EventHolder<LevelEvents.OnIntroFadeOut>.RemoveListener(OnIntroFadeOut);
        SetState(RaidType.Start);
    }
}
