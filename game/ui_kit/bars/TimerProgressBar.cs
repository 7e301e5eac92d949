/*
 * Follows one Timer at a time: TimerInitialize subscribes and sets text and fill, later updates
 * move both on, and completion runs the fill to full.
 */
using Game.UI;

namespace Game.Components;

/// <summary>Fills as a timer runs down, one step a second, and shows the time left.</summary>
public sealed class TimerProgressBar : BaseProgressBar
{
    /// <summary>
    /// The move lasts as long as the step between two whole seconds, so the steps join into an even
    /// motion.
    /// </summary>
    private static readonly ProgressBarUpdateConfig OneSecond = new(1, Ease.Linear);

    [Authored, FillsItself] private readonly Label _timerText = null!;

    private Timer? _timer;
    private int _currentDuration;

    /// <summary>Follows this timer in place of the one before.</summary>
    public void TimerInitialize(Timer timer)
    {
        // Detach first, or the timer before would go on driving this bar too.
        Release();
        _timer = timer;
        timer.OnUpdate += TimerUpdate;
        timer.OnComplete += ImmediatelyComplete;
        ShowTime(timer.TimeLeft);
        ReversedInit(timer.TimeLeft, (int)timer.TimeTarget.TotalSeconds);
    }

    protected override void OnDestroy() => Release();

    private void Release()
    {
        _timer?.OnUpdate -= TimerUpdate;
        _timer?.OnComplete -= ImmediatelyComplete;
    }

    private void TimerUpdate(TimeSpan _)
    {
        // Only a lower whole second passes: with 7 shown, further updates at 7 would just restart
        // the tween.
        if (_timer!.TimeLeft >= _currentDuration)
            return;

        ShowTime(_timer.TimeLeft);
        // With 15 of 60 seconds left, the fill heads for 1 - 0.25 = 0.75.
        ReversedUpdateValues(_timer.TimeLeft, (int)_timer.TimeTarget.TotalSeconds, OneSecond);
    }

    private void ShowTime(int seconds)
    {
        _currentDuration = seconds;
        _timerText.Text = Converter.TimeToTextFormat(TimeSpan.FromSeconds(seconds));
    }
}
