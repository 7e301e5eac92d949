using Game.Events;

namespace Game.Entity;

/// <summary>Bring the gun to the level that is the task's target.</summary>
public sealed class UpgradeWeaponTask : BaseWorkshopTask<WeaponUpgrades>
{
    protected override int Level => CharacterSaveHandler.WeaponLevel;

    protected override void Listen(Listeners listeners) => base.Listen(listeners.On<TaskEvents.Task.OnWeaponUpgraded>(_ => OnUpgraded()));
}
