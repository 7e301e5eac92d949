namespace Dev.Journeys;

/// <summary>Notices when listeners, objects or memory only grow. A base that fills up grows too, so a rise counts only if it is long and large.</summary>
public sealed class GrowthWatch
{
    /// <summary>Samples in a row without a fall, and the factor by which they must have risen.</summary>
    private const int Samples = 12;
    private const double Rise = 2;

    private readonly Dictionary<string, Queue<long>> _histories = [];
    private readonly List<Component> _components = [];

    /// <returns>What has only grown, if anything has.</returns>
    public string? Sample(World world)
    {
        world.Objects.FindAll(_components, includeInactive: true);
        var components = _components.Count;
        _components.Clear();

        return Note("bus listeners", Leaks.BusListeners().Length)
            ?? Note("components, pooled ones included,", components)
            ?? Note("bytes of memory", GC.GetTotalMemory(forceFullCollection: true));
    }

    private string? Note(string name, long value)
    {
        if (!_histories.TryGetValue(name, out var history) || value < history.Last())
            _histories[name] = history = [];

        history.Enqueue(value);

        if (history.Count > Samples)
            history.Dequeue();

        return history.Count == Samples && value > history.Peek() * Rise ? $"the {name} only grow: {string.Join(", ", history)}." : null;
    }
}
