namespace Game.Entity;

/// <summary>A text in all languages.</summary>
public sealed class LocalizationObject : Asset;

/// <summary>Shows a text in the player's language.</summary>
[Authored]
public class LocalizationTextSetter
{
    public LocalizationObject? LocalizationObject { get; init; }

    public virtual string EmptyText => "";
}

/// <summary>Shows a text that needs no translation.</summary>
public sealed class EmptyLocalizationTextSetter(string defaultText) : LocalizationTextSetter
{
    public override string EmptyText => defaultText;
}

/// <summary>Shows a text with values in it.</summary>
public sealed class LocalizationTextFormatObjects : LocalizationTextSetter;
