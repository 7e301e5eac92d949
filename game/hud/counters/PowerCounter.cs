/*
 * Writes a power figure either at once or by counting to it. The SetNumber with two figures starts
 * a tween that feeds the one with a single figure, and starts a bounce beside it. Both tweens are
 * kept in fields, so that a new change can finish the old one first.
 */
namespace Game.UI;

/// <summary>Shows the character's power.</summary>
public sealed class PowerCounter : Switchable
{
    /// <summary>The figure jumps a little later than the badge.</summary>
    private const float FigureDelay = 0.1f;

    [Authored] private readonly Label _counter = null!;

    private Tween _bounce;
    private Tween _counterChange;

    public bool IsActive => Object.IsActive;

    public void SetNumber(int current) => _counter.Text = current.ToText();

    public void SetNumber(int previous, int current)
    {
        var settings = GameConfig.Instance.PowerUp;
        // Completing writes the old tween's last figure, so it must come before
        // SetNumber(previous), which it would otherwise overwrite.
        _counterChange.Complete();
        SetNumber(previous);
        _counterChange = World.Tweens.Int(previous, current, settings.CounterUpdateDuration, SetNumber).Ease(settings.CounterUpdateCurve).On(this);
        PlayBounceAnimation(settings.CounterUpdateDuration);
    }

    public void PlayBounceAnimation(float duration)
    {
        _bounce.Complete();
        // Both scales start from 1, so that bounces in quick succession do not add up.
        Transform.LocalScale = _counter.Transform.LocalScale = Vector3.One;
        _bounce = World.Tweens.Sequence().Append(Jump(Transform)).Insert(FigureDelay, Jump(_counter.Transform));

        Tween Jump(Transform jumper)
        {
            var settings = GameConfig.Instance.UI.InGame;
            return jumper.TweenScale(1 + settings.CounterScalingCoef, duration).Ease(settings.CounterScalingCurve).Loops(2, LoopKind.Yoyo);
        }
    }
}
