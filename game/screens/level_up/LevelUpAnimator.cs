/*
 * Play starts four separate tweens at once: the fade of the whole group, the pop-up of headline
 * and level, the skill headline, and the cards. Each has its own field and is killed before it is
 * built again, so Play can restart a show that still runs. The order on the screen comes from the
 * delays alone, and the steps overlap. Hide runs only the group's fade, and HideDuration tells the
 * caller how long that takes.
 */
namespace Game.UI;

/// <summary>Opens the panel of a level-up: the headline and the level pop up, then the cards slide in. All times are real seconds.</summary>
public sealed class LevelUpAnimator : Component
{
    [Authored] private readonly ParticleSystem _backgroundFX = null!;
    [Authored] private readonly Label _levelUp = null!;
    [Authored] private readonly Label _levelCounter = null!;
    [Authored] private readonly Label _selectSkillHeadline = null!;
    [Authored] private readonly CanvasGroup _selectSkillGroup = null!;
    [Authored] private readonly CanvasGroup _generalGroup = null!;

    [Authored] private readonly float _fadeAppearDuration = 0.25f;
    [Authored] private readonly Ease _fadeAppearCurve = Ease.OutQuad;

    /// <summary>
    /// With the defaults, the headline grows from 0.1 to 0.28 s and settles by 0.46 s. The level
    /// follows one scale step later, from 0.28 to 0.64 s. The skill headline takes 0.5 to 0.7 s,
    /// and the cards 0.55 to 1.0 s.
    /// </summary>
    [Authored] private readonly float _startDelay = 0.1f;
    [Authored] private readonly float _startScaleFactor = 0.3f;
    [Authored] private readonly float _targetScaleFactor = 1.3f;
    [Authored] private readonly float _scaleDuration = 0.18f;
    [Authored] private readonly Ease _finalScaleCurve = Ease.OutBack;

    [Authored] private readonly float _selectSkillDelay = 0.5f;
    [Authored] private readonly float _selectSkillStartScale = 0.7f;
    [Authored] private readonly float _selectSkillDuration = 0.2f;

    [Authored] private readonly AnchoredMotionPreset _cardsMotionLeftPreset;
    [Authored] private readonly AnchoredMotionPreset _cardsMotionRightPreset;
    [Authored] private readonly float _cardsDelay = 0.55f;
    [Authored] private readonly float _cardsDuration = 0.45f;
    [Authored] private readonly Curve _cardsCurve = null!;

    private Tween _fadeAppear;
    private Tween _levelUpSeq;
    private Tween _selectSkillSeq;
    private Tween _cardsSeq;

    public event Action? OnCardsAnimationCompleted;

    public float HideDuration => _fadeAppearDuration;

    public void Play(int level)
    {
        // Clears particles left from an earlier show; the pop-up sequence starts the effect again.
        _backgroundFX.Stop(clear: true);
        _levelCounter.Text = level.ToText();
        PlayFadeAnimation(1);
        PlayLevelUpAnimation();
        PlaySelectSkillAnimation();
        PlayCardsAnimation();
    }

    public void Hide() => PlayFadeAnimation(0);

    /// <summary>
    /// Sets no start value, unlike the other animations, so Hide can take over a fade-in that is
    /// still running.
    /// </summary>
    private void PlayFadeAnimation(float value)
    {
        _fadeAppear.Kill();
        _fadeAppear = _generalGroup.TweenAlpha(value, _fadeAppearDuration).Ease(_fadeAppearCurve).Real();
    }

    private void PlayLevelUpAnimation()
    {
        _levelUpSeq.Kill();

        _levelUpSeq = World.Tweens.Sequence()
            .Append(PopUp(_levelUp))
            .Insert(_scaleDuration, PopUp(_levelCounter))
            .After(_startDelay)
            .OnStart(_backgroundFX.Play)
            .Real()
            .On(this);
    }

    /// <summary>
    /// The start values are set while the sequence is being built, not when it plays, so the text
    /// is already invisible during the delay. With the defaults the scale goes from 0.3 up to 1.3
    /// while the text fades in, and then back to 1.
    /// </summary>
    private Sequence PopUp(Label text)
    {
        (text.Alpha, text.Transform.LocalScale) = (0, new Vector3(_startScaleFactor));

        return World.Tweens.Sequence()
            .Append(text.Transform.TweenScale(_targetScaleFactor, _scaleDuration))
            .Join(text.TweenAlpha(1, _scaleDuration))
            .Append(text.Transform.TweenScale(1, _scaleDuration).Ease(_finalScaleCurve));
    }

    private void PlaySelectSkillAnimation()
    {
        _selectSkillSeq.Kill();
        (_selectSkillGroup.Alpha, _selectSkillHeadline.Transform.LocalScale) = (0, new Vector3(_selectSkillStartScale));

        _selectSkillSeq = World.Tweens.Sequence()
            .Append(_selectSkillHeadline.Transform.TweenScale(1, _selectSkillDuration))
            .Join(_selectSkillGroup.TweenAlpha(1, _selectSkillDuration))
            .After(_selectSkillDelay)
            .Real()
            .On(this);
    }

    private void PlayCardsAnimation()
    {
        _cardsSeq.Kill();

        // Both holders slide together, so the completion event comes once for the pair.
        _cardsSeq = World.Tweens.Sequence()
            .Append(SlideIn(_cardsMotionRightPreset))
            .Join(SlideIn(_cardsMotionLeftPreset))
            .After(_cardsDelay)
            .OnDone(() => OnCardsAnimationCompleted?.Invoke())
            .Real()
            .On(this);
    }

    /// <summary>
    /// Puts the holder at its start position at once, so that it waits there through the cards'
    /// delay.
    /// </summary>
    private Tween SlideIn(AnchoredMotionPreset preset)
    {
        preset.RectParent.AnchoredPosition = preset.StartPosition;
        return preset.RectParent.TweenAnchored(preset.TargetPosition, _cardsDuration).Ease(_cardsCurve);
    }

    /// <summary>The way of one card holder, in anchored positions.</summary>
    public readonly record struct AnchoredMotionPreset(UiRect RectParent, Vector2 StartPosition, Vector2 TargetPosition);
}
