namespace Engine;

/// <summary>The ways that are in use. Only a few are worked out in one step; meanwhile outdated ones have to do.</summary>
internal sealed class FlowFields(NavGrid grid)
{
    private const int Most = 24;

    /// <summary>Goals that are this many cells apart and see each other share a field.</summary>
    private const int Shared = 4;

    private readonly FlowField[] _fields = [.. Enumerable.Range(0, Most).Select(_ => new FlowField(grid))];
    private readonly FlowField.Workspace _workspace = new(grid);
    private int _version;
    private long _uses;

    /// <summary>How many more fields may be worked out in this step; further requests wait.</summary>
    public int Budget { get; set; }

    /// <summary>The ground has changed.</summary>
    public void Outdate() => _version++;

    /// <summary>The ways to a goal, or nothing while there are none.</summary>
    public FlowField? To(int goal)
    {
        var field = Find(goal);

        if (field is null || field.Version != _version)
        {
            if (Budget == 0)
                return field;

            Budget--;
            field ??= LeastUsed();
            field.Lead(goal, _version, _workspace);
        }

        field.LastUse = ++_uses;
        return field;
    }

    private FlowField? Find(int goal)
    {
        FlowField? near = null;

        foreach (var field in _fields)
        {
            if (field.Goal == goal)
                return field;

            if (near is null && field.Goal >= 0 && IsShared(field.Goal, goal))
                near = field;
        }

        return near;
    }

    private bool IsShared(int one, int other) =>
        Math.Abs((one % grid.Width) - (other % grid.Width)) <= Shared
        && Math.Abs((one / grid.Width) - (other / grid.Width)) <= Shared
        && grid.IsClear(grid.PlaceOf(one), grid.PlaceOf(other));

    private FlowField LeastUsed()
    {
        var least = _fields[0];

        foreach (var field in _fields)
        {
            if (field.LastUse < least.LastUse)
                least = field;
        }

        return least;
    }
}
