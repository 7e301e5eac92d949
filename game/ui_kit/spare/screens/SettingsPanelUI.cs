/*
 * Opens and closes a settings window by fading a canvas group and a dimmed background. Init sets
 * the closed state and wires the buttons; TogglePanel then flips IsOpened and starts the matching
 * animation. Both directions keep their fade in _fade, so that a new toggle can cut off the one
 * before.
 */
namespace Brimvale.UI;

/// <summary>Settings in a window over a dimmed screen.</summary>
public sealed class SettingsPanelUI : BaseSettingsUI
{
    [Authored] private readonly CanvasGroup content = null!;
    [Authored] private readonly Transform settingsHolder = null!;
    [Authored] private readonly bool showPrivacyPolicyButton;
    [Authored] private readonly Button closeSettingsButton = null!;
    [Authored] private readonly Button restorePurchasesButton = null!;
    [Authored] private readonly Button privacyPolicyButton = null!;
    [Authored] private readonly Ease fadeEase = Ease.InOutCubic;
    [Authored] private readonly float fadeDuration = 0.5f;
    [Authored] private readonly float maxBackgroundFadeAlpha = 0.75f;

    private Tween _fade;

    public override void Init()
    {
        base.Init();
        SetOpen(false);
        OnClick(closeSettingsButton, TogglePanel);
        OnClick(restorePurchasesButton);
        OnClick(privacyPolicyButton);
        ShowSwitches(true);
        restorePurchasesButton.Object.SetActive(false);
        privacyPolicyButton.Object.SetActive(showPrivacyPolicyButton);
    }

    public override void TogglePanel()
    {
        IsOpened = !IsOpened;
        _fade.Kill();

        if (IsOpened)
        {
            // Opening gives full alpha and takes touches at once; only the holder's scale and the
            // background are animated.
            SetOpen(true);
            settingsHolder.TweenScale(1, fadeDuration, from: 0.5f).Ease(fadeEase);
            _fade = background.TweenAlpha(maxBackgroundFadeAlpha, fadeDuration, from: 0).Ease(fadeEase);
            return;
        }

        // Join runs the background's fade beside the content's. The window keeps taking touches
        // until both are done and SetOpen(false) runs.
        _fade = World.Tweens.Sequence()
            .Append(content.TweenAlpha(0, fadeDuration, from: 1).Ease(fadeEase))
            .Join(background.TweenAlpha(0, fadeDuration, from: maxBackgroundFadeAlpha).Ease(fadeEase))
            .OnDone(() => SetOpen(false));
    }

    private void SetOpen(bool isOpen) => (content.Interactable, content.BlocksTouches, content.Alpha) = (isOpen, isOpen, isOpen ? 1 : 0);
}
