/*
 * After adding gems, an endless routine waits three seconds, starts a timer, hands it to the
 * panel, and begins again once no time is left on it.
 */
using Game.UI;
using Timer = Game.Entity.Timer;

namespace Dev;

/// <summary>Opens the skip panel on a long timer, and on a new one whenever that is over.</summary>
public sealed class SkipTimerRehearsal : Component
{
    [Authored] private readonly TimeSpan _duration;
    [Authored] private readonly int _gems;

    [Inject] private readonly SkipTimerController _panel = null!;

    private Timer? _timer;

    protected override void OnStart() => Run(Rehearse());

    /// <summary>
    /// Only the latest timer is kept in the field, and there is none before the first wait is over.
    /// </summary>
    protected override void OnDestroy() => _timer?.KillTimer();

    private IEnumerator<Wait> Rehearse()
    {
        CharacterSaveHandler.AddGems(_gems, updateDelay: 0);

        while (true)
        {
            yield return Wait.Seconds(3);

            var timer = _timer = new Timer(World, _duration);
            // Sixty percent of the duration in whole seconds: ten minutes give 360.
            timer.PlayTimer((int)(_duration.TotalSeconds * 0.6));
            _panel.ActivateAndInitialize(timer, AdvRewType.ToolUpgrade, isFreeProhibited: false);
            yield return Wait.Until(() => timer.TimeLeft == 0);
        }
    }
}
