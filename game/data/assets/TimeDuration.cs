namespace Game;

/// <summary>A time as authors write it: { "minutes": 2, "seconds": 30 }. Ninety minutes are as good as an hour and a half.</summary>
[NotBelow0]
public readonly record struct TimeDuration
{
    [Authored] private readonly int _day;
    [Authored] private readonly int _hours;
    [Authored] private readonly int _minutes;
    [Authored] private readonly int _seconds;

    public TimeDuration(double seconds)
    {
        var time = TimeSpan.FromSeconds(seconds);
        (_day, _hours, _minutes, _seconds) = (time.Days, time.Hours, time.Minutes, time.Seconds);
    }

    public int Day => _day;

    public int Hours => _hours;

    public int Minutes => _minutes;

    public int Seconds => _seconds;

    public TimeSpan ToTimeSpan() => new(_day, _hours, _minutes, _seconds);
}
