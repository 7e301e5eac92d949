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

    private float upImageStartY;
    private float downImageStartY;

    public override void Show(Action? callback) => Begin(Cover(callback));

    public override void Hide(Action? callback) => Begin(Uncover(callback));

    public override void ShowImmediately()
    {
        Object.SetActive(true);
        StopRoutines();
        Rest(isCovered: true);
    }

    public override void HideImmediately()
    {
        StopRoutines();
        Rest(isCovered: false);
    }

    protected override void OnCreate() => (upImageStartY, downImageStartY) = (upImage.AnchoredPosition.Y, downImage.AnchoredPosition.Y);

    private void Begin(IEnumerator<Wait> steps)
    {
        StopRoutines();
        Run(steps);
    }

    private IEnumerator<Wait> Cover(Action? callback)
    {
        upImage.Object.SetActive(true);
        yield return Slide(upImage, upImageStartY);
        Rest(isCovered: true);
        yield return Wait.NextFrame;
        callback?.Invoke();
    }

    private IEnumerator<Wait> Uncover(Action? callback)
    {
        // The upper picture may still be on its way down.
        Rest(isCovered: true);
        yield return Slide(downImage, downImageTargetY);
        Rest(isCovered: false);
        yield return Wait.NextFrame;
        callback?.Invoke();
    }

    private Wait Slide(UiRect picture, float y)
    {
        World.Tweens.Kill(picture);
        picture.TweenAnchoredY(y, animationTime / 2).Real();
        return Wait.RealSeconds(animationTime / 2);
    }

    /// <summary>The upper picture waits above the screen, and the lower one is the cover.</summary>
    private void Rest(bool isCovered)
    {
        Put(upImage, upImageTargetY, isShown: false);
        Put(downImage, downImageStartY, isCovered);
    }

    private void Put(UiRect picture, float y, bool isShown)
    {
        World.Tweens.Kill(picture);
        picture.AnchoredPosition = picture.AnchoredPosition with { Y = y };
        picture.Object.SetActive(isShown);
    }
}
