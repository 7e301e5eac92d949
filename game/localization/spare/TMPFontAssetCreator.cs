/*
 * Opens a font file and, if the settings ask for it, gives the font's default material the look of
 * a source material. Overrides for the current language are applied after the copy, so they win
 * over the source's values.
 */
namespace Game;

public static class TMPFontAssetCreator
{
    /// <summary>The font in a file, dressed like a source material. Nothing if the file is no font.</summary>
    public static Font? CreateAndSaveTMPFontAsset(string fontPath, TextMaterial source, FontMaterialExtensionsSettings extensions)
    {
        // The font loader passes an empty path when it finds no installed family; that gives null
        // without opening anything.
        var font = fontPath.Length == 0 ? null : SystemFonts.Open(GameStatics.World, fontPath);

        if (font is not null && extensions.IsNeedCopyMaterialProperty)
            SetupMaterial(font.DefaultMaterial, source, extensions);

        return font;
    }

    private static void SetupMaterial(TextMaterial material, TextMaterial source, FontMaterialExtensionsSettings extensions)
    {
        (material.Outline, material.OutlineColor, material.IsOverScene) = (source.Outline, source.OutlineColor, source.IsOverScene);
        (material.Underlay, material.UnderlayColor, material.Softness) = (source.Underlay, source.UnderlayColor, source.Softness);

        // The overrides go by the game's current language, not by a language the caller names; one
        // without an entry gets an empty list.
        foreach (var change in extensions.FontMaterialOverridesForLanguages.GetValueOrDefault(Localization.Instance.CurrentLanguage, []))
            change.ApplyTo(material);
    }
}

[Authored]
public sealed class FontMaterialExtensionsSettings
{
    /// <summary>
    /// If false, the overrides below are skipped as well, and the font keeps its own material
    /// values.
    /// </summary>
    public bool IsNeedCopyMaterialProperty { get; init; } = true;

    public Dictionary<VantrelLanguages, List<ShaderPropertyOverride>> FontMaterialOverridesForLanguages { get; init; } = [];
}
