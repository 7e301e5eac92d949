using Game.Events;

namespace Game.UI;

/// <summary>A workshop's canvas: offer, progress, result.</summary>
public abstract class BaseUpgradeCanvasController<TKind> : StationCanvasController<UpgradeCanvasModel, TKind>
{
    protected override Listeners Hear(Listeners listeners) => listeners
        .On<WorkshopEvents<TKind>.OnUpgrade>(_ => model.CallActivateUpgradeEvent())
        .On<WorkshopEvents<TKind>.OnUpgradeApplyClick>(_ => OnUpgradeApply())
        .On<WorkshopEvents<TKind>.OnResultShow>(_ => model.CallResultShowEvent());

    // The progress panel has to be up before the workshop announces its timer.
    private void OnUpgradeApply()
    {
        model.CallActivateProgressEvent();
        model.CallHandTutorialDeactivateEvent();
        EventHolder<WorkshopEvents<TKind>.OnProgress>.CallEvent(new());
    }
}

public sealed class WeaponUpgradeCanvasController : BaseUpgradeCanvasController<WeaponUpgrades>;
