/*
 * Builds a weapon of one gun whose firing is run by MachineGunBehaviourView, and adds a rotator
 * view on the same model after the common views.
 */
namespace Game.Entity.Guns;

public sealed class MachineGunController : BaseSingleWeaponController<MachineGunInspector>
{
    protected override BehaviourWeaponView CreateBehaviour() => new MachineGunBehaviourView(Model, inspector, guns, perkBonusProvider);

    protected override void ViewsInitialize()
    {
        base.ViewsInitialize();
        InitializeView(new MachineGunRotatorWeaponView(Model, inspector));
    }
}
