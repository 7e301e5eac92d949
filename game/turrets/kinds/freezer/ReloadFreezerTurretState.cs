namespace Game.Entity;

/// <summary>Unlike the other kinds, the freezer keeps its heading when no target is left after a reload.</summary>
public sealed class ReloadFreezerTurretState(BaseTurretModel model, BaseStateSwitchView switcher)
    : BaseReloadTurretState(model, switcher, TurretState.FreezerIdle, TurretState.FreezerAim)
{
    protected override void OnReloadedEnemyNull() => Switcher.SetState(TurretState.FreezerIdle);
}
