/*
 * Turns a laid-out text into textured quads. Text runs up to three passes over the same glyphs,
 * and each pass goes line by line through Draw, which sends letters to Glyph and icons to
 * PicturePainter. Glyph works out where the picture stands and asks the atlas for it by a key of
 * rounded values; only when the key is missing is the path drawn with Skia. Plane, opacity, scale
 * and steadiness come from the painter, so they must be set for the element before Text is called.
 */
using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>
/// Draws glyphs: first all shadows, then all outlines, then the letters. At rest they are made for the exact place
/// between two pixels where they stand; in motion they glide.
/// </summary>
internal static class TextPainter
{
    /// <summary>
    /// The place takes two bits of the atlas key, so more than four would run into the bit for the
    /// slant.
    /// </summary>
    private const int PlacesInPixel = 4;
    private const float Slant = 0.2f;

    /// <summary>Half of the clear pixel round each glyph is left out, so that no neighbour shines in.</summary>
    private const float Border = 0.5f;

    public static void Text(this UiPainter painter, TextLayout layout, UiArea area, Vector2 align, Color color, TextMaterial material, float revealed)
    {
        // UiPainter.Quad reads this for each quad and asks for no depth while it is set. It is
        // cleared after the last pass, or whatever is painted next would inherit it.
        painter.ShowsThrough = material.IsOverScene;
        var count = revealed >= 1 ? layout.Glyphs.Count : (int)MathF.Round(layout.Glyphs.Count * revealed);

        // The shadow gets the outline's width too, so that it matches the shape of the outlined
        // letter.
        if (material.UnderlayColor.A > 0)
            painter.Draw(new Layer(Faded(material.UnderlayColor, color), material.Underlay, material.Outline, material.Softness), layout, area, align, count);

        if (material.Outline > 0)
            painter.Draw(new Layer(Faded(material.OutlineColor, color), default, material.Outline, 0), layout, area, align, count);

        painter.Draw(new Layer(color, default, 0, 0, IsFace: true), layout, area, align, count);
        painter.ShowsThrough = false;
    }

    private static Color Faded(Color color, Color like) => color.WithAlpha(color.A * like.A);

    private static void Draw(this UiPainter painter, in Layer layer, TextLayout layout, UiArea area, Vector2 align, int count)
    {
        var baseline = Baseline(layout, area, align.Y);

        // The lines of an Arabic paragraph begin below each other, wherever the paragraph stands.
        var left = area.Min.X + ((area.Size.X - layout.Size.X) * align.X);
        var alignInside = layout.IsRightToLeft && align.X == 0 ? 1 : align.X;

        foreach (var line in layout.Lines)
        {
            var start = new Vector2(left + ((layout.Size.X - line.Width) * alignInside), baseline) + layer.Shift;
            // With 13 glyphs revealed, a line of 8 that begins at glyph 10 shows 3. Read from the
            // right, it shows its last three, 15 to 17, so the text still appears from its
            // beginning.
            var revealed = Math.Clamp(count - line.FirstGlyph, 0, line.GlyphCount);
            var first = line.FirstGlyph + (layout.IsRightToLeft ? line.GlyphCount - revealed : 0);

            for (var i = first; i < first + revealed; i++)
            {
                var glyph = layout.Glyphs[i];
                painter.Draw(layer, layout.Styles[glyph.Style], glyph, start + glyph.Place);
            }
        }
    }

    private static void Draw(this UiPainter painter, in Layer layer, in TextStyle style, in PlacedGlyph glyph, Vector2 place)
    {
        // A style's own colour counts only for the letters themselves; shadows and outlines keep
        // the colour of their layer.
        var color = layer.IsFace && style.Color is { } own ? Faded(own, layer.Color) : layer.Color;

        if (style.Icon is null)
            painter.Glyph(glyph, place, style.IsItalic ? Slant : 0, layer.Outline, layer.Softness, painter.Tint(color));
        else if (layer.IsFace)
            painter.Icon(style.Icon, place, glyph, style.Icon.IsMark ? color : Faded(Color.White, layer.Color));
    }

    /// <summary>
    /// Figures and capitals look centred when the space above and below them is the same, whatever hangs below the line.
    /// </summary>
    private static float Baseline(TextLayout layout, UiArea area, float align)
    {
        var height = layout.CapHeight + ((layout.Lines.Count - 1) * layout.LineHeight);
        var top = area.Max.Y - layout.TopGap;
        var middle = area.Centre.Y + (height / 2);
        var bottom = area.Min.Y + layout.BottomGap + height;
        var capitals = align < 0.5f ? Maths.Lerp(bottom, middle, align * 2) : Maths.Lerp(middle, top, (align * 2) - 1);
        return capitals - layout.CapHeight;
    }

    private static void Icon(this UiPainter painter, Sprite icon, Vector2 place, in PlacedGlyph glyph, Color color)
    {
        var height = glyph.Size * TextStyle.IconHeight;
        // The icon's middle lies at half the height of the capitals, and its width keeps the
        // proportions of the sprite.
        var area = new UiArea(place + new Vector2(0, (glyph.Face.CapHeight * glyph.Size / 2) - (height / 2)), new Vector2(height * icon.Size.X / icon.Size.Y, height));
        painter.Picture(icon, area, color, Vector2.Zero, Vector2.One);
    }

    private static void Glyph(this UiPainter painter, in PlacedGlyph glyph, Vector2 place, float slant, float outline, float softness, uint tint)
    {
        var plane = painter.Plane;
        var pixel = plane.Place(place);
        var fraction = 0;

        if (painter.IsSteady)
        {
            // At 10.3 this gives 41 steps: pixel 10 and fraction 1. Rounding down keeps the
            // fraction between 0 and 3 left of zero as well: -0.3 becomes pixel -1 and fraction 3.
            var steps = (int)MathF.Floor((pixel.X * PlacesInPixel) + 0.5f);
            var whole = (int)MathF.Floor((float)steps / PlacesInPixel);
            fraction = steps - (whole * PlacesInPixel);
            pixel = new Vector2(whole, MathF.Round(pixel.Y));
        }

        var scale = painter.PictureScale;
        var picture = Picture(painter.Atlas, glyph, glyph.Size * scale, slant, outline * scale, softness * scale, fraction);

        // Empty when the glyph has no path or the atlas has no room left in this frame.
        if (picture.IsEmpty)
            return;

        // In motion the picture, made at PictureScale, is stretched and turned by the plane; at
        // rest one of its pixels covers one of the screen.
        var (right, up) = painter.IsSteady ? (Vector2.UnitX, Vector2.UnitY) : (plane.X / scale, plane.Y / scale);
        var corner = pixel + (right * (picture.Left + Border)) + (up * (picture.Bottom + Border));
        var (width, height) = (right * (picture.Width - (2 * Border)), up * (picture.Height - (2 * Border)));
        // Rows of the texture count downwards, so the lower left corner has the larger Y.
        var (from, to) = (new Vector2(picture.X + Border, picture.Y + picture.Height - Border), new Vector2(picture.X + picture.Width - Border, picture.Y + Border));
        Span<Vector2> corners = [corner, corner + width, corner + width + height, corner + height];
        painter.Quad(picture, corners, from, to, tint);
    }

    private static AtlasPlace Picture(UiAtlas atlas, in PlacedGlyph glyph, float size, float slant, float outline, float softness, int fraction)
    {
        // Quarters of a pixel are as fine as anyone can see.
        var (sizeKey, outlineKey, softKey) = ((int)((size * 4) + 0.5f), (int)((outline * 4) + 0.5f), (int)((softness * 2) + 0.5f));
        // Bits 0 and 1 hold the fraction, bit 2 the slant, bits 3 to 15 the outline and the rest
        // the softness. Only whether a glyph slants is kept, so all slanted ones must share one
        // slant.
        var detail = fraction | (slant > 0 ? 4 : 0) | (outlineKey << 3) | (softKey << 16);
        var key = new AtlasKey(AtlasKind.Glyph, (glyph.Face.Id << 16) | glyph.Id, sizeKey, detail);

        // Drawn from the rounded key, not the exact size, so that the picture suits every request
        // that finds it: 17.1 has the key 68 and is drawn at 17.
        return atlas.TryFind(key, out var place)
            ? place
            : Draw(atlas, key, glyph.Face.Outline(glyph.Id, sizeKey / 4f, slant), outlineKey / 4f, softKey / 2f, (float)fraction / PlacesInPixel);
    }

    private static AtlasPlace Draw(UiAtlas atlas, AtlasKey key, SKPath? path, float outline, float softness, float fraction)
    {
        using var shape = path;

        // Storing an empty place lets the next search find it without asking the face again.
        if (shape is null)
            return atlas.Add(key, 0, 0, _ => { });

        var bounds = shape.TightBounds;
        // Outline 2 and softness 1.5 reach 6 pixels: 2, 3 for the blur, and 1 that stays clear for
        // Glyph to trim.
        var reach = outline + (softness * 2) + 1;
        var (left, top) = ((int)MathF.Floor(bounds.Left + fraction - reach), (int)MathF.Floor(bounds.Top - reach));
        var (right, bottom) = ((int)MathF.Ceiling(bounds.Right + fraction + reach), (int)MathF.Ceiling(bounds.Bottom + reach));

        return atlas.Add(key, right - left, bottom - top, canvas =>
        {
            using var blur = softness > 0 ? SKMaskFilter.CreateBlur(SKBlurStyle.Normal, softness) : null;
            using var paint = new SKPaint { Color = SKColors.White, IsAntialias = true, MaskFilter = blur };
            // Moves the glyph's origin into the bitmap, whose top left corner is at left and top.
            canvas.Translate(fraction - left, -top);

            if (outline > 0)
            {
                paint.Style = SKPaintStyle.StrokeAndFill;
                // A stroke lies half inside the edge, so twice the width is needed to reach
                // outline pixels outwards.
                paint.StrokeWidth = outline * 2;
                paint.StrokeJoin = SKStrokeJoin.Round;
            }

            canvas.DrawPath(shape, paint);
        }, left, -bottom);
    }

    /// <summary>One pass over all letters of a text: their shadows, their outlines, or the letters themselves.</summary>
    private readonly record struct Layer(Color Color, Vector2 Shift, float Outline, float Softness, bool IsFace = false);
}
