/*
 * Attaches to one timer at a time and passes its events on to the panel's views, which read the
 * time left and the terms of a skip from here. The controller raises the enter event before it
 * calls Init, so the panel is opened first and filled second. A new timer, completion and the
 * controller's destruction all detach through CleanTimer; the exit event does not.
 */
namespace Game.UI;

/// <summary>
/// Each value needs its own case in PlacementOf, where an unlisted one gets an empty placement
/// name.
/// </summary>
public enum AdvRewType
{
    ToolUpgrade,
    WeaponUpgrade,
    Craft,
    TurretBuild,
    NPCRecovery,
    NPCUpgrade,
}

/// <summary>Follows one timer until it completes or another one is given, also while the panel is closed.</summary>
public sealed class SkipTimerModel : BaseModel
{
    public event Action? OnInitialize;
    public event Action<TimeSpan>? OnUpdate;
    public event Action? OnComplete;
    public event Action? OnSkip;
    public event Action? OnEnter;
    public event Action? OnExit;

    public Timer? Timer { get; private set; }

    public bool IsFreeProhibited { get; private set; }

    /// <summary>The placement of the advert that skips this timer.</summary>
    public string CurrentAdvRewName { get; private set; } = "";

    /// <summary>Whole seconds.</summary>
    public int TimeLeft => Timer?.TimeLeft ?? 0;

    /// <summary>So little time is left that a skip costs nothing.</summary>
    public bool IsFree => !IsFreeProhibited && SkipRule.IsFree(TimeLeft);

    public void Init(Timer timer, AdvRewType rewType, bool isFreeProhibited)
    {
        // Without this, the timer before would go on driving the views, and the same timer given
        // twice would raise each event twice.
        CleanTimer();
        (Timer, IsFreeProhibited, CurrentAdvRewName) = (timer, isFreeProhibited, PlacementOf(rewType));
        timer.OnUpdate += CallUpdateTimerEvent;
        timer.OnComplete += CallCompleteEvent;
        timer.OnSkip += CallSkipEvent;
        // Comes last, because the views read the timer, its time left and IsFree as soon as they
        // are called.
        OnInitialize?.Invoke();
    }

    /// <summary>
    /// Does nothing when no timer is held, so it can be called repeatedly.
    /// </summary>
    public void CleanTimer()
    {
        Timer?.OnUpdate -= CallUpdateTimerEvent;
        Timer?.OnComplete -= CallCompleteEvent;
        Timer?.OnSkip -= CallSkipEvent;
        Timer = null;
    }

    public void CallEnterEvent() => OnEnter?.Invoke();

    public void CallExitEvent() => OnExit?.Invoke();

    private static string PlacementOf(AdvRewType type) => type switch
    {
        AdvRewType.ToolUpgrade => VantrelConfig.REW_SKIP_TOOL_UPGRADE,
        AdvRewType.WeaponUpgrade => VantrelConfig.REW_SKIP_WEAPON_UPGRADE,
        AdvRewType.Craft => VantrelConfig.HTM_JHVE_MFNOK,
        AdvRewType.TurretBuild => VantrelConfig.REW_SKIP_TURRET_BUILD,
        AdvRewType.NPCRecovery => VantrelConfig.REW_NPC_RECOVERY,
        AdvRewType.NPCUpgrade => VantrelConfig.REW_NPC_UPGRADE,
        _ => "",
    };

    private void CallUpdateTimerEvent(TimeSpan timeLeft) => OnUpdate?.Invoke(timeLeft);

    private void CallSkipEvent() => OnSkip?.Invoke();

    private void CallCompleteEvent()
    {
        // Done before the event, so that its handlers find Timer null and TimeLeft 0, and a
        // handler that gives the model a new timer does not have it cleared afterwards.
        CleanTimer();
        OnComplete?.Invoke();
    }
}
