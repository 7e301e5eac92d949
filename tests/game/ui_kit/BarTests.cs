/*
 * Checks the fill and the figures of a NumberedProgressBar copied from its template onto a canvas.
 * The bar is driven in three ways: set at once with Init or ReversedInit, run as a timer, or moved
 * with UpdateValues. They share one fill, so the last test checks which call may end a movement.
 */
using Engine;
using Game.UI;
using Tests.Ui;

namespace Tests.UiKit;

public sealed class BarTests : IDisposable
{
    private readonly UiWorld _ui = new();
    private readonly NumberedProgressBar _bar;
    private readonly Image _fill;
    private readonly Label _figures;

    public BarTests()
    {
        _bar = _ui.World.Objects.Copy(_ui.World.Templates.Get<NumberedProgressBar>("ui/numbered_bar"), _ui.Canvas);
        _fill = _bar.Object.Find("Fill")!.Get<Image>()!;
        _figures = _bar.Object.Find("Figures")!.Get<Label>()!;
    }

    /// <summary>
    /// Percentages are cut, not rounded: 2 of 3 gives 0.66. A target of 0 gives an empty bar, and 7
    /// of 5 stops at full while the figures still say 7/5. In the last row, 30 million times 100
    /// would overflow an int.
    /// </summary>
    [Theory]
    [InlineData(1, 3, 0.33f, 0.67f)]
    [InlineData(2, 3, 0.66f, 0.34f)]
    [InlineData(5, 0, 0, 1)]
    [InlineData(7, 5, 1, 0)]
    [InlineData(30_000_000, 40_000_000, 0.75f, 0.25f)]
    public void Progress_is_shown_in_whole_percent(int current, int target, float filled, float reversed)
    {
        _bar.Init(current, target);
        Assert.Equal((filled, $"{current}/{target}"), (_fill.Fill, _figures.Text));

        _bar.ReversedInit(current, target);
        Assert.Equal(reversed, _fill.Fill, 5);
    }

    [Fact]
    public void A_countdown_may_be_joined_half_way()
    {
        // 4 of 10 seconds are left, so the falling bar starts at 0.4 and the rising one below at
        // 0.6.
        _bar.SetReversedProgressionTimer(10, 4);
        Assert.Equal(0.4f, _fill.Fill, 3);
        _ui.Run(2);
        Assert.Equal(0.2f, _fill.Fill, 2);

        _bar.SetProgressionTimer(10, 4);
        Assert.Equal(0.6f, _fill.Fill, 3);
        _ui.Run(4.1f);
        Assert.Equal(1, _fill.Fill);
    }

    [Fact]
    public void A_countdown_that_is_over_leaves_a_full_bar()
    {
        // No duration at all must not end in a division of zero by zero.
        _bar.SetProgressionTimer(0, 0);
        _ui.Step();
        Assert.Equal(1, _fill.Fill);
    }

    [Fact]
    public void Only_a_new_target_stops_a_bar_that_is_moving()
    {
        _bar.Init(0, 10);
        _bar.UpdateValues(10, 10, new ProgressBarUpdateConfig(1, Ease.Linear));
        _ui.Run(0.5f);
        Assert.Equal(0.5f, _fill.Fill, 2);

        // Without values, Init leaves the fill where the movement has brought it.
        _bar.Init();
        _ui.Step();
        Assert.Equal(0.5f, _fill.Fill, 1);

        _bar.Init(2, 10);
        _ui.Run(1);
        // The old movement would have reached 1 by now, so 0.2 shows that it was stopped.
        Assert.Equal(0.2f, _fill.Fill);

        _bar.ImmediatelyComplete();
        _ui.Run(0.35f);
        Assert.Equal(1, _fill.Fill);
    }

    public void Dispose() => _ui.Dispose();
}
