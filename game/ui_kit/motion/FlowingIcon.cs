/*
 * Moves a rectangle's anchored Y to and fro without end. Stop kills the tween and restores the
 * position read at construction; Flow calls it first, so two floats don't overlap.
 */
namespace Game.UI;

/// <summary>Lets an icon float up and down, also in a paused game.</summary>
public sealed class FlowingIcon(UiRect _rect)
{
    private readonly Vector2 _rectAnchoredPos = _rect.AnchoredPosition;
    private Tween _flowing;

    public void Flow(float delay)
    {
        var settings = GameConfig.Instance.UITweens.FlowingIcon;
        Flow(settings.FlowingRange, settings.FlowingDuration, settings.FlowingCurve, delay);
    }

    public void Flow(float range, float duration, Ease curve, float delay)
    {
        var target = _rect.AnchoredPosition.Y + range;
        Stop();
        // From rest at Y 100, a range of 8 floats between 100 and 108.
        _flowing = _rect.TweenAnchoredY(target, duration).Ease(curve).After(delay).Loops(-1, LoopKind.Yoyo).Real();
    }

    public void Stop()
    {
        _flowing.Kill();
        _rect.AnchoredPosition = _rectAnchoredPos;
    }
}
