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
    private static readonly TimeSpan ShortestSleep = TimeSpan.FromMinutes(1);

    [Inject] private readonly PlayerSMController _player = null!;
    [Inject] private readonly CameraSMController _camera = null!;
    [Inject] private readonly UISMController _ui = null!;

    private DateTime _lastFrame;

    /// <summary>Each machine needs those before it to be initialised.</summary>
    protected sealed override void OnStart()
    {
        _player.Init();
        _camera.Init();
        _ui.Init();
        Init();
        Run(WatchForSleep());
    }

    /// <summary>Shows the intro screen, and begins when it has faded.</summary>
    protected void BeginAfterIntro()
    {
        EventHolder<LevelEvents.OnIntroFadeOut>.AddListener(OnIntroFadeOut);
        _ui.IntroFading();
    }

    protected abstract void Begin();

    protected override void OnPause() => GeneralSaveHandler.SaveCurrentTime();

    protected override void OnResume()
    {
        _lastFrame = GameStatics.Now;
        EventHolder<ApplicationEvents.OnApplicationPause>.CallEvent(new());
    }

    protected override void OnQuit() => GeneralSaveHandler.SaveCurrentTime();

    protected override void OnDestroyEvent()
    {
        base.OnDestroyEvent();
        EventHolder<LevelEvents.OnIntroFadeOut>.RemoveListener(OnIntroFadeOut);
    }

    /// <summary>A computer falls asleep without a word to the game, whose countdowns then stand still as if it were minimised.</summary>
    private IEnumerator<Wait> WatchForSleep()
    {
        while (true)
        {
            _lastFrame = GameStatics.Now;
            yield return Wait.NextFrame;

            if (CountdownClock.Since(_lastFrame) < ShortestSleep)
                continue;

            GeneralSaveHandler.SaveTime(_lastFrame);
            OnResume();
        }
    }

    private void OnIntroFadeOut(LevelEvents.OnIntroFadeOut e)
    {
        EventHolder<LevelEvents.OnIntroFadeOut>.RemoveListener(OnIntroFadeOut);
        Begin();
    }
}
