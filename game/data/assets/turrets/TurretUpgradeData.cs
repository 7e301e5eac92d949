namespace Game.Data;

/// <summary>A step by which the turret of a site gets better.</summary>
public sealed class TurretUpgradeData : Asset
{
    [Authored]
    public TurretUpgradeCondition TurretUpgradeCondition { get; private set; } = new();

    public List<ResourceCapacity> Resources => TurretUpgradeCondition.Resources;

    public TimeSpan Duration => TurretUpgradeCondition.Time.ToTimeSpan();

    public int Power => TurretUpgradeCondition.Power;

    public void Set(TurretUpgradeCondition condition) => TurretUpgradeCondition = condition;
}
