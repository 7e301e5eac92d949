using System.Globalization;

namespace Game.Entity;

/// <summary>A value in a text: plain, or a localised text itself.</summary>
[Authored]
public sealed class FormatObject
{
    public FormatObject() { }

    /// <param name="value">A <see cref="Entity.LocalizationObject"/>, or anything that is shown as it prints.</param>
    public FormatObject(object value)
    {
        if (value is LocalizationObject text)
            (useSimple, LocalizationObject) = (false, text);
        else
            TextToField = Convert.ToString(value, CultureInfo.InvariantCulture) ?? "";
    }

    /// <summary>The value is <see cref="TextToField"/>, not <see cref="LocalizationObject"/>.</summary>
    public bool useSimple { get; init; } = true;

    [MainValue]
    public string TextToField { get; init; } = "";

    public LocalizationObject? LocalizationObject { get; init; }

    public LocalizationTextData GetString() =>
        useSimple || LocalizationObject is null ? new LocalizationTextData(TextToField) : LocalizationObject.TryGetLocalization(getDefault: true);
}
