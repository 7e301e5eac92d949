namespace Game;

/// <summary>How the settings screen shows a language.</summary>
public sealed class LocalizationLanguageSettings : Asset
{
    [Authored]
    public VantrelLanguages Language { get; private set; }

    [Authored]
    public LocalizationLanguageInfo LanguageInfo { get; private set; } = new();

    /// <summary>The language's name, with its own font for a label.</summary>
    public LocalizationSetData SetupLanguageName(Label text) =>
        new(LanguageInfo.LanguageName, Localization.Instance.GetFont(Language, text.FontOrDefault, text.Material));
}

[Authored]
public sealed class LocalizationLanguageInfo
{
    public Sprite? languageFlagSprite { get; set; }

    /// <summary>Written in the language itself.</summary>
    public string LanguageName { get; set; } = "";
}
