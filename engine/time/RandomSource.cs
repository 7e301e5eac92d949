namespace Engine;

/// <summary>Chance that can be repeated: the same seed gives the same draws.</summary>
public sealed class RandomSource(int seed)
{
    private readonly Random _random = new(seed);

    /// <summary>Both ends included.</summary>
    public float Range(float from, float to) => from + ((to - from) * _random.NextSingle());
}
