namespace Engine;

/// <summary>
/// The files of one kind below a content folder. A file is called by its name without ending; where two folders hold
/// the same name, by as much of its path as tells them apart.
/// </summary>
internal sealed class ContentFiles
{
    private readonly string _folder;
    private readonly ILookup<string, string> _paths;
    private readonly Dictionary<string, string> _found = [];

    public ContentFiles(WorldOptions options, string folder, params IReadOnlyList<string> endings)
    {
        _folder = folder;
        All = [.. new[] { options.ContentFolder, options.ExtraContentFolder }.OfType<string>()
            .Select(content => Path.Combine(content, folder))
            .Where(Directory.Exists)
            .SelectMany(root => Directory.EnumerateFiles(root, "*", SearchOption.AllDirectories))
            .Where(file => endings.Contains(Path.GetExtension(file)))
            .Select(file => Path.GetRelativePath(options.ContentFolder, file).Replace('\\', '/'))
            .Order(StringComparer.Ordinal)];
        _paths = All.ToLookup(path => Path.GetFileNameWithoutExtension(path));
    }

    /// <summary>Paths in the content folder, in alphabetical order.</summary>
    public IReadOnlyList<string> All { get; }

    /// <summary>The path of the file with this name.</summary>
    public string? Find(string name, out string problem)
    {
        problem = "";

        if (_found.TryGetValue(name, out var known))
            return known;

        var fitting = _paths[name[(name.LastIndexOf('/') + 1)..]].Where(path => IsCalled(path, name)).ToList();
        problem = fitting.Count switch
        {
            0 => $"there is no \"{name}\" in {_folder}.{Spelling.Suggest(name, _paths.Select(path => path.Key))}",
            1 => "",
            _ => $"there are several called \"{name}\": {string.Join(", ", fitting)}. Write more of the path.",
        };

        return fitting.Count == 1 ? _found[name] = fitting[0] : null;
    }

    public static bool IsCalled(string path, string name) => $"/{path[..path.LastIndexOf('.')]}".EndsWith($"/{name}", StringComparison.Ordinal);
}
