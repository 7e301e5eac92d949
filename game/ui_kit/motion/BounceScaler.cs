/*
 * Pops one rectangle from a start scale to a target scale through a single tween; Stop kills it
 * and puts back the scale that was read at construction.
 */
namespace Game.UI;

/// <summary>Lets something pop up.</summary>
public sealed class BounceScaler(UiRect _rect)
{
    private readonly Vector3 _defaultScale = _rect.LocalScale;
    private Tween _bounce;

    public void Bounce() => Bounce(0);

    public void Bounce(float delay)
    {
        var settings = GameConfig.Instance.UITweens.BounceScaler;
        _bounce.Kill();
        _bounce = _rect.TweenScale(settings.TargetScale, settings.BounceDuration, from: settings.StartScale).Ease(settings.BounceCurve).After(delay);
    }

    public void Stop()
    {
        _bounce.Kill();
        _rect.LocalScale = _defaultScale;
    }
}
