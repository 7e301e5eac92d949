namespace Game.Entity;

/// <summary>Keeps a text with authored values in the label on or below its object.</summary>
public sealed class LocalizationSelfInitializerWithTextFormats : BaseMonoBehaviorLocalizationObject
{
    [Authored, MainValue] private readonly LocalizationTextFormatToLocalizationText localization = null!;

    public override void SetLocalizationLanguage(VantrelLanguages language) => localization.SetupText(textToSet, language);

    protected override void Bind(LocalizationService service) => localization.SetupText(textToSet);

    protected override void Unbind(LocalizationService service) => localization.Unbind();
}
