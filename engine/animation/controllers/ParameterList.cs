namespace Engine;

/// <summary>The names, kinds and first values of a controller's parameters. All values are floats; flags and triggers are 0 or 1.</summary>
internal sealed class ParameterList
{
    private readonly Dictionary<string, int> _byName = [];
    private readonly HashSet<int> _triggers = [];
    private readonly List<int> _signals = [];
    private readonly List<float> _defaults = [];

    /// <summary>
    /// Reads "numbers" with their first values, and the names of "flags", "triggers" and "signals". A trigger waits until
    /// a transition wants it; a signal is gone after one frame.
    /// </summary>
    public ParameterList(ContentNode controller, ContentNode model)
    {
        IReadOnlyList<ContentNode> Read(string kind) => (controller[kind] ?? model[kind])?.Items ?? [];

        foreach (var number in Read("numbers"))
            Add(number.Key, number.AsNumber() ?? throw new ContentException($"{number}: {number.Describe()} is no number."), number);

        foreach (var flag in Read("flags"))
            Add(flag.Text, 0, flag);

        foreach (var trigger in Read("triggers"))
            _triggers.Add(Add(trigger.Text, 0, trigger));

        foreach (var signal in Read("signals"))
            _signals.Add(Add(signal.Text, 0, signal));

        _triggers.UnionWith(_signals);
    }

    public List<int> Signals => _signals;

    public ReadOnlySpan<float> Defaults => System.Runtime.InteropServices.CollectionsMarshal.AsSpan(_defaults);

    public bool TryFind(string name, out int index) => _byName.TryGetValue(name, out index);

    public int Find(string name, ContentNode askedBy) => _byName.TryGetValue(name, out var index)
        ? index
        : throw new ContentException($"{askedBy}: there is no parameter \"{name}\". Add it to \"numbers\", \"flags\", \"triggers\" or \"signals\".");

    public bool IsTrigger(int index) => _triggers.Contains(index);

    private int Add(string name, float value, ContentNode node)
    {
        if (!_byName.TryAdd(name, _defaults.Count))
            throw new ContentException($"{node}: there are two parameters called \"{name}\".");

        _defaults.Add(value);
        return _defaults.Count - 1;
    }
}
