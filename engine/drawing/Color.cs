/*
 * Holds a colour as four floats and converts it to and from hex text, vectors and packed bytes.
 * Blending and multiplying run through Vector4, so opacity is treated like the other channels, and
 * only ToBytes limits values to 0 to 1.
 */
using System.Globalization;
using System.Numerics;

namespace Engine;

/// <summary>Red, green, blue and opacity, each from 0 to 1; brighter lights may exceed 1.</summary>
public readonly record struct Color(float R, float G, float B, float A = 1)
{
    public static Color White => new(1, 1, 1);

    public static Color Black => new(0, 0, 0);

    public static Color Clear => new(0, 0, 0, 0);

    /// <summary>Reads "#rrggbb" or "#rrggbbaa".</summary>
    public static Color Parse(string text)
    {
        // The length is tested first, so empty text never reaches text[0].
        if (text.Length is not (7 or 9) || text[0] != '#'
            || !uint.TryParse(text.AsSpan(1), NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out var bits))
        {
            throw new FormatException($"\"{text}\" is no colour. Write it as #rrggbb or #rrggbbaa.");
        }

        // Six digits lack opacity: 0xFFB070 becomes 0xFFB070FF, fully opaque.
        if (text.Length == 7)
            bits = (bits << 8) | 0xff;

        return new Color((bits >> 24) / 255f, ((bits >> 16) & 0xff) / 255f, ((bits >> 8) & 0xff) / 255f, (bits & 0xff) / 255f);
    }

    /// <summary>
    /// The factor isn't clamped; beyond 0 to 1 it overshoots both colours.
    /// </summary>
    public static Color Blend(Color from, Color to, float factor) => FromVector(Vector4.Lerp(from.ToVector(), to.ToVector(), factor));

    public static Color FromVector(Vector4 vector) => new(vector.X, vector.Y, vector.Z, vector.W);

    public Vector4 ToVector() => new(R, G, B, A);

    public static Color operator *(Color one, Color other) => FromVector(one.ToVector() * other.ToVector());

    public Vector3 Rgb => new(R, G, B);

    public Color WithAlpha(float alpha) => this with { A = alpha };

    /// <summary>
    /// Red sits in the lowest byte, the reverse of Parse's order.
    /// </summary>
    internal static Color FromBytes(uint bytes) =>
        FromVector(new Vector4(bytes & 0xFF, (bytes >> 8) & 0xFF, (bytes >> 16) & 0xFF, bytes >> 24) / 255);

    /// <summary>Four bytes, red first in memory, as vertex buffers want them.</summary>
    public uint ToBytes()
    {
        var bytes = Vector4.Clamp(ToVector(), Vector4.Zero, Vector4.One) * 255;
        // The cast truncates, so adding 0.5 rounds to nearest: 0.5 gives 127.5, then 128.
        return (uint)(bytes.X + 0.5f) | ((uint)(bytes.Y + 0.5f) << 8) | ((uint)(bytes.Z + 0.5f) << 16) | ((uint)(bytes.W + 0.5f) << 24);
    }
}
