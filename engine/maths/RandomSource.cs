using System.Numerics;

namespace Engine;

/// <summary>Chance that can be repeated: the same seed gives the same draws.</summary>
public sealed class RandomSource(int seed)
{
    private const int Steps = 1 << 24;

    private readonly Random _random = new(seed);

    /// <summary>A number from a range, both ends included.</summary>
    public float Range(float from, float to) => from + ((to - from) * (_random.Next(Steps + 1) / (float)Steps));

    /// <summary>A whole number, both ends included.</summary>
    public int Whole(int from, int to) => (int)_random.NextInt64(from, (long)to + 1);

    /// <summary>-1 or 1.</summary>
    public int Sign() => _random.Next(2) == 0 ? -1 : 1;

    /// <exception cref="ArgumentException">The list is empty.</exception>
    public T Pick<T>(IReadOnlyList<T> list) =>
        list.Count > 0 ? list[_random.Next(list.Count)] : throw new ArgumentException("There is nothing to pick from.", nameof(list));

    /// <summary>A point of the disc of radius 1, all parts alike.</summary>
    public Vector2 InCircle()
    {
        var angle = Range(0, MathF.Tau);
        return new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * MathF.Sqrt(Range(0f, 1));
    }

    /// <summary>A point of the ball of radius 1, all parts alike.</summary>
    public Vector3 InSphere()
    {
        var height = Range(-1f, 1);
        var angle = Range(0, MathF.Tau);
        var width = MathF.Sqrt(1 - (height * height));
        return new Vector3(width * MathF.Cos(angle), height, width * MathF.Sin(angle)) * MathF.Cbrt(Range(0f, 1));
    }

    /// <summary>Puts a list in any order, all orders being equally likely.</summary>
    public void Shuffle<T>(IList<T> list)
    {
        for (var i = list.Count - 1; i > 0; i--)
        {
            var other = _random.Next(i + 1);
            (list[i], list[other]) = (list[other], list[i]);
        }
    }
}
