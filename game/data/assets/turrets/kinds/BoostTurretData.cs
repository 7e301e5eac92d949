namespace Game.Data;

public sealed class BoostTurretData : TunableTurretData<BoostSerializableTurret>
{
    [Authored] public BoostTurretBlock Boost { get; private set; }

    public override BoostSerializableTurret GetSerializableFormat() => new(Attack, Reload, Overlap, Rotation, Boost);

    protected override void SetOwnBlock(BoostSerializableTurret own) => Boost = own.Boost;
}

/// <summary>Factors for the character and the enemies within the zone.</summary>
/// <param name="DamageCoef">Of the damage that enemies take.</param>
[NotBelow0]
public record struct BoostTurretBlock(float CharacterDamageCoef, float DamageCoef, float RecoveryCoef, float ShootingSpeedCoef);

public sealed record BoostSerializableTurret(
    AttackTurretBlock Attack, ReloadTurretBlock Reload, OverlapTurretBlock Overlap, RotationTurretBlock Rotation, BoostTurretBlock Boost)
    : BaseSerializableTurret(Attack, Reload, Overlap, Rotation);
