using System.Numerics;

namespace Engine;

/// <summary>A choice among the 32 layers. Ask <see cref="Layers"/> for a mask by names.</summary>
public readonly record struct LayerMask(uint Bits)
{
    public static readonly LayerMask None = new(0);

    public static readonly LayerMask All = new(uint.MaxValue);

    public int Count => BitOperations.PopCount(Bits);

    /// <summary>The mask of one layer.</summary>
    public static LayerMask Of(int layer) => new(1u << layer);

    public bool Contains(int layer) => (Bits & (1u << layer)) != 0;

    public static LayerMask operator |(LayerMask one, LayerMask other) => new(one.Bits | other.Bits);

    public static LayerMask operator ~(LayerMask mask) => new(~mask.Bits);
}
