using Game.Events;

namespace Game.Entity;

/// <summary>A crafting station, which turns one resource into another: one piece for each craft of a run.</summary>
public sealed class CraftModel : StationModel
{
    public event Action? OnObserve;

    [Authored]
    public CraftData CraftData { get; private set; } = null!;

    /// <summary>The count of crafts last ordered. A restored run has its count in its record.</summary>
    public int ResourceToSwap { get; private set; }

    public ResourceData ResultResource => CraftData.CraftSwapRequest.ResourceOut.Data;

    public void SetResourceToSwap(int count) => ResourceToSwap = count;

    public void CallObserveEvent() => OnObserve?.Invoke();

    /// <summary>Sends the run's pieces from a point of the world to the wallet, and forgets the run.</summary>
    public void CollectCraftedResources(Vector3 targetPoint)
    {
        if (!CraftSaveHandler.TryGetData(CraftData.ID, out var run))
            return;

        EventHolder<ResourceEvents.OnResourceRoundGet>.CallEvent(new(ResultResource, targetPoint, run.ResourcesToSwap));
        EventHolder<TaskEvents.Task.OnCraftResourcesCollected>.CallEvent(new(ResultResource, run.ResourcesToSwap));
        CraftSaveHandler.Remove(run);
    }
}

public abstract class CraftView : Initiable<CraftModel>;
