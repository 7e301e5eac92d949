using System.Numerics;

namespace Engine;

/// <summary>Draws sprites: whole, cut at one side, or as a slice of a pie.</summary>
internal static class PicturePainter
{
    /// <summary>In pixels, a quarter of a small window. The clear parts of a larger picture are left out.</summary>
    private const float LargePicture = 640 * 360;

    /// <summary>Draws the part of a picture between two points, given as fractions from the lower left corner.</summary>
    public static void Picture(this UiPainter painter, Sprite sprite, UiArea area, Color color, Vector2 from, Vector2 to)
    {
        var frame = PixelFrame.Of(painter, area);

        if (frame.IsEmpty)
            return;

        var picture = PlacedPicture.Of(painter, sprite, area);

        if (picture.Place.IsEmpty)
            return;

        // Whole pictures take half of their clear border along, which smooths their edges while they move.
        var size = frame.Max - frame.Min;
        var border = picture.Border / 2 * size / picture.Size;
        var min = frame.Min + (size * from) - (from == Vector2.Zero ? border : Vector2.Zero);
        var max = frame.Min + (size * to) + (to == Vector2.One ? border : Vector2.Zero);
        var tint = painter.Tint(color);

        if (size.X * size.Y < LargePicture || sprite.Cover is not { } cover)
        {
            painter.Piece(frame, picture, min, max, tint);
            return;
        }

        var cell = size / SpriteCover.Cells;

        for (var row = 0; row < SpriteCover.Cells; row++)
        {
            for (var first = 0; cover.FindRun(row, ref first, out var end); first = end)
            {
                var (low, high) = (frame.Min + (cell * new Vector2(first, row)), frame.Min + (cell * new Vector2(end, row + 1)));
                painter.Piece(frame, picture, Vector2.Clamp(low, min, max), Vector2.Clamp(high, min, max), tint);
            }
        }
    }

    /// <summary>Draws a slice that grows clockwise from the top; 1 is the whole pie.</summary>
    public static void Slice(this UiPainter painter, Sprite sprite, UiArea area, Color color, float fill)
    {
        var picture = PlacedPicture.Of(painter, sprite, area);

        if (picture.Place.IsEmpty || fill <= 0)
            return;

        // Eight triangles reach from the middle to the rim, each up to the next corner or middle of a side.
        var tint = painter.Tint(color);
        Span<Vector2> corners = stackalloc Vector2[4];
        Span<Vector2> texture = stackalloc Vector2[4];

        for (var eighth = 0; eighth < 8 && fill * 8 > eighth; eighth++)
        {
            texture[0] = texture[3] = new Vector2(0.5f);
            texture[1] = OnRim(eighth);
            texture[2] = OnRim(Math.Min(fill * 8, eighth + 1));

            for (var i = 0; i < 4; i++)
            {
                corners[i] = painter.Plane.Place(area.Min + (area.Size * texture[i]));
                texture[i] = picture.Texture(texture[i]);
            }

            painter.Quad(picture.Place, corners, texture, tint, picture.PageSize);
        }
    }

    /// <summary>Draws a picture round a point, turned by an angle. It is made in one size and stretched to all others.</summary>
    public static void Scrap(this UiPainter painter, Sprite sprite, Vector2 centre, float size, float angle, Color color)
    {
        const float DrawnSize = 48;
        var picture = PlacedPicture.Of(painter, sprite, new UiArea(Vector2.Zero, new Vector2(DrawnSize)));
        var (sin, cos) = MathF.SinCos(angle);
        var (right, up) = (new Vector2(cos, sin) * size / 2, new Vector2(-sin, cos) * size / 2);
        Span<Vector2> corners = [centre - right - up, centre + right - up, centre + right + up, centre - right + up];

        foreach (ref var corner in corners)
            corner = painter.Plane.Place(corner);

        painter.Quad(picture.Place, corners, picture.Texture(Vector2.Zero), picture.Texture(Vector2.One), painter.Tint(color), picture.PageSize);
    }

    private static void Piece(this UiPainter painter, in PixelFrame frame, in PlacedPicture picture, Vector2 min, Vector2 max, uint tint)
    {
        var size = frame.Max - frame.Min;
        Span<Vector2> corners = [frame.Place(min), frame.Place(new Vector2(max.X, min.Y)), frame.Place(max), frame.Place(new Vector2(min.X, max.Y))];
        painter.Quad(picture.Place, corners, picture.Texture((min - frame.Min) / size), picture.Texture((max - frame.Min) / size), tint, picture.PageSize);
    }

    /// <summary>A point on the border of the unit square, so many eighths of a turn clockwise from the top.</summary>
    private static Vector2 OnRim(float eighths)
    {
        var angle = eighths * MathF.PI / 4;
        var direction = new Vector2(MathF.Sin(angle), MathF.Cos(angle));
        return new Vector2(0.5f) + (direction / Math.Max(MathF.Abs(direction.X), MathF.Abs(direction.Y)) / 2);
    }
}
