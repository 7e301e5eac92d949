/*
 * Turns the raid unloader's show and hide events into calls on the inherited canvas.
 */
using Game.Events;

namespace Game.UI;

/// <summary>The button at a raid's exit.</summary>
public sealed class RaidUnloadingCanvas : RaidPointCanvas
{
    /// <summary>
    /// Each show event brings its own anchor and click action.
    /// </summary>
    protected override Listeners Listen(Listeners listeners) => listeners
        .On<RaidEvents.RaidUnloader.OnShowUI>(e => Show(e.uiAnchor, e.onUnloadClick))
        .On<RaidEvents.RaidUnloader.OnHideUI>(_ => Hide());
}
