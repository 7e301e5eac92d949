using Game.Events;

namespace Game.Entity;

/// <summary>Collect an amount of a resource from a crafting station.</summary>
public sealed class CraftResourceTask : BaseTask
{
    [Authored] private readonly ResourceData _resourceData = null!;

    public override bool IsProgressRestored => true;

    protected override void Listen(Listeners listeners) =>
        listeners.On<TaskEvents.Task.OnCraftResourcesCollected>(e => e.Resource == _resourceData, e => AddProgress(e.Count));
}
