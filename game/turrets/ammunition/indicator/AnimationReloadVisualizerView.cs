/*
 * Turns the indicator's events into three tweens, each with its own field: the fade of the group,
 * the flicker of the fill and the scale for a reload. A handler kills the tween it replaces, so
 * two of a kind never write to the same property. The flicker and the reload also share the fill's
 * colour, which is why a reload ends the flicker first.
 */
namespace Game.Entity;

/// <summary>Fades the indicator in and out, lets it flicker during an attack, and enlarges it during a reload.</summary>
public sealed class AnimationReloadVisualizerView : ReloadVisualizerView
{
    [Authored] private readonly Transform _reloadScaler = null!;
    [Authored] private readonly Image _reloadProgressFill = null!;
    [Authored, FillsItself] private readonly CanvasGroup _reloadGroup = null!;

    private Tween _showHideTween;
    private Tween _flickSequence;
    private Tween _reloadScaleTween;

    /// <summary>
    /// Read anew on each access, so a tween takes the values that hold when it starts.
    /// </summary>
    private static Config.ReloadTurretBlock Settings => GameConfig.Instance.Turret.Reload;

    public override void OnInitializing() => _reloadGroup.Alpha = 0;

    public override void OnSubscribeEvents()
    {
        Model.OnShow += OnShow;
        Model.OnHide += OnHide;
        Model.OnFlickStart += OnFlickStart;
        Model.OnFlickComplete += OnFlickComplete;
        Model.OnReloadStart += OnReloadStart;
        Model.OnReloadComplete += OnReloadComplete;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnShow -= OnShow;
        Model.OnHide -= OnHide;
        Model.OnFlickStart -= OnFlickStart;
        Model.OnFlickComplete -= OnFlickComplete;
        Model.OnReloadStart -= OnReloadStart;
        Model.OnReloadComplete -= OnReloadComplete;
    }

    private void OnShow() => FadeTo(1);

    /// <summary>
    /// The callback runs only if the fade reaches its end. An OnShow in between kills the fade and
    /// the callback with it, so an indicator that is wanted again isn't switched off.
    /// </summary>
    private void OnHide(Action? onComplete) => FadeTo(0).OnDone(onComplete);

    private void OnFlickStart()
    {
        _flickSequence.Kill();
        // Colour and scale run side by side and swing back and forth without end, so only a kill
        // stops them.
        _flickSequence = World.Tweens.Sequence()
            .Append(_reloadProgressFill.TweenColor(Settings.FlickColor, Settings.FlickDuration).Ease(Settings.FlickCurve))
            .Join(_reloadProgressFill.Transform.TweenScale(Settings.FlickScaleCoef, Settings.FlickDuration, from: 1).Ease(Settings.FlickCurve))
            .Loops(-1, LoopKind.Yoyo)
            .On(this);
    }

    private void OnFlickComplete() => _flickSequence.Kill();

    private void OnReloadStart(GeneralTurretData data)
    {
        // A flicker still running would write over the colour that Restyle sets once.
        _flickSequence.Kill();
        Restyle(Settings.ReloadingColor, Settings.ReloadScaleCoef);
    }

    private void OnReloadComplete() => Restyle(Settings.ReloadedColor, 1);

    private Tween FadeTo(float alpha)
    {
        _showHideTween.Kill();
        return _showHideTween = _reloadGroup.TweenAlpha(alpha, Settings.AppearanceDuration).Ease(Settings.AppearanceCurve);
    }

    /// <summary>
    /// The colour changes at once, while the scale eases to its target.
    /// </summary>
    private void Restyle(Color color, float scale)
    {
        _reloadProgressFill.Color = color;
        _reloadScaleTween.Kill();
        _reloadScaleTween = _reloadScaler.TweenScale(scale, Settings.ReloadScaleDuration).Ease(Settings.ReloadScaleCurve);
    }
}
