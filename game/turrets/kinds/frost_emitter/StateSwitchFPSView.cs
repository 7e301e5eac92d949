/*
 * Builds the emitter's cycle of states. Idle leads to the slowing and hurting state, and reload
 * leads back to idle, so the keys must match.
 */
namespace Game.Entity;

public sealed class StateSwitchFPSView : ZoneStateSwitchView
{
    private FPSTurretModel Frost => (FPSTurretModel)Model;

    protected override List<TurretStateBundle> CreateStates() =>
    [
        new(new IdleZoneState<FPSTurretModel>(Frost, this, TurretState.ZoneProcess), TurretState.ZoneIdle),
        new(new AttackFPSState(Frost, this), TurretState.ZoneProcess),
        new(new ReloadZoneState<FPSTurretModel>(Frost, this, TurretState.ZoneIdle), TurretState.Reload),
    ];
}
