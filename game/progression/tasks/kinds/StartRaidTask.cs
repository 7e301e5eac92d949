using Game.Events;
using Game.Shelter;

namespace Game.Entity;

/// <summary>Hold all that a level of the shelter still needs, part of which only raids bring.</summary>
public sealed class StartRaidTask : BaseTask
{
    [Authored] private readonly ShelterLevelData _shelterLevel = null!;

    protected override void Listen(Listeners listeners) => listeners
        .On<ResourceEvents.OnResourcesWereAdded>(e => OnResourcesWereAdded(e.ResourceData))
        .On<ResourceEvents.OnResourcesWereRemoved>(_ => Evaluate())
        .On<TaskEvents.OnTaskPanelActivated>(_ => Evaluate());

    protected override void OnTaskChecked()
    {
        // The save forgets the payments when the level is claimed.
        EventHolder<TaskEvents.Progression.OnShelterBuildedCheck>.CallEvent(new(_shelterLevel, AddFound));
        Evaluate();
    }

    private static ResourceCapacity GetMissing(ResourceCapacity price)
    {
        var missing = ShelterSaveHandler.GetLeftResource(price.Capacity, price.Data) - ResourcesSaveHandler.GetResourceCount(price.Data);
        return new ResourceCapacity(price.Data, Math.Max(0, missing), isPerkAffect: true);
    }

    private void Evaluate()
    {
        if (!IsRunning || !IsShown)
            return;

        var missing = _shelterLevel.OpenResources.ConvertAll(GetMissing);
        EventHolder<TaskEvents.OnResourceInf>.CallEvent(new(missing));

        if (missing.TrueForAll(entry => entry.Capacity == 0))
            AddProgress(1);
    }

    private void OnResourcesWereAdded(ResourceData resource)
    {
        Evaluate();

        if (_shelterLevel.GetNeedResource(resource).Capacity >= ResourcesSaveHandler.GetResourceCount(resource))
            CallSubTasksProgressedEvent();
    }
}
