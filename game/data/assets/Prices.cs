namespace Game;

/// <summary>An amount of one resource: an entry of a price or a reward. Content files write ["wood", 20].</summary>
[NotBelow0]
public record struct ResourceCapacity
{
    [Authored] private readonly ResourceData _data;
    [Authored] private int _capacity;
    [Authored] private readonly bool _isPerkAffect;

    /// <summary>Content that says nothing about perks lets them change the amount.</summary>
    public ResourceCapacity() => (_data, _isPerkAffect) = (null!, true);

    public ResourceCapacity(ResourceData data, int capacity, bool isPerkAffect) =>
        (_data, _capacity, _isPerkAffect) = (data, capacity, isPerkAffect);

    public readonly ResourceData Data => _data;

    public int Capacity
    {
        readonly get => _capacity;
        set => _capacity = value;
    }

    /// <summary>Perks may change the amount.</summary>
    public readonly bool IsPerkAffect => _isPerkAffect;
}

/// <summary>What a step of building or upgrading costs, and how long it takes. A step without a price is free.</summary>
[Authored]
public record AchievementСondition
{
    [Authored] private readonly List<ResourceCapacity> _resources = [];
    [Authored] private readonly TimeDuration _time;

    public List<ResourceCapacity> Resources => _resources;

    public TimeDuration Time => _time;
}

/// <summary>The price of a turret's upgrade, and the power that the turret has gained by then over its kind's own.</summary>
[NotBelow0]
public sealed record TurretUpgradeCondition : AchievementСondition
{
    public int Power { get; init; }
}
