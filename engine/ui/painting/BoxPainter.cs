using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>Draws rounded rectangles, frames and the lips below buttons out of one quarter of a corner each.</summary>
internal static class BoxPainter
{
    /// <summary>Where the other corners are while only one is drawn.</summary>
    private const float FarAway = 8192;

    /// <summary>Pictures are shown up to the middle of the clear pixel round them, so that no neighbour shines in.</summary>
    private const float Border = 0.5f;

    /// <summary>A rounded rectangle; with a line width only its frame.</summary>
    public static void Box(this UiPainter painter, UiArea area, float radius, Color color, float line = 0, Sides flat = Sides.None)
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
        var (from, to) = (frame.Min + (inner * frame.Shrink), frame.Max - (inner * frame.Shrink));
        var tint = painter.Tint(color);

        for (var row = 0; row < 3; row++)
        {
            for (var column = 0; column < 3; column++)
            {
                var across = Part.Of(column, frame.Min.X, from.X, to.X, frame.Max.X, inner);
                var up = Part.Of(row, frame.Min.Y, from.Y, to.Y, frame.Max.Y, inner);

                if (row == 1 && column == 1 && width > 0)
                    continue;

                if (row != 1 && column != 1 && (flat & ((row == 0 ? Sides.Bottom : Sides.Top) | (column == 0 ? Sides.Left : Sides.Right))) != 0)
                    (across, up) = (across.Filled(inner), up.Filled(inner));

                painter.Piece(frame, corner, new Vector2(across.From, up.From), new Vector2(across.To, up.To),
                    new Vector2(across.TextureFrom, up.TextureFrom), new Vector2(across.TextureTo, up.TextureTo), tint);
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
        var (bottom, top) = (frame.Min.Y - ((thickness + Border) * frame.Shrink.Y), frame.Min.Y + ((round - Border) * frame.Shrink.Y));
        var (inside, low, high) = (round + 1.5f, round + thickness + Border, Border);
        var tint = painter.Tint(color);
        painter.Piece(frame, corner, new Vector2(frame.Min.X - Border, bottom), new Vector2(left, top), new Vector2(Border, low), new Vector2(round + 1, high), tint);
        painter.Piece(frame, corner, new Vector2(left, bottom), new Vector2(right, top), new Vector2(inside, low), new Vector2(inside, high), tint);
        painter.Piece(frame, corner, new Vector2(right, bottom), new Vector2(frame.Max.X + Border, top), new Vector2(round + 1, low), new Vector2(Border, high), tint);
    }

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
        return atlas.TryFind(key, out var place) ? place : DrawCorner(atlas, key, radius, line);
    }

    private static AtlasPlace DrawCorner(UiAtlas atlas, AtlasKey key, int radius, int line)
    {
        var size = Math.Max(radius, line) + 2;

        return atlas.Add(key, size, size, canvas =>
        {
            using var paint = new SKPaint { Color = SKColors.White, IsAntialias = true };
            using var outer = Rounded(1, radius);

            if (line == 0)
            {
                canvas.DrawRoundRect(outer, paint);
                return;
            }

            using var inner = Rounded(1 + line, Math.Max(radius - line, 0));
            canvas.DrawRoundRectDifference(outer, inner, paint);
        });
    }

    private static AtlasPlace LipCorner(UiAtlas atlas, int radius, int thickness, bool isFaceSolid)
    {
        var key = new AtlasKey(AtlasKind.Lip, isFaceSolid ? 1 : 0, radius, thickness);
        return atlas.TryFind(key, out var place) ? place : DrawLipCorner(atlas, key, radius, thickness, isFaceSolid);
    }

    private static AtlasPlace DrawLipCorner(UiAtlas atlas, AtlasKey key, int radius, int thickness, bool isFaceSolid) =>
        atlas.Add(key, radius + 2, radius + thickness + 1, canvas =>
        {
            using var paint = new SKPaint { Color = SKColors.White, IsAntialias = true };
            using var lip = RoundedBelow(1, radius + thickness, radius);
            canvas.DrawRoundRect(lip, paint);

            // Under a solid face the lip reaches in a little, so that no background shines through the seam.
            using var face = RoundedBelow(1, isFaceSolid ? radius - 1 : radius, radius);
            paint.BlendMode = SKBlendMode.DstOut;
            canvas.DrawRoundRect(face, paint);
        });

    private static SKRoundRect Rounded(float margin, float radius) => new(new SKRect(margin, margin, FarAway - margin, FarAway - margin), radius);

    private static SKRoundRect RoundedBelow(float left, float bottom, float radius) => new(new SKRect(left, bottom - FarAway, FarAway, bottom), radius);

    /// <summary>A third of a side: from where to where it reaches, on the screen and in the picture of the corner.</summary>
    private readonly record struct Part(float From, float To, float TextureFrom, float TextureTo)
    {
        public static Part Of(int third, float min, float from, float to, float max, int inner) => third switch
        {
            0 => new Part(min - Border, from, Border, inner + 1),
            1 => new Part(from, to, inner + 1.5f, inner + 1.5f),
            _ => new Part(to, max + Border, inner + 1, Border),
        };

        /// <summary>This third without the corner's curve and without its soft border.</summary>
        public Part Filled(int inner) => TextureFrom < TextureTo
            ? new Part(From + Border, To, inner + 1.5f, inner + 1.5f)
            : new Part(From, To - Border, inner + 1.5f, inner + 1.5f);
    }
}
