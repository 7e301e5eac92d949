using System.Text;

namespace Engine;

/// <summary>
/// A typeface in one weight, with the materials that texts can use: its default one and the variants "Outline",
/// "Underlay", "World" and "World_Overlay". Letters that it lacks come from the fallback fonts.
/// </summary>
public sealed class Font : Asset
{
    private readonly Dictionary<string, TextMaterial> _materials = [];

    private readonly FontLibrary _library;

    internal Font(FontLibrary library, FontFace face, IReadOnlyList<TextMaterial> materials)
    {
        (_library, Face) = (library, face);

        foreach (var material in materials)
            _materials.Add(material.Name, material);
    }

    /// <summary>Plain letters. Its name is empty.</summary>
    public TextMaterial DefaultMaterial { get; } = new();

    public IReadOnlyCollection<TextMaterial> Variants => _materials.Values;

    /// <summary>What bold passages are set in; the font itself if there is nothing heavier.</summary>
    public Font Bold { get; internal set; } = null!;

    internal FontFace Face { get; }

    /// <summary>Is asked for missing letters before the fallback fonts are.</summary>
    internal FontFace? Script { get; private init; }

    /// <summary>
    /// This font with the letters of another script, called "Roboto-Bold+Japanese-Bold". Chinese and Japanese share
    /// characters but draw them differently, so the order of the fallback fonts can't serve both.
    /// </summary>
    public Font With(Font script) =>
        new(_library, Face, [.. Variants]) { Name = $"{Name}+{script.Name}", Bold = Bold, Script = script.Face };

    /// <summary>A variant by name, such as "Outline".</summary>
    public TextMaterial Material(string name) => Find(name)
        ?? throw new ContentException($"{this} has no material \"{name}\". It knows {string.Join(", ", _materials.Keys)}.");

    /// <summary>The characters of a text that neither this font has nor its script's; without a script, the fallback fonts count.</summary>
    public string Missing(string text) => string.Concat(text.EnumerateRunes()
        .Where(rune => !Rune.IsControl(rune) && !Face.Has(rune.Value) && !(Script?.Has(rune.Value) ?? _library.FallbackFor(rune.Value) is not null)));

    internal TextMaterial? Find(string name) => name.Length == 0 ? DefaultMaterial : _materials.GetValueOrDefault(name);
}
