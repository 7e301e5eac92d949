/*
 * Plays one pooled number as two tweens in turn: a jump that scales the text and turns it upright,
 * then a fade that switches the object off and raises Disappeared. DamageVisualizeHandler calls
 * Show and then one of the Play methods, also while an earlier run is still going.
 */
namespace Game.Entity;

/// <summary>One floating number of damage or healing.</summary>
public sealed class DamageVisualizer : Component
{
    [Authored, FillsItself]
    private readonly Label _text = null!;

    /// <summary>
    /// Holds the jump and later the fade, so that Show can stop whichever is running.
    /// </summary>
    private Tween _animationSeq;
    private Action? _disappear;
    private Action? _end;

    /// <summary>The number has faded and is switched off.</summary>
    public event Action? Disappeared;

    private static EnemyDamageVisualizingConfig Settings => GameConfig.Instance.Enemy.DamageVisualizing;

    /// <summary>Begins anew, whatever the number was showing.</summary>
    public void Show(string text, Vector3 localPosition, float tilt)
    {
        // Left running, an earlier fade would go on over the new text and switch it off early.
        _animationSeq.Kill();
        _text.Text = text;
        Object.SetActive(true);
        Transform.LocalPosition = localPosition;
        Transform.LocalAngles = new Vector3(0, 0, tilt);
        Transform.MoveToTop();
    }

    public void PlayDefaultAnimation(Color? color = null)
    {
        var settings = Settings;
        _text.Color = color ?? settings.MessageDefaultColor;
        Jump(settings.DefaultScale, settings.StartScaleCoef, settings.AnimationDuration, settings.AnimationCurve);
    }

    public void PlayCritAnimation()
    {
        var settings = Settings;
        _text.Color = settings.MessageCritColor;
        Jump(settings.DefaultCritScale, settings.CritScaleCoef, settings.CritAnimationDuration, settings.CritAnimationCurve);
    }

    /// <summary>
    /// The scale runs from scale * startCoef to scale: with 2 and 1.5 it starts at 3 and settles at
    /// 2. The tilt from Show turns to zero in the same time.
    /// </summary>
    private void Jump(float scale, float startCoef, float seconds, Ease curve) => _animationSeq = World.Tweens.Sequence()
        .Append(Transform.TweenScale(scale, seconds, from: scale * startCoef).Ease(curve))
        .Join(Transform.TweenLocalAngles(Vector3.Zero, seconds, Settings.AnimationRotationMode).Ease(curve))
        .OnDone(_disappear ??= Disappear);

    private void Disappear() =>
        _animationSeq = _text.TweenAlpha(0, Settings.DisappearDuration).Ease(Settings.DisappearCurve).OnDone(_end ??= End);

    private void End()
    {
        // Must come before the event: the handler looks for numbers still switched on, and would
        // find this one and leave the canvas on.
        Object.SetActive(false);
        Disappeared?.Invoke();
    }
}
