/*
 * Holds the wordings of one text as separate nullable properties, and lets a caller pick one by a
 * language code known only at run time. A further language needs both a property and a case in the
 * indexer.
 */
namespace VantrelSpace;

/// <summary>A text of the remote configuration: its key, and its wording in each language that is to change.</summary>
public sealed record LocalizationData
{
    public string? code { get; init; }

    public string? ar { get; init; }

    public string? de { get; init; }

    public string? en { get; init; }

    public string? fr { get; init; }

    public string? hi { get; init; }

    public string? it { get; init; }

    public string? jp { get; init; }

    public string? ko { get; init; }

    public string? pt { get; init; }

    public string? ru { get; init; }

    public string? sp { get; init; }

    public string? tr { get; init; }

    public string? zh { get; init; }

    /// <summary>
    /// Codes must match exactly: "EN", "ja" and "es" give null, just like a language whose wording
    /// was left out.
    /// </summary>
    public string? this[string languageCode] => languageCode switch
    {
        "ar" => ar,
        "de" => de,
        "en" => en,
        "fr" => fr,
        "hi" => hi,
        "it" => it,
        "jp" => jp,
        "ko" => ko,
        "pt" => pt,
        "ru" => ru,
        "sp" => sp,
        "tr" => tr,
        "zh" => zh,
        _ => null,
    };
}
