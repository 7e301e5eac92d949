namespace Game;

/// <summary>Makes a font for a language from those installed on the system. The game brings its own fonts and doesn't need it.</summary>
public static class DynamicTMPFontLoader
{
    /// <param name="fontPaths">The files to choose from; the system's, if left out.</param>
    public static Font? CreateAndSaveTMPFontAsset(
        string languagesCode,
        TextMaterial refMaterial,
        FontMaterialExtensionsSettings extensionsSettings,
        SystemFontVariationsSettings systemFontVariationsSettings,
        IReadOnlyList<string>? fontPaths = null)
    {
        fontPaths ??= SystemFonts.Paths();
        var families = systemFontVariationsSettings.GetLanguageFontVariants(languagesCode) ?? [];
        var path = families.Select(family => FindFontPath(fontPaths, family, useLoad: false)).FirstOrDefault(found => found is not null) ?? "";

        if (TMPFontAssetCreator.CreateAndSaveTMPFontAsset(path, refMaterial, extensionsSettings) is not { } font)
        {
            GameStatics.World.Log.Error("Failed to load the system font.");
            return null;
        }

        TMPFontAssetSerializer.SerializeFontPath(languagesCode, path);
        return font;
    }

    /// <param name="useLoad">Goes only by the family named inside each file, and not by the file's name.</param>
    public static string? FindFontPath(IEnumerable<string> fontPaths, string fontName, bool useLoad)
    {
        var name = Normalize(fontName);
        return fontPaths.FirstOrDefault(path =>
            (!useLoad && System.IO.Path.GetFileNameWithoutExtension(path).ToLowerInvariant().Replace("-", "") == name) || IsNameSame(name, path));
    }

    public static bool IsNameSame(string normalizedFontName, string fontPath) =>
        SystemFonts.FamilyOf(fontPath) is { } family && Normalize(family) == normalizedFontName;

    private static string Normalize(string family) => family.Trim().ToLowerInvariant().Replace(" ", "");
}
