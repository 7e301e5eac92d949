using VantrelSpace;

namespace Game;

/// <summary>The publisher's own small table of texts, from the remote configuration. It speaks the system's language.</summary>
public static class VantrelLocalization
{
    private static readonly VantrelLanguages[] supportedLanguages =
    [
        VantrelLanguages.Arabic, VantrelLanguages.German, VantrelLanguages.English, VantrelLanguages.French, VantrelLanguages.Italian,
        VantrelLanguages.Japanese, VantrelLanguages.Korean, VantrelLanguages.Portuguese, VantrelLanguages.Russian, VantrelLanguages.Spanish,
        VantrelLanguages.Turkish, VantrelLanguages.Chinese, VantrelLanguages.ChineseTraditional, VantrelLanguages.ChineseSimplified,
        VantrelLanguages.Hindi,
    ];

    private static readonly Dictionary<string, LocalizationData> localizationTexts = [];

    public static VantrelLanguages currentLanguage { get; private set; } = VantrelLanguages.English;

    /// <summary>Of the last lookup.</summary>
    public static bool keyNotFound { get; private set; }

    /// <summary>Fills the table anew. Of two rows with the same code the later one counts.</summary>
    public static void Setup(IEnumerable<LocalizationData?>? rows)
    {
        localizationTexts.Clear();
        currentLanguage = SystemLanguage.Of(GameStatics.World.Device.Language);

        if (!supportedLanguages.Contains(currentLanguage))
        {
            GameStatics.World.Log.Warning($"Lanugage: {currentLanguage} is not supported! Changing to English!");
            currentLanguage = VantrelLanguages.English;
        }

        foreach (var row in rows ?? [])
        {
            if (row?.code is { } code)
                localizationTexts[code] = row;
        }
    }

    /// <param name="values">Replace "{1}" to "{5}". A placeholder without a value stays.</param>
    public static string GetLocalizedText(string key, params ReadOnlySpan<string?> values)
    {
        keyNotFound = !localizationTexts.TryGetValue(key, out var row);

        if (row is null)
            return $"NOT FOUND[{key}]";

        var text = TextOf(row) is { Length: > 0 } translated ? translated : row.en ?? "";

        for (var i = 0; i < values.Length; i++)
        {
            if (values[i] is { } value)
                text = text.Replace($"{{{i + 1}}}", value);
        }

        return text.Replace("\\n", "\n").Replace("\\t", "\t");
    }

    public static bool NoLocalizationKey(string key) => !localizationTexts.ContainsKey(key);

    public static void OverrideLanguage(VantrelLanguages language) => currentLanguage = language;

    /// <summary>The device's language as a two-letter code, such as "hi".</summary>
    public static string GetNativeSystemLanguage() => GameStatics.World.Device.Language.TwoLetterISOLanguageName;

    internal static void Reset()
    {
        localizationTexts.Clear();
        (currentLanguage, keyNotFound) = (VantrelLanguages.English, false);
    }

    /// <summary>The game knows only one Chinese, which also serves players of traditional Chinese.</summary>
    private static string? TextOf(LocalizationData row) => row[LocalizationSettings.GetLanguageVariant(
        currentLanguage == VantrelLanguages.ChineseTraditional ? VantrelLanguages.Chinese : currentLanguage)];
}
