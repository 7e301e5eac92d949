namespace Game.Data;

/// <summary>What a crafting station makes, and from what.</summary>
public sealed class CraftData : Asset, IChecked
{
    /// <summary>Saved games know the station by this number. Never change it.</summary>
    [Authored]
    public int ID { get; private set; }

    [Authored]
    public CraftCondition CraftCondition { get; private set; } = new();

    public CraftSwapRequest CraftSwapRequest => CraftCondition.CraftSwapRequest;

    public int MaxCraftCount => CraftCondition.MaxCountToCraft;

    /// <summary>Of one piece.</summary>
    public TimeSpan Duration => CraftCondition.Timer.ToTimeSpan();

    public void Set(CraftCondition craftCondition) => CraftCondition = craftCondition;

    void IChecked.Check(ContentCheck check) => check.That(
        CraftSwapRequest.ResourceIn.Capacity > 0 && MaxCraftCount > 0,
        nameof(CraftCondition),
        "needs an input amount and a greatest count above 0, or the station has nothing to offer.");
}

[NotBelow0]
public sealed record CraftCondition
{
    [Authored] private readonly CraftSwapRequest _craftSwapRequest;
    [Authored] private readonly TimeDuration _timer;
    [Authored] private readonly int _maxCountToCraft;

    public CraftSwapRequest CraftSwapRequest => _craftSwapRequest;

    public TimeDuration Timer => _timer;

    public int MaxCountToCraft => _maxCountToCraft;
}

/// <summary>What goes in for one piece, and what comes out. However much the second entry says, it is always one piece.</summary>
public readonly record struct CraftSwapRequest
{
    [Authored] private readonly ResourceCapacity _resourceIn;
    [Authored] private readonly ResourceCapacity _resourceOut;

    public ResourceCapacity ResourceIn => _resourceIn;

    public ResourceCapacity ResourceOut => _resourceOut;
}
