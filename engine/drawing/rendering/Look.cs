using System.Numerics;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>What a material and a highlight make of a model's own colours.</summary>
internal readonly struct Look
{
    private readonly Vector4 _tint;
    private readonly Vector4 _overlay;
    private readonly float _overlaid;
    private readonly bool _isPlain;

    public Look(Material material, Color overlay, float overlaid, bool receivesShadow)
    {
        _tint = material.BaseColor.ToVector() with { W = 1 };

        // Under a flash the surface also loses its shading: it glows in the flash's colour.
        _overlay = overlay.ToVector() with { W = 1 };
        _overlaid = Math.Clamp(overlaid, 0, 1);

        // A ghost forgets the colours of its model.
        if (material.Kind == MaterialKind.Ghost)
            (_overlay, _overlaid) = (_tint, 1);

        _isPlain = _tint == Vector4.One && _overlaid == 0;
        Extra = material.EmissionColor.WithAlpha(Alpha(material, receivesShadow)).ToBytes();
        Rim = material.Rim switch { Engine.Rim.Friend => 127, Engine.Rim.Enemy => -127, _ => 0 };
    }

    public uint Extra { get; }

    public sbyte Rim { get; }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public uint Apply(uint color) => _isPlain ? color : Recolored(color);

    private uint Recolored(uint color)
    {
        var own = new Vector4(color & 0xFF, (color >> 8) & 0xFF, (color >> 16) & 0xFF, color >> 24) / 255;
        return Color.FromVector(Vector4.Lerp(own * _tint, _overlay, _overlaid)).ToBytes();
    }

    private static float Alpha(Material material, bool receivesShadow) =>
        material.Kind != MaterialKind.Solid ? material.BaseColor.A :
        material.DissolveValue > 0 ? material.DissolveValue :
        receivesShadow ? 1 : 0;
}
