using Game.Events;

namespace Game.UI;

/// <summary>The crafting station's canvas.</summary>
public sealed class CraftCanvasController : StationCanvasController<CraftCanvasModel, CraftData>
{
    // The canvas listens from the start, so it hears the apply before the station does: the progress panel is up for the new timer.
    protected override Listeners Hear(Listeners listeners) => listeners
        .On<CraftEvent.OnResourcesSwap>(_ => model.CallActivateUpgradeEvent())
        .On<CraftEvent.OnResourcesSwapApply>(_ => model.CallActivateProgressEvent());
}

public sealed class CraftCanvasModel : StationCanvasModel;
