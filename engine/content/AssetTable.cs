namespace Engine;

/// <summary>
/// Reads assets of one class from files in a form of their own, many to a file. The engine finds all subclasses;
/// content refers to their assets by name, as to all others.
/// </summary>
public abstract class AssetTable(Type assetType)
{
    private World _world = null!;
    private OrderedDictionary<string, Asset>? _assets;
    private string _folder = "";

    internal Type AssetType => assetType;

    internal IEnumerable<Asset> All(World world) => Open(world).Values;

    internal Asset? Find(World world, string name, out string problem)
    {
        var found = Open(world).GetValueOrDefault(name);
        problem = found is null ? $"there is no {assetType.Name} \"{name}\" in {_folder}.{Spelling.Suggest(name, _assets!.Keys)}" : "";
        return found;
    }

    /// <summary>Called once, at the first request. Hands each asset to <see cref="Add"/>.</summary>
    protected abstract void Read();

    /// <summary>The JSON files in and below a content folder, in alphabetical order.</summary>
    protected IEnumerable<ContentNode> FilesIn(string folder)
    {
        _folder = folder;
        return new ContentFiles(_world.Options, folder, ".json").All.Select(_world.Content.Read).OfType<ContentNode>();
    }

    protected void Add(string name, Asset asset)
    {
        asset.Name = name;
        _assets!.Add(name, asset);
    }

    protected void Report(ContentNode at, string problem) => _world.Content.Problems.Add(at, problem);

    private OrderedDictionary<string, Asset> Open(World world)
    {
        if (_assets is null)
        {
            (_world, _assets) = (world, []);
            Read();
        }

        return _assets;
    }
}
