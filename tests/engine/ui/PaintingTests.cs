/*
 * Checks what the interface hands to its drawing device, with an Easel in place of a real one that
 * keeps the quads, areas, clip and call count of the last picture. Tests add elements to a
 * UiWorld, draw, and look at the Easel; drawing again replaces what it noted. Most go through the
 * helper Draw, which rebuilds and draws at 1280 by 720, while those about scaling call the drawing
 * directly with another window size.
 */
using System.Numerics;
using Engine;

namespace Tests.Ui;

public sealed class PaintingTests : IDisposable
{
    private readonly UiWorld _ui = new();
    private readonly Easel _easel = new();

    [Fact]
    public void A_head_up_display_takes_one_draw_call_and_no_memory()
    {
        _ui.World.Scenes.Load("hud");
        _ui.Step();

        // Lets buffers grow to their final size first, so that the measured picture shows only
        // what a steady frame costs.
        for (var i = 0; i < 100; i++)
            Draw();

        var before = GC.GetAllocatedBytesForCurrentThread();
        Draw();
        var allocated = GC.GetAllocatedBytesForCurrentThread() - before;

        Assert.Equal(0, allocated);
        Assert.Equal(1, _easel.Calls);
        Assert.True(_easel.Quads.Count > 300);
    }

    [Fact]
    public void A_crowded_frame_reaches_the_device_whole()
    {
        _ui.Add<Image>(0, 0, 10, 10);
        Draw();
        // Measured instead of assumed, so the test holds however many quads an image is made of.
        var quadsOfOne = _easel.Quads.Count;

        for (var i = 1; i < 5000; i++)
            _ui.Add<Image>(i % 1000, 0, 10, 10);

        Draw();

        Assert.Equal(5000 * quadsOfOne, _easel.Quads.Count);
    }

    [Fact]
    public void Elements_outside_of_their_view_are_cut_off()
    {
        var view = _ui.Add<ScrollView>(100, 100, 200, 50);
        _ui.Add<Image>(0, 0, 500, 500, view.Rect);

        _ui.World.Ui.Draw(_easel, 2560, 1440);

        // The window is twice the size of the layout, so the view at 100, 100 with 200 by 50
        // becomes 200, 200 with 400 by 100.
        Assert.Equal(new UiArea(new(200), new(400, 100)), _easel.Clip);
    }

    [Fact]
    public void Groups_fade_everything_below_and_hide_it_when_disabled()
    {
        var outer = _ui.Add<CanvasGroup>(0, 0, 100, 100);
        var inner = _ui.Add<CanvasGroup>(0, 0, 100, 100, (UiRect)outer.Transform);
        _ui.Add<Image>(0, 0, 50, 50, (UiRect)inner.Transform);
        (outer.Alpha, inner.Alpha) = (0.5f, 0.5f);
        Draw();
        // The opacities multiply: 0.5 * 0.5 * 255 = 63.75, rounded to 64 in the top byte of the
        // colour.
        Assert.All(_easel.Quads, quad => Assert.Equal(64u, quad.Color >> 24));

        // Hangs on the canvas outside both groups, so it stays opaque. Every quad then being at
        // 255 means that the hidden image adds none at all, not even transparent ones.
        _ui.Canvas.Object.Add<Label>().Text = "seen";
        outer.Alpha = 0;
        Draw();
        Assert.All(_easel.Quads, quad => Assert.Equal(255u, quad.Color >> 24));
    }

    [Fact]
    public void The_corners_of_a_see_through_disc_never_overlap_at_any_size_of_the_window()
    {
        for (var height = 540; height < 740; height += 3)
        {
            var disc = _ui.Add<Image>(100, 80, 140, 140);
            // Half of the side, so the four rounded corners meet in the middle and any rounding of
            // their edges to pixels could make them overlap.
            disc.Radius = 70;
            _ui.World.Ui.Draw(_easel, height * 16 / 9, height);

            // What moves isn't laid on whole pixels.
            disc.Rect.AnchoredPosition += new Vector2(0, 0.3f);
            _ui.World.Ui.Draw(_easel, height * 16 / 9, height);
            // Takes the disc out of the next pictures, which would otherwise compare it with the
            // new one lying on the same spot.
            disc.Object.SetActive(false);

            foreach (var (one, other) in _easel.Areas.SelectMany((one, i) => _easel.Areas.Skip(i + 1).Select(other => (one, other))))
            {
                var common = one.Common(other).Size;
                // Neighbours share a long edge, so the smaller side of the common area decides.
                // Where a see-through disc really overlapped, it would be painted twice and show a
                // seam.
                Assert.True(Math.Min(common.X, common.Y) < 0.1f, $"They overlap by {common} in a window {height} high.");
            }
        }
    }

    [Fact]
    public void A_picture_over_the_whole_screen_is_drawn_only_where_it_shows_something()
    {
        var rim = _ui.Add<Image>(0, 0, 1280, 720);
        (rim.Sprite, rim.KeepsShape) = (_ui.World.Assets.Get<Sprite>("hurt"), false);
        Draw();

        int TimesDrawn(float x, float y) => _easel.Areas.Count(area => area.Contains(new(x, y)));
        // Near the rim each point is covered exactly once, so the pieces don't overlap, and the
        // empty middle isn't drawn.
        Assert.Equal([1, 1, 1, 1, 0], [TimesDrawn(1, 1), TimesDrawn(1279, 719), TimesDrawn(5, 350), TimesDrawn(1275, 350), TimesDrawn(650, 350)]);
        Assert.True(_easel.Areas.Sum(area => area.Size.X * area.Size.Y) < 1280 * 720 / 2);
    }

    [Fact]
    public void Pictures_that_come_and_go_make_no_more_textures_and_leave_no_gaps()
    {
        var icon = _ui.Add<Image>(0, 0, 100, 100);
        (icon.Sprite, icon.KeepsShape) = (_ui.World.Assets.Get<Sprite>("hurt"), false);

        // Six hundred sizes, which together would fill two pages.
        for (var frame = 0; frame < 3000; frame++)
        {
            // Each size stays for five frames. Step 26, for example, gives 101 by 101, and the
            // last, 599, gives 124 by 123.
            var step = frame / 5;
            icon.Rect.Place(default, default, new(100 + (step % 25), 100 + (step / 25)));
            Draw();
            Assert.NotEmpty(_easel.Quads);
        }

        // Space of sizes no longer shown has to be used again, or the pictures would need a second
        // texture.
        Assert.Equal(1, _easel.Textures);
    }

    public void Dispose() => _ui.Dispose();

    /// <summary>
    /// Rebuilds before drawing, so the allocation test measures both. The window matches the
    /// layout's size, so positions arrive on the Easel unscaled.
    /// </summary>
    private void Draw()
    {
        _ui.World.Ui.Rebuild();
        _ui.World.Ui.Draw(_easel, 1280, 720);
    }
}
