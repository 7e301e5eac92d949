/*
 * Shows the model's timer as text, bar and running arrows. A new timer and a skip both restart the
 * display through Begin, updates move it on second by second, and completion puts it in a fixed
 * end state. The text and the bar are both drawn from _currentDuration, so that they agree.
 * Closing the panel stops just the arrows, and the next Begin starts them again.
 */
namespace Game.UI;

/// <summary>The time left, over a bar that fills while arrows run along it.</summary>
public sealed class ProgressSkipTimerView : SkipTimerView
{
    [Authored] private readonly UiRect _progressBarArrowPoint = null!;
    [Authored] private readonly float _arrowsXOffset;
    [Authored] private readonly float _arrowsDuration;
    [Authored] private readonly Ease _arrowsCurve;
    [Authored] private readonly Label _timerText = null!;
    [Authored] private readonly LocalizationTextSetter _localizationDoneText = null!;
    [Authored, FillsItself] private readonly ProgressBar _skipTimerProgression = null!;
    [Authored] private readonly Image _fill = null!;
    [Authored] private readonly Color _processColor;
    [Authored] private readonly Color _completeColor;

    private ProgressArrow _progressArrow = null!;
    private (Font? Font, TextMaterial Material) _figuresFont;
    /// <summary>
    /// The whole seconds last shown, which can lag behind the model's time left until the next
    /// redraw.
    /// </summary>
    private int _currentDuration;

    /// <summary>
    /// Falls to 0 without a timer, which is the case once the model has reported completion.
    /// </summary>
    private int Target => (int)(Model.Timer?.TimeTarget.TotalSeconds ?? 0);

    public override void OnInitializing()
    {
        _progressArrow = new ProgressArrow(_progressBarArrowPoint);
        _figuresFont = (_timerText.Font, _timerText.Material);
    }

    public override void OnSubscribeEvents()
    {
        Model.OnInitialize += Begin;
        Model.OnSkip += Begin;
        Model.OnUpdate += OnUpdate;
        Model.OnComplete += OnComplete;
        Model.OnExit += StopArrows;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnInitialize -= Begin;
        Model.OnSkip -= Begin;
        Model.OnUpdate -= OnUpdate;
        Model.OnComplete -= OnComplete;
        Model.OnExit -= StopArrows;
    }

    private void Begin()
    {
        // The word for "done" may have left the font of its language in the label.
        _localizationDoneText.Unbind();
        (_timerText.Font, _timerText.Material) = _figuresFont;
        ShowTimeLeft();

        // The timer before may have completed and left its end colour on the bar.
        _fill.Color = _processColor;
        // Needs ShowTimeLeft to have run first; otherwise the bar would start from the seconds of
        // the previous timer or of the time before the skip.
        _skipTimerProgression.ReversedInit(_currentDuration, Target);
        _progressBarArrowPoint.Object.SetActive(true);
        _progressArrow.StartArrows(_arrowsXOffset, _arrowsDuration, _arrowsCurve);
    }

    private void OnUpdate(TimeSpan timeLeft)
    {
        // Skips updates within the same second: with 90 shown, a time left of 90 gives 0 and
        // returns, while 89 gives 1 and redraws. A time left above the shown one also returns.
        if (_currentDuration - Model.TimeLeft < 1)
            return;

        ShowTimeLeft();
        _skipTimerProgression.ReversedUpdateValues(_currentDuration, Target, new ProgressBarUpdateConfig(Duration: 1, Ease.Linear));
    }

    private void OnComplete()
    {
        // The end state is set outright and not worked out from the time left, as the model no
        // longer holds the timer here.
        _localizationDoneText.SetupText(_timerText);
        _fill.Color = _completeColor;
        _skipTimerProgression.ImmediatelyComplete();
        StopArrows();
    }

    private void ShowTimeLeft()
    {
        _currentDuration = Model.TimeLeft;
        _timerText.Text = Converter.TimeToTextFormat(TimeSpan.FromSeconds(_currentDuration));
    }

    private void StopArrows()
    {
        _progressArrow.StopArrows();
        _progressBarArrowPoint.Object.SetActive(false);
    }
}
