using System.Globalization;

namespace Game;

public static class SystemLanguage
{
    /// <summary>The language of a culture such as "de-AT"; English for one that <see cref="VantrelLanguages"/> lacks.</summary>
    public static VantrelLanguages Of(CultureInfo culture)
    {
        while (culture.Parent.Name.Length > 0 && culture.Name != "zh-Hant")
            culture = culture.Parent;

        return culture.Name switch
        {
            "zh" => VantrelLanguages.ChineseSimplified,
            "zh-Hant" => VantrelLanguages.ChineseTraditional,
            _ => Enum.TryParse<VantrelLanguages>(culture.EnglishName, out var language) ? language : VantrelLanguages.English,
        };
    }
}
