/*
 * Holds the mortar's values and exchanges them with the remote configuration.
 * GetSerializableFormat packs the shared blocks and the Ballistic block into one record; on the
 * way back SetSerializableFormat applies the shared blocks and then calls SetOwnBlock.
 */
namespace Game.Data;

/// <summary>The mortar.</summary>
public sealed class BallisticTurretData : TunableTurretData<BallisticSerializableTurret>
{
    [Authored] public BallisticTurretBlock Ballistic { get; private set; }

    public override BallisticSerializableTurret GetSerializableFormat() => new(Attack, Reload, Overlap, Rotation, Ballistic);

    /// <summary>
    /// Replaces all three values at once, so a record has to be complete.
    /// </summary>
    protected override void SetOwnBlock(BallisticSerializableTurret own) => Ballistic = own.Ballistic;
}

/// <param name="BulletYOffset">Metres by which the top of the arc lies above the muzzle.</param>
public record struct BallisticTurretBlock(BulletType BulletType, float BulletYOffset, float AttackOverDelay);

public sealed record BallisticSerializableTurret(
    AttackTurretBlock Attack, ReloadTurretBlock Reload, OverlapTurretBlock Overlap, RotationTurretBlock Rotation, BallisticTurretBlock Ballistic)
    : BaseSerializableTurret(Attack, Reload, Overlap, Rotation);
