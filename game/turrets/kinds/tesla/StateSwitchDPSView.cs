namespace Game.Entity;

public sealed class StateSwitchDPSView : ZoneStateSwitchView
{
    [Inject] private readonly CoroutineHandler _coroutineHandler = null!;

    private DPSTurretModel Tesla => (DPSTurretModel)Model;

    protected override List<TurretStateBundle> CreateStates() =>
    [
        new(new IdleZoneState<DPSTurretModel>(Tesla, this, TurretState.ZoneProcess), TurretState.ZoneIdle),
        new(new AttackDPSState(Tesla, this, _coroutineHandler), TurretState.ZoneProcess),
        new(new ReloadZoneState<DPSTurretModel>(Tesla, this, TurretState.ZoneIdle), TurretState.Reload),
    ];
}
