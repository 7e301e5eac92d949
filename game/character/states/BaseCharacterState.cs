namespace Game.Entity;

/// <summary>In every state he can die, and a boost helps him to recover.</summary>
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

    private void OnBoostDeactivate()
    {
        if (model.IsTerritoryAttack)
            StopRecovering();
    }
}

/// <summary>Outside of fights he recovers from what hurts him, unless a wave attacks.</summary>
public abstract class BaseNeutralCharacterState(CharacterModel model, StateSwitcherCharacterView switcher, CoroutineHandler coroutineHandler)
    : BaseCharacterState(model, switcher, coroutineHandler)
{
    public override void Enter()
    {
        base.Enter();
        model.OnDamaged += OnDamaged;
        model.OnTerritoryAttackStart += StopRecovering;
        model.OnTerritoryAttackComplete += StartRecovering;
    }

    public override void Exit()
    {
        base.Exit();
        model.OnDamaged -= OnDamaged;
        model.OnTerritoryAttackStart -= StopRecovering;
        model.OnTerritoryAttackComplete -= StartRecovering;
    }

    private void OnDamaged(int health, int maxHealth) => StartRecovering();
}
