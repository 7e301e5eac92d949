namespace Engine;

/// <summary>Finds assets by class and name, and loads each one once.</summary>
public sealed class Assets(World world)
{
    private readonly Dictionary<Type, Kind> _kinds = [];
    private readonly Dictionary<(Type Type, string Name), Asset> _loaded = [];

    /// <summary>Teaches the loader a kind of media file: everything with one of the endings in or below a content folder.</summary>
    public void AddKind<T>(string folder, string[] endings, Func<string, T> load) where T : Asset =>
        _kinds.Add(typeof(T), new Kind(Path.Combine(world.Options.ContentFolder, folder), endings, load));

    /// <summary>The asset of this class and name.</summary>
    /// <exception cref="ContentException">There is none, or its file is damaged.</exception>
    public T Get<T>(string name) where T : Asset
    {
        if (_loaded.TryGetValue((typeof(T), name), out var known))
            return (T)known;

        if (!_kinds.TryGetValue(typeof(T), out var kind))
            throw new ContentException($"Nobody knows how to load a {typeof(T).Name}. Call {nameof(AddKind)} first.");

        if (!kind.Files.TryGetValue(name, out var file))
            throw new ContentException($"There is no {typeof(T).Name} called \"{name}\" in {kind.Folder}.");

        var asset = (T)kind.Load(file);
        asset.Name = name;
        _loaded.Add((typeof(T), name), asset);
        return asset;
    }

    private sealed class Kind(string folder, string[] endings, Func<string, Asset> load)
    {
        public string Folder => folder;

        public Func<string, Asset> Load => load;

        public Dictionary<string, string> Files { get; } = !Directory.Exists(folder) ? [] : Directory
            .EnumerateFiles(folder, "*", SearchOption.AllDirectories)
            .Where(file => endings.Contains(Path.GetExtension(file)))
            .ToDictionary(file => Path.GetFileNameWithoutExtension(file));
    }
}
