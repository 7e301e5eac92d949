/*
 * Adds the grenade attack to the states that the base class registers for all companions, and no
 * reload state.
 */
namespace Game.NPCs;

public sealed class GrenadeStateSwitcherView(GrenadeNPCModel model, CompanionServices services, SkylerInspector npcInspector)
    : StateSwitcherCombatNPCView<GrenadeNPCModel, SkylerInspector>(model, services, npcInspector)
{
    protected override void Initializing()
    {
        base.Initializing();
        Register(NPCState.Attack, new GrenadeAttackNPCState(Model));
    }
}
