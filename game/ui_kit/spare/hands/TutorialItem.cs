namespace Brimvale.UI;

/// <summary>An animated hint, which is shown while it plays.</summary>
public abstract class TutorialItem : Component
{
    private Tween _animation;

    public virtual void Play()
    {
        Object.SetActive(true);
        _animation.CompleteSilently();
        _animation = Animate();
    }

    public virtual void Stop() => Object.SetActive(false);

    /// <summary>Ends the cycle, so that the next one begins in the rest pose.</summary>
    protected override void OnDisable() => _animation.CompleteSilently();

    protected abstract Tween Animate();

    /// <summary>Slides an element sideways by its pivot: 0.5 is the middle, 0 and 1 are half its width away.</summary>
    protected Tween Sway(UiRect hand, float from, float to, float seconds) =>
        World.Tweens.Float(from, to, seconds, x => hand.Pivot = new Vector2(x, 0.5f)).Ease(Ease.InOutSine).On(hand);
}
