/*
 * Holds a wave enemy in place until OnTerritoryAttack is raised, then scans for a fence, and the
 * base class picks the next state from the answer.
 */
using Game.Events;

namespace Game.Entity;

/// <summary>Stands at the edge until the next wave begins.</summary>
public sealed class WaveAwaitEnemyView(BaseEnemyModel model, StateSwitcherEnemyView switcher, CoroutineHandler coroutineHandler)
    : BaseArrivingEnemyState(model, switcher, coroutineHandler)
{
    public override void Enter()
    {
        base.Enter();
        model.CallDefaultLayerSetEvent();
        EventHolder<TerritoryEvents.OnTerritoryAttack>.AddListener(OnTerritoryAttack);
    }

    public override void Exit()
    {
        base.Exit();
        // The event is not tied to this enemy, so a listener left behind would scan again at later
        // attacks.
        EventHolder<TerritoryEvents.OnTerritoryAttack>.RemoveListener(OnTerritoryAttack);
    }

    private void OnTerritoryAttack(TerritoryEvents.OnTerritoryAttack e) => model.CallFenceScanEvent();
}
