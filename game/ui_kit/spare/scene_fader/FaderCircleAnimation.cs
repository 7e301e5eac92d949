/*
 * Covers the screen by scaling and fading a set of images in one sequence that runs in real time.
 * Show and Hide get a fresh sequence from Begin, which kills the one before, and so drops its
 * callback. The immediate forms go through SetAll, which also kills the sequence and then writes
 * scale and alpha directly.
 */
namespace Game.UI;

/// <summary>Pictures that grow and fade together. Asked for something else meanwhile, it never calls back.</summary>
public sealed class FaderCircleAnimation : BaseSceneFaderAnimation
{
    [Authored] private readonly AnimationData[] animationItems = [];
    [Authored] private readonly Image logo = null!;

    private Tween animationSequence;

    public override void Show(Action? callback)
    {
        Object.SetActive(true);
        var sequence = Begin();

        // Everything is inserted at time 0, so the callback waits for the longest tween.
        foreach (var item in animationItems)
        {
            sequence.Insert(0, item.image.Transform.TweenScale(item.showScaleSize, item.showScaleDuration).Ease(item.scaleEase));
            // A flash plays up and back in two halves: 0.6 seconds become 0.3 up and 0.3 down.
            sequence.Insert(0, item.showFadeOut
                ? item.image.TweenAlpha(1, item.showFadeDuration / 2).Ease(item.fadeEase).Loops(2, LoopKind.Yoyo)
                : item.image.TweenAlpha(1, item.showFadeDuration).Ease(item.fadeEase));
        }

        sequence.OnDone(callback);
    }

    public override void Hide(Action? callback)
    {
        var sequence = Begin();

        foreach (var item in animationItems)
        {
            // The scale starts from the shown size even if Show was cut short, while the alpha
            // below starts from its present value.
            sequence.Insert(0, item.image.Transform.TweenScale(item.hideScaleSize, item.hideScaleDuration, item.showScaleSize).Ease(item.scaleEase));
            sequence.Insert(0, item.image.TweenAlpha(0, item.hideFadeDuration).Ease(item.fadeEase));
        }

        sequence.OnDone(() =>
        {
            // Reset before calling back, so that a callback that starts Show at once is not
            // undone.
            SetAll(isShown: false);
            callback?.Invoke();
        });
    }

    public override void ShowImmediately()
    {
        Object.SetActive(true);
        SetAll(isShown: true);
        // Has to follow SetAll, which would give the logo its shown size if it is among the items.
        logo.Transform.LocalScale = Vector3.Zero;
    }

    public override void HideImmediately()
    {
        Object.SetActive(false);
        SetAll(isShown: false);
    }

    private Sequence Begin()
    {
        animationSequence.Kill();
        var sequence = World.Tweens.Sequence().Real();
        animationSequence = sequence;
        return sequence;
    }

    private void SetAll(bool isShown)
    {
        animationSequence.Kill();

        foreach (var item in animationItems)
        {
            item.image.Transform.LocalScale = isShown ? new Vector3(item.showScaleSize) : Vector3.Zero;
            item.image.Alpha = isShown ? 1 : 0;
        }
    }

    /// <summary>One picture: sizes as multiples of its own, times in seconds.</summary>
    /// <param name="showFadeOut">It only flashes up while the cover comes.</param>
    public readonly record struct AnimationData(
        Image image,
        float showScaleSize,
        float hideScaleSize,
        float showScaleDuration,
        float hideScaleDuration,
        float showFadeDuration,
        float hideFadeDuration,
        bool showFadeOut,
        Ease scaleEase,
        Ease fadeEase);
}
