using Game.Events;

namespace Game.Entity;

/// <summary>Bring the tool to the level that is the task's target.</summary>
public sealed class UpgradeToolTask : BaseWorkshopTask<ToolUpgrades>
{
    protected override int Level => CharacterSaveHandler.ToolLevel;

    protected override void Listen(Listeners listeners) => base.Listen(listeners.On<TaskEvents.Task.OnToolUpgraded>(_ => OnUpgraded()));
}
