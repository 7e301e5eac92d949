/*
 * Builds the well's three states: idle leads to attack, and attack and reload are both given idle
 * to return to. The attack state also receives the coroutine handler for its pull, so injection
 * must come before CreateStates.
 */
namespace Game.Entity;

public sealed class StateSwitchGravityAOEView : ZoneStateSwitchView
{
    [Inject] private readonly CoroutineHandler _coroutineHandler = null!;

    private GravityAOETurretModel Well => (GravityAOETurretModel)Model;

    protected override List<TurretStateBundle> CreateStates() =>
    [
        new(new IdleZoneState<GravityAOETurretModel>(Well, this, TurretState.Attack), TurretState.Idle),
        new(new GravityAOE.AttackState(Well, this, _coroutineHandler), TurretState.Attack),
        new(new ReloadZoneState<GravityAOETurretModel>(Well, this, TurretState.Idle), TurretState.Reload),
    ];
}
