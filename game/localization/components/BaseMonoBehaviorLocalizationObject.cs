namespace Game.Entity;

public interface ILocalizationObject
{
    /// <summary>Shows the text in a language without changing the game's.</summary>
    void SetLocalizationLanguage(VantrelLanguages language);
}

/// <summary>Binds a label to a text, and anew when the remote texts are there.</summary>
public abstract class BaseMonoBehaviorLocalizationObject : Component, ILocalizationObject
{
    [Authored, FillsItself] protected readonly Label textToSet = null!;

    private LocalizationService _service = null!;

    public Label Label => textToSet;

    public abstract void SetLocalizationLanguage(VantrelLanguages language);

    protected sealed override void OnCreate()
    {
        _service = Localization.Instance;

        // The loading screen is up before the language is chosen, and its labels have no text of their own.
        Bind(_service);

        if (!_service.IsSetuped)
            _service.OnSetup += Setup;
    }

    protected sealed override void OnDestroy()
    {
        _service.OnSetup -= Setup;
        Unbind(_service);
    }

    protected abstract void Bind(LocalizationService service);

    protected abstract void Unbind(LocalizationService service);

    private void Setup()
    {
        _service.OnSetup -= Setup;
        Unbind(_service);
        Bind(_service);
    }
}
