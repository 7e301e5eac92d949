namespace Game.Entity;

/// <summary>
/// Counts whole seconds down to zero. Its owner makes a new one for each wait, saves what is left, and starts the next
/// one from there.
/// </summary>
public sealed class Timer(World world, TimeSpan timeTarget)
{
    private int _secondsLefted;
    private Tween _timerProcess;

    /// <summary>In every frame, with the whole seconds left.</summary>
    public event Action<TimeSpan>? OnUpdate;

    /// <summary>Once for each second. Its listeners stay when the timer ends; those of the other events go.</summary>
    public event Action<int>? OnSecondsUpdate;

    public event Action? OnComplete;

    /// <summary>The wait was shortened. If nothing is left of it, <see cref="OnComplete"/> follows.</summary>
    public event Action? OnSkip;

    /// <summary>The whole wait; zero once it is over.</summary>
    public TimeSpan TimeTarget { get; private set; } = timeTarget;

    /// <summary>Time passes also while the game is paused, minimised or asleep. Otherwise only play counts, as for a boost.</summary>
    public bool FollowsWallClock { get; init; }

    public int TimeLeft { get; private set; }

    public void PlayTimer() => PlayTimer((int)TimeTarget.TotalSeconds);

    /// <summary>Goes on where an earlier timer stopped.</summary>
    public void PlayTimer(int leftDuration)
    {
        TimeLeft = _secondsLefted = Math.Max(leftDuration, 0);
        _timerProcess.Kill();
        _timerProcess = world.Tweens.Int(TimeLeft, 0, TimeLeft, OnUpdateCallback)
            .Ease(Ease.Linear)
            .Wall(FollowsWallClock)
            .OnDone(OnTimerCompleted);
    }

    public void SkipTimer(int durationToSkip)
    {
        TimeLeft = _secondsLefted = Math.Max(TimeLeft - durationToSkip, 0);
        OnSkip?.Invoke();

        if (TimeLeft == 0)
            OnTimerCompleted();
        else
            PlayTimer(TimeLeft);
    }

    public void ImmediatelyComplete()
    {
        TimeLeft = _secondsLefted = 0;
        OnComplete?.Invoke();
        KillTimer();
    }

    public void PauseTimer() => _timerProcess.Pause();

    public void ContinueTimer() => _timerProcess.Continue();

    /// <summary>Ends the wait without completing it.</summary>
    public void KillTimer()
    {
        _timerProcess.Kill();
        OnUpdate = null;
        OnComplete = null;
        OnSkip = null;
    }

    private void OnUpdateCallback(int secondsLeft)
    {
        TimeLeft = secondsLeft;
        OnUpdate?.Invoke(TimeSpan.FromSeconds(secondsLeft));

        if (secondsLeft >= _secondsLefted)
            return;

        _secondsLefted = secondsLeft;
        OnSecondsUpdate?.Invoke(secondsLeft);
    }

    private void OnTimerCompleted()
    {
        OnComplete?.Invoke();
        TimeTarget = TimeSpan.Zero;
        TimeLeft = 0;
        KillTimer();
    }
}
