/*
 * Gathers the distinct characters of the translations, one group of languages at a time, and logs
 * them twice: bare, then with their codes. Both passes call ExtractUniqueCharacters, which reads
 * the texts anew and stores nothing.
 */
using static Game.VantrelLanguages;

namespace Dev.Texts;

/// <summary>Logs the characters that the translations use, by script, in both cases.</summary>
public sealed class UniqueCharacterExtractor(LocalizationSettings localizationSettings, Log log)
{
    /// <summary>ASCII figures and punctuation, which every font has.</summary>
    private static readonly char[] commonCharacters = [.. Enumerable.Range('!', '~' - '!' + 1).Select(code => (char)code).Where(character => !char.IsLetter(character))];

    /// <summary>
    /// A language that stands in no group is left out of the lists without a message, so a new
    /// language needs a place here.
    /// </summary>
    private static readonly CharacterGroupByLanguage[] CharacterGroups =
    [
        new("Latin", [English, French, Spanish, German, Italian, Portuguese, Turkish]),
        new("Cyrillic", [Russian, Ukrainian, Bulgarian]),
        new("Chinese", [ChineseSimplified, Chinese]),
        new("Japanese", [Japanese]),
        new("Korean", [Korean]),
        new("Devanagari", [Hindi]),
        new("Arabic", [Arabic]),
    ];

    /// <summary>First the bare characters, to be copied, and then each with its code.</summary>
    public void ShowSymbolGroupByLanguageGroup()
    {
        foreach (var group in CharacterGroups)
            log.Message($"{group.GroupName} Characters:\n{string.Concat(ExtractUniqueCharacters(group).Select(character => $"{character} "))}");

        ShowGroupByLanguageGroup();
    }

    public void ShowGroupByLanguageGroup()
    {
        // ExtractUniqueCharacters has taken the common characters out, so adding them here repeats
        // none.
        foreach (var group in CharacterGroups)
            PrintCharacterGroup($"{group.GroupName} Characters", ExtractUniqueCharacters(group).Concat(commonCharacters));

        PrintCharacterGroup("Common Characters", commonCharacters);
    }

    /// <summary>
    /// Normalizing joins a letter and its combining accent where one character exists for both, so
    /// "e" with U+0301 counts as "é". That then yields "É" and "é", while a character without case
    /// yields itself twice and the set keeps one. The set also sorts by code.
    /// </summary>
    private SortedSet<char> ExtractUniqueCharacters(CharacterGroupByLanguage group) =>
    [
        .. localizationSettings.LocalizationObjectsList
            .SelectMany(text => text.Variants)
            .Where(variant => group.LanguagesAtGroup.Contains(variant.Language))
            .SelectMany(variant => variant.TextVariant.Normalize())
            .Except(commonCharacters)
            .SelectMany(character => new[] { char.ToUpperInvariant(character), char.ToLowerInvariant(character) }),
    ];

    /// <summary>
    /// X4 pads the code to four hexadecimal digits: "A" becomes "A (U+0041)".
    /// </summary>
    private void PrintCharacterGroup(string name, IEnumerable<char> characters) =>
        log.Message($"{name}:\n{string.Concat(characters.Select(character => $"{character} (U+{(int)character:X4}) "))}");

    private sealed record CharacterGroupByLanguage(string GroupName, VantrelLanguages[] LanguagesAtGroup);
}
