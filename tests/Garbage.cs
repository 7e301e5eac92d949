namespace Tests;

/// <summary>Counts what a piece of code leaves to the garbage collector.</summary>
public static class Garbage
{
    /// <summary>
    /// Bytes that a warm run allocates: the least of several runs, because a collection by another thread adds the rest
    /// of a memory block to the count, and somebody in the level may have just cried out for the first time.
    /// </summary>
    public static long Of(Action run)
    {
        run();
        var least = long.MaxValue;

        for (var i = 0; i < 15 && least > 0; i++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            run();
            least = Math.Min(least, GC.GetAllocatedBytesForCurrentThread() - before);
        }

        return least;
    }
}
