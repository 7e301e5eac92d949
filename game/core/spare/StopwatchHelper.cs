/*
 * Takes a timestamp from the world's clock, runs the work, and logs the time between under the
 * given message, for plain actions, awaited operations and tasks with a result.
 */
namespace Game;

/// <summary>Logs how long something takes. What fails is not logged; its error goes to the caller.</summary>
public static class StopwatchHelper
{
    private static TimeProvider Clock => GameStatics.World.Wall;

    public static void Track(string message, Action action)
    {
        var start = Clock.GetTimestamp();
        action();
        Write(message, start);
    }

    public static async Task TrackAsync(string message, IOperation operation)
    {
        var start = Clock.GetTimestamp();
        await GameStatics.World.Routines.Pause(Wait.For(operation));
        Write(message, start);
    }

    public static async Task<T> TrackAsync<T>(string message, Func<Task<T>> work)
    {
        var start = Clock.GetTimestamp();
        var result = await work();
        Write(message, start);
        return result;
    }

    /// <summary>
    /// The cast drops fractions: 12.9 ms is logged as 12ms.
    /// </summary>
    private static void Write(string message, long start) =>
        GameStatics.World.Log.Message($"\"{message}\": {(long)Clock.GetElapsedTime(start).TotalMilliseconds}ms");
}
