/*
 * Gives a single gun the SMG behaviour, set up by SMGWeaponInspector.
 */
namespace Game.Entity.Guns;

public sealed class SMGController : BaseSingleWeaponController<SMGWeaponInspector>
{
    protected override BehaviourWeaponView CreateBehaviour() => new SMGBehaviourWeaponView(Model, inspector, guns, perkBonusProvider);
}
