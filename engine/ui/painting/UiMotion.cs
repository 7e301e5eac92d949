namespace Engine;

/// <summary>
/// Remembers where an element was a frame ago. At rest its pictures are made for exactly the size they have; while it
/// grows or shrinks the old ones are stretched, and replaced only when they would look coarse.
/// </summary>
internal sealed class UiMotion
{
    private const float LargestStretch = 1.4f;

    private UiPlane _last;
    private float _scale;

    public (bool IsSteady, float Scale) Follow(in UiPlane plane)
    {
        var isFirst = _scale == 0;
        var isSteady = isFirst || plane == _last;
        var scale = plane.Scale;
        _last = plane;

        if (isSteady || scale > _scale * LargestStretch || scale < _scale / LargestStretch)
            _scale = isSteady ? scale : MathF.Pow(LargestStretch, MathF.Round(MathF.Log(scale, LargestStretch)));

        return (isSteady && plane.IsUpright, _scale);
    }
}
