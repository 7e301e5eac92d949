/*
 * Checks how a Label measures, breaks and draws text with real fonts. The tests share one label of
 * size 20, change its properties and read PreferredSize, which follows without a step of the
 * world. Where the order or look of letters matters, the interface is drawn on _easel and its
 * quads are compared. Labels in a row need a step before their neighbours move.
 */
using System.Numerics;
using Engine;

namespace Tests.Ui;

public sealed class TextTests : IDisposable
{
    private readonly UiWorld _ui = new();
    private readonly Easel _easel = new();
    private readonly Font _font;
    private readonly Label _label;

    /// <summary>
    /// Runs before each test case, so changes to the label never reach another case.
    /// </summary>
    public TextTests()
    {
        _font = _ui.World.Assets.Get<Font>("Roboto-Bold");
        _label = _ui.Add<Label>(100, 100, 300, 50);
        (_label.Font, _label.FontSize) = (_font, 20);
    }

    [Theory]
    [InlineData("Upgrade the workshop!")]
    [InlineData("Verteidigungsanlage für 5 €")]
    [InlineData("Улучшите мастерскую")]
    [InlineData("Atölyeyi geliştir")]
    [InlineData("升级工作坊，保卫营地！")]
    [InlineData("作業場をアップグレードしよう。")]
    [InlineData("작업장을 업그레이드하세요")]
    [InlineData("قم بترقية الورشة")]
    [InlineData("कार्यशाला को बेहतर बनाएँ")]
    public void Every_language_has_its_letters(string text) => Assert.Empty(_font.Missing(text));

    /// <summary>
    /// The colours only number the passages, and the result lists those numbers from left to right.
    /// A line that begins in Arabic runs from the right, yet the 2 and 4 of a number keep their
    /// order: 4 2 3 1. In a line that begins in Latin only the Arabic part turns round: 1 3 2 4.
    /// </summary>
    [Theory]
    [InlineData("<color=#000001>a</color> <color=#000002>2</color><color=#000003>4</color> <color=#000004>b</color>", "1 2 3 4")]
    [InlineData("<color=#000001>م</color> <color=#000002>2</color><color=#000003>4</color> <color=#000004>ب</color>", "4 2 3 1")]
    [InlineData("<color=#000001>م</color> <color=#000002>+</color><color=#000003>4</color> <color=#000004>ب</color>", "4 2 3 1")]
    [InlineData("<color=#000001>م</color> <color=#000002>A</color><color=#000003>B</color> <color=#000004>ب</color>", "4 2 3 1")]
    [InlineData("<color=#000001>A</color> <color=#000002>م</color><color=#000003>ب</color> <color=#000004>B</color>", "1 3 2 4")]
    public void Arabic_runs_from_right_to_left_around_numbers_and_other_words(string text, string fromTheLeft)
    {
        _label.Text = text;
        _ui.World.Ui.Draw(_easel, 1280, 720);

        // The last two digits of the colour tag sit in bits 16 to 23 of the quad. Distinct leaves
        // one number per passage, however many quads it has.
        Assert.Equal(fromTheLeft, string.Join(' ', _easel.Quads.OrderBy(quad => quad.Left).Select(quad => (quad.Color >> 16) & 0xFF).Distinct()));
    }

    /// <summary>
    /// Ten ideographs of 20 units fill two lines of 100. With a full stop in sixth place it takes
    /// three, as the stop may not begin a line and draws a letter down with it. An empty text still
    /// has the height of one line.
    /// </summary>
    [Theory]
    [InlineData("one two three four", 75, 3)]
    [InlineData("one\ntwo", 500, 2)]
    [InlineData("升级工作坊升级工作坊", 100, 2)]
    [InlineData("升级工作坊。升级工作", 100, 3)]
    [InlineData("11 -222 3", 55, 3)]
    [InlineData("", 60, 1)]
    public void Lines_break_at_the_width(string text, float width, int lines)
    {
        (_label.Text, _label.Wraps, _label.Rect.Width) = (text, true, width);

        // A line is 1.17 times the font size high, here 23.4, so the height tells the number of
        // lines.
        Assert.Equal(lines, MathF.Round(_label.PreferredSize.Y / (20 * 1.17f)));
        Assert.True(_label.PreferredSize.X <= width);
    }

    [Theory]
    [InlineData("a few words and one", 150)]
    [InlineData("升级工作坊升级工作坊升", 205)]
    public void No_line_is_left_with_a_lone_last_word(string text, float width)
    {
        // Has to be measured before wrapping is switched on, to get the width of the text on a
        // single line.
        var whole = WidthOf(text);
        (_label.Wraps, _label.Rect.Width) = (true, width);

        // Eleven ideographs take 220 units. Filling a line of 205 would leave 10 and 1, a share of
        // 0.91; breaking into 6 and 5 gives 0.55, which passes.
        Assert.InRange(_label.PreferredSize.X, whole / 2, whole * 0.65f);
    }

    [Theory]
    [InlineData("重いときは動く", 5)]
    [InlineData("タレット強化", 4)]
    [InlineData("は、もっと", 3)]
    [InlineData("弾の建設時間", 4)]
    public void Japanese_lines_begin_with_a_word(string text, int lettersOfLongestLine)
    {
        (_label.Text, _label.Wraps, _label.Rect.Width) = (text, true, (lettersOfLongestLine * 20) + 5);

        Assert.Equal(lettersOfLongestLine * 20, _label.PreferredSize.X, 1f);
    }

    [Fact]
    public void Tags_change_passages_and_other_brackets_are_shown()
    {
        var plain = WidthOf("abc");

        // The font size is 20, so 200% and 40 both double the width.
        Assert.Equal(2 * plain, WidthOf("<size=200%>abc</size>"), 1f);
        Assert.Equal(2 * plain, WidthOf("<size=40>abc</size>"), 1f);
        Assert.NotEqual(plain, WidthOf("<b>abc</b>"));
        Assert.Equal(WidthOf("a") + WidthOf("<icon=gem>") + WidthOf("b"), WidthOf("a<icon=gem>b"), 1f);
        // A closing tag without an opening one is shown as text, as is a bracket that is no tag,
        // so both add width.
        Assert.True(WidthOf("a <4> </b>") > WidthOf("a <4>"));
        Assert.True(WidthOf("a <4>") > WidthOf("a "));
    }

    [Fact]
    public void An_unknown_icon_is_reported_and_its_tag_shown()
    {
        Assert.True(WidthOf("<icon=gme>") > WidthOf("icon"));
        Assert.Contains(_ui.Logged, entry => entry.Level == LogLevel.Error && entry.Text.Contains("gme"));
    }

    [Fact]
    public void A_text_is_revealed_letter_by_letter_without_moving()
    {
        _label.Text = "abcd";
        _ui.World.Ui.Draw(_easel, 1280, 720);
        // A copy, since the same easel is drawn on again below.
        var whole = _easel.Quads.ToList();

        _label.Revealed = 0.5f;
        _ui.World.Ui.Draw(_easel, 1280, 720);

        // Half of four letters are the first two quads, equal in all their values: the text is
        // laid out whole and does not shift as it appears.
        Assert.Equal(whole[..2], _easel.Quads);
    }

    [Fact]
    public void A_long_text_shrinks_into_its_rectangle()
    {
        (_label.Text, _label.SmallestSize, _label.Rect.Width) = ("Verteidigungsanlage", 5, 100);

        // The lower bound matters too: the text may not shrink further than the width of 100
        // demands.
        Assert.InRange(_label.PreferredSize.X, 90, 100.5f);
        // With 0 the text no longer shrinks and runs past its rectangle.
        _label.SmallestSize = 0;
        Assert.True(_label.PreferredSize.X > 150);
    }

    [Fact]
    public void Labels_that_fit_their_text_push_their_neighbours()
    {
        var row = _ui.Add<RowLayout>(100, 100, 500, 30);
        row.Gap = new Vector2(10);
        var label = _ui.Add(row.Rect, default, default, new Vector2(20)).Object.Add<Label>();
        (label.Text, label.FitsWidth) = ("9", true);
        var icon = _ui.Add(row.Rect, default, default, new Vector2(20));
        _ui.Step();
        // Both values are taken before the text changes, as the same label and icon are measured
        // again.
        var (digit, before) = (label.PreferredSize.X, icon.Position.X);

        label.Text = "999";
        _ui.Step();

        // Two more digits widen the label by twice the width of one, and the icon behind it moves
        // by just that.
        Assert.Equal(2 * digit, icon.Position.X - before, 1f);
    }

    [Fact]
    public void Materials_follow_the_font()
    {
        Assert.Same(_font.DefaultMaterial, _label.Material);

        // The variant is kept by name, so a change of the font has to look it up again in the new
        // one.
        _label.Variant = "Outline";
        _label.Font = _ui.World.Assets.Get<Font>("Roboto-Black");

        Assert.Same(_label.Font.Material("Outline"), _label.Material);
        Assert.NotSame(_font.Material("Outline"), _label.Material);
        Assert.Equal(["Outline", "Underlay", "World", "World_Overlay"], _font.Variants.Select(material => material.Name));
    }

    public void Dispose() => _ui.Dispose();

    /// <summary>
    /// Leaves its text in the shared label. The result is the width of one line only while wrapping
    /// is off.
    /// </summary>
    private float WidthOf(string text)
    {
        _label.Text = text;
        return _label.PreferredSize.X;
    }
}
