namespace Game.UI;

/// <summary>Lets a highlight sweep over the experience bar again and again, in game time.</summary>
public sealed class ProgressBarFlick : Component
{
    [Authored] private readonly Image _flick = null!;

    /// <summary>Lights up at the bar's beginning during each sweep.</summary>
    [Authored] private readonly Image _startFlick = null!;
    [Authored] private readonly UiRect _flickStartPoint = null!;
    [Authored] private readonly UiRect _flickEndPoint = null!;

    /// <summary>The opacity that both images fade in to.</summary>
    [Authored] private readonly float _flickTargetValue = 0.25f;
    [Authored] private readonly float _flickDuration = 0.9f;
    [Authored] private readonly float _flickFadeDuration = 0.2f;
    [Authored] private readonly float _flickLoopDelay = 4;
    [Authored] private readonly Ease _flickCurve = Ease.InOutSine;

    private Tween _idleFlickSequence;

    protected override void OnEnable()
    {
        var sweep = World.Tweens.Float(0, 1, _flickDuration, PlaceFlick).Ease(_flickCurve);
        _idleFlickSequence = World.Tweens.Sequence().Append(sweep).Join(Glint(_flick)).Join(Glint(_startFlick)).Wait(_flickLoopDelay).Loops(-1).On(this);
    }

    protected override void OnDisable() => _idleFlickSequence.Kill();

    /// <summary>The end point may move: it follows the bar's fill.</summary>
    private void PlaceFlick(float part) => _flick.Rect.AnchoredPosition = Vector2.Lerp(_flickStartPoint.AnchoredPosition, _flickEndPoint.AnchoredPosition, part);

    private Sequence Glint(Image image)
    {
        image.Alpha = 0;

        return World.Tweens.Sequence()
            .Append(image.TweenAlpha(_flickTargetValue, _flickFadeDuration))
            .Insert(_flickDuration - _flickFadeDuration, image.TweenAlpha(0, _flickFadeDuration));
    }
}
