namespace Game.Data;

/// <summary>A place where the player builds a turret, and improves it step by step.</summary>
[Authored]
public sealed class TurretBuildData : Asset, IChecked
{
    /// <summary>The site of the tutorial: all its kinds are free, and its first build can't be skipped.</summary>
    public const int FirstSiteID = 1;

    [Authored] private AchievementСondition _build = new();

    /// <summary>Saved games know the place by this number. Never change it.</summary>
    public int ID { get; init; }

    /// <summary>What building costs. Content files call it "build".</summary>
    public AchievementСondition AchievementСondition => _build;

    /// <summary>The kinds to choose from. Saved games know the chosen one by its place, so add new ones at the end.</summary>
    public List<BaseTurretData> TurretDatas { get; init; } = [];

    /// <summary>
    /// What the steps cost. The first step leads to upgrade 1, for which the kind's own list of levels has its second entry.
    /// </summary>
    public List<TurretUpgradeData> Upgrades { get; init; } = [];

    public List<ResourceCapacity> Resources => _build.Resources;

    public TimeSpan Duration => _build.Time.ToTimeSpan();

    public void Set(AchievementСondition condition) => _build = condition;

    void IChecked.Check(ContentCheck check)
    {
        check.That(Resources.DistinctBy(price => price.Data).Count() == Resources.Count, "Build.Resources", "names a resource twice, and the second amount could never be paid.");
        check.That(TurretDatas.Count > 0, nameof(TurretDatas), "has to offer a turret: the choice screen has no other way out.");
    }
}
