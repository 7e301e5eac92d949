using HarfBuzzSharp;
using SkiaSharp;
using Buffer = HarfBuzzSharp.Buffer;

namespace Engine;

/// <summary>One glyph of a shaped run, in fractions of the font size.</summary>
internal readonly record struct ShapedGlyph(ushort Id, int Cluster, float Advance, float OffsetX, float OffsetY);

/// <summary>A font file: turns characters into glyphs with their places, and glyphs into outlines.</summary>
internal sealed class FontFace
{
    private const int UnitsPerSize = 4096;

    private readonly HarfBuzzSharp.Font _shaper;
    private readonly SKFont _outlines;

    public FontFace(int id, SKTypeface typeface)
    {
        Id = id;
        _outlines = new SKFont(typeface, UnitsPerSize) { Subpixel = true, LinearMetrics = true, Hinting = SKFontHinting.None };
        using var stream = typeface.OpenStream(out var index);
        var data = SKData.Create(stream);
        using var blob = new Blob(data.Data, (int)data.Size, MemoryMode.ReadOnly, data.Dispose);
        var face = new Face(blob, index);
        _shaper = new HarfBuzzSharp.Font(face);
        _shaper.SetScale(UnitsPerSize, UnitsPerSize);
        _shaper.SetFunctionsOpenType();

        var metrics = _outlines.Metrics;
        Ascent = -metrics.Ascent / UnitsPerSize;
        Descent = metrics.Descent / UnitsPerSize;
        CapHeight = metrics.CapHeight > 0 ? metrics.CapHeight / UnitsPerSize : 0.7f;
    }

    /// <summary>Names the face in the atlas.</summary>
    public int Id { get; }

    public float Ascent { get; }

    public float Descent { get; }

    public float CapHeight { get; }

    public bool Has(int codepoint) => _outlines.ContainsGlyph(codepoint);

    /// <summary>Appends the glyphs of a piece of text in the order in which they stand on the line, from the left.</summary>
    public void Shape(Buffer buffer, ReadOnlySpan<char> text, int start, int length, bool isRightToLeft, List<ShapedGlyph> glyphs)
    {
        buffer.ClearContents();
        buffer.AddUtf16(text, start, length);
        buffer.GuessSegmentProperties();
        buffer.Direction = isRightToLeft ? Direction.RightToLeft : Direction.LeftToRight;
        _shaper.Shape(buffer);

        var infos = buffer.GetGlyphInfoSpan();
        var positions = buffer.GetGlyphPositionSpan();

        for (var i = 0; i < infos.Length; i++)
        {
            glyphs.Add(new ShapedGlyph(
                (ushort)infos[i].Codepoint,
                (int)infos[i].Cluster,
                (float)positions[i].XAdvance / UnitsPerSize,
                (float)positions[i].XOffset / UnitsPerSize,
                (float)positions[i].YOffset / UnitsPerSize));
        }
    }

    /// <summary>The outline for a font size of one, y down; nothing for a space.</summary>
    public SKPath? Outline(ushort glyph, float size, float skew)
    {
        var path = _outlines.GetGlyphPath(glyph);

        if (path is null || path.IsEmpty)
            return null;

        var scale = size / UnitsPerSize;
        path.Transform(new SKMatrix(scale, -skew * scale, 0, 0, scale, 0, 0, 0, 1));
        return path;
    }
}
