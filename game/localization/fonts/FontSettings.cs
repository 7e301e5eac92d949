namespace Game;

/// <summary>
/// The font sets of all languages. A label's font and material stand for a role, its tag; a set names the font and
/// material that its language uses for each tag.
/// </summary>
[Authored]
public sealed class FontSettings : Asset
{
    public const string DEFAULT = "default";

    private readonly Dictionary<(string Code, string Tag), FontData> savedFonts = [];

    /// <summary>Serves English and is never unloaded.</summary>
    public LocalizationFrontSettings DefaultFontSettings { get; init; } = null!;

    public List<LocalizationFrontSettings> FontSettingsVariants { get; init; } = [];

    /// <summary>Nothing for a language without a set, or whose font can't be loaded: its texts are shown in English.</summary>
    public FontData? GetFont(VantrelLanguages languages, string languageCode, string? fontTag)
    {
        var tag = string.IsNullOrEmpty(fontTag) ? DEFAULT : fontTag;
        var font = DefaultFontSettings.Languages == languages ? DefaultFontSettings.GetFont(tag) : FindVariant(languages, languageCode, tag);
        return font?.GetFont() is null ? null : font;
    }

    public string GetFontTag(Font fontAsset, TextMaterial? material) => FontSettingsVariants
        .Prepend(DefaultFontSettings)
        .FirstOrDefault(set => set.HasFont(fontAsset, material))?.GetFontTag(fontAsset, material) ?? DEFAULT;

    public void UnloadAllOtherFonts(VantrelLanguages languages)
    {
        foreach (var set in FontSettingsVariants.Where(set => set.Languages != languages && !set.SameLanguagesWithFont.Contains(languages)))
            set.UnloadFont();
    }

    private FontData? FindVariant(VantrelLanguages language, string code, string tag)
    {
        if (!savedFonts.TryGetValue((code, tag), out var font) && (font = FontSettingsVariants.Find(set => set.Languages == language)?.GetFont(tag)) is not null)
            savedFonts.Add((code, tag), font);

        return font;
    }
}
