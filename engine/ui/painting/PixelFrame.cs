using System.Numerics;

namespace Engine;

/// <summary>A rectangle of an element measured in pixels along its own edges, from the element's origin.</summary>
internal readonly record struct PixelFrame(Vector2 Min, Vector2 Max, Vector2 Origin, Vector2 Right, Vector2 Up, int Round, Vector2 Shrink)
{
    public bool IsEmpty => Max.X <= Min.X || Max.Y <= Min.Y;

    public static PixelFrame Of(UiPainter painter, UiArea area, float radius = 0)
    {
        var plane = painter.Plane;
        var scale = new Vector2(plane.X.Length(), plane.Y.Length());

        if (scale.X < 1e-5f || scale.Y < 1e-5f)
            return default;

        var (min, max, origin) = (area.Min * scale, area.Max * scale, plane.Origin);

        if (painter.IsSteady)
        {
            (min, max) = (Whole(min + origin), Whole(max + origin));
            origin = Vector2.Zero;
        }

        // A pill's ends need a whole radius that both halves share.
        var most = Math.Min(area.Size.X, area.Size.Y) / 2 * painter.PictureScale;
        var round = (int)MathF.Round(Math.Clamp(radius * painter.PictureScale, 0, most));
        return new PixelFrame(min, max, origin, plane.X / scale.X, plane.Y / scale.Y, round, scale / painter.PictureScale);
    }

    public Vector2 Place(Vector2 pixel) => Origin + (Right * pixel.X) + (Up * pixel.Y);

    private static Vector2 Whole(Vector2 pixel) => new(MathF.Round(pixel.X), MathF.Round(pixel.Y));
}
