/*
 * Ties a kind of turret to its template and to the values of its levels. The generic base answers
 * what BaseTurretData leaves abstract from two properties, the template and the list of levels.
 * The type arguments keep the levels of one kind out of the list of another.
 */
namespace Game.Data;

public abstract class BuyTurretData<TTurret, TLevel> : BaseTurretData, IChecked
    where TTurret : Component, ITurret
    where TLevel : GeneralTurretData
{
    public TTurret Turret { get; init; } = null!;

    /// <summary>The turret as built, and after each upgrade.</summary>
    public List<TLevel> Upgrades { get; init; } = [];

    /// <summary>
    /// The same list, not a copy: it converts because IReadOnlyList is covariant and TLevel is a
    /// class.
    /// </summary>
    public override IReadOnlyList<GeneralTurretData> Levels => Upgrades;

    /// <summary>
    /// Level 0 is the turret as built. With three entries, level 2 gives the third, and level 5 is
    /// cut to index 2 and gives it again. Only the top is limited, so a level below 0 throws.
    /// </summary>
    public override GeneralTurretData GetByLevel(int level) => Upgrades[Math.Min(level, Upgrades.Count - 1)];

    public override ITurret GetTurret() => Turret;

    /// <summary>
    /// GetByLevel relies on this: with an empty list its index would be -1.
    /// </summary>
    void IChecked.Check(ContentCheck check) => check.That(Upgrades.Count > 0, nameof(Upgrades), "has to list at least the turret as built.");
}

/// <summary>
/// From here on, the controller and the level type are all that sets one kind apart from another.
/// </summary>
public sealed class BuyBalistaTurretData : BuyTurretData<BalistaTurretController, BalistaTurretData>;
public sealed class BuyBalllisticTurretData : BuyTurretData<BallisticTurretController, BallisticTurretData>;
public sealed class BuyBoostTurretData : BuyTurretData<BoostTurretController, BoostTurretData>;
public sealed class BuyColtTurretData : BuyTurretData<ColtTurretController, ColtTurretData>;
public sealed class BuyDPSTurretData : BuyTurretData<DPSTurretController, DPSZoneData>;
public sealed class BuyFlamethrowerTurretData : BuyTurretData<FlamethrowerTurretController, FlamethrowerTurretData>;
public sealed class BuyFPSTurretData : BuyTurretData<FPSTurretController, FPSZoneData>;
public sealed class BuyFreezerRocketTurret : BuyTurretData<FreezerRocketTurretController, FreezerRocketTurretData>;
public sealed class BuyFreezerTurretData : BuyTurretData<FreezerTurretController, FreezerTurretData>;
public sealed class BuyGasLauncherTurret : BuyTurretData<GasLauncherController, GasLauncherTurretData>;
public sealed class BuyGravityAOETurret : BuyTurretData<GravityAOETurretController, GravityAOEZoneData>;
public sealed class BuyLaserTurretData : BuyTurretData<LaserTurretController, LazerTurretData>;
public sealed class BuyMachineGunTurretData : BuyTurretData<MachinegunTurretController, MachinegunTurretData>;
public sealed class BuyMissileTurretData : BuyTurretData<MissileTurretController, MissileTurretData>;
public sealed class BuyPlasmagunTurret : BuyTurretData<PlasmagunTurretController, PlasmagunTurretData>;
public sealed class BuyRocketLauncherTurret : BuyTurretData<RocketLauncherTurretController, RocketLauncherTurretData>;
public sealed class BuyWaterMinesTurretData : BuyTurretData<WaterMinesLauncherTurretController, WaterMinesLauncherTurretData>;
