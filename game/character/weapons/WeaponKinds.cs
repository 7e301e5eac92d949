namespace Game.Entity.Guns;

// The types of weapons. Most of what makes them differ is written in their templates.

public sealed class PistolController : BaseSingleWeaponController<WeaponInspector>;

public sealed class PistolDualController : BaseDualWeaponController<WeaponInspector>;

public sealed class ShotgunController : BaseSingleWeaponController<WeaponInspector>;

public sealed class ShotgunDualController : BaseDualWeaponController<WeaponInspector>;

public sealed class RifleController : BaseSingleWeaponController<WeaponInspector>;

public sealed class SniperRifleController : BaseSingleWeaponController<WeaponInspector>;

public sealed class SMGController : BaseSingleWeaponController<SMGWeaponInspector>
{
    protected override BehaviourWeaponView CreateBehaviour() => new SMGBehaviourWeaponView(Model, inspector, guns, perkBonusProvider);
}

public sealed class SMGDualController : BaseDualWeaponController<SMGWeaponInspector>
{
    protected override BehaviourWeaponView CreateBehaviour() => new SMGBehaviourWeaponView(Model, inspector, guns, perkBonusProvider);
}

public sealed class MachineGunController : BaseSingleWeaponController<MachineGunInspector>
{
    protected override BehaviourWeaponView CreateBehaviour() => new MachineGunBehaviourView(Model, inspector, guns, perkBonusProvider);

    protected override void ViewsInitialize()
    {
        base.ViewsInitialize();
        InitializeView(new MachineGunRotatorWeaponView(Model, inspector));
    }
}
