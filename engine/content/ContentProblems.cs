using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Collects all mistakes in content, so that an author sees them together.</summary>
internal sealed class ContentProblems
{
    // A mistake in a template shows in each of its instances, but is reported once.
    private readonly SortedSet<(string File, int Line, string Text)> _found = [];
    private readonly SortedSet<string> _lostFiles = new(StringComparer.Ordinal);
    private readonly Dictionary<object, List<ContentNode>> _sources = new(ReferenceEqualityComparer.Instance);

    public bool Any => _found.Count > 0 || LacksFiles;

    /// <summary>A whole file can't be read, so much seems to be missing that isn't, and only the file is reported.</summary>
    public bool LacksFiles => _lostFiles.Count > 0;

    public void Add(ContentNode at, string problem) => _found.Add((at.File, at.Line, $"{at}: {problem}"));

    public void Add(string problem) => _found.Add((problem, 0, problem));

    public void AddLostFile(string problem) => _lostFiles.Add(problem);

    /// <summary>Content has values for the object itself, and not only for one that holds it.</summary>
    public bool Knows(object owner) => _sources.ContainsKey(owner);

    /// <summary>Reports a member of an object, at the line that sets it or else where the object stands.</summary>
    public void Add(object owner, string key, string problem)
    {
        if (LineOf(owner, key) is { } line)
            Add(line, problem);
        else if (_sources.GetValueOrDefault(owner) is [.., var source])
            _found.Add((source.File, source.Line, $"{source}.{key}: {problem}"));
        else
            Add($"{owner}.{key}: {problem}");
    }

    /// <summary>The value that content gives to a member of an object, or to one further in, as in "motion.speed".</summary>
    public ContentNode? LineOf(object owner, string key)
    {
        ContentNode? line = null;

        foreach (var source in CollectionsMarshal.AsSpan(_sources.GetValueOrDefault(owner)))
            line = Below(source, key) ?? line;

        return line;

        static ContentNode? Below(ContentNode? value, string key) =>
            key.IndexOf('.') is >= 0 and var dot ? Below(value?[key[..dot]], key[(dot + 1)..]) : value?[key];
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
        var lines = LacksFiles ? [.. _lostFiles] : _found.Select(found => found.Text).ToList();
        var report = string.Join('\n', lines.Count < 2 ? lines : lines.Prepend($"The content has {lines.Count} mistakes:"));
        _found.Clear();
        _lostFiles.Clear();
        _sources.Clear();
        _sources.TrimExcess();
        return report.Length == 0 ? null : new ContentException(report);
    }
}
