namespace Game.Data;

/// <summary>Everything in which the tool's upgrades differ from the gun's. Workshops and their panels are written once over it.</summary>
public interface IUpgrades
{
    /// <summary>The name under which the advert for a skip is reported.</summary>
    static abstract string SkipPlacement { get; }

    /// <summary>The saved phase of the workshop.</summary>
    static abstract UpgradeProgressType Progression { get; set; }

    /// <summary>The saved seconds left of the running upgrade.</summary>
    static abstract int LeftDuration { get; set; }

    /// <summary>The level above the saved one; none at the top.</summary>
    static abstract BaseUpgradeData? Next { get; }

    static abstract List<ResourceCapacity> Price(BaseUpgradeData level, IPerkBonusProvider perks);

    static abstract TimeSpan Duration(BaseUpgradeData level, IPerkBonusProvider perks);
}
