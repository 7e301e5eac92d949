/*
 * Holds the values of the turrets that fire bullets or bolts. Each kind adds one block of its own
 * to the attack, reload, overlap and rotation blocks that it inherits. Colt goes through
 * TunableTurretData, so it packs all five blocks into one record and can take its own block back
 * from such a record. The other kinds extend GeneralTurretData directly and have no such hook for
 * their own blocks.
 */
namespace Game.Data;

public sealed class BalistaTurretData : GeneralTurretData
{
    [Authored] public BalistaTurretBlock Balista { get; private set; }

    public override void Check(ContentCheck check)
    {
        // Keeps the inherited checks; an override that left this out would drop them for this
        // kind.
        base.Check(check);
        // The delay is a whole number, so 1 is the smallest value that passes. A block that was
        // never filled in has 0 here and is reported.
        check.IsAbove0(Balista.AreaDamageDelay, "its area never stops hurting");
    }

    /// <summary>The bolt leaves an area that goes on hurting.</summary>
    /// <param name="AreaDamageDelay">Whole seconds from tick to tick.</param>
    public record struct BalistaTurretBlock(
        ForwardBulletController BulletPrefab,
        float DelayBeforeAttack,
        float DelayBetweenAttack,
        float AreaRadius,
        int AreaDamage,
        int AreaDamageDelay,
        float AreaLifetime);
}

public sealed class ColtTurretData : TunableTurretData<ColtSerializableTurret>
{
    [Authored] public ColtTurretBlock Colt { get; private set; }

    public override ColtSerializableTurret GetSerializableFormat() => new(Attack, Reload, Overlap, Rotation, Colt);

    /// <summary>
    /// Called by SetSerializableFormat after the shared blocks are taken over, and only for a
    /// record of this kind.
    /// </summary>
    protected override void SetOwnBlock(ColtSerializableTurret own) => Colt = own.Colt;
}

/// <param name="DelayPerMuzzle">From barrel to barrel within a volley.</param>
/// <param name="DelayPerShooting">From volley to volley.</param>
public record struct ColtTurretBlock(BulletType BulletType, float DelayPerMuzzle, float DelayPerShooting, float AttackOverDelay);

public sealed record ColtSerializableTurret(
    AttackTurretBlock Attack, ReloadTurretBlock Reload, OverlapTurretBlock Overlap, RotationTurretBlock Rotation, ColtTurretBlock Colt)
    : BaseSerializableTurret(Attack, Reload, Overlap, Rotation);

public sealed class MachinegunTurretData : GeneralTurretData
{
    [Authored] public MachinegunTurretBlock Machinegun { get; private set; }

    public record struct MachinegunTurretBlock(ForwardBulletController BulletPrefab, float DelayBetweenAttack);
}

public sealed class PlasmagunTurretData : GeneralTurretData
{
    [Authored] public PlasmagunTurretBlock Plasmagun { get; private set; }

    public record struct PlasmagunTurretBlock(ForwardBulletController BulletPrefab, float DelayBeforeAttack, float DelayBetweenAttack);
}

public sealed class RocketLauncherTurretData : GeneralTurretData
{
    [Authored] public RocketLauncherTurretBlock RocketLauncher { get; private set; }

    public record struct RocketLauncherTurretBlock(ForwardBulletController BulletPrefab, float DelayBetweenAttack);
}
