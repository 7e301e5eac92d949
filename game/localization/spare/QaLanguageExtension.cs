/*
 * Fills a dropdown with the languages in use and ties it and two buttons to the localization
 * service, so that a choice switches at once, while saving is a separate click.
 */
namespace Game.Entity;

/// <summary>Lets a tester switch, save and forget the language. The dropdown is authored without options.</summary>
public sealed class QaLanguageExtension : Component
{
    [Authored] private readonly Dropdown _dropdown = null!;
    [Authored] private readonly Button saveSelectBtn = null!;
    [Authored] private readonly Button clearSaveSelectBtn = null!;

    protected override void OnCreate()
    {
        var service = Localization.Instance;
        var languages = service.GetUseLanguages();
        _dropdown.Options.AddRange(languages.Select(language => language.ToString()));
        // A current language outside the list gives -1, which becomes 0, the first entry. The
        // handler is attached only afterwards, so this start value switches nothing.
        _dropdown.SetQuietly(Math.Max(languages.IndexOf(service.CurrentLanguage), 0));
        // The index fits the list only while the dropdown has no other options before these.
        _dropdown.Changed += index => service.SetLanguages(languages[index]);
        saveSelectBtn.Clicked += service.SaveCurrentLanguage;
        clearSaveSelectBtn.Clicked += service.ClearSavedLanguage;
    }
}
