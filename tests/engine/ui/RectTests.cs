/*
 * Checks where elements of the user interface end up on a canvas of 1280 by 720 units. UiWorld.Add
 * hangs an element on a point of its parent, from 0, 0 at the bottom left to 1, 1 at the top
 * right, with an offset and a size. The tests then change the parent, the screen or the children
 * and compare positions with numbers worked out by hand. Plain rectangles answer at once, while
 * layouts and the canvas are given a step first.
 */
using System.Numerics;
using Engine;

namespace Tests.Ui;

public sealed class RectTests : IDisposable
{
    private readonly UiWorld _ui = new();

    [Theory]
    [InlineData(0, 0, 10, 20, 10, 20)]
    [InlineData(1, 1, -16, -14, 1264, 706)]
    [InlineData(0.5f, 0.5f, 0, 5, 640, 365)]
    public void World_position_is_the_screen_position(float x, float y, float left, float bottom, float screenX, float screenY)
    {
        // The offset counts from the chosen point of the canvas: 1280 - 16 = 1264 and 720 - 14 =
        // 706 for the top right corner. The size of 40 has no part in it.
        var element = _ui.Add(_ui.Canvas, new Vector2(x, y), new Vector2(left, bottom), new Vector2(40));

        Assert.Equal(new Vector3(screenX, screenY, 0), element.Position);
    }

    [Fact]
    public void Elements_follow_their_parent_when_it_grows()
    {
        var panel = _ui.Add(_ui.Canvas, Vector2.Zero, new Vector2(100), new Vector2(200, 100));
        var frame = _ui.Add(panel, Vector2.Zero, default, default);
        frame.FillParent(left: 10, bottom: 5, right: 20, top: 5);
        var button = _ui.Add(frame, Vector2.One, new Vector2(-4, -4), new Vector2(50, 20));

        // The frame becomes 300 - 10 - 20 = 270 wide and 200 - 5 - 5 = 190 high. Its top right
        // corner is then at 380, 295, and the button hangs 4 inside it at 376, 291.
        panel.Size = new Vector2(300, 200);

        Assert.Equal(new Vector2(270, 190), frame.Size);
        Assert.Equal(new Vector3(376, 291, 0), button.Position);
        Assert.Equal(new Vector2(-4, -4), button.AnchoredPosition);
    }

    [Fact]
    public void Copies_keep_their_place_on_the_new_parent()
    {
        var template = _ui.Add(null, Vector2.One, new Vector2(-10, -20), new Vector2(60, 40));
        var label = _ui.Add(template, Vector2.Zero, default, default);
        label.FillParent(5, 5, 5, 5);

        // A copy keeps its offset, not its position in the world: 1280 - 10 = 1270 and 720 - 20 =
        // 700. Its label still fills it with a margin of 5, so 60 by 40 leaves 50 by 30.
        var copy = _ui.World.Objects.Copy(template, _ui.Canvas);

        Assert.Equal(new Vector3(1270, 700, 0), copy.Position);
        Assert.Equal(new Vector2(50, 30), ((UiRect)copy.Children[0]).Size);
    }

    [Fact]
    public void A_new_parent_leaves_the_element_where_it_is_seen()
    {
        var element = _ui.Add(_ui.Canvas, Vector2.Zero, new Vector2(300, 200), new Vector2(60, 40));
        var other = _ui.Add(_ui.Canvas, Vector2.One, new Vector2(-50), new Vector2(80));

        // Unlike a copy, an element that changes its parent keeps its world position, so its
        // offset has to be worked out anew.
        element.SetParent(other);

        Assert.Equal(new Vector3(300, 200, 0), element.Position);
    }

    [Fact]
    public void Layouts_skip_inactive_elements_and_fit_their_frame()
    {
        var row = _ui.Add<RowLayout>(100, 100, 10, 10);
        (row.Gap, row.Margin, row.FitsWidth, row.FitsHeight) = (new Vector2(5), new Vector2(10), true, true);
        // The widths are 20, 30 and 40. The middle one is switched off and must cost neither its
        // width nor a gap.
        var items = Enumerable.Range(0, 3).Select(i => _ui.Add(row.Rect, default, default, new Vector2(20 + (i * 10), 20))).ToList();
        items[1].Object.SetActive(false);

        _ui.Step();

        // Two widths, one gap and the margin on both sides make 85. The first item starts at 100 +
        // 10, the last at 110 + 20 + 5.
        Assert.Equal(new Vector2(20 + 5 + 40 + 20, 40), row.Rect.Size);
        Assert.Equal(110, items[0].Position.X);
        Assert.Equal(135, items[2].Position.X);
    }

    [Theory]
    [InlineData(2560, 1440, 1280, 720)]
    [InlineData(800, 600, 960, 720)]
    [InlineData(390, 600, 780, 1200)]
    public void A_canvas_follows_the_screen(int width, int height, float right, float top)
    {
        // An element without offset at the top right corner shows the size of the canvas in units.
        var corner = _ui.Add(_ui.Canvas, Vector2.One, default, new Vector2(10));

        _ui.World.Screen.Resize(width, height);
        _ui.Step();

        // Wide screens keep a height of 720, so 800 by 600 gives 800 * 720 / 600 = 960. The
        // upright 390 by 600 gets two units per pixel instead of a width of only 468.
        Assert.Equal(new Vector3(right, top, 0), corner.Position);
    }

    [Fact]
    public void A_narrow_screen_moves_elements_and_folds_grids_until_it_is_wide_again()
    {
        var grid = _ui.Add<GridLayout>(500, 300, 320, 100);
        // Under a width of 1000 the grid takes the second place and the narrower size.
        var place = grid.Object.Add<NarrowPlace>();
        (place.Below, place.At, place.SizeOffset) = (1000, new Vector2(10, 300), new Vector2(210, 100));
        var last = Enumerable.Range(0, 3).Select(_ => _ui.Add(grid.Rect, default, default, default)).ToList()[2];

        // Elements follow each other in steps of 108, so the third stands at 500 + 216 = 716. In a
        // width of 210 it no longer fits and starts a second row at 300 - 108 = 192.
        Assert.Equal((new Vector2(500, 300), new Vector2(716, 300)), Places(1280));
        Assert.Equal((new Vector2(10, 300), new Vector2(10, 192)), Places(960));
        // The same width as at first must give the same result, so the wide place has to be
        // remembered.
        Assert.Equal((new Vector2(500, 300), new Vector2(716, 300)), Places(1280));

        (Vector2 Grid, Vector2 Last) Places(int width)
        {
            _ui.World.Screen.Resize(width, 720);
            _ui.Step();
            return (grid.Rect.AnchoredPosition, new Vector2(last.Position.X, last.Position.Y));
        }
    }

    public void Dispose() => _ui.Dispose();
}
