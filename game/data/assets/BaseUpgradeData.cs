namespace Game.Entity;

/// <summary>One level of something that a workshop improves.</summary>
[Authored, NotBelow0]
public abstract class BaseUpgradeData : Asset
{
    [Authored] private AchievementСondition _upgrade = new();

    public int Level { get; init; }

    public Sprite Icon { get; init; } = null!;

    public Model ModelMesh { get; init; } = null!;

    /// <summary>What it takes to reach this level. Content files call it "upgrade".</summary>
    public AchievementСondition AchievemenеСondition => _upgrade;

    public List<ResourceCapacity> Resources => _upgrade.Resources;

    public TimeSpan Duration => _upgrade.Time.ToTimeSpan();

    public void Set(AchievementСondition condition) => _upgrade = condition;
}
