namespace Game;

/// <summary>Counts the play time, and reports a frame rate for each second: every 20 seconds, and when a level starts or ends.</summary>
internal sealed class SessionPing(World world)
{
    private const int PingSeconds = 20;

    private readonly List<int> _samples = new(PingSeconds);

    /// <summary>Seconds in all runs together. They go into the preferences whenever those are saved from here.</summary>
    public int PlayTime { get; private set; } = world.Preferences.GetInt(VantrelKeys.PlayTime);

    private static bool IsLevelStarted => VantrelManager.instance is { IsLevelStarted: true };

    public IEnumerator<Wait> PingRoutine()
    {
        var (secondsSincePing, wasInLevel) = (0, IsLevelStarted);

        while (true)
        {
            var (frame, time) = (world.Time.Frame, world.Wall.GetTimestamp());
            yield return Wait.RealSeconds(1);

            PlayTime++;
            secondsSincePing++;

            // The game's own clock cuts long frames short, which would flatter a slow computer.
            var seconds = world.Wall.GetElapsedTime(time).TotalSeconds;
            var rate = seconds > 0 ? (int)((world.Time.Frame - frame) / seconds) : 0;
            var hasChanged = wasInLevel != IsLevelStarted;

            if (hasChanged || secondsSincePing >= PingSeconds)
            {
                Ping(wasInLevel);
                secondsSincePing = 0;
            }

            if (!hasChanged)
                _samples.Add(rate);

            wasInLevel = IsLevelStarted;
        }
    }

    public void Save()
    {
        world.Preferences.SetInt(VantrelKeys.PlayTime, PlayTime);
        world.Preferences.Flush();
    }

    private void Ping(bool wasInLevel)
    {
        var (level, stage) = wasInLevel ? (VantrelManager.StoredLevel, VantrelManager.StoredStage) : (0, 0);
        VantrelManager.SendFPSEvent("ping", level, stage, $"[{string.Join(',', _samples)}]");
        _samples.Clear();
        Save();
    }
}
