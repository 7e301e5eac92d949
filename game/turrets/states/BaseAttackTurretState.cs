namespace Game.Entity;

/// <summary>Follows the target and asks for an attack in every frame, until the magazine is empty or no target is left.</summary>
public abstract class BaseAttackTurretState(BaseTurretModel model, BaseStateSwitchView switcher, TurretState idle)
    : BaseModelTurretState<BaseTurretModel>(model, switcher)
{
    private bool _isRetargeting;

    /// <summary>The attack counts as over from a change of target until the new one is aimed at. Flames and frost sweep on instead.</summary>
    protected virtual bool PausesForNewTarget => true;

    public override void Enter()
    {
        _isRetargeting = false;
        Model.OnTargetLost += OnTargetLost;
        Model.OnTargetCatched += OnTargetCatched;
        Model.OnTargetAimed += OnTargetAimed;
        Model.OnAmmoEmpty += OnAmmoEmpty;
        Begin();
    }

    public override void LogicUpdate()
    {
        Track();
        Attack();
    }

    public override void Exit()
    {
        Model.CallAttackOverEvent();
        Model.OnTargetLost -= OnTargetLost;
        Model.OnTargetCatched -= OnTargetCatched;
        Model.OnTargetAimed -= OnTargetAimed;
        Model.OnAmmoEmpty -= OnAmmoEmpty;
    }

    protected virtual void Begin() => Model.CallAttackStartEvent();

    protected virtual void Attack() => Model.CallAttackEvent();

    protected virtual void OnAmmoEmpty() => Reload();

    protected void Reload() => Switcher.SetState(TurretState.Reload);

    private void OnTargetLost()
    {
        if (Model.IsAmmoFull)
            Rest(idle);
        else
            Reload();
    }

    private void OnTargetCatched()
    {
        if (!PausesForNewTarget)
            return;

        _isRetargeting = true;
        Model.CallAttackOverEvent();
    }

    private void OnTargetAimed()
    {
        if (!_isRetargeting)
            return;

        _isRetargeting = false;
        Model.CallAttackStartEvent();
    }
}
