/*
 * Connects the running state to the model's events: Enter subscribes and Exit removes the same
 * handlers, so a state that was left no longer reacts. Derived states call base.Enter and
 * base.Exit and add their own pairs. Healing belongs to the switcher's shared CharacterRecovery,
 * so it goes on across a change of state until something stops it.
 */
namespace Game.Entity;

/// <summary>Base of the character's states: in each of them he can die, and a recovery boost heals him.</summary>
public abstract class BaseCharacterState(CharacterModel model, StateSwitcherCharacterView switcher, CoroutineHandler coroutineHandler) : BaseState
{
    protected CharacterModel model { get; } = model;

    protected StateSwitcherCharacterView switcher { get; } = switcher;

    protected CoroutineHandler coroutineHandler { get; } = coroutineHandler;

    public override void Enter()
    {
        model.SetStateName(GetType().Name);
        model.OnHealthOver += OnHealthOver;
        model.OnBoostActivate += StartRecovering;
        model.OnBoostDeactivate += OnBoostDeactivate;
    }

    public override void Exit()
    {
        model.OnHealthOver -= OnHealthOver;
        model.OnBoostActivate -= StartRecovering;
        model.OnBoostDeactivate -= OnBoostDeactivate;
    }

    protected void StartRecovering() => switcher.Recovery.Start();

    protected void StopRecovering() => switcher.Recovery.Stop();

    private void OnHealthOver() => switcher.SetState(CharacterState.Dead);

    /// <summary>
    /// Outside a territory attack, healing that is under way goes on without the boost.
    /// </summary>
    private void OnBoostDeactivate()
    {
        if (model.IsTerritoryAttack)
            StopRecovering();
    }
}
