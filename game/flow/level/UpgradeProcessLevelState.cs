/*
 * Holds the game's time between Enter and Exit, and returns to free play on OnUpgradeGet. The
 * start and complete events also make PlayerSMController switch the input off and on again.
 */
using Game.Events;

namespace Game.Core;

/// <summary>The game stands still until the player has chosen a turret.</summary>
public sealed class UpgradeProcessLevelState(LevelSMController levelController) : BaseLevelState(levelController)
{
    public override void Enter()
    {
        EventHolder<TurretEvents.OnUpgradeProcessStart>.CallEvent(new());
        levelController.World.Time.Hold(levelController);
        EventHolder<UIEvents.OnUpgradeGet>.AddListener(OnUpgradeGet);
    }

    /// <summary>
    /// Undoes what Enter did. Release gets the same levelController that Hold got, so both calls
    /// must keep naming one holder.
    /// </summary>
    public override void Exit()
    {
        levelController.World.Time.Release(levelController);
        EventHolder<UIEvents.OnUpgradeGet>.RemoveListener(OnUpgradeGet);
        EventHolder<TurretEvents.OnUpgradeProcessComplete>.CallEvent(new());
    }

    private void OnUpgradeGet(UIEvents.OnUpgradeGet e) => levelController.SetState(LevelType.Process);
}
