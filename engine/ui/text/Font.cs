namespace Engine;

/// <summary>
/// A typeface in one weight, with the materials that texts can wear: its default one and the variants "Outline",
/// "Underlay", "World" and "World_Overlay". Letters that it lacks come from the fallback fonts.
/// </summary>
public sealed class Font : Asset
{
    private readonly Dictionary<string, TextMaterial> _materials = [];

    internal Font(FontFace face, IReadOnlyList<TextMaterial> materials)
    {
        Face = face;

        foreach (var material in materials)
            _materials.Add(material.Name, material);
    }

    public TextMaterial DefaultMaterial { get; } = new() { Name = "Default" };

    public IReadOnlyCollection<TextMaterial> Variants => _materials.Values;

    /// <summary>What bold passages are set in; the font itself if there is nothing heavier.</summary>
    public Font Bold { get; internal set; } = null!;

    internal FontFace Face { get; }

    /// <summary>A variant by name, such as "Outline".</summary>
    public TextMaterial Material(string name) => Find(name)
        ?? throw new ContentException($"{this} has no material \"{name}\". It knows {string.Join(", ", _materials.Keys)}.");

    internal TextMaterial? Find(string name) => _materials.GetValueOrDefault(name);
}
