/*
 * Scales the pictures up or down, either staggered by a routine or at once. Show and Hide differ
 * only in target scale and time, and a new call stops the routine of the last one together with
 * its callback.
 */
namespace Game.UI;

/// <summary>Pictures that pop up one after the other. Asked for something else meanwhile, it never calls back.</summary>
public sealed class FaderLogosScaleAnimation : BaseSceneFaderAnimation
{
    [Authored] private readonly List<Transform> items = [];
    [Authored] private readonly float itemAppearTime = 1;
    [Authored] private readonly float itemHideTime = 1;
    [Authored] private readonly float itemAnimationDelay = 0.1f;
    [Authored] private readonly Ease itemAnimationEase = Ease.InOutCubic;

    public override void Show(Action? callback) => Begin(scale: 1, itemAppearTime, callback);

    public override void Hide(Action? callback) => Begin(scale: 0, itemHideTime, callback);

    public override void ShowImmediately()
    {
        Object.SetActive(true);
        SetAll(scale: 1);
    }

    public override void HideImmediately() => SetAll(scale: 0);

    private void Begin(float scale, float seconds, Action? callback)
    {
        StopRoutines();
        Run(ScaleAll(scale, seconds, callback));
    }

    private IEnumerator<Wait> ScaleAll(float scale, float seconds, Action? callback)
    {
        foreach (var item in items)
        {
            yield return Wait.RealSeconds(itemAnimationDelay);
            // A tween from an earlier call may still be running on this picture, and two would
            // pull its scale both ways.
            World.Tweens.Kill(item);
            item.TweenScale(scale, seconds).Ease(itemAnimationEase).Real();
        }

        // Counted from the start of the last tween: five pictures with the default times call back
        // after 5 × 0.1 + 1 = 1.5 seconds.
        yield return Wait.RealSeconds(seconds);
        callback?.Invoke();
    }

    /// <summary>Also shuffles the pictures, so that they come in another order each time.</summary>
    private void SetAll(float scale)
    {
        // Stopped before the shuffle, because a running ScaleAll walks the same list.
        StopRoutines();
        World.Random.Shuffle(items);

        foreach (var item in items)
        {
            World.Tweens.Kill(item);
            item.LocalScale = new Vector3(scale);
        }
    }
}
