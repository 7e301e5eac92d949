namespace Game;

/// <summary>Chooses the language, looks up texts and fonts in it, and sends subscribed texts again when it changes.</summary>
public sealed class LocalizationService : Asset
{
    public const string LanguageSaveKey = "language_key";

    [Authored] private readonly LocalizationSettings _localizationSettings = null!;
    [Authored] private readonly List<LanguageOverride> languageOverrides = [];
    [Authored] private readonly bool isNeedOverrideLanguageBuildIn;
    [Authored] private readonly VantrelLanguages overrideLanguageBuildIn = VantrelLanguages.English;

    private readonly LanguageSubscriptions messageBus = new();
    private VantrelLanguages currentLanguage = VantrelLanguages.English;

    /// <summary>Raised once, when the remote flag and the remote texts have taken effect.</summary>
    public event Action? OnSetup;

    /// <summary>All lookups use <see cref="OvverideLanguage"/>, whatever the player has chosen.</summary>
    [Authored]
    public bool IsNeedOvverideLanguage { get; set; }

    [Authored]
    public VantrelLanguages OvverideLanguage { get; set; } = VantrelLanguages.English;

    /// <summary>The language in which texts are shown. Lookups read <see cref="VantrelLanguages.Unknown"/> as this one.</summary>
    public VantrelLanguages CurrentLanguage => IsNeedOvverideLanguage ? OvverideLanguage : currentLanguage;

    public bool IsSetuped { get; private set; }

    public LocalizationSettings Settings => _localizationSettings;

    private static World World => GameStatics.World;

    public void OnServiceCreated()
    {
        SetLanguages(ChooseStartLanguage());
        World.Log.Message($"Current language => {currentLanguage}");

        // Loads the language's font now, and not in the first frame that shows a text.
        Settings.GetFontVariant(CurrentLanguage, FontSettings.DEFAULT);
        CoroutineRunner.StartRoutine(WaitForPublisher());
    }

    public VantrelLanguages GetLanguage() => CurrentLanguage;

    public List<VantrelLanguages> GetUseLanguages() => [.. LocalizationSettings.Languages];

    public LocalizationLanguageSettings? GetLanguageSettings(VantrelLanguages language) =>
        Settings.LocalizationLanguageSettings.Find(settings => settings.Language == language);

    /// <summary>Rewrites all subscribed texts. <see cref="SaveCurrentLanguage"/> keeps the choice for the next start.</summary>
    public void SetLanguages(VantrelLanguages language)
    {
        currentLanguage = language;
        messageBus.Send(World.Log, text => GetText(text.Key, text.DefaultText, text.FontTag, VantrelLanguages.Unknown));
        Settings.UnloadAllOtherFonts(CurrentLanguage);
    }

    public void SaveCurrentLanguage()
    {
        World.Preferences.SetText(LanguageSaveKey, currentLanguage.ToString());
        World.Preferences.Flush();
    }

    public void ClearSavedLanguage()
    {
        World.Preferences.Delete(LanguageSaveKey);
        World.Preferences.Flush();
    }

    public LocalizationSetData GetText(string key, string defaultText, Font? font, TextMaterial? material, Action<LocalizationSetData>? callback = null) =>
        GetText(key, defaultText, font, material, VantrelLanguages.Unknown, callback);

    public LocalizationSetData GetText(
        string key, string defaultText, Font? font, TextMaterial? material, VantrelLanguages language, Action<LocalizationSetData>? callback = null) =>
        GetText(key, defaultText, GetFontTag(font, material), language, callback);

    /// <summary>The text of a key with its font. A language that lacks the text or a font gets the English text.</summary>
    /// <param name="defaultText">The answer if no text has the key.</param>
    /// <param name="callback">Is subscribed to changes of the language.</param>
    public LocalizationSetData GetText(string key, string defaultText, string fontTag, VantrelLanguages language, Action<LocalizationSetData>? callback = null)
    {
        language = Resolve(language);

        if (callback is not null)
            SubscribeToLanguageChangeEvent(key, defaultText, fontTag, callback);

        if (Settings.GetFontVariant(language, fontTag) is not { } font)
            return new LocalizationSetData(Settings.GetDefaultLocalizationObject(key)?.Text ?? defaultText);

        return Settings.GetLocalizationObject(key, language) is { } text
            ? new LocalizationSetData(text.Text, text.isDefault ? GetDefaultFont(fontTag) : font)
            : new LocalizationSetData(defaultText);
    }

    public void SubscribeToLanguageChangeEvent(string key, string defaultText, string fontTag, Action<LocalizationSetData> callback) =>
        messageBus.Add(new SubscribeToLanguageChangeData(key, defaultText, fontTag), callback);

    public void UnsubscribeToLanguageChangeEvent(Action<LocalizationSetData> callback) => messageBus.Remove(callback);

    internal void ForgetUnboundTexts() => messageBus.RemoveUnbound();

    /// <summary>The current language's counterpart of a font and material.</summary>
    public FontData? GetFont(Font? font, TextMaterial? material) => GetFont(CurrentLanguage, font, material);

    public FontData? GetFont(VantrelLanguages language, Font? font, TextMaterial? material) =>
        Settings.GetFontVariant(Resolve(language), GetFontTag(font, material));

    /// <summary>The English font of a tag.</summary>
    public FontData? GetFont(string fontTag) => Settings.GetFontVariant(VantrelLanguages.English, fontTag);

    public FontData? GetDefaultFont(Font? font, TextMaterial? material) => GetDefaultFont(GetFontTag(font, material));

    /// <summary>The font of a text that has fallen back to English.</summary>
    public FontData? GetDefaultFont(string fontTag) => Settings.GetDefaultFont(fontTag, CurrentLanguage);

    public string GetFontTag(Label text) => GetFontTag(text.FontOrDefault, text.Material);

    public string GetFontTag(Font? font, TextMaterial? material) => font is null ? "" : Settings.FontSettings.GetFontTag(font, material);

    internal VantrelLanguages Resolve(VantrelLanguages language) => language == VantrelLanguages.Unknown ? CurrentLanguage : language;

    private VantrelLanguages ChooseStartLanguage()
    {
        if (World.Preferences.Has(LanguageSaveKey))
        {
            var saved = World.Preferences.GetText(LanguageSaveKey);

            if (Enum.IsDefined(typeof(VantrelLanguages), saved))
                return Enum.Parse<VantrelLanguages>(saved);

            World.Log.Warning($"The saved language \"{saved}\" is unknown. The system's language is used.");
        }

        var language = isNeedOverrideLanguageBuildIn ? overrideLanguageBuildIn : SystemLanguage.Of(World.Device.Language);
        return languageOverrides.Find(entry => entry.LanguageToChange == language)?.LanguageSet ?? language;
    }

    private IEnumerator<Wait> WaitForPublisher()
    {
        yield return Wait.Until(static () => VantrelManager.initialized);
        OvverideLanguage = VantrelLanguages.English;
        IsNeedOvverideLanguage = !VantrelManager.remoteConfig.IsLocalizationEnabled;
        Settings.Setup(VantrelRemoteConfig.localization);
        IsSetuped = true;

        foreach (var listener in Delegate.EnumerateInvocationList(OnSetup))
            World.Log.Guard(listener, static listener => listener());
    }
}

/// <summary>Replaces the system's language at the first start.</summary>
[Authored]
public sealed record LanguageOverride
{
    public VantrelLanguages LanguageToChange { get; init; }

    public VantrelLanguages LanguageSet { get; init; }
}
