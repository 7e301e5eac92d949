using System.Numerics;

namespace Engine;

/// <summary>A sprite with its place in a texture: in the atlas in the size needed, or in a texture of its own.</summary>
internal readonly record struct PlacedPicture(AtlasPlace Place, Vector2 Size, Vector2 Border, UiArea Part, float PageSize)
{
    /// <summary>In pixels.</summary>
    private const float LongestSide = UiAtlas.PageSize / 2;

    public static PlacedPicture Of(UiPainter painter, Sprite sprite, UiArea area)
    {
        if (sprite.Texture is { } texture)
            return new PlacedPicture(new AtlasPlace(texture, 0, 0, 1, 1), Vector2.One, Vector2.Zero, sprite.Part, 1);

        // One as large as the screen is drawn smaller and stretched, or it would take the room of a hundred others.
        var scale = Math.Min(painter.PictureScale, LongestSide / Math.Max(area.Size.X, area.Size.Y));
        var size = new Vector2(MathF.Round(area.Size.X * scale), MathF.Round(area.Size.Y * scale));
        var place = sprite.In(painter.Atlas, (int)size.X, (int)size.Y);
        return new PlacedPicture(place, size, Vector2.One, default, UiAtlas.PageSize);
    }

    /// <summary>Where in the texture a point of the picture lies, given as a fraction from the lower left corner.</summary>
    public Vector2 Texture(Vector2 point) => PageSize == 1
        ? Part.Min + (Part.Size * point)
        : new Vector2(Place.X, Place.Y) + Border + (new Vector2(point.X, 1 - point.Y) * Size);
}
