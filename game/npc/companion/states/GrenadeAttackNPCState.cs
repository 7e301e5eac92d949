/*
 * Sends a companion back to guard once his attack completes.
 */
namespace Game.NPCs;

public sealed class GrenadeAttackNPCState(GrenadeNPCModel model) : AttackNPCState<GrenadeNPCModel>(model)
{
    protected override void AttackComplete() => model.CallStateSwitchEvent(NPCState.Guard);
}
