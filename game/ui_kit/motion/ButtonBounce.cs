/*
 * Runs two tweens: a sequence that scales the button to and fro, and a sweep of the line, which
 * the sequence starts through a callback at its time 0. The public methods all end in Play and
 * differ in their settings and in the number of passes. Play begins with Stop, so a repeated call
 * starts afresh.
 */
namespace Game.UI;

/// <summary>Lets a button breathe, with a shine that sweeps over it at each breath; also in a paused game.</summary>
/// <param name="_line">The shine. It moves from so far left of the middle to as far right.</param>
public sealed class ButtonBounce(UiRect _button, UiRect _line)
{
    private readonly Vector2 _anchoredPos = _line.AnchoredPosition;
    private Tween _scaling;
    private Tween _motion;

    private static ButtonBounceBlock Settings => GameConfig.Instance.UITweens.ButtonLine;

    public void PlayLoop(float range) =>
        PlayLoop(range, Settings.BreathingScale, Settings.BreathingDuration, Settings.BreathingCurve, Settings.Delay);

    public void PlayLoop(float range, float scale, float duration, Ease curve, float delay) =>
        Play(range, scale, duration, curve, delay, breaths: -1);

    public void PlayOneTime(float range) =>
        PlayOneTime(range, Settings.BreathingScale, Settings.BreathingDuration, Settings.BreathingCurve, Settings.Delay);

    /// <summary>
    /// Two yoyo passes are one swell and one return, so the button ends at the scale it began with.
    /// </summary>
    public void PlayOneTime(float range, float scale, float duration, Ease curve, float delay) =>
        Play(range, scale, duration, curve, delay, breaths: 2);

    public void Stop()
    {
        _motion.Kill();
        _scaling.Kill();
        _button.LocalScale = Vector3.One;
        _line.AnchoredPosition = _anchoredPos;
        _line.Object.SetActive(false);
    }

    private void Play(float range, float scale, float seconds, Ease curve, float delay, int breaths)
    {
        // This must come first: it hides the line, which is shown again below, and restores the
        // line's Y, of which the next statement replaces only the X.
        Stop();
        _line.AnchoredPosition = _line.AnchoredPosition with { X = -range };
        _line.Object.SetActive(true);

        _scaling = _button.Object.World.Tweens.Sequence()
            .CallAt(0, Sweep)
            .Wait(delay)
            .Append(_button.TweenScale(scale, seconds).Ease(curve))
            .Loops(breaths, LoopKind.Yoyo)
            .Real();

        void Sweep()
        {
            _motion.Kill();
            _motion = _line.TweenAnchoredX(range, seconds, from: -range).Ease(curve).After(delay).Real();
        }
    }
}
