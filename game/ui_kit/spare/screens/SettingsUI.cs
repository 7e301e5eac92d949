/*
 * Fades the background, both switches and their button images by one tweened alpha, from 0 to 1 on
 * opening and back on closing.
 */
namespace Brimvale.UI;

/// <summary>Settings in a strip that fades in beside its button.</summary>
public sealed class SettingsUI : BaseSettingsUI
{
    private const float FadeSeconds = 0.2f;

    private Tween _fade;

    public override void TogglePanel()
    {
        IsOpened = !IsOpened;
        _fade.Kill();

        // The switches must be visible before they fade in, but may be hidden only after they have
        // faded out, in OnDone.
        if (IsOpened)
            ShowSwitches(true);

        _fade = World.Tweens.Float(IsOpened ? 0 : 1, IsOpened ? 1 : 0, FadeSeconds, SetAlpha)
            .Ease(Ease.Linear)
            .On(this)
            .OnDone(() => ShowSwitches(IsOpened));
    }

    private void SetAlpha(float alpha)
    {
        background.Alpha = sound.Alpha = vibration.Alpha = alpha;
        soundButton.Get<Image>()?.Alpha = alpha;
        vibrationButton.Get<Image>()?.Alpha = alpha;
    }
}
