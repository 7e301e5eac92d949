using System.Globalization;

namespace Game.Entity;

/// <summary>A text in all languages.</summary>
public sealed class LocalizationObject : Asset
{
    /// <summary>In English.</summary>
    [Authored]
    public LocalizationVariation DefaultVariant { get; private set; } = new();
}

[Authored]
public sealed class LocalizationVariation
{
    public string TextVariant { get; set; } = "";
}

/// <summary>Shows a text in the player's language.</summary>
[Authored]
public class LocalizationTextSetter
{
    public LocalizationObject? LocalizationObject { get; init; }

    /// <summary>What stands round the text, which is {0}.</summary>
    public string Format { get; init; } = "{0}";

    public virtual string EmptyText => "";

    public void SetupText(Label text) => text.Text = LocalizationObject is { DefaultVariant.TextVariant: var words }
        ? string.Format(CultureInfo.InvariantCulture, Format, [words, .. AdditionalFormats])
        : EmptyText;

    protected virtual IEnumerable<string> AdditionalFormats => [];
}

/// <summary>Shows a text that needs no translation.</summary>
public sealed class EmptyLocalizationTextSetter(string defaultText) : LocalizationTextSetter
{
    public override string EmptyText => defaultText;
}
