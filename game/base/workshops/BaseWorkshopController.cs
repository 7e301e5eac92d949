using Game.Events;

namespace Game.Entity;

/// <summary>A workshop: the player pays for the next level at once, waits or skips, and claims it. After the last one its mark goes.</summary>
public abstract class BaseWorkshopController<TKind> : StationController<BaseWorkshopModel, TKind> where TKind : IUpgrades
{
    [Authored] private readonly SceneObject _mark = null!;

    protected override string SkipPlacement => TKind.SkipPlacement;

    protected override bool HasFreeSkip => true;

    protected override void OnControllerAwake()
    {
        base.OnControllerAwake();
        Listeners.On<WorkshopEvents<TKind>.OnDeactivation>(_ => ShowMark());
    }

    protected override void Restore()
    {
        ShowMark();

        if (TKind.Progression == UpgradeProgressType.Claim)
            model.CallClaimRestoreEvent();
        else if (TKind.Progression == UpgradeProgressType.Upgrade)
            model.CallUpgradeRestoreEvent();
    }

    private void ShowMark() => _mark.SetActive(TKind.Next is not null);
}

public sealed class ToolWorkshopController : BaseWorkshopController<ToolUpgrades>;

public sealed class WeaponWorkshopController : BaseWorkshopController<WeaponUpgrades>;
