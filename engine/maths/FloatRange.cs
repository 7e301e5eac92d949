namespace Engine;

/// <summary>Two ends to draw a number between. Content files write [1, 3], or 2 for always 2.</summary>
public readonly record struct FloatRange(float From, float To)
{
    public static implicit operator FloatRange(float always) => new(always, always);

    public float Pick(RandomSource random) => From == To ? From : random.Range(From, To);
}
