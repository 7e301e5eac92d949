/*
 * Gives a pair of guns the same behaviour as SMGController's one.
 */
namespace Game.Entity.Guns;

public sealed class SMGDualController : BaseDualWeaponController<SMGWeaponInspector>
{
    protected override BehaviourWeaponView CreateBehaviour() => new SMGBehaviourWeaponView(Model, inspector, guns, perkBonusProvider);
}
