/*
 * Each addition raises one running sum, shows it, bounces the label and restarts the life
 * sequence, which fades the counter in, waits and fades it out. Clear, at the end of that
 * sequence, resets the sum and hides the counter. So 5 and then 7 in a row show 12, while 7 after
 * Clear shows 7.
 */
namespace Game.UI;

/// <summary>Adds up the experience that arrives in a row, as in "+12 XP", and fades when no more comes. Its times are real seconds.</summary>
public sealed class ExperienceCountVisualizer : Component
{
    [Authored] private readonly UiRect _counterParent = null!;
    [Authored] private readonly Label _experienceCounter = null!;
    [Authored] private readonly CanvasGroup _experienceCG = null!;
    [Authored] private readonly LocalizationTextFormatToLocalizationText _text = null!;

    /// <summary>From the last addition until it begins to fade.</summary>
    [Authored] private readonly float _lifeTimeDuration = 2;
    [Authored] private readonly float _appearDuration = 0.2f;
    [Authored] private readonly Ease _appearCurve = Ease.OutQuad;
    [Authored] private readonly float _scaleFactor = 1.2f;
    [Authored] private readonly float _scaleDuration = 0.06f;
    [Authored] private readonly Ease _scaleCurve = Ease.OutQuad;

    [Inject] private readonly ICharacterLevelSystem _characterLevelSystem = null!;

    private int _addedExperienceSum;
    private Tween _life;
    private Tween _updateTween;

    protected override void OnCreate() => Clear();

    protected override void OnEnable() => _characterLevelSystem.OnExperienceAdded += OnExperienceAdded;

    protected override void OnDisable() => _characterLevelSystem.OnExperienceAdded -= OnExperienceAdded;

    private void OnExperienceAdded(int value)
    {
        _addedExperienceSum += value;
        // Only the parent is switched, and it must not hold this component: OnDisable would drop
        // the listening that brings the counter back.
        _counterParent.Object.SetActive(true);
        _text.Show(_experienceCounter, _addedExperienceSum);

        _updateTween.Complete();
        _updateTween = _experienceCounter.Transform.TweenScale(_scaleFactor, _scaleDuration).Ease(_scaleCurve).Loops(2, LoopKind.Yoyo).Real();

        // The old sequence is stopped before its Clear, which would reset the sum in the middle of
        // a row.
        _life.Kill();
        // Both times count from the start: with the values set here it fades in until 0.2 seconds,
        // and out from 2 to 2.2.
        _life = World.Tweens.Sequence().Append(Fade(to: 1)).Insert(_lifeTimeDuration, Fade(to: 0)).OnDone(Clear).Real().On(this);
    }

    private Tween Fade(float to) => _experienceCG.TweenAlpha(to, _appearDuration).Ease(_appearCurve);

    private void Clear()
    {
        (_addedExperienceSum, _experienceCG.Alpha) = (0, 0);
        _counterParent.Object.SetActive(false);
    }
}
