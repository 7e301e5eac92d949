namespace Game.Entity;

public sealed class RepairableModel : BaseModel
{
    public delegate List<ResourceLeftSaveData> PayProgression();

    public event Action? OnShowRequests;
    public event Action? OnHideRequests;
    public event Action? OnProgressionUpdate;

    /// <summary>Carries the resource to pay, and the position of the pressed button.</summary>
    public event Action<ResourceData, Vector3>? OnPayment;
    public event PayProgression? OnProgressionGet;
    public event Action? OnRepair;

    /// <summary>The object was repaired in an earlier game.</summary>
    public event Action? OnImmediatelyRepair;
    public event Action? OnRepairTween;
    public event Action? OnRepairComplete;
    public event Action? OnDestroy;

    /// <summary>Carries what an earlier game has left to pay.</summary>
    public event Action<List<ResourceLeftSaveData>>? OnResourcesProgressInit;

    /// <summary>Saved games know the object by this number.</summary>
    [Authored]
    public uint ID { get; private set; }

    [Authored]
    public TaskID TaskID { get; private set; } = null!;

    [Authored]
    public RepairableData RepairableData { get; private set; } = null!;

    /// <summary>The player stands in the zone, and the panel shows this object's price.</summary>
    public bool IsActivated { get; private set; }

    public bool IsRepaired { get; private set; }

    public bool IsPaid => CallProgressionGetEvent()?.TrueForAll(static left => left.Count == 0) ?? false;

    public void RegisterID(uint id) => ID = id;

    public void CallShowRequestsEvent()
    {
        IsActivated = true;
        OnShowRequests?.Invoke();
        OnProgressionUpdate?.Invoke();
    }

    public void CallHideRequestsEvent()
    {
        IsActivated = false;
        OnHideRequests?.Invoke();
    }

    public void CallPaymentEvent(ResourceData data, Vector3 position) => OnPayment?.Invoke(data, position);

    /// <summary>What is left to pay, in the order of the price.</summary>
    public List<ResourceLeftSaveData>? CallProgressionGetEvent() => OnProgressionGet?.Invoke();

    public void CallRepairEvent()
    {
        IsRepaired = true;
        OnRepair?.Invoke();
    }

    public void CallImmediatelyRepairEvent()
    {
        IsRepaired = true;
        OnImmediatelyRepair?.Invoke();
    }

    public void CallRepairTweenEvent() => OnRepairTween?.Invoke();

    public void CallRepairCompleteEvent() => OnRepairComplete?.Invoke();

    public void CallDestroyEvent() => OnDestroy?.Invoke();

    public void CallResourcesProgressInitEvent(List<ResourceLeftSaveData> left) => OnResourcesProgressInit?.Invoke(left);
}
