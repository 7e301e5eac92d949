using System.Diagnostics;

namespace Dev.Benches;

public static class Measure
{
    /// <summary>Milliseconds that one run takes: the median of many, after the code has warmed up.</summary>
    public static double Milliseconds(Action run, int runs = 300)
    {
        Repeat(run, runs);

        // Lets the compiler finish what it does in the background.
        Thread.Sleep(200);
        Repeat(run, runs);

        var times = new double[runs];

        for (var i = 0; i < runs; i++)
        {
            var start = Stopwatch.GetTimestamp();
            run();
            times[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }

        Array.Sort(times);
        return times[runs / 2];
    }

    /// <summary>Bytes of garbage that one run leaves, once the code has warmed up.</summary>
    public static double Garbage(Action run, int runs = 300)
    {
        Repeat(run, runs);

        var before = GC.GetAllocatedBytesForCurrentThread();
        Repeat(run, runs);
        return (double)(GC.GetAllocatedBytesForCurrentThread() - before) / runs;
    }

    /// <summary>Bytes of garbage that the median run leaves, for work in which rare events may allocate.</summary>
    public static double MedianGarbage(Action run)
    {
        const int runs = 901;
        var bytes = new long[runs];

        for (var i = 0; i < runs; i++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            run();
            bytes[i] = GC.GetAllocatedBytesForCurrentThread() - before;
        }

        Array.Sort(bytes);
        return bytes[runs / 2];
    }

    private static void Repeat(Action run, int times)
    {
        for (var i = 0; i < times; i++)
            run();
    }
}
