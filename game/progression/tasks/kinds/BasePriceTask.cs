using Game.Events;

namespace Game.Entity;

/// <summary>
/// A task with a price to gather first. The card lists what is missing, and a press on it shows where to find that;
/// arrows lead to the target only when the wallet holds it all.
/// </summary>
public abstract class BasePriceTask : BaseTask, IPerkDependTask
{
    protected IPerkBonusProvider Perks { get; private set; } = null!;

    /// <summary>The price has been paid, and a timer runs or its result waits to be claimed.</summary>
    protected abstract bool IsPaid { get; }

    /// <summary>With nothing missing, there is a reason to walk to the target.</summary>
    protected virtual bool IsAwaitedAtTarget => true;

    public void Initialize(IPerkBonusProvider perkBonusProvider) => Perks = perkBonusProvider;

    public override void Start()
    {
        base.Start();
        Perks.OnPerksReInitialized += ShowNeeds;
    }

    public override void Complete()
    {
        base.Complete();
        Perks.OnPerksReInitialized -= ShowNeeds;
    }

    /// <summary>What the wallet still has to give, with perks. Empty if there is nothing to buy.</summary>
    protected abstract IReadOnlyList<ResourceCapacity> GetPrice();

    /// <summary>The player has to look for what is missing before there is anything to do for him at the target.</summary>
    protected virtual bool IsToBeGathered(IReadOnlyList<ResourceData> missing) => missing.Count > 0;

    protected override void EarlyStart() => IsTaskForcedWayPointed = false;

    protected override void Listen(Listeners listeners) => listeners
        .On<ResourceEvents.OnResourcesWereAdded>(e => OnResourcesWereAdded(e.ResourceData))
        .On<ResourceEvents.OnResourcesWereRemoved>(_ => ShowNeeds())
        .On<TaskEvents.OnTaskPanelActivated>(_ => ShowNeeds());

    protected override void OnTaskAfterChecked() => ShowNeeds();

    protected override void OnLoopActivated() => ShowNeeds();

    protected override bool IsObserveCondition()
    {
        var missing = GetLacking(GetMissing());

        if (!IsToBeGathered(missing))
            return true;

        EventHolder<LootableEvents.OnLootableSearch>.CallEvent(new(missing, IgnoreLevel: false));
        return false;
    }

    /// <summary>Tells the card what is missing, and starts or stops the arrows.</summary>
    protected void ShowNeeds()
    {
        // Until then the card still shows the task before.
        if (!IsRunning || !IsShown)
            return;

        var missing = GetMissing();

        if (missing.Count > 0)
            EventHolder<TaskEvents.OnResourceInf>.CallEvent(new(missing));

        if (IsToBeGathered(GetLacking(missing)) || !IsAwaitedAtTarget)
            StopWay();
        else
            PointWay();
    }

    /// <summary>What the wallet lacks of each resource in the price: 0 or less where it holds enough.</summary>
    private List<ResourceCapacity> GetMissing() => [.. GetPrice().Select(entry =>
        new ResourceCapacity(entry.Data, IsPaid ? 0 : entry.Capacity - ResourcesSaveHandler.GetResourceCount(entry.Data), isPerkAffect: true))];

    private static List<ResourceData> GetLacking(List<ResourceCapacity> missing) =>
        missing.FindAll(entry => entry.Capacity > 0).ConvertAll(entry => entry.Data);

    private void OnResourcesWereAdded(ResourceData resource)
    {
        ShowNeeds();

        if (!IsPaid && GetPrice().Any(entry => entry.Data == resource && entry.Capacity >= ResourcesSaveHandler.GetResourceCount(resource)))
            CallSubTasksProgressedEvent();
    }
}
