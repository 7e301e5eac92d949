namespace Game.Entity;

// The turret's levels.
public sealed partial class UpgradePointModel
{
    /// <summary>The values of the turret's present level.</summary>
    public event Action<GeneralTurretData>? OnUpdateData;

    /// <summary>An upgrade is on offer: after the build was claimed, or after an upgrade was claimed or the site loaded.</summary>
    public event Action? OnUpgradeBuildActivate;
    public event Action? OnUpgradeActivate;

    /// <summary>With the number of claimed upgrades.</summary>
    public event Action<int>? OnUpgradeLevelVisualize;

    /// <summary>An upgrade is paid, with this price.</summary>
    public event Action<IReadOnlyList<ResourceCapacity>>? OnResourcesGroupFly;
    public event Action? OnUpgrade;

    /// <summary>An upgrade is claimed.</summary>
    public event Action? OnUpgradeComplete;
    public event Action? OnShowUpgrade;
    public event Action? OnHideUpgrade;

    /// <summary>A wave is running. What is claimed meanwhile offers its next upgrade when the wave is over.</summary>
    public bool IsUnderAttack { get; set; }

    /// <summary>How many upgrades were claimed.</summary>
    public int UpgradeIndex => Record?.UpgradeIndex ?? 0;

    /// <summary>The step that is on offer or under way; nothing without a record, and after the last step.</summary>
    public TurretUpgradeData? NextUpgrade => Record is { } record ? Data.Upgrades.ElementAtOrDefault(record.UpgradeIndex) : null;

    /// <summary>The turret's power after so many upgrades, without perks. A step names the whole bonus so far, not its own share.</summary>
    public int PowerAfter(int upgrades) => TurretData!.Power + (upgrades > 0 ? Data.Upgrades[upgrades - 1].Power : 0);

    public void InitializeUpgrade(bool isBuildEvent)
    {
        if (Record is not { } record)
            return;

        if (NextUpgrade is not null && !IsUnderAttack)
            (isBuildEvent ? OnUpgradeBuildActivate : OnUpgradeActivate)?.Invoke();

        OnUpgradeLevelVisualize?.Invoke(record.UpgradeIndex);
    }

    public void CallUpdateDataEvent()
    {
        if (Record is { } record && TurretData is { } kind)
            OnUpdateData?.Invoke(kind.GetByLevel(record.UpgradeIndex));
    }

    public void CallResourcesGroupFlyEvent(IReadOnlyList<ResourceCapacity> price) => OnResourcesGroupFly?.Invoke(price);

    public void CallUpgradeEvent() => OnUpgrade?.Invoke();

    public void CallUpgradeCompleteEvent() => OnUpgradeComplete?.Invoke();

    public void CallShowUpgradeEvent()
    {
        if (Phase == TurretProgressType.Complete && NextUpgrade is not null)
            OnShowUpgrade?.Invoke();
    }

    public void CallHideUpgradeEvent() => OnHideUpgrade?.Invoke();
}
