/*
 * Turns the events of a card's model into tweens of its scale, horizontal place and alpha. The
 * pop-up, the breathing and the selection all write the scale, so the handlers stop or finish one
 * before another takes over, while sideways moves have a tween of their own. The resting place and
 * scale are read once at initialization, and the card returns to them.
 */
namespace Game.UI;

/// <summary>Lets the button pop up, breathe, grow when it is selected and give way when a neighbour is; all in real time.</summary>
public sealed class AnimationTurretBuyView : TurretBuyButtonView
{
    [Authored] private readonly UiRect _mainRT = null!;
    [Authored, FillsItself] private readonly CanvasGroup _fader = null!;

    /// <summary>
    /// The resting values. Only the X of the scale is kept and later written to all axes, so the
    /// authored scale has to be uniform.
    /// </summary>
    private float _xValue;
    private float _scaleCoef;
    private Tween _idleTween;
    private Tween _selectSeq;
    private Tween _motionSeq;
    private Tween _appearSeq;

    private static BuyUIBlock Settings => GameConfig.Instance.UI.BuyUI;

    public override void OnInitializing() => (_xValue, _scaleCoef) = (_mainRT.AnchoredPosition.X, _mainRT.LocalScale.X);

    /// <summary>
    /// The card stays invisible until OnAppear fades it in.
    /// </summary>
    public override void OnInitedEnable() => _fader.Alpha = 0;

    public override void OnSubscribeEvents()
    {
        Model.OnAppear += OnAppear;
        Model.OnIdle += OnIdle;
        Model.OnIdleComplete += OnIdleComplete;
        Model.OnSelect += OnSelect;
        Model.OnReselect += OnReselect;
        Model.OnMoveFrom += OnMoveFrom;
        Model.OnMoveDefault += OnMoveDefault;
        Model.OnDefault += OnDefault;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnAppear -= OnAppear;
        Model.OnIdle -= OnIdle;
        Model.OnIdleComplete -= OnIdleComplete;
        Model.OnSelect -= OnSelect;
        Model.OnReselect -= OnReselect;
        Model.OnMoveFrom -= OnMoveFrom;
        Model.OnMoveDefault -= OnMoveDefault;
        Model.OnDefault -= OnDefault;
    }

    private void OnAppear()
    {
        _appearSeq.Kill();
        // The pop goes up and back, while the fade takes half of one way: with a duration of 0.4 s
        // the pop lasts 0.8 s and the card is opaque after 0.2 s.
        _appearSeq = World.Tweens.Sequence()
            .Append(_mainRT.TweenScale(Settings.AppearTurretScaleCoef, Settings.AppearTurretDuration).Ease(Settings.AppearTurretCurve).Loops(2, LoopKind.Yoyo))
            .Join(_fader.TweenAlpha(1, Settings.AppearTurretDuration / 2).Ease(Settings.AppearTurretCurve))
            .Real();
    }

    private void OnIdle()
    {
        _idleTween.Kill();
        // Loops without end until OnIdleComplete or OnDefault kills it. Starting from the resting
        // scale keeps the breathing even, whatever the scale was at that moment.
        _idleTween = _mainRT.TweenScale(Settings.IdleScaleCoef, Settings.IdleDuration, from: _scaleCoef).Ease(Settings.IdleEase).Loops(-1, LoopKind.Yoyo).Real();
    }

    private void OnIdleComplete()
    {
        // The pop-up also drives the scale, so it is finished before ScaleTo. Completing rather
        // than killing it brings the alpha to 1.
        _appearSeq.Complete();
        _idleTween.Kill();
        ScaleTo(_scaleCoef);
    }

    private void OnSelect() => ScaleTo(Settings.SelectScaleCoef);

    private void OnReselect() => ScaleTo(_scaleCoef);

    private void OnMoveFrom(Vector3 selected)
    {
        var away = _mainRT.LocalPosition - selected;
        // Takes the horizontal part of the direction away from the selected card. With an offset
        // of 50, a card 200 to the right moves by +50, and one at (30, 40) from it by 50 * 30 / 50
        // = 30. The length check avoids a division by zero. The target counts from the resting
        // place, so repeated selections don't add up.
        MoveTo(_xValue + (away.Length() > 0.00001f ? Settings.MoveOffset * away.X / away.Length() : 0));
    }

    private void OnMoveDefault() => MoveTo(_xValue);

    /// <summary>
    /// Jumps back without a tween. The resting scale is written last, after the tweens that could
    /// change it are killed or completed.
    /// </summary>
    private void OnDefault()
    {
        _idleTween.Kill();
        _selectSeq.Kill();
        _motionSeq.Kill();
        _appearSeq.Complete();
        _mainRT.AnchoredPosition = _mainRT.AnchoredPosition with { X = _xValue };
        _mainRT.LocalScale = new Vector3(_scaleCoef);
    }

    private void ScaleTo(float scale)
    {
        // The new tween starts from wherever the killed one left the scale, so a quick change of
        // selection doesn't jump.
        _selectSeq.Kill();
        _selectSeq = _mainRT.TweenScale(scale, Settings.SelectDuration).Ease(Settings.SelectCurve).Real();
    }

    private void MoveTo(float x)
    {
        _motionSeq.Kill();
        _motionSeq = _mainRT.TweenAnchoredX(x, Settings.SelectDuration).Ease(Settings.SelectCurve).Real();
    }
}
