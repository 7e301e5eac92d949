/*
 * Builds one table of listeners on awake, then adds and removes it as the controller is enabled
 * and disabled. Most entries pass one game event to one Call method of InGameUIModel, unpacking
 * the event's fields into plain arguments, while the tutorial entries raise several in a row. The
 * views subscribe to the model themselves, so nothing here refers to a particular view. Awake has
 * to come before the first enable, because the table is null until then.
 */
using Game.Events;

namespace Game.UI;

/// <summary>
/// The layer of the screen that the player sees while he walks about. It turns events of the game into events of its
/// model, on which its views act. While it is hidden it hears nothing, and missed events are not repeated.
/// </summary>
public sealed class InGameUIController : BaseController<InGameUIModel, InGameView>
{
    private Listeners _listeners = null!;

    /// <summary>
    /// Some model calls have several sources: a release of the finger, the start of a task
    /// observation and OnJoysticHide all end in CallDeactivateJoysticEvent, so a view can't tell
    /// them apart.
    /// </summary>
    protected override void OnControllerAwake() => _listeners = new Listeners()
        .On<InputEvents.OnPress>(_ => model.CallActivateJoysticEvent())
        .On<InputEvents.OnUnpress>(_ => model.CallDeactivateJoysticEvent())
        .On<InputEvents.OnDrag>(_ => model.CallDragJoysticEvent())
        .On<UIEvents.OnProtectMessageShow>(e => model.CallShowProtectMessageEvent(e.Groups))
        .On<UIEvents.OnWaveCompletedMessageShow>(e => model.CallShowWaveCompletedMessageEvent(e.Resources))
        .On<UIEvents.OnTurretUpgradeMessageShow>(e => model.CallTurretUpgradeMessageEvent(e.Level, e.PreviousPower, e.CurrentPower))
        .On<WaveEvents.OnLevelDefenceExit>(_ => model.CallEnemyWarningCleanEvent())
        .On<WaveEvents.OnEnemyGroupDeterminated>(e => model.CallEnemyGroupDeterminatedEvent(e.GroupPositions))
        .On<TutorialEvents.OnMotionTutorialStart>(_ =>
        {
            // Completing the motion tutorial takes back only the joystick call. The task panel
            // returns with OnTaskPanelActivate and the tool with OnToolUpgradeComplete. The tool
            // call also reaches AdvNotifyInGameView, which drops its quiet period and arms a new
            // one when the tool is activated.
            model.CallInfinityJoysticActivationEvent();
            model.CallTaskPanelDeactivateEvent();
            model.CallToolDeactivateEvent();
        })
        .On<TutorialEvents.OnMotionTutorialComplete>(_ => model.CallInfinityJoysticDeactivationEvent())
        .On<UIEvents.OnTaskPanelActivate>(_ => model.CallTaskPanelActivateEvent())
        .On<UIEvents.OnTaskPanelInteractable>(_ => model.CallTaskPanelInteractableEvent())
        .On<UIEvents.OnTaskPanelNonInteractable>(_ => model.CallTaskPanelNonInteractableEvent())
        .On<TutorialEvents.OnTaskTutorialStart>(OnTaskTutorialStart)
        .On<TutorialEvents.OnTaskTutorialComplete>(OnTaskTutorialComplete)
        .On<TutorialEvents.OnTurretBuildingAwait>(_ => model.CallFadeScreenInEvent())
        .On<TutorialEvents.OnTurretBuildingComplete>(_ => model.CallOnFadeScreenOutEvent())
        .On<TutorialEvents.OnToolUpgradeComplete>(_ => model.CallToolActivateEvent())
        .On<CharacterEvents.OnDamaged>(_ => model.CallDamageScreenInEvent())
        .On<TaskEvents.Progression.OnInit>(e => model.CallTaskPanelInitEvent(e.TaskInfo, e.TaskProgression))
        .On<TaskEvents.Progression.OnUpdate>(e => model.CallTaskPanelUpdateEvent(e.TaskProgression))
        .On<TaskEvents.Progression.OnComplete>(_ => model.CallTaskPanelCompleteEvent())
        .On<TaskEvents.Progression.OnRenew>(_ => model.CallTaskPanelRenewEvent())
        .On<TaskEvents.Observe.OnTaskObserveStart>(_ => model.CallDeactivateJoysticEvent())
        .On<UIEvents.OnJoysticHide>(_ => model.CallDeactivateJoysticEvent())
        .On<UIEvents.OnFadeRestore>(_ => model.CallFadeRestoreEvent())
        .On<UIEvents.OnFadeDisappear>(e => model.CallFadeDisappearEvent(e.OnComplete))
        .On<TaskEvents.Task.OnToolUpgraded>(e => model.CallToolUpgradedEvent(e.Tool));

    protected override void OnControllerEnable()
    {
        base.OnControllerEnable();
        _listeners.Add();
    }

    protected override void OnControllerDisable()
    {
        base.OnControllerDisable();
        _listeners.Remove();
    }

    private void OnTaskTutorialStart(TutorialEvents.OnTaskTutorialStart e)
    {
        model.CallFadeScreenInEvent();

        // A tutorial without a message leaves the messenger alone. The completion event is tested
        // by its own IsMessage, so it must carry the same value as the start, or a shown message
        // would not be hidden.
        if (e.IsMessage)
            model.CallTutorialMessangerSetEvent(e.TutorialMessageSetter);

        model.CallTaskHandTutorialEvent();
    }

    /// <summary>
    /// Undoes the start step by step: the fade, the message if there was one, then the hand.
    /// </summary>
    private void OnTaskTutorialComplete(TutorialEvents.OnTaskTutorialComplete e)
    {
        model.CallOnFadeScreenOutEvent();

        if (e.IsMessage)
            model.CallTutorialMessangerHideEvent();

        model.CallHandTutorialDeactivateEvent();
    }
}

/// <summary>Base of the HUD's views.</summary>
public abstract class InGameView : Initiable<InGameUIModel>;
