/*
 * Keeps an index into the list of usable languages, which is fetched on initialization, and shows
 * the language at that index. Leafing changes only the preview: the flag, the name, the listed
 * texts and the apply button. The service's language is changed and saved in Apply. On enable the
 * index goes back to the language in use, so a choice that wasn't applied is dropped.
 */
namespace Game.UI;

/// <summary>Leafs through the languages, and switches the game to the one shown when the apply button is pressed.</summary>
public sealed class LanguageGameSettingsView : GameSettingsView
{
    [Authored] private readonly Button _moveForwardBtn = null!;
    [Authored] private readonly Button _moveBackBtn = null!;
    [Authored] private readonly Button _applySelectBtn = null!;
    [Authored] private readonly Image _flagIcon = null!;
    [Authored] private readonly Label _languageNameText = null!;
    [Authored] private readonly UiRect _applyBtnContent = null!;

    /// <summary>Texts that are shown in the language on offer.</summary>
    [Authored, FillsItself] private readonly List<BaseMonoBehaviorLocalizationObject> _monoBehaviorLocalizationObjects = [];

    private List<VantrelLanguages> languages = [];
    private int currentLanguageIndex;

    private static LocalizationService Service => Localization.Instance;

    public override void OnInitializing() => languages = Service.GetUseLanguages();

    public override void OnInitedEnable()
    {
        _moveForwardBtn.Clicked += MoveForward;
        _moveBackBtn.Clicked += MoveBack;
        _applySelectBtn.Clicked += Apply;

        // A system language that the game doesn't speak is shown as English.
        currentLanguageIndex = languages.IndexOf(languages.Contains(Service.CurrentLanguage) ? Service.CurrentLanguage : VantrelLanguages.English);
        ShowSelected();
        // Overrides ShowSelected, which would offer English for applying when it stands in for a
        // language that isn't in the list.
        _applyBtnContent.Object.SetActive(false);
        Object.SetActive(Vantrel.remoteConfig.IsLocalizationEnabled);
    }

    public override void OnInitedDisable()
    {
        _moveForwardBtn.Clicked -= MoveForward;
        _moveBackBtn.Clicked -= MoveBack;
        _applySelectBtn.Clicked -= Apply;
    }

    private void MoveForward() => Move(1);

    private void MoveBack() => Move(-1);

    private void Move(int steps)
    {
        // Adding the count keeps the sum from going negative, so the list wraps at both ends: with
        // 5 languages, a step back from 0 gives (0 - 1 + 5) % 5 = 4, and a step forward from 4
        // gives 0.
        currentLanguageIndex = (currentLanguageIndex + steps + languages.Count) % languages.Count;
        ShowSelected();
    }

    private void ShowSelected()
    {
        var language = languages[currentLanguageIndex];

        // A language without settings leaves the previous flag and name in place.
        if (Service.GetLanguageSettings(language) is { } settings)
        {
            _flagIcon.Sprite = settings.LanguageInfo.languageFlagSprite;
            settings.SetupLanguageName(_languageNameText).Setup(_languageNameText);
        }

        // There is something to apply only while the language shown differs from the one in use.
        _applyBtnContent.Object.SetActive(language != Service.CurrentLanguage);

        foreach (var text in _monoBehaviorLocalizationObjects)
            text.SetLocalizationLanguage(language);
    }

    private void Apply()
    {
        Service.SetLanguages(languages[currentLanguageIndex]);
        Service.SaveCurrentLanguage();
        _applyBtnContent.Object.SetActive(false);
    }
}
