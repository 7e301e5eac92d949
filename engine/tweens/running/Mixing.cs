/*
 * Supplies the arithmetic that lets one generic tween handle numbers, vectors, colours and
 * rotations. Each closed Mixing type looks up its pair of functions once, through its static
 * field, and keeps it. Factors aren't clamped here.
 */
using System.Numerics;

namespace Engine;

/// <summary>How values of one type are blended and added up.</summary>
internal sealed record Mixing<T>(Func<T, T, double, T> Blend, Func<T, T, int, T> Add)
{
    /// <summary>What tweens of this type use.</summary>
    public static readonly Mixing<T> Own = (Mixing<T>)Mixing.For(typeof(T));
}

internal static class Mixing
{
    /// <summary>
    /// Types must match exactly. For others the exception is thrown while Own is initialised, so it
    /// arrives wrapped in a TypeInitializationException. Whole numbers are widened to double before
    /// subtracting, which avoids overflow, and halves round to even: 0 to 5 at 0.5 gives 2.5, hence
    /// 2. Rotations multiply instead of adding, so order matters, and a negative times takes the
    /// turn out again through the inverse.
    /// </summary>
    public static object For(Type type) =>
        type == typeof(float) ? new Mixing<float>(
            (from, to, factor) => from + ((to - from) * (float)factor),
            (one, other, times) => one + (other * times))
        : type == typeof(int) ? new Mixing<int>(
            (from, to, factor) => (int)Math.Round(from + (((double)to - from) * factor), MidpointRounding.ToEven),
            (one, other, times) => one + (other * times))
        : type == typeof(Vector2) ? new Mixing<Vector2>(
            (from, to, factor) => from + ((to - from) * (float)factor),
            (one, other, times) => one + (other * times))
        : type == typeof(Vector3) ? new Mixing<Vector3>(
            (from, to, factor) => from + ((to - from) * (float)factor),
            (one, other, times) => one + (other * times))
        : type == typeof(Color) ? new Mixing<Color>(
            (from, to, factor) => Color.FromVector(from.ToVector() + ((to.ToVector() - from.ToVector()) * (float)factor)),
            (one, other, times) => Color.FromVector(one.ToVector() + (other.ToVector() * times)))
        : type == typeof(Quaternion) ? new Mixing<Quaternion>(
            (from, to, factor) => Quaternion.Normalize(Quaternion.Slerp(from, to, (float)factor)),
            (one, other, times) => times < 0 ? one * Quaternion.Inverse(other) : one * other)
        : throw new NotSupportedException($"Tweens can't blend a {type.Name}. Tween a float from 0 to 1 and blend it in the setter.");
}
