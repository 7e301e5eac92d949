using Game.Events;

namespace Game.Entity;

/// <summary>Waits until the player has claimed a better gun.</summary>
public sealed class UpgradeWeaponTutorial : BaseTutorial
{
    protected override void Listen(Listeners listeners) => listeners.On<TaskEvents.Task.OnWeaponUpgraded>(_ => CallAchievedEvent());
}
