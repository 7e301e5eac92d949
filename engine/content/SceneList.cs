namespace Engine;

/// <summary>Which scenes the game has, from <c>scenes.json</c>.</summary>
internal sealed class SceneList
{
    private readonly ContentFiles _files;

    public SceneList(WorldOptions options)
    {
        _files = new ContentFiles(options, "scenes", ".json");

        if (!File.Exists(Path.Combine(options.ContentFolder, "scenes.json")))
            return;

        var list = ContentReader.ReadFile(Path.Combine(options.ContentFolder, "scenes.json"), "scenes.json");
        Project = NameIn(list["project"]);
        InOrder = [.. list["scenes"]?.Items.Select(scene => NameIn(scene)!) ?? []];
    }

    /// <summary>The scene whose objects live for the whole run.</summary>
    public string? Project { get; }

    /// <summary>The other scenes. Saves refer to their places in this list.</summary>
    public IReadOnlyList<string> InOrder { get; } = [];

    public IReadOnlyList<string> Files => _files.All;

    public string FileOf(string name) => _files.Find(name, out var problem) ?? throw new ContentException($"No scene to open: {problem}");

    private string? NameIn(ContentNode? node)
    {
        if (node is not null && _files.Find(node.Text, out var problem) is null)
            throw new ContentException($"{node}: {problem}");

        return node?.Text;
    }
}
