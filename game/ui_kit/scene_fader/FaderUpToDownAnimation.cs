/*
 * Slides two pictures by their anchored Y, each in half of animationTime, from one routine at a
 * time. Show brings upImage to its start height, then lets downImage take over there as the
 * resting cover. Hide slides downImage to its target height and then sets upImage at its own,
 * ready for the next Show.
 */
namespace Game.UI;

/// <summary>
/// A sheet that comes down over the screen, and leaves downwards. Two pictures share the work: one comes, the other goes.
/// </summary>
public sealed class FaderUpToDownAnimation : BaseSceneFaderAnimation
{
    [Authored] private readonly UiRect upImage = null!;
    [Authored] private readonly UiRect downImage = null!;
    [Authored] private readonly float upImageTargetY;
    [Authored] private readonly float downImageTargetY;
    [Authored] private readonly float animationTime = 1;

    /// <summary>
    /// The start heights are those of the covering state, where Show ends; the target heights are
    /// where the pictures are when the screen is clear after Hide.
    /// </summary>
    private float upImageStartY;
    private float downImageStartY;

    public override void Show(Action? callback) => Begin(Cover(callback));

    public override void Hide(Action? callback) => Begin(Uncover(callback));

    public override void ShowImmediately()
    {
        Object.SetActive(true);
        SetAtStart();
        upImage.Object.SetActive(false);
    }

    public override void HideImmediately()
    {
        SetAtStart();
        downImage.Object.SetActive(false);
    }

    protected override void OnCreate() => (upImageStartY, downImageStartY) = (upImage.AnchoredPosition.Y, downImage.AnchoredPosition.Y);

    private void Begin(IEnumerator<Wait> steps)
    {
        // A replaced routine never reaches its callback, so only the latest request reports back.
        StopRoutines();
        Run(steps);
    }

    private IEnumerator<Wait> Cover(Action? callback)
    {
        yield return Slide(upImage, upImageStartY);
        // The second picture is put in place before the first is switched off, so the cover has no
        // gap.
        SetY(downImage, downImageStartY);
        upImage.Object.SetActive(false);
        yield return Wait.NextFrame;
        callback?.Invoke();
    }

    private IEnumerator<Wait> Uncover(Action? callback)
    {
        yield return Slide(downImage, downImageTargetY);
        SetY(upImage, upImageTargetY);
        upImage.Object.SetActive(true);
        yield return Wait.NextFrame;
        callback?.Invoke();
    }

    private Wait Slide(UiRect picture, float y)
    {
        // Stopping a routine doesn't stop the tween it began, so a slide of this picture that is
        // still under way is ended here.
        World.Tweens.Kill(picture);
        picture.TweenAnchoredY(y, animationTime / 2).Real();
        // As long as the tween, so the routine resumes when the picture should have arrived: 0.5
        // seconds by default.
        return Wait.RealSeconds(animationTime / 2);
    }

    private void SetAtStart()
    {
        SetY(upImage, upImageStartY);
        SetY(downImage, downImageStartY);
    }

    private static void SetY(UiRect picture, float y) => picture.AnchoredPosition = picture.AnchoredPosition with { Y = y };
}
