/*
 * Pairs each of the tesla's states with its key; idle is handed the attack's key and reload is
 * handed idle's, which closes the cycle.
 */
namespace Game.Entity;

public sealed class StateSwitchDPSView : ZoneStateSwitchView
{
    private DPSTurretModel Tesla => (DPSTurretModel)Model;

    protected override List<TurretStateBundle> CreateStates() =>
    [
        new(new IdleZoneState<DPSTurretModel>(Tesla, this, TurretState.ZoneProcess), TurretState.ZoneIdle),
        new(new AttackDPSState(Tesla, this), TurretState.ZoneProcess),
        new(new ReloadZoneState<DPSTurretModel>(Tesla, this, TurretState.ZoneIdle), TurretState.Reload),
    ];
}
