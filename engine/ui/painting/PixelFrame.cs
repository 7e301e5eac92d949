using System.Numerics;

namespace Engine;

/// <summary>A rectangle of an element measured in pixels along its own edges, from the element's origin.</summary>
internal readonly record struct PixelFrame(Vector2 Min, Vector2 Max, Vector2 Origin, Vector2 Right, Vector2 Up, int Round, Vector2 Shrink)
{
    /// <summary>Pixels by which a size may miss a whole number.</summary>
    private const float Tolerance = 0.01f;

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

        // The corners of a pill or disc may meet but not overlap: in a see-through colour that shows as a line.
        var shrink = scale / painter.PictureScale;
        var size = (max - min) / shrink;
        var most = MathF.Floor((Math.Min(size.X, size.Y) / 2) + Tolerance);
        var round = (int)Math.Clamp(MathF.Round(radius * painter.PictureScale), 0, Math.Max(most, 0));
        return new PixelFrame(min, max, origin, plane.X / scale.X, plane.Y / scale.Y, round, shrink);
    }

    public Vector2 Place(Vector2 pixel) => Origin + (Right * pixel.X) + (Up * pixel.Y);

    private static Vector2 Whole(Vector2 pixel) => new(MathF.Round(pixel.X), MathF.Round(pixel.Y));
}
