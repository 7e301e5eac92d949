namespace Game.Entity;

/// <summary>A workshop: the player pays for the next level at once, waits or skips, and claims it.</summary>
public abstract class BaseWorkshopController<TKind> : StationController<BaseWorkshopModel, TKind> where TKind : IUpgrades
{
    protected override string SkipPlacement => TKind.SkipPlacement;

    protected override bool HasFreeSkip => true;

    protected override void Restore()
    {
        if (TKind.Progression == UpgradeProgressType.Claim)
            model.CallClaimRestoreEvent();
        else if (TKind.Progression == UpgradeProgressType.Upgrade)
            model.CallUpgradeRestoreEvent();
    }
}

public sealed class ToolWorkshopController : BaseWorkshopController<ToolUpgrades>;

public sealed class WeaponWorkshopController : BaseWorkshopController<WeaponUpgrades>;
