namespace Engine;

/// <summary>
/// The names of the 32 layers and which of them collide, read from <c>layers.json</c>. Each layer there lists those
/// that it meets; one mention is enough for both. Without the file there is only "Default", which meets itself.
/// </summary>
public sealed class Layers
{
    public const int Count = 32;

    /// <summary>Layers with this name take part in collisions, but no ray or overlap test sees them.</summary>
    public const string Unseen = "Ignore Raycast";

    private readonly string[] _names;
    private readonly LayerMask[] _met = new LayerMask[Count];

    private Layers(string[] names)
    {
        _names = names;
        Visible = Array.IndexOf(names, Unseen) is var unseen and >= 0 ? ~LayerMask.Of(unseen) : LayerMask.All;
    }

    /// <summary>Named layers, by number.</summary>
    public IReadOnlyList<string> Names => _names;

    /// <summary>What rays and overlap tests see unless they are told otherwise.</summary>
    public LayerMask Visible { get; }

    /// <summary>The number of a layer.</summary>
    /// <exception cref="ContentException">No layer has this name.</exception>
    public int this[string name] => Find(name) ?? throw new ContentException(
        $"There is no layer \"{name}\". The layers are {string.Join(", ", _names)}; layers.json can name more.");

    /// <summary>The number of a layer, or nothing if no layer has this name.</summary>
    public int? Find(string name) => Array.IndexOf(_names, name) is var layer and >= 0 ? layer : null;

    public LayerMask Mask(params ReadOnlySpan<string> names)
    {
        var mask = LayerMask.None;

        foreach (var name in names)
            mask |= LayerMask.Of(this[name]);

        return mask;
    }

    public bool Meet(int one, int other) => _met[one].Contains(other);

    /// <summary>All layers that one layer collides with.</summary>
    public LayerMask MetBy(int layer) => _met[layer];

    internal static Layers Load(string contentFolder)
    {
        var file = Path.Combine(contentFolder, "layers.json");

        if (File.Exists(file))
            return Read(ContentReader.ReadFile(file, "layers.json"));

        var layers = new Layers(["Default"]);
        layers.Join(0, 0);
        return layers;
    }

    internal static Layers Read(ContentNode file)
    {
        if (!file.IsObject || file.Items.Count is 0 or > Count)
            throw new ContentException($"{file}: expected 1 to {Count} layers, each with a list of those that it meets.");

        var layers = new Layers([.. file.Items.Select(layer => layer.Key)]);

        for (var i = 0; i < file.Items.Count; i++)
        {
            foreach (var met in file.Items[i].Items)
            {
                layers.Join(i, layers.Find(met.Text) ?? throw new ContentException(
                    $"{met}: there is no layer {met.Describe()}. Name one of {string.Join(", ", layers._names)}."));
            }
        }

        return layers;
    }

    private void Join(int one, int other)
    {
        _met[one] |= LayerMask.Of(other);
        _met[other] |= LayerMask.Of(one);
    }
}
