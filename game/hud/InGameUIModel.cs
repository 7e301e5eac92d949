/*
 * Stands between InGameUIController, which calls the Call methods, and the HUD's views, which
 * subscribe to the events. C# lets an event be raised only from within its own class, so each
 * event needs a Call method here. Raising is synchronous: the subscribers run in the order they
 * subscribed, before the Call method returns. With no subscriber the call does nothing, and a view
 * that subscribes later is not told of it.
 */
namespace Game.UI;

/// <summary>The HUD's events. It keeps no state.</summary>
public sealed class InGameUIModel : BaseModel
{
    public event Action? OnTaskPanelActivate;
    public event Action? OnTaskPanelDeactivate;
    public event Action? OnTaskPanelInteractable;
    public event Action? OnTaskPanelNonInteractable;
    /// <summary>
    /// Only this event brings the TaskInfo. OnTaskPanelUpdate carries the progression alone, so a
    /// view that needs the info later has to keep it from here.
    /// </summary>
    public event Action<TaskInfo, TaskProgression>? OnTaskPanelInit;
    public event Action<TaskProgression>? OnTaskPanelUpdate;
    public event Action? OnTaskPanelComplete;
    public event Action? OnTaskPanelRenew;
    public event Action? OnJoysticActivate;
    public event Action? OnJoysticDeactivate;
    public event Action? OnJoysticDrag;
    public event Action<IReadOnlyList<ZombieGroup>>? OnShowProtectMessage;
    public event Action<int>? OnShowWaveCompletedMessage;
    public event Action<IReadOnlyList<Vector3>>? OnEnemyGroupDeterminated;
    /// <summary>
    /// Raised when the level's defence ends, as the counterpart of OnEnemyGroupDeterminated, which
    /// brings the positions.
    /// </summary>
    public event Action? OnEnemyWarningClean;
    public event Action? OnInfinityJoysticActivation;
    public event Action? OnInfinityJoysticDeactivation;
    /// <summary>
    /// Comes with every hit, even during a flash: DamageScreen.FadeIn kills the running tween and
    /// begins anew.
    /// </summary>
    public event Action? OnDamageScreenIn;
    /// <summary>
    /// Raised with OnFadeScreenOut around tutorial steps. It is a separate pair from
    /// OnFadeDisappear and OnFadeRestore, with which FaderInGameView changes the alpha of its
    /// canvas group.
    /// </summary>
    public event Action? OnFadeScreenIn;
    public event Action? OnFadeScreenOut;
    public event Action<LocalizationTextSetter>? OnTutorialMessangerSet;
    public event Action? OnTutorialMessangerHide;
    public event Action? OnTaskHandTutorial;
    public event Action? OnHandTutorialDeactivate;
    public event Action? OnFadeRestore;
    /// <summary>
    /// The argument is a callback, or null, that the subscriber has to run: FaderInGameView gives
    /// it to its tween, to be called when the fade is done. The model never calls it itself.
    /// </summary>
    public event Action<Action?>? OnFadeDisappear;
    /// <summary>
    /// Not just for the tool's own view: AdvNotifyInGameView arms its quiet period on this event,
    /// so raising it more often also affects the adverts' timing.
    /// </summary>
    public event Action? OnToolActivate;
    public event Action? OnToolDeactivate;
    public event Action<ToolData>? OnToolUpgraded;

    /// <summary>Level, power before, power now.</summary>
    public event Action<int, int, int>? OnTurretUpgradeMessage;

    public void CallTaskPanelActivateEvent() => OnTaskPanelActivate?.Invoke();
    public void CallTaskPanelDeactivateEvent() => OnTaskPanelDeactivate?.Invoke();
    public void CallTaskPanelInteractableEvent() => OnTaskPanelInteractable?.Invoke();
    public void CallTaskPanelNonInteractableEvent() => OnTaskPanelNonInteractable?.Invoke();
    public void CallTaskPanelInitEvent(TaskInfo info, TaskProgression progression) => OnTaskPanelInit?.Invoke(info, progression);
    public void CallTaskPanelUpdateEvent(TaskProgression progression) => OnTaskPanelUpdate?.Invoke(progression);
    public void CallTaskPanelCompleteEvent() => OnTaskPanelComplete?.Invoke();
    public void CallTaskPanelRenewEvent() => OnTaskPanelRenew?.Invoke();
    public void CallActivateJoysticEvent() => OnJoysticActivate?.Invoke();
    public void CallDeactivateJoysticEvent() => OnJoysticDeactivate?.Invoke();
    public void CallDragJoysticEvent() => OnJoysticDrag?.Invoke();
    public void CallShowProtectMessageEvent(IReadOnlyList<ZombieGroup> groups) => OnShowProtectMessage?.Invoke(groups);
    public void CallShowWaveCompletedMessageEvent(int resources) => OnShowWaveCompletedMessage?.Invoke(resources);
    public void CallEnemyGroupDeterminatedEvent(IReadOnlyList<Vector3> positions) => OnEnemyGroupDeterminated?.Invoke(positions);
    public void CallEnemyWarningCleanEvent() => OnEnemyWarningClean?.Invoke();
    public void CallInfinityJoysticActivationEvent() => OnInfinityJoysticActivation?.Invoke();
    public void CallInfinityJoysticDeactivationEvent() => OnInfinityJoysticDeactivation?.Invoke();
    public void CallDamageScreenInEvent() => OnDamageScreenIn?.Invoke();
    public void CallFadeScreenInEvent() => OnFadeScreenIn?.Invoke();
    public void CallOnFadeScreenOutEvent() => OnFadeScreenOut?.Invoke();
    public void CallTutorialMessangerSetEvent(LocalizationTextSetter textSetter) => OnTutorialMessangerSet?.Invoke(textSetter);
    public void CallTutorialMessangerHideEvent() => OnTutorialMessangerHide?.Invoke();
    public void CallTaskHandTutorialEvent() => OnTaskHandTutorial?.Invoke();
    public void CallHandTutorialDeactivateEvent() => OnHandTutorialDeactivate?.Invoke();
    public void CallFadeRestoreEvent() => OnFadeRestore?.Invoke();
    public void CallFadeDisappearEvent(Action? onComplete) => OnFadeDisappear?.Invoke(onComplete);
    public void CallToolActivateEvent() => OnToolActivate?.Invoke();
    public void CallToolDeactivateEvent() => OnToolDeactivate?.Invoke();
    public void CallToolUpgradedEvent(ToolData tool) => OnToolUpgraded?.Invoke(tool);
    /// <summary>
    /// All three arguments are ints, so the compiler won't notice a swap. A turret that reaches
    /// level 3 and goes from power 40 to 55 is passed as 3, 40, 55.
    /// </summary>
    public void CallTurretUpgradeMessageEvent(int level, int previousPower, int currentPower) =>
        OnTurretUpgradeMessage?.Invoke(level, previousPower, currentPower);
}
