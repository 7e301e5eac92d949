/*
 * Indexes the assets below data at the first request, but creates each one only when it is asked
 * for. Open lists the entries through Add, drops doubles and then builds the lookup by name; Find
 * and All call it first, because everything else relies on its result. Load creates an asset,
 * keeps it in its entry for later requests and has it filled layer by layer, with Layers following
 * the templates through Below.
 */
namespace Engine;

/// <summary>
/// The assets that authors write as text, from <c>data</c> below the content folder. A file holds one asset, or a list
/// of named ones.
/// </summary>
internal sealed class DataFiles(World world)
{
    private List<Entry>? _entries;
    private ILookup<string, Entry>? _byName;

    public Asset? Find(Type type, string name, out string problem)
    {
        Open();
        // The lookup knows only the last part of a name: "woods/oak" is looked up as "oak", and
        // IsCalled then compares the whole.
        var called = _byName![name[(name.LastIndexOf('/') + 1)..]].Where(entry => entry.IsCalled(name)).ToList();
        // Kept apart from the matches by name, so that an asset of another class is reported as
        // that and not as missing.
        var fitting = called.Where(entry => entry.Type.IsAssignableTo(type)).ToList();

        problem = fitting.Count switch
        {
            1 => "",
            > 1 => $"there are several {type.Name}s called \"{name}\": {string.Join(", ", fitting.Select(entry => entry.Path))}. Write more of the path.",
            _ when called.Count > 0 => $"{called[0].Path} is a {called[0].Type.Name}, no {type.Name}.",
            _ => $"there is no {type.Name} \"{name}\" in data.{Spelling.Suggest(name, _entries!.Where(entry => entry.Type.IsAssignableTo(type)).Select(entry => entry.Name))}",
        };

        return fitting.Count == 1 ? Load(fitting[0]) : null;
    }

    public IEnumerable<Asset> All(Type type)
    {
        Open();
        // Each asset is loaded only when the caller's enumeration reaches it.
        return _entries!.Where(entry => entry.Type.IsAssignableTo(type)).Select(Load);
    }

    private Asset Load(Entry entry)
    {
        if (entry.Asset is not null)
            return entry.Asset;

        // The entry holds the asset before any value is filled, so a reference that leads back
        // here gets this same object instead of starting another load.
        entry.Asset = (Asset)AuthoredType.Of(entry.Type).Create();
        entry.Asset.Name = entry.Name;

        foreach (var values in Layers(entry))
            world.Content.FillLater(entry.Asset, values, Scope.Nowhere);

        world.Content.Finish(entry.Asset, null);
        return entry.Asset;
    }

    /// <summary>The values of everything that an asset is built on, and its own last.</summary>
    private Stack<ContentNode> Layers(Entry entry)
    {
        // A stack gives back the last push first. If "oak" is built on "wood", oak is pushed
        // before wood, so wood's values are handed over first and oak's follow.
        var layers = new Stack<ContentNode>();

        for (var layer = entry; layer is not null; layer = Below(layer))
        {
            if (layers.Contains(layer.Values))
            {
                // Only following a template can lead back to a known layer, so the entry has one
                // here. The layers gathered so far are still used.
                world.Content.Problems.Add(entry.Template!, "this goes round in a circle.");
                break;
            }

            layers.Push(layer.Values);
        }

        return layers;
    }

    private Entry? Below(Entry entry)
    {
        if (entry.Template is not { } template)
            return null;

        // Only the very same class counts, not a derived one. The entry itself is among them, so
        // an asset that names itself as its template ends as a circle in Layers.
        var all = _entries!.Where(other => other.Type == entry.Type).ToList();
        var below = all.Find(other => other.IsCalled(template.Text));

        if (below is null)
            world.Content.Problems.AddCause(template, $"there is no {entry.Type.Name} \"{template.Text}\".{Spelling.Suggest(template.Text, all.Select(other => other.Name))}");

        return below;
    }

    private void Open()
    {
        if (_entries is not null)
            return;

        _entries = [];

        foreach (var path in new ContentFiles(world.Options, "data", ".json").All)
        {
            if (world.Content.Read(path) is not { } file)
                continue;

            var address = path[..path.LastIndexOf('.')];

            // An item "oak" in data/woods.json gets the path data/woods/oak. Without a name its
            // path ends in a slash, which Add refuses.
            foreach (var item in file.IsList ? file.Items : [file])
                Add(item, file.IsList ? $"{address}/{item["name"]?.Text}" : address);
        }

        // Has to come before the lookup, which is a snapshot and would keep the removed entries.
        RefuseDoubles();
        _byName = _entries.ToLookup(entry => entry.Name);
    }

    private void RefuseDoubles()
    {
        // Assets of different classes may share a path. Of the same class, the first one read
        // stays.
        foreach (var same in _entries!.GroupBy(entry => (entry.Path, entry.Type)).Where(same => same.Count() > 1).ToList())
        {
            foreach (var later in same.Skip(1))
            {
                world.Content.Problems.Add(later.Values, $"the {later.Type.Name} in line {same.First().Values.Line} has the same name. Choose another one.");
                _entries!.Remove(later);
            }
        }
    }

    private void Add(ContentNode item, string path)
    {
        // Apart from these two keys, exactly one must be left: its key names the class and its
        // node holds the values.
        var values = item.Items.Where(value => value.Key is not ("name" or "template")).ToList();

        if (values is not [{ NamesClass: true } only] || path.EndsWith('/'))
            world.Content.Problems.Add(item, """expected one class with its values, as in { "name": "wood", "ResourceData": { } }. A single asset is called like its file.""");
        else if (world.Content.Classes.Find(only.Key, typeof(Asset), out var problem) is { } type)
            _entries!.Add(new Entry(path, type, only, item["template"]));
        else
            world.Content.Problems.Add(only, problem);
    }

    private sealed class Entry(string path, Type type, ContentNode values, ContentNode? template)
    {
        public string Path => path;

        public string Name { get; } = path[(path.LastIndexOf('/') + 1)..];

        public Type Type => type;

        public ContentNode Values => values;

        /// <summary>The name of the asset that this one is built on.</summary>
        public ContentNode? Template => template;

        public Asset? Asset { get; set; }

        /// <summary>
        /// The added slashes let only whole parts match: "oak" fits data/woods/oak, but "ak"
        /// doesn't.
        /// </summary>
        public bool IsCalled(string name) => $"/{path}".EndsWith($"/{name}", StringComparison.Ordinal);
    }
}
