namespace Game;

/// <summary>Turns logged exceptions into analytics events, in batches that are at least five seconds apart.</summary>
public sealed class VantrelDebug
{
    private const int MaxLength = 9000;
    private const double BatchSeconds = 5;

    private readonly List<LoggedException> _exceptionList = [];
    private double _lastEventTimestamp;

    /// <summary>Listens to the log, in which only an exception has a stack trace.</summary>
    public void LogCallback(LogLevel type, string condition, string stackTrace)
    {
        if (type == LogLevel.Error && stackTrace != "")
            Report(condition, stackTrace);
    }

    /// <summary>An exception that comes too soon after a batch waits for the next exception; no timer sends it.</summary>
    public void Report(string condition, string stackTrace)
    {
        var world = GameStatics.World;
        var scene = world.Objects.Current.Name;
        condition = Cut(condition, MaxLength - scene.Length);
        var logged = new LoggedException(scene, condition, Cut(stackTrace, MaxLength - scene.Length - condition.Length));

        if (!_exceptionList.Contains(logged))
            _exceptionList.Add(logged);

        if (world.Time.RealNow - _lastEventTimestamp <= BatchSeconds)
            return;

        _lastEventTimestamp = world.Time.RealNow;
        LoggedException[] batch = [.. _exceptionList];
        _exceptionList.Clear();

        foreach (var exception in batch)
            Vantrel.SendEvent("unity_exception", Json.Members.Write(exception));
    }

    private static string Cut(string text, int length) => text[..Math.Clamp(length, 0, text.Length)];
}

public sealed record LoggedException(string scene, string exception, string stackTrace);
