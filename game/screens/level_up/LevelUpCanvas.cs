/*
 * Connects the character's level system to the perk panel while the canvas is enabled. OnEnable
 * subscribes, hides the button and the bar, and starts a coroutine that waits for the save and the
 * remote services before it shows the button, with or without the bar. Bus events then show or
 * hide the whole content. SetVisible and FadeOut share its alpha, its touch blocking and the
 * _fading tween, so each kills that tween before it sets its own state.
 */
using Game.Events;

namespace Game.UI;

/// <summary>
/// Shows the experience bar and the level button over the HUD, from the character's first power on, and opens the perk
/// cards at a level-up. Over the roadmap only the bar stays.
/// </summary>
public sealed class LevelUpCanvas : Component
{
    /// <summary>Seconds between two looks at whether the publisher's services have started.</summary>
    private const float RemotesPollInterval = 0.1f;

    [Authored] private readonly CanvasGroup _content = null!;
    [Authored, FillsItself] private readonly LevelUpButton _levelUpButton = null!;
    [Authored, FillsItself] private readonly CharacterLevelProgressBar _characterLevelProgressBar = null!;
    [Authored, FillsItself] private readonly PerkCardsPanel _perkCardsPanel = null!;
    [Authored] private readonly float _fadeDuration = 0.4f;
    [Authored] private readonly Ease _fadeCurve = Ease.OutQuad;

    [Inject] private readonly ICharacterLevelSystem _characterLevelSystem = null!;

    private Listeners _listeners = null!;
    private Tween _fading;

    /// <summary>
    /// The list is built once; OnEnable adds it and OnDisable removes it.
    /// </summary>
    protected override void OnCreate() => _listeners = new Listeners()
        .On<UIEvents.OnInGameEnter>(_ => SetVisible(true))
        .On<UIEvents.OnInGameExit>(_ => SetVisible(false))
        .On<UIEvents.LevelsRoadmap.OnEnter>(_ => OnRoadmap(isOpen: true))
        .On<UIEvents.LevelsRoadmap.OnExit>(_ => OnRoadmap(isOpen: false))
        .On<UIEvents.OnFadeRestore>(_ => SetVisible(true))
        .On<UIEvents.OnFadeDisappear>(_ => FadeOut())
        .On<HobrineEvents.OnNoAds>(_ => _characterLevelProgressBar.SetNoBannerPosition());

    protected override void OnEnable()
    {
        if (!Vantrel.remoteConfig.IsLevelUpSystemAvailable)
            return;

        // Subscribed before the wait below, so a level-up can open the cards while the button and
        // the bar are still hidden.
        _characterLevelSystem.OnLevelUp += _perkCardsPanel.Initialize;
        _characterLevelSystem.OnPerkChoosen += _perkCardsPanel.PerkChoosen;
        _listeners.Add();
        DeactivateLevelUpUI();
        Run(InitializeWithRemotes());
    }

    protected override void OnDisable()
    {
        // Also runs when OnEnable returned early; subtracting a delegate that was never added
        // changes nothing.
        _characterLevelSystem.OnLevelUp -= _perkCardsPanel.Initialize;
        _characterLevelSystem.OnPerkChoosen -= _perkCardsPanel.PerkChoosen;
        _listeners.Remove();
    }

    private IEnumerator<Wait> InitializeWithRemotes()
    {
        // The order matters: the power is read only once the save is initialized.
        yield return Wait.Until(static () => CharacterSaveHandler.IsInitialized && CharacterSaveHandler.GetPower > 0);

        // The loop waits before it looks, so at least one interval passes even if the services
        // have already started.
        do
            yield return Wait.Seconds(RemotesPollInterval);
        while (!Vantrel.initialized);

        // Asked again, because the answer in OnEnable was read before the services were known to
        // have started.
        if (Vantrel.remoteConfig.IsLevelUpSystemAvailable)
            ActivateLevelUpUI();
        else
            ActivatePowerOnlyUI();
    }

    private void ActivateLevelUpUI()
    {
        // Must be checked before Activate below, so that the animation plays only for a bar that
        // was hidden.
        if (!_characterLevelProgressBar.Object.IsActive)
            _characterLevelProgressBar.AppearAnimation();

        _levelUpButton.Activate();
        _characterLevelProgressBar.Activate();
        _levelUpButton.Initialize();
        _levelUpButton.ActivateLevelUp();
        _characterLevelProgressBar.Initialize();
    }

    private void ActivatePowerOnlyUI()
    {
        _characterLevelProgressBar.Deactivate();
        _levelUpButton.Activate();
        _levelUpButton.Initialize();
        _levelUpButton.DeactivateLevelUp();
    }

    private void DeactivateLevelUpUI()
    {
        _levelUpButton.Deactivate();
        _characterLevelProgressBar.Deactivate();
    }

    /// <summary>
    /// Opening shows the content without the button. Closing turns the button on again but hides
    /// the whole content, which stays hidden until OnInGameEnter or OnFadeRestore shows it.
    /// </summary>
    private void OnRoadmap(bool isOpen)
    {
        SetVisible(isOpen);
        _levelUpButton.Object.SetActive(!isOpen);
        _characterLevelProgressBar.Activate();

        if (Vantrel.noAds)
            _characterLevelProgressBar.SetNoBannerPosition();
    }

    // A button that can't be seen must not take the presses that are meant for the screen below it.
    private void SetVisible(bool isVisible)
    {
        // A fade still running would go on pulling the alpha to 0 after the content was shown.
        _fading.Kill();
        (_content.Alpha, _content.BlocksTouches) = (isVisible ? 1 : 0, isVisible);
    }

    /// <summary>
    /// Touches pass through from the first moment, though the content stays partly visible for the
    /// length of the fade, 0.4 s by default.
    /// </summary>
    private void FadeOut()
    {
        _fading.Kill();
        _content.BlocksTouches = false;
        _fading = _content.TweenAlpha(0, _fadeDuration).Ease(_fadeCurve);
    }
}
