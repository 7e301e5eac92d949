using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;
using Raylib_cs;

namespace Engine;

/// <summary>A corner in the world, as all our shaders take it.</summary>
/// <param name="Normal">Signed bytes x, y, z and the rim light: above 0 a friend's, below 0 an enemy's.</param>
/// <param name="Color">What the surface looks like; alpha is glow.</param>
/// <param name="Extra">Light of its own; alpha is opacity. Shadows pass a solid surface by whose opacity is 0.</param>
[StructLayout(LayoutKind.Sequential)]
internal readonly record struct SceneVertex(Vector3 Place, uint Normal, uint Color, uint Extra)
{
    public const int Size = 24;

    private const int Float = 0x1406;
    private const int SignedByte = 0x1400;
    private const int UnsignedByte = 0x1401;

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static uint PackNormal(Vector3 normal, sbyte rim = 0)
    {
        var whole = Vector128.ConvertToInt32Native(new Vector4(normal * 127, rim).AsVector128());
        var halves = Vector128.Narrow(whole, whole);
        return Vector128.Narrow(halves, halves).AsUInt32().ToScalar();
    }

    /// <summary>Describes this layout for the vertex array and buffer in use.</summary>
    public static void Describe()
    {
        Rlgl.SetVertexAttribute(0, 3, Float, false, Size, 0);
        Rlgl.SetVertexAttribute(1, 4, SignedByte, true, Size, 12);
        Rlgl.SetVertexAttribute(2, 4, UnsignedByte, true, Size, 16);
        Rlgl.SetVertexAttribute(3, 4, UnsignedByte, true, Size, 20);

        for (var attribute = 0u; attribute < 4; attribute++)
            Rlgl.EnableVertexAttribute(attribute);
    }
}
