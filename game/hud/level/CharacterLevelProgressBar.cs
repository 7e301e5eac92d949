/*
 * Turns the level system's events into movements of two fills, a caption and figures. Ordinary
 * experience goes through UpdateValue with the main fill delayed. A level-up runs in steps:
 * OnLevelUp locks and fills the bar, OnNextLevel empties it, and after a pause Refill fills it to
 * the present share and unlocks it. These steps share _updateSequence, so a new movement replaces
 * the one before. Initialize sets the bar at once, without movement.
 */
namespace Game.UI;

/// <summary>
/// The experience bar. A pale fill runs ahead and the main fill follows. At a level-up it fills and waits, then empties
/// and fills to the surplus. The fills move on real time, since the game stands still at a level-up.
/// </summary>
public sealed class CharacterLevelProgressBar : Switchable
{
    private const float PreviewSeconds = 0.1f;
    /// <summary>
    /// Seconds that the emptied bar rests after the new level is announced.
    /// </summary>
    private const float RefillDelay = 1;
    private const float CaptionBounceScale = 1.25f;
    private const float CaptionBounceSeconds = 0.1f;

    [Authored] private readonly Image _generalProgressBar = null!;
    [Authored] private readonly Image _previewProgressBar = null!;
    [Authored] private readonly UiRect _generalProgressFillAnchor = null!;
    [Authored] private readonly UiRect _previewProgressFillAnchor = null!;
    [Authored] private readonly ParticleSystem _previewFillingFX = null!;
    [Authored] private readonly ParticleSystem _previewGlowFX = null!;
    [Authored] private readonly Label _levelCounter = null!;

    /// <summary>Shows the experience and its target, as in "340 / 500".</summary>
    [Authored] private readonly Label _figures = null!;
    [Authored] private readonly LocalizationTextFormatToLocalizationText _localizationLevelText = null!;
    [Authored] private readonly LocalizationTextSetter _localizationMaxLevelText = null!;

    /// <summary>Seconds that the main fill waits behind the pale one.</summary>
    [Authored] private readonly float _generalProgressDelay = 0.25f;
    [Authored] private readonly float _updateDuration = 0.3f;
    [Authored] private readonly Ease _updateCurve = Ease.Linear;

    /// <summary>The anchored heights between which the bar appears. Without adverts it ends at 0.</summary>
    [Authored] private readonly float _startYPosition = 80;
    [Authored] private readonly float _targetYPosition;
    [Authored] private readonly float _appearDuration = 0.4f;
    [Authored] private readonly Ease _appearCurve = Ease.OutBack;

    [Inject] private readonly ICharacterLevelSystem _characterLevelSystem = null!;

    /// <summary>
    /// Holds the running fill or the timer before Refill, so killing it stops either.
    /// </summary>
    private Tween _updateSequence;
    private Tween _levelCounterTween;
    private Tween _appearTween;
    /// <summary>
    /// True from OnLevelUp until Refill is done or Initialize runs. Meanwhile new experience
    /// changes only the figures, as moving the fills would kill the level-up sequence.
    /// </summary>
    private bool _isUpdateLocked;

    private UiRect Rect => (UiRect)Transform;

    /// <summary>
    /// 340 of 500 gives 0.68; the cast keeps whole-number division from making it 0. A target of 0
    /// or less gives 1, a full bar, instead of a division by zero.
    /// </summary>
    private float CurrentFill => _characterLevelSystem.TargetExperience is > 0 and var target ? (float)_characterLevelSystem.CurrentExperience / target : 1;

    public void Initialize()
    {
        _updateSequence.Kill();
        // Killing the sequence may have cut off the refill that would have unlocked the bar.
        _isUpdateLocked = false;
        _generalProgressBar.Fill = _previewProgressBar.Fill = CurrentFill;
        PlaceMarkers();
        WriteCaption();
    }

    public void AppearAnimation()
    {
        _appearTween.Kill();
        _appearTween = Rect.TweenAnchoredY(Vantrel.noAds ? 0 : _targetYPosition, _appearDuration, from: _startYPosition).Ease(_appearCurve);
    }

    public void SetNoBannerPosition()
    {
        // A running appearance would set the height again at its next step.
        _appearTween.Kill();
        Rect.AnchoredPosition = Rect.AnchoredPosition with { Y = 0 };
    }

    protected override void OnEnable()
    {
        _characterLevelSystem.OnExperienceUpdated += OnExperienceUpdated;
        _characterLevelSystem.OnLevelUp += OnLevelUp;
        _characterLevelSystem.OnNextLevel += OnNextLevel;
        _characterLevelSystem.OnMaxLevel += AnnounceLevel;
    }

    protected override void OnDisable()
    {
        _characterLevelSystem.OnExperienceUpdated -= OnExperienceUpdated;
        _characterLevelSystem.OnLevelUp -= OnLevelUp;
        _characterLevelSystem.OnNextLevel -= OnNextLevel;
        _characterLevelSystem.OnMaxLevel -= AnnounceLevel;
    }

    private void OnExperienceUpdated(int current, int target)
    {
        WriteFigures();

        // With the values set here, the pale fill moves from 0 to 0.1 seconds and the main fill
        // from 0.35 to 0.65.
        if (!_isUpdateLocked)
            UpdateValue(CurrentFill, PreviewSeconds, PreviewSeconds + _generalProgressDelay);
    }

    private void OnLevelUp(VirtualCharacterLevel level)
    {
        _isUpdateLocked = true;
        WriteCaption();
        // The main fill starts as the pale one arrives, so with the values set here the bar is
        // full after 0.1 + 0.3 = 0.4 seconds.
        UpdateValue(1, PreviewSeconds, PreviewSeconds);
    }

    private void OnNextLevel() => UpdateValue(0, PreviewSeconds, PreviewSeconds).OnDone(() =>
    {
        AnnounceLevel();
        _updateSequence = World.Tweens.Call(RefillDelay, Refill).Real().On(this);
    });

    private void Refill()
    {
        // Remembered to tell at the end whether experience came meanwhile, since the lock kept it
        // from the fills. Unchanged numbers give exactly the same quotient, so the floats can be
        // compared directly.
        var fill = CurrentFill;

        UpdateValue(fill, _updateDuration, generalStart: 0).OnDone(() =>
        {
            _isUpdateLocked = false;

            // Orbs may have arrived during the refill.
            if (CurrentFill != fill)
                UpdateValue(CurrentFill, PreviewSeconds, PreviewSeconds);
        });
    }

    /// <param name="previewSeconds">How long the pale fill moves.</param>
    /// <param name="generalStart">Seconds until the main fill begins to move.</param>
    private Tween UpdateValue(float fill, float previewSeconds, float generalStart)
    {
        // Two sequences at once would write the same fills.
        _updateSequence.Kill();

        // Effects already running go on, rather than starting over with each update.
        if (!_previewFillingFX.IsEmitting)
        {
            _previewFillingFX.Play();
            _previewGlowFX.Play();
        }

        return _updateSequence = World.Tweens.Sequence()
            .Append(_previewProgressBar.TweenFill(fill, previewSeconds))
            .Insert(generalStart, _generalProgressBar.TweenFill(fill, _updateDuration))
            .Ease(_updateCurve)
            .OnUpdate(PlaceMarkers)
            .OnDone(StopEffects)
            .Real()
            .On(this);
    }

    private void StopEffects()
    {
        _previewFillingFX.Stop();
        _previewGlowFX.Stop(clear: true);
    }

    /// <summary>
    /// Reads both fills, so it must follow each change of them: UpdateValue has it called as the
    /// sequence moves, and Initialize calls it directly.
    /// </summary>
    private void PlaceMarkers()
    {
        _generalProgressFillAnchor.AnchoredPosition = Converter.ProgressAmountIntoAnchoredPosition(_generalProgressBar).AsVector2();
        _previewProgressFillAnchor.AnchoredPosition = Converter.ProgressAmountIntoAnchoredPosition(_previewProgressBar).AsVector2();
    }

    /// <summary>
    /// Also answers OnMaxLevel, where it changes the texts alone and leaves the fills and the lock
    /// as they are.
    /// </summary>
    private void AnnounceLevel()
    {
        WriteCaption();
        _levelCounterTween.Complete();
        _levelCounterTween = _levelCounter.Transform.TweenScale(CaptionBounceScale, CaptionBounceSeconds).Ease(Ease.InSine).Loops(2, LoopKind.Yoyo);
    }

    private void WriteCaption()
    {
        if (_characterLevelSystem.IsMaxLevel)
            _localizationMaxLevelText.SetupText(_levelCounter);
        else
            _localizationLevelText.Show(_levelCounter, _characterLevelSystem.CurrentLevel);

        WriteFigures();
    }

    private void WriteFigures() => _figures.Text = _characterLevelSystem is { IsMaxLevel: false } levels
        ? $"{levels.CurrentExperience.ToText()} / {levels.TargetExperience.ToText()}"
        : "";
}
