namespace Game.Entity;

/// <summary>Keeps a fixed text in the label on or below its object: <c>"LocalizationSelfInitializer": "wave_cleared"</c>.</summary>
public sealed class LocalizationSelfInitializer : BaseMonoBehaviorLocalizationObject
{
    /// <summary>The text is named by <see cref="key"/>, not by <see cref="localization"/>.</summary>
    [Authored] private readonly bool useSimple = true;
    [Authored, MainValue] private readonly string key = "";
    [Authored] private readonly LocalizationObject? localization;

    /// <summary>Stands around the text, which is {0}.</summary>
    [Authored] private readonly string format = "";
    [Authored] private readonly List<FormatOverride> formatOverrides = [];

    public string Key => useSimple ? key : localization?.Key ?? "";

    public override void SetLocalizationLanguage(VantrelLanguages language) => Show(language, null);

    protected override void Bind(LocalizationService service) => Show(VantrelLanguages.Unknown, OnLanguageChange);

    protected override void Unbind(LocalizationService service) => service.UnsubscribeToLanguageChangeEvent(OnLanguageChange);

    /// <summary>The font that is sent is that of the key's first subscriber, so each label asks for its own.</summary>
    private void OnLanguageChange(LocalizationSetData data) => Show(VantrelLanguages.Unknown, null);

    private void Show(VantrelLanguages language, Action<LocalizationSetData>? callback) => Localization.Instance
        .GetText(Key, textToSet.Text, textToSet.FontOrDefault, textToSet.Material, language, callback)
        .Setup(textToSet, FormatOverride.Choose(formatOverrides, format));
}
