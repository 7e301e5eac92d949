using VantrelSpace;
using static Game.VantrelLanguages;

namespace Game;

/// <summary>All texts of the game, its languages with their codes, and their fonts.</summary>
[Authored]
public sealed class LocalizationSettings : Asset
{
    private static readonly OrderedDictionary<VantrelLanguages, string> Codes = new()
    {
        [Arabic] = "ar",
        [German] = "de",
        [English] = "en",
        [French] = "fr",
        [Hindi] = "hi",
        [Italian] = "it",
        [Japanese] = "jp",
        [Korean] = "ko",
        [Portuguese] = "pt",
        [Russian] = "ru",
        [Spanish] = "sp",
        [Turkish] = "tr",
        [Chinese] = "zh",
    };

    /// <summary>A text that falls back to English is set in the English font.</summary>
    [Authored] private readonly bool isNeedUseDefaultFont = true;

    private OrderedDictionary<string, LocalizationObject>? _objects;

    /// <summary>The languages that the player can choose.</summary>
    public static IReadOnlyList<VantrelLanguages> Languages => Codes.Keys;

    public List<LocalizationLanguageSettings> LocalizationLanguageSettings { get; init; } = [];

    public FontSettings FontSettings { get; init; } = null!;

    /// <summary>Heads the column of keys in CSV files.</summary>
    public string KeyCodeCSVKeysSequence { get; init; } = "code";

    /// <summary>Heads the column with the length of each row's longest text.</summary>
    public string MaxLengthCSVKeysSequence { get; init; } = "max_length";

    /// <summary>The columns of texts.</summary>
    public string LanguageSequence { get; init; } = "en,ar,de,fr,hi,it,jp,ko,pt,ru,sp,tr,zh";

    public IReadOnlyList<LocalizationObject> LocalizationObjectsList => LocalizationObjects.Values;

    private OrderedDictionary<string, LocalizationObject> LocalizationObjects =>
        _objects ??= new(GameStatics.World.Assets.All<LocalizationObject>().Select(text => KeyValuePair.Create(text.Key, text)));

    /// <summary>The code of a language; "en" for one that the game doesn't speak.</summary>
    public static string GetLanguageVariant(VantrelLanguages language) =>
        Codes.GetValueOrDefault(language == ChineseSimplified ? Chinese : language, "en");

    /// <summary>The language of a code; English for an unknown one.</summary>
    public static VantrelLanguages GetLanguageVariant(string? code) => Languages.FirstOrDefault(language => Codes[language] == code, English);

    public static bool TrySetToVariant(LocalizationVariation variant, VantrelLanguages language, string text)
    {
        if (variant.Language == language)
            variant.TextVariant = text;

        return variant.Language == language;
    }

    public LocalizationObject? Find(string key) => LocalizationObjects.GetValueOrDefault(key);

    public LocalizationTextData? GetLocalizationObject(string key, VantrelLanguages language) => Find(key)?.In(language);

    public LocalizationTextData? GetDefaultLocalizationObject(string key) => Find(key)?.DefaultText;

    public FontData? GetFontVariant(VantrelLanguages language, string? tag) => FontSettings.GetFont(language, GetLanguageVariant(language), tag);

    public FontData? GetDefaultFont(string tag, VantrelLanguages currentLanguage) => GetFontVariant(isNeedUseDefaultFont ? English : currentLanguage, tag);

    public void UnloadAllOtherFonts(VantrelLanguages language) => FontSettings.UnloadAllOtherFonts(language);

    /// <summary>Replaces texts by those of the remote configuration. It adds no language to a text; a new key gets English only.</summary>
    public void Setup(IEnumerable<LocalizationData?>? rows)
    {
        foreach (var row in rows ?? [])
        {
            if (row is { code.Length: > 0 })
                Merge(row.code, row);
        }
    }

    private void Merge(string key, LocalizationData row)
    {
        if (Find(key) is not { } known)
        {
            if (!string.IsNullOrEmpty(row.en))
                LocalizationObjects.Add(key, new LocalizationObject(key, row.en));

            return;
        }

        foreach (var (language, code) in Codes)
        {
            if (row[code] is not { Length: > 0 } text || known.Find(language) is not { } variant)
                continue;

            if (Placeholders.Match(text, known.DefaultVariant.TextVariant))
                TrySetToVariant(variant, language, text);
            else
                GameStatics.World.Log.Warning($"The remote text \"{key}\" in \"{code}\" has other placeholders than the built-in one, which is kept.");
        }
    }
}
