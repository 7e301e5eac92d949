using System.Diagnostics.CodeAnalysis;

namespace Game.Entity;

/// <summary>
/// Shows a text in a label, and again when the language changes. A setter follows one label, until other code writes to that.
/// Content writes a setter as the bare key of its text, unless it needs a format.
/// </summary>
public class LocalizationTextSetter
{
    /// <summary>Stands around the text, which is {0}; additional values follow from {1} on.</summary>
    [Authored] private string format = "";
    [Authored] private readonly List<FormatOverride> formatOverrides = [];

    private Label? textWitchSetuped;
    private string? _written;

    [Authored, MainValue]
    public LocalizationObject? LocalizationObject { get; set; }

    /// <summary>The format in the current language.</summary>
    public string Format
    {
        get => FormatOverride.Choose(formatOverrides, format);
        init => format = value;
    }

    /// <summary>Is shown if there is no <see cref="LocalizationObject"/>.</summary>
    public virtual string EmptyText => "";

    /// <summary>The label exists and still shows what this setter wrote.</summary>
    private bool IsBound => textWitchSetuped.IsAlive() && textWitchSetuped.Text == _written;

    protected virtual string DefaultFormat => "{0}";

    /// <summary>The values for the text's own placeholders.</summary>
    protected virtual IEnumerable<FormatObject> AdditionalPlaceholders => [];

    /// <summary>The values that follow the text in <see cref="Format"/>.</summary>
    protected virtual IEnumerable<FormatObject> AdditionalFormats => [];

    public static implicit operator bool([NotNullWhen(true)] LocalizationTextSetter? setter) => setter is not null && !setter.IsNull();

    public static bool operator ==(LocalizationTextSetter? one, LocalizationTextSetter? other) => Equals(one, other);

    public static bool operator !=(LocalizationTextSetter? one, LocalizationTextSetter? other) => !Equals(one, other);

    public bool IsNull() => LocalizationObject is null;

    /// <summary>Binds this setter to a label and shows the text. A missing value is logged, and the label keeps its text.</summary>
    /// <param name="language">Previews the text in a language other than the current one.</param>
    public void SetupText(Label text, VantrelLanguages language = VantrelLanguages.Unknown)
    {
        if (!IsBound || textWitchSetuped != text)
            SubscribeToChangeLanguageEvent(text);

        TakeSnapshot();
        Render(text, language);
    }

    /// <summary>The text with its values and its font.</summary>
    /// <exception cref="FormatException">The text or the format asks for a value that isn't there.</exception>
    public LocalizationSetData GetText(FontGetRequest request, VantrelLanguages language = VantrelLanguages.Unknown)
    {
        TakeSnapshot();
        return Resolve(request, language);
    }

    /// <summary>Stops following changes of the language.</summary>
    public void Unbind()
    {
        if (textWitchSetuped is not null)
            Localization.Instance.UnsubscribeToLanguageChangeEvent(OnLanguageChange);

        textWitchSetuped = null;
    }

    public override bool Equals(object? other) => other is LocalizationTextSetter setter
        && LocalizationObject == setter.LocalizationObject && format == setter.format && formatOverrides.SequenceEqual(setter.formatOverrides);

    public override int GetHashCode() => HashCode.Combine(LocalizationObject, format, formatOverrides.Count);

    /// <summary>Forgets the label unless it is still bound, since the setter of an asset outlives every scene. True if it is not.</summary>
    internal bool LetGoOfLostLabel()
    {
        if (IsBound)
            return false;

        textWitchSetuped = null;
        return true;
    }

    protected virtual LocalizationSetData GetEmptyLocalizationSetData() => new(EmptyText);

    /// <summary>Keeps the present values for later changes of the language; callers remove theirs after <see cref="SetupText"/>.</summary>
    protected virtual void TakeSnapshot() { }

    private void SubscribeToChangeLanguageEvent(Label text)
    {
        Unbind();

        if (LocalizationObject is not null)
            Localization.Instance.SubscribeToLanguageChangeEvent(LocalizationObject.Key, "", Localization.Instance.GetFontTag(text), OnLanguageChange);

        textWitchSetuped = text;
    }

    /// <summary>The font that is sent is that of the key's first subscriber, so each label asks for its own.</summary>
    private void OnLanguageChange(LocalizationSetData data)
    {
        if (IsBound)
            Render(textWitchSetuped!, VantrelLanguages.Unknown);
        else
            Unbind();
    }

    private void Render(Label text, VantrelLanguages language)
    {
        try
        {
            Resolve(new FontGetRequest(text), language).Setup(text);
            _written = text.Text;
        }
        catch (FormatException exception)
        {
            text.World.Log.Error(exception, $"The text \"{LocalizationObject?.Key}\" in {text}");
        }
    }

    private LocalizationSetData Resolve(FontGetRequest request, VantrelLanguages language)
    {
        if (LocalizationObject is null)
            return GetEmptyLocalizationSetData();

        if (format.Length == 0)
            format = DefaultFormat;

        var main = LocalizationObject.TryGetLocalization(language, getDefault: true);
        var hasDefaultText = main.isDefault;
        var placeholders = AdditionalPlaceholders.Select(TextOf).ToList();
        var text = placeholders.Count > 0 ? Placeholders.Fill(main.Text, placeholders) : main.Text;
        var words = Placeholders.Fill(Format is { Length: > 0 } outer ? outer : format, [text, .. AdditionalFormats.Select(TextOf)]);
        return new LocalizationSetData(words, request.FindFont(hasDefaultText));

        string TextOf(FormatObject value)
        {
            var found = value.GetString();
            hasDefaultText |= found.isDefault;
            return found.Text;
        }
    }

    /// <summary>Asks for the counterpart of a label's font in the current language, or for the English font of a tag.</summary>
    public readonly record struct FontGetRequest(Font? FontAsset, TextMaterial? FontMaterial, string Tag = "")
    {
        public FontGetRequest(Label text) : this(text.FontOrDefault, text.Material) { }

        public FontGetRequest(string tag) : this(null, null, tag) { }

        internal FontData? FindFont(bool isHasDefaultText) => (FontAsset, isHasDefaultText) switch
        {
            (null, true) => Localization.Instance.GetDefaultFont(Tag),
            (null, false) => Localization.Instance.GetFont(Tag),
            (_, true) => Localization.Instance.GetDefaultFont(FontAsset, FontMaterial),
            (_, false) => Localization.Instance.GetFont(FontAsset, FontMaterial),
        };
    }
}
