namespace Tests;

/// <summary>Counts what a piece of code leaves to the garbage collector.</summary>
public static class Garbage
{
    /// <summary>
    /// Bytes that a warm run allocates: the least of a few runs, because a collection by another thread adds the rest
    /// of a memory block to the count.
    /// </summary>
    public static long Of(Action run)
    {
        run();
        var least = long.MaxValue;

        for (var i = 0; i < 4 && least > 0; i++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            run();
            least = Math.Min(least, GC.GetAllocatedBytesForCurrentThread() - before);
        }

        return least;
    }
}
