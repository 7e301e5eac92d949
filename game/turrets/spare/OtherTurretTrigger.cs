namespace Game.Entity;

/// <summary>Reports the turrets in a zone, except the one that the zone belongs to.</summary>
public sealed class OtherTurretTrigger : BaseTurretTrigger<ITurret>
{
    protected override bool Reports(ITurret visitor) => visitor != Object.GetInParents<ITurret>();
}
