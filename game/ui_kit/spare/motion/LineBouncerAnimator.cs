namespace Game.Components;

/// <summary>Sweeps a shine over an element while that swells, lets it shrink back, rests and begins again.</summary>
public sealed class LineBouncerAnimator : Component
{
    [Authored] private readonly UiRect _linesRectTr = null!;
    [Authored] private readonly UiRect _scaleRectTr = null!;

    /// <summary>Canvas units that the shine goes to each side of the middle.</summary>
    [Authored] private readonly float _lineMotionDiapason;
    [Authored] private readonly float _scaleFactor = 1.08f;

    /// <summary>Seconds of the sweep.</summary>
    [Authored] private readonly float _duration = 0.6f;
    [Authored] private readonly float _loopDelay = 1;
    [Authored] private readonly Ease _lineCurve = Ease.InOutSine;
    [Authored] private readonly Ease _scaleCurve = Ease.InOutSine;

    private Tween _seq;
    private Vector3 _defaultScale;

    protected override void OnCreate() => _defaultScale = _scaleRectTr.LocalScale;

    protected override void OnEnable() => _seq = World.Tweens.Sequence()
        .Append(_linesRectTr.TweenAnchoredX(_lineMotionDiapason, _duration, from: -_lineMotionDiapason).Ease(_lineCurve))
        .Join(_scaleRectTr.TweenScale(new Vector3(_scaleFactor), _duration / 2, from: _defaultScale).Ease(_scaleCurve))
        .Append(_scaleRectTr.TweenScale(_defaultScale, _duration / 2).Ease(_scaleCurve))
        .Wait(_loopDelay)
        .Loops(-1);

    protected override void OnDisable() => _seq.Kill();
}
