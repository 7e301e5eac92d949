/*
 * Raises the tool's upgrade and downgrade events, then rereads the saved level instead of counting
 * presses.
 */
using Game.Events;

namespace Game.UI;

public sealed class ToolUpgradeCheatCanvasView : BaseUpgradeCheatCanvasView
{
    protected override void Initialize() => SetLevel(CharacterSaveHandler.ToolLevel);

    protected override void OnUpgrade()
    {
        EventHolder<UpgradeToolEvents.OnClaimUpgrade>.CallEvent(new());
        // Shows the new level only if the event's listeners have saved it by now.
        Initialize();
    }

    protected override void OnDowngrade()
    {
        EventHolder<UpgradeToolEvents.OnDowngrade>.CallEvent(new());
        Initialize();
    }
}
