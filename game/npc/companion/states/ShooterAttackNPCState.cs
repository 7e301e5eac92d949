/*
 * Picks the state after an attack: guard with a full magazine, otherwise a reload.
 */
namespace Game.NPCs;

public sealed class ShooterAttackNPCState(ShooterNPCModel model, Weapon weapon) : AttackNPCState<ShooterNPCModel>(model)
{
    protected override void AttackComplete() => model.CallStateSwitchEvent(weapon.IsFullAmmo ? NPCState.Guard : NPCState.Reload);
}
