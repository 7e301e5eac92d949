namespace SaveLoadSystem;

public enum TurretProgressType { Paying, Build, Claim, Complete, Upgrade, UpgradeClaim }

[Serializable]
public sealed class TurretSaveData
{
    public List<TurretSaveUnit> turretSaveUnits { get; set; } = [];
}

/// <summary>A build site and the turret on it.</summary>
[Serializable]
public sealed class TurretSaveUnit(int id, TurretProgressType progressType, int targetDuration, List<ResourceLeftSaveData> leftedResources)
{
    public int ID { get; set; } = id;

    public TurretProgressType ProgressType { get; set; } = progressType;

    /// <summary>Seconds left of the running build or upgrade.</summary>
    public int LeftDuration { get; set; } = targetDuration;

    /// <summary>When so many were left; year 1 in older games.</summary>
    public DateTime SavedLastTime { get; set; }

    public int TargetDuration { get; set; } = targetDuration;

    /// <summary>What is still to be paid.</summary>
    public List<ResourceLeftSaveData> LeftedResources { get; set; } = leftedResources;

    /// <summary>Which of the site's kinds the player chose.</summary>
    public int TurretIndex { get; set => field = Math.Max(value, 0); }

    /// <summary>How many upgrades are complete.</summary>
    public int UpgradeIndex { get; set => field = Math.Max(value, 0); }
}
