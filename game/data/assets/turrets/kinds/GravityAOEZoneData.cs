namespace Game.Data;

/// <summary>The gravity well.</summary>
public sealed class GravityAOEZoneData : GeneralTurretData
{
    [Authored] public GravityAOETurretBlock GravityAOE { get; private set; }

    /// <param name="SpeedChangeCoef">Multiplies the speed of enemies in the zone.</param>
    public record struct GravityAOETurretBlock(float PushForce, float SpeedChangeCoef);
}
