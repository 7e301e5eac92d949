namespace Game.Entity;

public sealed class StateSwitchFPSView : ZoneStateSwitchView
{
    [Inject] private readonly CoroutineHandler _coroutineHandler = null!;

    private FPSTurretModel Frost => (FPSTurretModel)Model;

    protected override List<TurretStateBundle> CreateStates() =>
    [
        new(new IdleZoneState<FPSTurretModel>(Frost, this, TurretState.ZoneProcess), TurretState.ZoneIdle),
        new(new AttackFPSState(Frost, this, _coroutineHandler), TurretState.ZoneProcess),
        new(new ReloadZoneState<FPSTurretModel>(Frost, this, TurretState.ZoneIdle), TurretState.Reload),
    ];
}
