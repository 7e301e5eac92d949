namespace Game.Entity;

/// <summary>A text in all its languages. Content calls it by its key; <see cref="LocalizationFiles"/> reads it.</summary>
public sealed class LocalizationObject : Asset
{
    public LocalizationObject(string key, string english)
    {
        Name = $"LocalizationObject_{key}";
        Key = key;
        DefaultVariant.TextVariant = english;
    }

    public string Key { get; private set; }

    /// <summary>In English.</summary>
    public LocalizationVariation DefaultVariant { get; private set; } = new();

    /// <summary>The translations.</summary>
    public List<LocalizationVariation> Variants { get; private set; } = [];

    internal LocalizationTextData DefaultText => new(DefaultVariant.TextVariant, isDefault: true);

    public void SetKey(string key) => Key = key;

    public void SetDefaultVariant(LocalizationVariation variant) => DefaultVariant = variant;

    public void SetVariants(List<LocalizationVariation> variants) => Variants = variants;

    public void Reset() => (DefaultVariant, Variants) = (new LocalizationVariation(), []);

    /// <summary>The length of the longest wording, in UTF-16 units.</summary>
    public int GetMaxLength() => Variants.Append(DefaultVariant).Max(variant => variant.TextVariant.Length);

    public LocalizationVariation? Find(VantrelLanguages language) =>
        DefaultVariant.Language == language ? DefaultVariant : Variants.Find(variant => variant.Language == language);

    public LocalizationTextData TryGetLocalization(bool getDefault) => TryGetLocalization(VantrelLanguages.Unknown, getDefault);

    /// <param name="getDefault">A language without a translation or a font gets English; otherwise a missing translation is empty.</param>
    public LocalizationTextData TryGetLocalization(VantrelLanguages language, bool getDefault)
    {
        if (language == VantrelLanguages.Unknown)
            language = Localization.Instance.CurrentLanguage;

        if (!getDefault)
            return Find(language) is null ? new LocalizationTextData("") : In(language);

        return Localization.Instance.Settings.GetFontVariant(language, FontSettings.DEFAULT) is null ? DefaultText : In(language);
    }

    internal LocalizationTextData In(VantrelLanguages language) =>
        Find(language) is { } variant && variant != DefaultVariant ? new LocalizationTextData(variant.TextVariant) : DefaultText;
}

/// <param name="isDefault">The text is the English one.</param>
public readonly record struct LocalizationTextData(string Text, bool isDefault = false);
