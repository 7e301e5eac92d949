namespace Game.Entity;

/// <summary>Shows a text followed by values, which the format calls {1} and so on: "LEVEL 4". Without a format, spaces part them.</summary>
public sealed class LocalizationTextFormatObjects : LocalizationTextSetter
{
    private FormatObject[] cashedAdditionalFormatObjects = [];

    [Authored]
    public List<FormatObject> AdditionalFormatObjects { get; private set; } = [];

    protected override string DefaultFormat => string.Join(' ', Enumerable.Range(0, cashedAdditionalFormatObjects.Length + 1).Select(index => $"{{{index}}}"));

    protected override IEnumerable<FormatObject> AdditionalFormats => cashedAdditionalFormatObjects;

    /// <summary>Shows the text with further values for this one time: numbers, strings or <see cref="LocalizationObject"/>s.</summary>
    public void Show(Label text, params object[] values)
    {
        AdditionalFormatObjects.AddRange(values.Select(value => new FormatObject(value)));
        SetupText(text);
        AdditionalFormatObjects.RemoveRange(AdditionalFormatObjects.Count - values.Length, values.Length);
    }

    public void SetupText(Label text, int number) => Show(text, number);

    protected override void TakeSnapshot() => cashedAdditionalFormatObjects = [.. AdditionalFormatObjects];
}
