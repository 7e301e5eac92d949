namespace Game;

public static class Localization
{
    public static LocalizationService Instance => GameStatics.World.Assets.Get<LocalizationService>("localization");
}

/// <summary>Knows which language the player wants. All texts are in English so far.</summary>
public sealed class LocalizationService : Asset
{
    private const string LanguageSaveKey = "language_key";

    public VantrelLanguages CurrentLanguage { get; private set; } = VantrelLanguages.English;

    /// <summary>Takes the language that the player chose once, or else that of his computer.</summary>
    public void OnServiceCreated()
    {
        var saved = GameStatics.World.Preferences.GetText(LanguageSaveKey);

        // The computer says "German (Austria)".
        var wanted = saved.Length > 0 ? saved : GameStatics.World.Device.Language.EnglishName.Split(' ')[0];

        CurrentLanguage = Enum.TryParse<VantrelLanguages>(wanted, out var language) ? language : VantrelLanguages.English;
        GameStatics.World.Log.Message($"Current language => {CurrentLanguage}");
    }
}
