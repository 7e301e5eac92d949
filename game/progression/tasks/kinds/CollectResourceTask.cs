using Game.Events;

namespace Game.Entity;

/// <summary>Gather an amount of a resource. What the wallet held before doesn't count.</summary>
public sealed class CollectResourceTask : BaseToolTask
{
    [Authored] private readonly ResourceData _resource = null!;
    [Authored] private readonly ToolData? _tool;

    public override bool IsProgressRestored => true;

    protected override int? RequiredToolLevel => _tool?.Level;

    protected override void Listen(Listeners listeners) =>
        base.Listen(listeners.On<ResourceEvents.OnResourcesWereAdded>(e => e.ResourceData == _resource, e => AddProgress(e.ResourceCount)));

    /// <summary>Without a target of its own, the task shows the nearest source.</summary>
    protected override bool IsObserveCondition()
    {
        if (TaskID is not null)
            return true;

        EventHolder<LootableEvents.OnLootableSearch>.CallEvent(new(_resource, IgnoreLevel: false));
        return false;
    }
}
