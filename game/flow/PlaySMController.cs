using Game.Events;

namespace Game.Core;

/// <summary>Leads through a scene in which the player walks about, from the intro screen on if there is one.</summary>
// Runs first: other components read their saves when they are created, and need IsRaid to choose the record.
[Priority(-20)]
public abstract class PlaySMController<T, K, C> : BaseController<T, K, C>
    where T : BaseState
    where K : StatesBundle<T, C>
    where C : struct, Enum
{
    [Inject] private readonly PlayerSMController _player = null!;
    [Inject] private readonly CameraSMController _camera = null!;
    [Inject] private readonly UISMController _ui = null!;

    /// <summary>Each machine needs those before it to be initialised.</summary>
    protected sealed override void OnStart()
    {
        _player.Init();
        _camera.Init();
        _ui.Init();
        Init();
    }

    /// <summary>Shows the intro screen, and begins when it has faded.</summary>
    protected void BeginAfterIntro()
    {
        EventHolder<LevelEvents.OnIntroFadeOut>.AddListener(OnIntroFadeOut);
        _ui.IntroFading();
    }

    protected abstract void Begin();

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
        Begin();
    }
}
