namespace Game;

/// <summary>The system's font families for each language code, best first. Its codes are "ja" and "es", not "jp" and "sp".</summary>
public sealed class SystemFontVariationsSettings : Asset
{
    [Authored]
    public Dictionary<string, List<string>> FontsWithLanguageCode { get; private set; } = [];

    public List<string>? GetLanguageFontVariants(string code) => FontsWithLanguageCode.GetValueOrDefault(code);
}
