namespace Engine;

/// <summary>Finds assets by class and name, and loads each one once.</summary>
public sealed class Assets
{
    private readonly World _world;
    private readonly DataFiles _data;
    private readonly Dictionary<Type, Kind> _kinds = [];
    private AssetTable[]? _tables;

    internal Assets(World world)
    {
        _world = world;
        _data = new DataFiles(world);
        AddKind("texts", [".txt", ".json", ".csv"], file => new TextAsset(File.ReadAllText(file)));
    }

    /// <summary>Teaches the loader a kind of media file: everything with one of the endings in or below a content folder.</summary>
    public void AddKind<T>(string folder, string[] endings, Func<string, T> load) where T : Asset =>
        _kinds.Add(typeof(T), new Kind(_world.Options, folder, endings, load));

    /// <summary>Like <see cref="AddKind{T}"/>, for assets that never change and belong to no world: any thread may read them, once for all worlds.</summary>
    internal void AddSharedKind<T>(string folder, string[] endings, Func<string, T> read) where T : Asset =>
        _kinds.Add(typeof(T), new Kind(_world.Options, folder, endings, file => SharedMedia.Load(file, read)) { IsShared = true });

    /// <summary>Begins to read all files of the shared kinds, each kind on a thread of its own.</summary>
    internal void ReadAhead()
    {
        foreach (var kind in _kinds.Values.Where(kind => kind.IsShared))
            Task.Run(kind.ReadAll);
    }

    /// <summary>The asset of this class and name.</summary>
    /// <exception cref="ContentException">There is none, or it or something that it refers to has mistakes.</exception>
    public T Get<T>(string name) where T : Asset => _world.Content.Work.Load(() =>
        (T?)Find(typeof(T), name, out var problem) ?? throw new ContentException(problem));

    /// <summary>All assets of a class, base class or interface that authors have written as text.</summary>
    public IReadOnlyList<T> All<T>() where T : class => _world.Content.Work.Load(() => Tables
        .Where(table => table.AssetType.IsAssignableTo(typeof(T)))
        .SelectMany(table => table.All(_world))
        .Concat(_data.All(typeof(T)))
        .Cast<T>()
        .ToList());

    /// <summary>Forgets a media asset that is no longer used; the next request loads it again.</summary>
    public void Release(Asset asset)
    {
        if (_kinds.TryGetValue(asset.GetType(), out var kind))
            kind.Release(asset);
    }

    private AssetTable[] Tables => _tables ??= [.. _world.Content.Classes.CreateAll<AssetTable>()];

    internal Asset? Find(Type type, string name, out string problem)
    {
        foreach (var table in Tables)
        {
            if (table.AssetType == type)
                return table.Find(_world, name, out problem);
        }

        if (_kinds.TryGetValue(type, out var own) && own.Find(name, out problem) is { } media)
            return media;

        if (_data.Find(type, name, out problem) is { } asset)
            return asset;

        foreach (var (kindType, kind) in _kinds)
        {
            if (kindType != type && kindType.IsAssignableTo(type) && kind.Find(name, out _) is { } found)
                return found;
        }

        own?.Find(name, out problem);
        return null;
    }

    private sealed class Kind(WorldOptions options, string folder, string[] endings, Func<string, Asset> load)
    {
        private readonly ContentFiles _files = new(options, folder, endings);
        private readonly Dictionary<string, Asset> _loaded = [];

        public bool IsShared { get; init; }

        /// <summary>Ends at a damaged file, which <see cref="Find"/> reports.</summary>
        public void ReadAll()
        {
            foreach (var path in _files.All)
                load(Path.Combine(options.ContentFolder, path));
        }

        public Asset? Find(string name, out string problem)
        {
            if (_files.Find(name, out problem) is not { } path)
                return null;

            if (_loaded.TryGetValue(path, out var asset))
                return asset;

            try
            {
                asset = load(Path.Combine(options.ContentFolder, path));
            }
            catch (Exception exception)
            {
                problem = $"{path} can't be read: {exception.Message}";
                return null;
            }

            asset.Name = Path.GetFileNameWithoutExtension(path);
            _loaded.Add(path, asset);
            return asset;
        }

        public void Release(Asset asset)
        {
            foreach (var (path, _) in _loaded.Where(loaded => loaded.Value == asset).ToArray())
                _loaded.Remove(path);
        }
    }
}
