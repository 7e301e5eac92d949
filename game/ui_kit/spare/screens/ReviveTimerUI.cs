/*
 * Runs the countdown as a routine that changes the figure each second, while a tween drains the
 * bar in between.
 */
using Game.UI;

namespace Brimvale.UI;

/// <summary>Counts seconds down to 0 with a bar and a figure, and does nothing then.</summary>
public sealed class ReviveTimerUI : Component
{
    [Authored] private readonly Image timerBar = null!;
    [Authored, FillsItself] private readonly Label timerText = null!;
    [Authored] private readonly int reviveSeconds = 10;

    public void StartTimer()
    {
        StopTimer();
        Run(CountDown());
    }

    public void StopTimer()
    {
        StopRoutines();
        // The fill tween runs beside the routine, so it has to be stopped separately.
        World.Tweens.Kill(timerBar);
    }

    private IEnumerator<Wait> CountDown()
    {
        timerText.Text = reviveSeconds.ToText();
        timerBar.Fill = 1;
        yield return Wait.Seconds(0.5f);

        // With 10 seconds, the bar first glides to 9 / 10 and only then does the figure turn to 9;
        // 0 appears after 10.5 seconds.
        for (var remaining = reviveSeconds - 1; remaining >= 0; remaining--)
        {
            timerBar.TweenFill((float)remaining / reviveSeconds, 1).Ease(Ease.Linear);
            yield return Wait.Seconds(1);
            timerText.Text = remaining.ToText();
            timerText.Transform.ShakeScale(new Vector3(0.5f), 0.5f, randomness: 0);
        }
    }
}
