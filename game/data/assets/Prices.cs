namespace Game;

/// <summary>An amount of one resource: an entry of a price or a reward. Content files write ["wood", 20].</summary>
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

/// <summary>A time as authors write it: { "minutes": 2, "seconds": 30 }. Ninety minutes are as good as an hour and a half.</summary>
public readonly record struct TimeDuration
{
    [Authored] private readonly int _day;
    [Authored] private readonly int _hours;
    [Authored] private readonly int _minutes;
    [Authored] private readonly int _seconds;

    public TimeDuration(double seconds)
    {
        var time = TimeSpan.FromSeconds(seconds);
        (_day, _hours, _minutes, _seconds) = (time.Days, time.Hours, time.Minutes, time.Seconds);
    }

    public int Day => _day;

    public int Hours => _hours;

    public int Minutes => _minutes;

    public int Seconds => _seconds;

    public TimeSpan ToTimeSpan() => new(_day, _hours, _minutes, _seconds);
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
public sealed record TurretUpgradeCondition : AchievementСondition
{
    public int Power { get; init; }
}
