using Game.Events;

namespace Game.UI;

/// <summary>The crafting station's offer: a slider for the count, with what goes in and what comes out.</summary>
public sealed class CraftSwapController : BaseToolPanelController<CraftSwapModel, CraftSwapView, CraftData>
{
    protected override Listeners Hear(Listeners listeners) => listeners
        .On<CraftEvent.OnSwapInit>(e => model.Init(e.Craft))
        .On<ResourceEvents.OnResourcesUpdated>(_ => model.OfferAnew());
}
