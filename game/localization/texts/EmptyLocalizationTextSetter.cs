namespace Game.Entity;

/// <summary>Shows a text that has no translation, in the plain English font.</summary>
public sealed class EmptyLocalizationTextSetter(string defaultText) : LocalizationTextSetter
{
    [Authored] private readonly string defaultText = defaultText;

    public override string EmptyText => defaultText;

    protected override LocalizationSetData GetEmptyLocalizationSetData() => new(EmptyText, Localization.Instance.GetFont(FontSettings.DEFAULT));
}
