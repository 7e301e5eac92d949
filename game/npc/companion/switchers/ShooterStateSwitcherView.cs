/*
 * Registers the reload and attack states of a shooter on the same Weapon, so a reload fills the
 * magazine that the attack checks.
 */
namespace Game.NPCs;

public class ShooterStateSwitcherView(ShooterNPCModel model, CompanionServices services, ShooterInspector npcInspector)
    : StateSwitcherCombatNPCView<ShooterNPCModel, ShooterInspector>(model, services, npcInspector)
{
    protected override void Initializing()
    {
        base.Initializing();
        Register(NPCState.Reload, new ReloadNPCState(Model, Inspector.Weapon, Inspector.ReloadUI));
        Register(NPCState.Attack, new ShooterAttackNPCState(Model, Inspector.Weapon));
    }
}
