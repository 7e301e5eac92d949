/*
 * Fades an apply button in and out through its canvas group and pulses its scale. Appear, Bounce
 * and Disappear share _appearance, and each completes the tween held there before starting its
 * own, so a swell ends at its resting scale instead of being cut off halfway. The sealed
 * subclasses add only a type of their own.
 */
namespace Game.UI;

/// <summary>A button that takes the selected turret. It swells when it appears and when the selection changes, in real time.</summary>
public abstract class BaseApplyButton : BaseButton
{
    [Authored, FillsItself] private readonly CanvasGroup _fader = null!;

    private Tween _appearance;

    public bool IsActive => Object.IsSwitchedOn;

    private static BuyUIBlock Settings => GameConfig.Instance.UI.BuyUI;

    public void Appear()
    {
        _appearance.Complete();
        _fader.Alpha = 0;
        _appearance = World.Tweens.Sequence()
            .Append(_fader.TweenAlpha(1, Settings.ButtonAppearDuration).Ease(Settings.ButtonAppearCurve))
            .Join(Swell())
            .Real();
    }

    public void Bounce()
    {
        _appearance.Complete();
        _appearance = Swell().Real();
    }

    public void Disappear()
    {
        _appearance.Complete();
        _fader.Alpha = 1;
        // The object is switched off when the fade is done, not before, or the fade would not be
        // seen.
        _appearance = _fader.TweenAlpha(0, Settings.ButtonDisappearDuration).Ease(Settings.ButtonDisappearCurve).OnDone(Deactivate).Real();
    }

    /// <summary>
    /// Two yoyo loops go to the scale and back, so a duration of 0.2 s gives a swell of 0.4 s.
    /// </summary>
    private Tween Swell() => Transform.TweenScale(Settings.ButtonScaleCoef, Settings.ButtonAppearDuration).Ease(Settings.ButtonAppearCurve).Loops(2, LoopKind.Yoyo);
}

public sealed class AdvertisedApplyButton : BaseApplyButton;

public sealed class GetApplyButton : BaseApplyButton;

public sealed class FreeApplyButton : BaseApplyButton;
