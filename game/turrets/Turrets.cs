// The kinds of turrets. Content refers to their templates by these classes.
namespace Game.Entity;

/// <summary>
/// Declares no members, so it serves only as a mark by which a component can be recognised as a
/// turret. A new kind has to name it explicitly, as Component alone doesn't carry it.
/// </summary>
public interface ITurret;

/// <summary>
/// A different type from BallisticTurretController despite the similar name; as both are sealed and
/// unrelated, a lookup by one class doesn't find the other.
/// </summary>
public sealed class BalistaTurretController : Component, ITurret;
public sealed class BallisticTurretController : Component, ITurret;
public sealed class BoostTurretController : Component, ITurret;
public sealed class ColtTurretController : Component, ITurret;
public sealed class DPSTurretController : Component, ITurret;
public sealed class FlamethrowerTurretController : Component, ITurret;
public sealed class FPSTurretController : Component, ITurret;
public sealed class FreezerRocketTurretController : Component, ITurret;
public sealed class FreezerTurretController : Component, ITurret;
/// <summary>
/// The class name lacks "Turret", so a text search for "TurretController" misses this kind; go by
/// ITurret instead.
/// </summary>
public sealed class GasLauncherController : Component, ITurret;
public sealed class GravityAOETurretController : Component, ITurret;
public sealed class LaserTurretController : Component, ITurret;
public sealed class MachinegunTurretController : Component, ITurret;
public sealed class MissileTurretController : Component, ITurret;
public sealed class PlasmagunTurretController : Component, ITurret;
public sealed class RocketLauncherTurretController : Component, ITurret;
public sealed class WaterMinesLauncherTurretController : Component, ITurret;
