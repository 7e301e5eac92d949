/*
 * Turns the events of a companion's model into animator triggers. Poses that last are dropped when
 * they repeat the last key, while attacks and the exit from idle are played again. For example,
 * Guard after Guard does nothing, but Guard after Attack plays, because Attack has become the last
 * key.
 */
namespace Game.NPCs;

/// <summary>Plays the clip for whatever a companion begins to do.</summary>
public abstract class CombatAnimationNPCView<T>(T model, NPCInspector inspector) : BaseAnimationNPCView<T>(model, inspector.Animator)
    where T : NPCModel
{
    protected override void OnSubscribeEvents()
    {
        Model.OnAttacked += OnAttackMode;
        Model.OnGuardMode += OnGuardMode;
        Model.OnMoveMode += OnMoveMode;
        Model.OnRescueStart += OnRescue;
        Model.OnDialogueMode += OnDialogueMode;
        Model.OnRecoverStart += OnRecoverStart;
        Model.OnRecoverComplete += OnRecoverComplete;
        Model.OnIdleEnter += IdleEnter;
        // A training shares the idle clip, so one that begins while he is already at ease doesn't
        // restart it.
        Model.OnUpgradeStart += IdleEnter;
        Model.OnIdleExit += OnIdleExit;
    }

    protected override void OnUnsubscribeEvents()
    {
        Model.OnAttacked -= OnAttackMode;
        Model.OnGuardMode -= OnGuardMode;
        Model.OnMoveMode -= OnMoveMode;
        Model.OnRescueStart -= OnRescue;
        Model.OnDialogueMode -= OnDialogueMode;
        Model.OnRecoverStart -= OnRecoverStart;
        Model.OnRecoverComplete -= OnRecoverComplete;
        Model.OnIdleEnter -= IdleEnter;
        Model.OnUpgradeStart -= IdleEnter;
        Model.OnIdleExit -= OnIdleExit;
    }

    /// <summary>
    /// A dialogue looks like standing guard unless a subclass has its own pose.
    /// </summary>
    protected virtual void OnDialogueMode() => OnGuardMode();

    private void OnAttackMode()
    {
        // The shot that found the magazine empty has begun the reload, which ends only with its clip.
        if (Model.CurrentState != NPCState.Reload)
            PlayAnimation("Attack", cancelIfRepeat: false);
    }

    private void OnGuardMode() => PlayAnimation("Guard", cancelIfRepeat: true);

    private void OnMoveMode() => PlayAnimation("Move", cancelIfRepeat: true);

    private void OnRescue() => PlayAnimation("Rescue", cancelIfRepeat: true);

    private void OnRecoverStart()
    {
        // Comes before the trigger, so that the fall is set on an animator that has already been
        // reset.
        animator.Rebind();
        PlayAnimation("FallDown", cancelIfRepeat: true);
    }

    private void OnRecoverComplete() => PlayAnimation("StandUp", cancelIfRepeat: true);

    private void IdleEnter() => PlayAnimation("IdleEnter", cancelIfRepeat: true);

    /// <summary>
    /// Played even as a repeat, because the animator's OnIdleExit call is what puts an idle
    /// companion on guard.
    /// </summary>
    private void OnIdleExit() => PlayAnimation("IdleExit", cancelIfRepeat: false);
}

/// <summary>
/// Needs no clip of its own: a throw raises OnAttacked too, and so plays Attack.
/// </summary>
public sealed class GrenadeAnimationNPCView(GrenadeNPCModel model, NPCInspector inspector) : CombatAnimationNPCView<GrenadeNPCModel>(model, inspector);
