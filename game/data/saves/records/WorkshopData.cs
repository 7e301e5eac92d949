namespace SaveLoadSystem;

public enum UpgradeProgressType { Await, Upgrade, Claim }

public enum CraftProgressType { Await, Upgrade, Claim }

[Serializable]
public sealed class ToolSaveData
{
    public int Level { get; set => field = Math.Max(value, 1); } = 1;

    public UpgradeProgressType ProgressType { get; set; }

    /// <summary>Seconds left of the running upgrade.</summary>
    public int LeftDuration { get; set; }

    /// <summary>When so many were left; year 1 in older games.</summary>
    public DateTime SavedLastTime { get; set; }
}

[Serializable]
public sealed class WeaponSaveData
{
    public int Level { get; set => field = Math.Max(value, 1); } = 1;

    public UpgradeProgressType ProgressType { get; set; }

    /// <summary>Seconds left of the running upgrade.</summary>
    public int LeftDuration { get; set; }

    /// <summary>When so many were left; year 1 in older games.</summary>
    public DateTime SavedLastTime { get; set; }
}

[Serializable]
public sealed class CraftSaveData
{
    public List<CraftSaveUnit> craftSaveUnits { get; set; } = [];
}

/// <summary>A crafting station at work.</summary>
[Serializable]
public sealed class CraftSaveUnit(int id, CraftProgressType progressType, int targetDuration, int resourcesToSwap)
{
    public int ID { get; set; } = id;

    public CraftProgressType ProgressType { get; set; } = progressType;

    /// <summary>Seconds left of the run.</summary>
    public int LeftDuration { get; set; } = targetDuration;

    /// <summary>When so many were left; year 1 in older games.</summary>
    public DateTime SavedLastTime { get; set; }

    public int TargetDuration { get; set; } = targetDuration;

    /// <summary>How many times the station's input is to be turned into its output.</summary>
    public int ResourcesToSwap { get; set; } = resourcesToSwap;
}
