using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>Draws rounded rectangles, frames and the lips below buttons out of one quarter of a corner each.</summary>
internal static class BoxPainter
{
    /// <summary>A rounded rectangle; with a line width only its frame.</summary>
    public static void Box(this UiPainter painter, UiArea area, float radius, Color color, float line = 0)
    {
        var frame = PixelFrame.Of(painter, area, radius);

        if (frame.IsEmpty)
            return;

        var round = frame.Round;
        var width = line > 0 ? Math.Max(Maths.Round(line * painter.PictureScale), 1) : 0;
        var inner = Math.Max(round, width);
        var corner = Corner(painter.Atlas, round, width);

        if (corner.IsEmpty)
            return;

        // The picture holds a clear pixel, the corner, and one pixel of the inside that edges and middle repeat.
        Span<float> texture = [0, inner + 1, inner + 1.5f];
        Span<float> across = [frame.Min.X - 1, frame.Min.X + (inner * frame.Shrink.X), frame.Max.X - (inner * frame.Shrink.X), frame.Max.X + 1];
        Span<float> up = [frame.Min.Y - 1, frame.Min.Y + (inner * frame.Shrink.Y), frame.Max.Y - (inner * frame.Shrink.Y), frame.Max.Y + 1];
        var tint = painter.Tint(color);

        for (var row = 0; row < 3; row++)
        {
            for (var column = 0; column < 3; column++)
            {
                if (width > 0 && row == 1 && column == 1)
                    continue;

                var (left, right) = Part(texture, column);
                var (bottom, top) = Part(texture, row);
                painter.Piece(frame, corner, new Vector2(across[column], up[row]), new Vector2(across[column + 1], up[row + 1]),
                    new Vector2(left, bottom), new Vector2(right, top), tint);
            }
        }
    }

    /// <summary>The edge that shows below a rounded rectangle, as if it had a thickness.</summary>
    public static void Lip(this UiPainter painter, UiArea area, float radius, float height, Color color, bool isFaceSolid)
    {
        var frame = PixelFrame.Of(painter, area, radius);
        var thickness = Maths.Round(height * painter.PictureScale);

        if (frame.IsEmpty || thickness <= 0)
            return;

        var round = frame.Round;
        var corner = LipCorner(painter.Atlas, round, thickness, isFaceSolid);

        if (corner.IsEmpty)
            return;

        var (left, right) = (frame.Min.X + (round * frame.Shrink.X), frame.Max.X - (round * frame.Shrink.X));
        var (bottom, top) = (frame.Min.Y - ((thickness + 1) * frame.Shrink.Y), frame.Min.Y + (round * frame.Shrink.Y));
        var (inside, low, high) = (round + 1.5f, round + thickness + 1f, 0f);
        var tint = painter.Tint(color);
        painter.Piece(frame, corner, new Vector2(frame.Min.X - 1, bottom), new Vector2(left, top), new Vector2(0, low), new Vector2(round + 1, high), tint);
        painter.Piece(frame, corner, new Vector2(left, bottom), new Vector2(right, top), new Vector2(inside, low), new Vector2(inside, high), tint);
        painter.Piece(frame, corner, new Vector2(right, bottom), new Vector2(frame.Max.X + 1, top), new Vector2(round + 1, low), new Vector2(0, high), tint);
    }

    private static (float From, float To) Part(Span<float> texture, int part) => part switch
    {
        0 => (texture[0], texture[1]),
        1 => (texture[2], texture[2]),
        _ => (texture[1], texture[0]),
    };

    private static void Piece(this UiPainter painter, in PixelFrame frame, in AtlasPlace place, Vector2 min, Vector2 max, Vector2 textureMin, Vector2 textureMax, uint tint)
    {
        if (max.X <= min.X || max.Y <= min.Y)
            return;

        var corner = new Vector2(place.X, place.Y);
        Span<Vector2> corners = [frame.Place(min), frame.Place(new Vector2(max.X, min.Y)), frame.Place(max), frame.Place(new Vector2(min.X, max.Y))];
        painter.Quad(place, corners, corner + textureMin, corner + textureMax, tint);
    }

    private static AtlasPlace Corner(UiAtlas atlas, int radius, int line)
    {
        var key = new AtlasKey(AtlasKind.Box, 0, radius, line);

        if (atlas.TryFind(key, out var place))
            return place;

        var size = Math.Max(radius, line) + 2;

        return atlas.Add(key, size, size, canvas =>
        {
            using var paint = new SKPaint { Color = SKColors.White, IsAntialias = true };
            using var outer = Rounded(1, 1, radius);

            if (line == 0)
            {
                canvas.DrawRoundRect(outer, paint);
                return;
            }

            using var inner = Rounded(1 + line, 1 + line, Math.Max(radius - line, 0));
            canvas.DrawRoundRectDifference(outer, inner, paint);
        });
    }

    private static AtlasPlace LipCorner(UiAtlas atlas, int radius, int thickness, bool isFaceSolid)
    {
        var key = new AtlasKey(AtlasKind.Lip, isFaceSolid ? 1 : 0, radius, thickness);

        if (atlas.TryFind(key, out var place))
            return place;

        return atlas.Add(key, radius + 2, radius + thickness + 1, canvas =>
        {
            using var paint = new SKPaint { Color = SKColors.White, IsAntialias = true };
            using var lip = RoundedBelow(1, radius + thickness, radius);
            canvas.DrawRoundRect(lip, paint);

            // Under a solid face the lip reaches in a little, so that no background shines through the seam.
            using var face = RoundedBelow(1, isFaceSolid ? radius - 1 : radius, radius);
            paint.BlendMode = SKBlendMode.DstOut;
            canvas.DrawRoundRect(face, paint);
        });
    }

    private static SKRoundRect Rounded(float left, float top, float radius) => new(new SKRect(left, top, left + 4096, top + 4096), radius);

    private static SKRoundRect RoundedBelow(float left, float bottom, float radius) => new(new SKRect(left, bottom - 4096, left + 4096, bottom), radius);
}
