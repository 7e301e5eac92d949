namespace Engine;

/// <summary>
/// A drawn curve: it passes smoothly through its keys, and stays level before the first and after the last.
/// Content files write the keys in order, each as [time, value] or with its slopes as { "time", "value", "in", "out" }.
/// </summary>
[Authored]
public sealed class Curve
{
    public Curve() { }

    public Curve(params CurveKey[] keys) => Keys = [.. keys];

    /// <summary>In order of time. They may change at any moment.</summary>
    public List<CurveKey> Keys { get; set; } = [];

    public static Curve Line(float from, float to) => new(new CurveKey(0, from), new CurveKey(1, to));

    public float At(float time)
    {
        if (Keys.Count == 0)
            return 0;

        var next = 0;

        while (next < Keys.Count && Keys[next].Time <= time)
            next++;

        return next == 0 ? Keys[0].Value
            : next == Keys.Count ? Keys[^1].Value
            : Between(next - 1, next, time);
    }

    private float Between(int one, int other, float time)
    {
        var (from, to) = (Keys[one], Keys[other]);
        var width = to.Time - from.Time;
        var x = (time - from.Time) / width;
        var leave = (from.Out ?? Slope(one)) * width;
        var arrive = (to.In ?? Slope(other)) * width;

        // The cubic with these two values and slopes at its ends.
        var rise = to.Value - from.Value;
        return from.Value + (x * (leave + (x * ((3 * rise) - (2 * leave) - arrive + (x * (leave + arrive - (2 * rise)))))));
    }

    /// <summary>Where a key has no slope of its own, the curve runs parallel to the line between its neighbours.</summary>
    private float Slope(int key)
    {
        var before = Keys[Math.Max(key - 1, 0)];
        var after = Keys[Math.Min(key + 1, Keys.Count - 1)];
        return (after.Value - before.Value) / (after.Time - before.Time);
    }
}

/// <summary>A point of a <see cref="Curve"/>. Its slopes, value per time, are found from its neighbours unless given.</summary>
public readonly record struct CurveKey(float Time, float Value, float? In = null, float? Out = null);
