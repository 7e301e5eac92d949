namespace Dev;

/// <summary>A wall clock and stopwatch that advance only when told to.</summary>
public sealed class ManualWall : TimeProvider
{
    private TimeSpan _passed;
    private TimeSpan _ahead;

    /// <summary>The date and time at which it starts.</summary>
    public DateTimeOffset Start { get; } = new(2026, 1, 1, 12, 0, 0, TimeSpan.Zero);

    public override long TimestampFrequency => TimeSpan.TicksPerSecond;

    public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.Utc;

    /// <summary>Lets time pass on the wall only, as while the program is closed.</summary>
    public void Pass(TimeSpan time) => _passed += time;

    /// <summary>Changes the date and time alone: somebody sets them, or the computer sleeps.</summary>
    public void Adjust(TimeSpan by) => _ahead += by;

    public override DateTimeOffset GetUtcNow() => Start + _passed + _ahead;

    public override long GetTimestamp() => _passed.Ticks;
}
