namespace Engine;

/// <summary>The names, kinds and first values of a controller's parameters. All values are floats; flags and triggers are 0 or 1.</summary>
internal sealed class ParameterList
{
    private readonly Dictionary<string, int> _byName = [];
    private readonly HashSet<int> _triggers = [];
    private readonly List<float> _defaults = [];

    /// <summary>Reads "numbers" with their first values, and the names of "flags" and "triggers".</summary>
    public ParameterList(ContentNode controller)
    {
        foreach (var number in controller["numbers"]?.Items ?? [])
            Add(number.Key, number.AsNumber() ?? throw new ContentException($"{number}: {number.Describe()} is no number."), number);

        foreach (var flag in controller["flags"]?.Items ?? [])
            Add(flag.Text, 0, flag);

        foreach (var trigger in controller["triggers"]?.Items ?? [])
            _triggers.Add(Add(trigger.Text, 0, trigger));
    }

    public ReadOnlySpan<float> Defaults => System.Runtime.InteropServices.CollectionsMarshal.AsSpan(_defaults);

    public IReadOnlyCollection<string> Names => _byName.Keys;

    public bool TryFind(string name, out int index) => _byName.TryGetValue(name, out index);

    public int Find(string name, ContentNode askedBy) => _byName.TryGetValue(name, out var index)
        ? index
        : throw new ContentException($"{askedBy}: there is no parameter \"{name}\". Add it to \"numbers\", \"flags\" or \"triggers\".");

    public bool IsTrigger(int index) => _triggers.Contains(index);

    private int Add(string name, float value, ContentNode node)
    {
        if (!_byName.TryAdd(name, _defaults.Count))
            throw new ContentException($"{node}: there are two parameters called \"{name}\".");

        _defaults.Add(value);
        return _defaults.Count - 1;
    }
}
