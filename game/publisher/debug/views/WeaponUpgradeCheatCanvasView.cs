/*
 * Raises the weapon's upgrade and downgrade events; the label is refilled from the save after
 * each, so a refused change leaves the number as it was.
 */
using Game.Events;

namespace Game.UI;

public sealed class WeaponUpgradeCheatCanvasView : BaseUpgradeCheatCanvasView
{
    protected override void Initialize() => SetLevel(CharacterSaveHandler.WeaponLevel);

    protected override void OnUpgrade()
    {
        EventHolder<UpgradeWeaponEvents.OnClaimUpgrade>.CallEvent(new());
        Initialize();
    }

    protected override void OnDowngrade()
    {
        EventHolder<UpgradeWeaponEvents.OnDowngrade>.CallEvent(new());
        Initialize();
    }
}
