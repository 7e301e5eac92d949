namespace Game;

/// <summary>The fonts of one language, one for each tag.</summary>
[Authored]
public sealed class LocalizationFrontSettings : Asset
{
    private List<FontPreset>? _presets;

    public VantrelLanguages Languages { get; init; } = VantrelLanguages.English;

    /// <summary>A switch to one of these leaves this set loaded.</summary>
    public List<VantrelLanguages> SameLanguagesWithFont { get; init; } = [];

    /// <summary>Serves the tag "default" and all tags that the set lacks.</summary>
    public FontPreset? DefaultFontToUse { get; init; }

    public List<FontPreset> FontVariants { get; init; } = [];

    /// <summary>A font whose letters are added to each preset's, so that digits and line heights are alike in all languages.</summary>
    public string? ScriptFont { get; init; }

    /// <summary>The default preset first.</summary>
    public IReadOnlyList<FontPreset> Presets => _presets ??= CollectPresets();

    public FontData? GetFont(string fontTag) =>
        (Presets.FirstOrDefault(preset => fontTag != FontSettings.DEFAULT && preset.FontTag == fontTag) ?? DefaultFontToUse)?.FontData;

    public bool HasFont(Font fontAsset, TextMaterial? material) => Find(fontAsset, material) is not null;

    /// <summary>Empty if the set lacks the pair.</summary>
    public string GetFontTag(Font fontAsset, TextMaterial? material) =>
        Find(fontAsset, material) is not { } preset ? "" : preset == DefaultFontToUse ? FontSettings.DEFAULT : preset.FontTag;

    public void UnloadFont()
    {
        foreach (var preset in Presets)
            preset.FontData.TryUnloadFont();
    }

    private FontPreset? Find(Font font, TextMaterial? material) => Presets.FirstOrDefault(preset => preset.FontData.Is(font, material));

    private List<FontPreset> CollectPresets()
    {
        List<FontPreset> presets = DefaultFontToUse is null ? [.. FontVariants] : [DefaultFontToUse, .. FontVariants];

        foreach (var preset in presets)
            preset.FontData.ScriptPath = ScriptFont;

        return presets;
    }
}
