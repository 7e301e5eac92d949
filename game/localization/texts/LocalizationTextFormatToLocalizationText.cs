namespace Game.Entity;

/// <summary>Shows a text with values in its own placeholders, so that each language can place them: "{0} of {1} zombies".</summary>
public sealed class LocalizationTextFormatToLocalizationText : LocalizationTextSetter
{
    private FormatObject[] cashedAdditionalFormatObjectsToText = [];

    [Authored]
    public List<FormatObject> AdditionalFormatObjectsToText { get; private set; } = [];

    protected override IEnumerable<FormatObject> AdditionalPlaceholders => cashedAdditionalFormatObjectsToText;

    /// <summary>Shows the text with these values: numbers, strings or <see cref="LocalizationObject"/>s.</summary>
    public void Show(Label text, params object[] values)
    {
        SetMoreToLocalizationTextFormat(values);
        SetupText(text);
    }

    public void SetMoreToLocalizationTextFormat(params object[]? values) =>
        SetMoreToLocalizationTextFormat((values ?? []).Select(value => value as FormatObject ?? new FormatObject(value)));

    public void SetMoreToLocalizationTextFormat(IEnumerable<FormatObject> arguments) => AdditionalFormatObjectsToText = [.. arguments];

    protected override void TakeSnapshot() => cashedAdditionalFormatObjectsToText = [.. AdditionalFormatObjectsToText];
}
