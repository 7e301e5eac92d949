using Game.Events;

namespace Game.UI;

/// <summary>The crafting station's progress panel, with the icon of the resource that is made.</summary>
public sealed class CraftProgressController : BaseWorkshopProgressionController<CraftData>
{
    protected override Listeners Hear(Listeners listeners) => base.Hear(listeners)
        .On<CraftEvent.OnResourceInit>(e => model.CallIconSetEvent(e.ResourceIcon));
}
