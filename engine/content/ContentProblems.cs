using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Collects all mistakes in content, so that an author sees them together.</summary>
internal sealed class ContentProblems
{
    // A mistake in a template shows in each of its instances, but is reported once.
    private readonly SortedSet<(string File, int Line, string Text)> _found = [];
    private readonly SortedSet<(string File, int Line, string Text)> _causes = [];
    private readonly HashSet<ContentNode> _misread = [];
    private readonly Dictionary<object, List<ContentNode>> _sources = new(ReferenceEqualityComparer.Instance);

    public bool Any => _found.Count > 0 || HasCauses;

    /// <summary>A file can't be read, or a template isn't there. Much seems to be missing because of that, so nothing else is reported.</summary>
    public bool HasCauses => _causes.Count > 0;

    public void Add(ContentNode at, string problem)
    {
        _misread.Add(at);
        _found.Add((at.File, at.Line, $"{at}: {problem}"));
    }

    public void Add(string problem) => _found.Add((problem, 0, problem));

    public void AddCause(string problem) => _causes.Add((problem, 0, problem));

    public void AddCause(ContentNode at, string problem) => _causes.Add((at.File, at.Line, $"{at}: {problem}"));

    /// <summary>Content has values for the object itself, and not only for one that holds it.</summary>
    public bool Knows(object owner) => _sources.ContainsKey(owner);

    /// <summary>
    /// Reports a member of an object, at the line that sets it or else at the nearest one around it. A value that was reported
    /// when it was read has no second mistake.
    /// </summary>
    public void Add(object owner, string key, string problem)
    {
        var (at, rest) = (LineOf(owner, key), "");

        for (var end = key.LastIndexOf('.'); at is null && end >= 0; end = key.LastIndexOf('.', end - 1))
            (at, rest) = (LineOf(owner, key[..end]), key[end..]);

        if (at is null && _sources.GetValueOrDefault(owner) is [.., var source])
            (at, rest) = (source, $".{key}");

        if (at is null)
            Add($"{owner}.{key}: {problem}");
        else if (!_misread.Contains(at))
            _found.Add((at.File, at.Line, $"{at}{rest}: {problem}"));
    }

    /// <summary>The value that content gives to a member of an object, or to one further in, as in "motion.speed" or "prices.0".</summary>
    public ContentNode? LineOf(object owner, string key)
    {
        ContentNode? line = null;

        foreach (var source in CollectionsMarshal.AsSpan(_sources.GetValueOrDefault(owner)))
            line = Below(source, key) ?? line;

        return line;

        static ContentNode? Below(ContentNode? value, string key) =>
            key.IndexOf('.') is >= 0 and var dot ? Below(Below(value, key[..dot]), key[(dot + 1)..])
            : value is { IsList: true } && int.TryParse(key, out var place) ? value.Items.ElementAtOrDefault(place)
            : value?[key];
    }

    /// <summary>Notes down where the values of an object come from; the latest source is the one that counts.</summary>
    public void Remember(object owner, ContentNode source)
    {
        if (!_sources.TryGetValue(owner, out var sources))
            _sources.Add(owner, sources = []);

        sources.Add(source);
    }

    /// <summary>Forgets everything and returns the mistakes as one exception, or nothing if there are none.</summary>
    public ContentException? Take()
    {
        var lines = (HasCauses ? _causes : _found).Select(found => found.Text).ToList();
        var report = string.Join('\n', lines.Count < 2 ? lines : lines.Prepend($"The content has {lines.Count} mistakes:"));
        _found.Clear();
        _causes.Clear();
        _misread.Clear();
        _sources.Clear();
        _sources.TrimExcess();
        return report.Length == 0 ? null : new ContentException(report);
    }
}
