namespace Game.Entity.Guns;

// The types of weapons. Most of what makes them differ is written in their templates.

public sealed class PistolController : BaseSingleWeaponController<WeaponInspector>;

public sealed class PistolDualController : BaseDualWeaponController<WeaponInspector>;

public sealed class ShotgunController : BaseSingleWeaponController<WeaponInspector>;

public sealed class ShotgunDualController : BaseDualWeaponController<WeaponInspector>;

public sealed class RifleController : BaseSingleWeaponController<WeaponInspector>;

public sealed class SniperRifleController : BaseSingleWeaponController<WeaponInspector>;
