using System.Globalization;

namespace Game.Entity;

/// <summary>Shows a text followed by values, which the format calls {1} and so on.</summary>
public sealed class LocalizationTextFormatObjects : LocalizationTextSetter
{
    public List<FormatObject> AdditionalFormatObjects { get; } = [];

    protected override IEnumerable<string> AdditionalFormats => AdditionalFormatObjects.Select(value => value.TextToField);

    /// <summary>Shows the text with a number, which it then forgets.</summary>
    public void SetupText(Label text, int number)
    {
        AdditionalFormatObjects.Add(new FormatObject(number));
        SetupText(text);
        AdditionalFormatObjects.Clear();
    }
}

/// <summary>A value in a text.</summary>
[Authored]
public sealed class FormatObject
{
    public FormatObject() { }

    public FormatObject(object value) => TextToField = Convert.ToString(value, CultureInfo.InvariantCulture) ?? "";

    public string TextToField { get; set; } = "";
}
