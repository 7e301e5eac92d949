using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>A glyph or icon on its place: from the left end of its line and from the first baseline, in canvas units.</summary>
internal readonly record struct PlacedGlyph(FontFace Face, ushort Id, short Style, float Size, Vector2 Place);

internal readonly record struct TextLine(int FirstGlyph, int GlyphCount, float Width);

/// <summary>A text set in lines: characters become glyphs, each in a face that has it, each line in reading order.</summary>
internal sealed class TextLayout(World world)
{
    /// <summary>Extra room between lines, in font sizes, for scripts that reach higher and lower than Latin letters.</summary>
    private const float ScriptLeading = 0.2f;

    private readonly RichText _rich = new(world);
    private readonly List<byte> _levels = [];
    private readonly List<TextRun> _runs = [];
    private readonly List<TextRun> _lineRuns = [];
    private readonly List<ShapedGlyph> _shaped = [];
    private readonly List<float> _advances = [];
    private Font _font = null!;
    private float _size;

    public List<PlacedGlyph> Glyphs { get; } = [];

    public List<TextLine> Lines { get; } = [];

    public IReadOnlyList<TextStyle> Styles => _rich.Styles;

    /// <summary>The text begins on the right, as Arabic does.</summary>
    public bool IsRightToLeft { get; private set; }

    /// <summary>From one baseline to the next.</summary>
    public float LineHeight { get; private set; }

    public float CapHeight => _font.Face.CapHeight * _size;

    /// <summary>From the upper edge of the text to its capitals.</summary>
    public float TopGap => (LineHeight / 2) + ((_font.Face.Ascent - _font.Face.Descent) * _size / 2) - CapHeight;

    /// <summary>From the last baseline to the lower edge.</summary>
    public float BottomGap => LineHeight - CapHeight - TopGap;

    /// <summary>A word was too long for a line of its own.</summary>
    public bool SplitsWord { get; private set; }

    public Vector2 Size { get; private set; }

    /// <summary>Sets a text anew; a width of 0 leaves lines as long as they are.</summary>
    public void Set(string text, Font font, float size, float lineSpacing, float width)
    {
        (_font, _size) = (font, size);
        Glyphs.Clear();
        Lines.Clear();
        _rich.Read(text, size);
        IsRightToLeft = ReadingOrder.Find(_rich.Characters, _levels);
        SplitsWord = false;
        LineHeight = (font.Face.Ascent + font.Face.Descent + (font.Script is null ? 0 : ScriptLeading)) * size * lineSpacing;
        FindRuns();

        if (width > 0)
        {
            MeasureCharacters();
            width = LineBreaker.Balance(_rich.Characters, _advances, width);
        }

        // An empty text has one line, too.
        var start = 0;

        do
        {
            var (end, next) = LineBreaker.FindEnd(_rich.Characters, _advances, start, width);
            SetLine(start, end);
            SplitsWord |= LineBreaker.IsInsideWord(_rich.Characters, next);
            start = next;
        }
        while (start < _rich.Characters.Count);

        var widest = 0f;

        foreach (var line in Lines)
            widest = Math.Max(widest, line.Width);

        Size = new Vector2(widest, Lines.Count * LineHeight);
    }

    /// <summary>Splits the text where face, style or direction change.</summary>
    private void FindRuns()
    {
        _runs.Clear();
        var characters = CollectionsMarshal.AsSpan(_rich.Characters);

        for (var i = 0; i < characters.Length; i++)
        {
            var style = _rich.StyleOf[i];
            var wanted = _rich.Styles[style].IsBold ? _font.Bold.Face : _font.Face;
            var last = _runs.Count > 0 ? _runs[^1] : default;
            var face = FaceAt(characters, i, wanted, last);

            if (i > 0 && last.Face == face && last.Style == style && last.Level == _levels[i])
                _runs[^1] = last with { Length = last.Length + 1 };
            else
                _runs.Add(new TextRun(i, 1, face, style, _levels[i]));
        }
    }

    /// <summary>Spaces, marks and second halves stay with the letter before them, so that words are shaped whole.</summary>
    private FontFace FaceAt(ReadOnlySpan<char> text, int index, FontFace wanted, in TextRun last)
    {
        var character = text[index];

        if (index > 0 && (char.IsLowSurrogate(character) || character is '\u200C' or '\u200D' || (character == ' ' && last.Face.Has(' '))))
            return last.Face;

        if (char.IsHighSurrogate(character) && index + 1 < text.Length && char.IsLowSurrogate(text[index + 1]))
            return world.Ui.Fonts.FaceFor(char.ConvertToUtf32(character, text[index + 1]), wanted, _font.Script);

        return character is RichText.IconMark or '\n' ? wanted : world.Ui.Fonts.FaceFor(character, wanted, _font.Script);
    }

    private void MeasureCharacters()
    {
        CollectionsMarshal.SetCount(_advances, _rich.Characters.Count);
        CollectionsMarshal.AsSpan(_advances).Clear();

        foreach (var run in _runs)
        {
            Shape(run);

            foreach (var glyph in _shaped)
                _advances[glyph.Cluster] += glyph.Advance * SizeOf(run.Style);
        }
    }

    private void SetLine(int start, int end)
    {
        _lineRuns.Clear();

        foreach (var run in _runs)
        {
            var (from, to) = (Math.Max(run.Start, start), Math.Min(run.Start + run.Length, end));

            if (from < to)
                _lineRuns.Add(run with { Start = from, Length = to - from });
        }

        TextRun.PutInVisualOrder(_lineRuns);
        var (first, x, y) = (Glyphs.Count, 0f, -Lines.Count * LineHeight);

        foreach (var run in _lineRuns)
        {
            Shape(run);
            var size = SizeOf(run.Style);

            foreach (var glyph in _shaped)
            {
                Glyphs.Add(new PlacedGlyph(run.Face, glyph.Id, run.Style, size, new Vector2(x + (glyph.OffsetX * size), y + (glyph.OffsetY * size))));
                x += glyph.Advance * size;
            }
        }

        Lines.Add(new TextLine(first, Glyphs.Count - first, x));
    }

    private void Shape(in TextRun run)
    {
        _shaped.Clear();

        if (_rich.Styles[run.Style].Icon is { } icon)
            _shaped.Add(new ShapedGlyph(0, run.Start, icon.Size.X / icon.Size.Y * TextStyle.IconHeight, 0, 0));
        else
            run.Face.Shape(world.Ui.Fonts.Buffer, CollectionsMarshal.AsSpan(_rich.Characters), run.Start, run.Length, run.Level % 2 == 1, _shaped);
    }

    private float SizeOf(short style) => _size * _rich.Styles[style].SizeFactor;
}
