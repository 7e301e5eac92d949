namespace Engine;

/// <summary>The lists of triangles that a frame's moving things are sorted into.</summary>
internal static class Pass
{
    /// <summary>Tiles of the shadow map to be wiped.</summary>
    public const int StaleTiles = 0;

    public const int Shadow = 1;

    public const int Solid = 2;

    /// <summary>Being eaten away.</summary>
    public const int Dissolving = 3;

    /// <summary>Figures that show through the scenery in front of them.</summary>
    public const int Hidden = 4;

    public const int Ghost = 5;

    /// <summary>See-through things and light, from back to front.</summary>
    public const int Clear = 6;

    public const int Sky = 7;

    public const int Count = 8;
}
