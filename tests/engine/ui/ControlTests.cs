/*
 * Drives interface controls the way a player would, through a scripted finger and keyboard, and
 * checks their values and events. A test adds controls at pixel positions, changes the input and
 * then calls Step, since input takes effect when a frame is run; several changes before one Step
 * thus fall into the same frame. Properties set directly are checked without a frame.
 */
using System.Numerics;
using Engine;

namespace Tests.Ui;

public sealed class ControlTests : IDisposable
{
    private readonly UiWorld _ui = new();

    [Fact]
    public void A_slider_reports_a_value_that_its_new_range_has_moved()
    {
        var slider = _ui.Add<Slider>(100, 100, 200, 20);
        var heard = new List<float>();
        slider.Changed += heard.Add;

        slider.Max = 10;
        slider.Value = 8;
        // The value 8 no longer fits and is pulled to 5, which is reported like any other change.
        // Raising the limit earlier moved no value and so reported nothing, and neither does
        // SetQuietly.
        slider.Max = 5;
        slider.SetQuietly(2);

        Assert.Equal([8, 5], heard);
        Assert.Equal(2, slider.Value);
    }

    [Fact]
    public void A_slider_follows_the_finger_unless_its_group_is_off()
    {
        var group = _ui.Add<CanvasGroup>(0, 0, 1280, 720);
        var slider = _ui.Add<Slider>(100, 100, 200, 20, (UiRect)group.Transform);

        // The slider spans x from 100 to 300, so 150 is a quarter of the way.
        _ui.Finger.Press(new Vector2(150, 110));
        _ui.Step();
        Assert.Equal(0.25f, slider.Value, 3);

        // The finger has left the slider but is still down, so the slider keeps following and
        // stops at its full value.
        _ui.Finger.MoveTo(500, 300);
        _ui.Step();
        Assert.Equal(1, slider.Value);

        group.Interactable = false;
        // Would mean 0 if the drag still counted; switching the group off stops it in mid-drag.
        _ui.Finger.MoveTo(100, 110);
        _ui.Step();
        Assert.Equal(1, slider.Value);
    }

    [Fact]
    public void A_slider_ends_where_a_fast_finger_lets_go()
    {
        var slider = _ui.Add<Slider>(100, 100, 200, 20);
        _ui.Finger.Press(new Vector2(150, 110));
        _ui.Step();
        _ui.Finger.MoveTo(200, 110);
        _ui.Step();

        _ui.Finger.MoveTo(300, 110);
        // Move and release fall into the same frame. The last position must be taken before the
        // drag ends, or the slider would stay at 0.5.
        _ui.Finger.Release();
        _ui.Step();

        Assert.Equal(1, slider.Value);
    }

    [Fact]
    public void A_disabled_button_does_not_click()
    {
        var button = _ui.Add<Button>(100, 100, 50, 50);
        var clicks = 0;
        button.Clicked += () => clicks++;

        _ui.Click(110, 110);
        button.Interactable = false;
        _ui.Click(110, 110);

        Assert.Equal(1, clicks);
    }

    [Fact]
    public void A_scroll_view_springs_back_while_the_game_is_paused()
    {
        var view = _ui.Add<ScrollView>(100, 100, 200, 200);
        view.Content = _ui.Add(view.Rect, new Vector2(0, 1), default, new Vector2(200, 600));
        // The game's time stands still from here on, so the spring has to run on a clock that
        // ignores the scale.
        _ui.World.Time.Scale = 0;
        _ui.Step();
        Assert.Equal(1, view.Position.Y);

        // Pulls the content 80 past its upper end, where a position of 1 means the top. The spring
        // brings it back to 0, while the free edge below leaves it where it is.
        view.Content.AnchoredPosition = new Vector2(0, -80);
        _ui.Run(1);
        Assert.Equal(0, view.Content.AnchoredPosition.Y, 1);

        view.Edge = ScrollEdge.Free;
        view.Content.AnchoredPosition = new Vector2(0, -80);
        _ui.Run(1);
        Assert.Equal(-80, view.Content.AnchoredPosition.Y, 1);
    }

    [Fact]
    public void The_wheel_turns_a_list_to_its_ends_unless_it_is_off()
    {
        var view = _ui.Add<ScrollView>(100, 100, 200, 200);
        view.Content = _ui.Add(view.Rect, new Vector2(0, 1), default, new Vector2(200, 400));
        // The wheel acts on what lies under the finger, so it is put over the view first.
        _ui.Finger.MoveTo(150, 150);

        // Each call goes on from the position the last one left. Of 400 units 200 are hidden, and
        // a notch moves 90 of them: 1 - 0.45 = 0.55. Nine notches stop at 0, and one back gives
        // 0.45.
        Assert.Equal([0.55f, 0, 0.45f], new[] { -1, -9, 1 }.Select(PositionAfter));
        view.Interactable = false;
        Assert.Equal(0.45f, PositionAfter(9));

        float PositionAfter(int notches)
        {
            _ui.Finger.Turn(notches);
            _ui.Step();
            return MathF.Round(view.Position.Y, 2);
        }
    }

    [Fact]
    public void A_small_content_tells_only_in_which_direction_it_was_moved()
    {
        var view = _ui.Add<ScrollView>(100, 100, 200, 200);
        view.Edge = ScrollEdge.Free;
        view.Content = _ui.Add(view.Rect, new Vector2(0.5f), default, new Vector2(200, 200));
        var positions = new List<float>();
        view.Moved += position => positions.Add(position.Y);

        // Content as large as its view leaves nothing to scroll, so there is no fraction to
        // report: moving up gives 0 and moving down gives 1, whatever the distance.
        view.Content.AnchoredPosition += new Vector2(0, 30);
        _ui.Step();
        view.Content.AnchoredPosition -= new Vector2(0, 60);
        _ui.Step();

        Assert.Equal([0, 1], positions);
    }

    [Fact]
    public void A_number_is_typed_between_two_clicks()
    {
        var keyboard = new KeyboardScript();
        _ui.World.Keyboard.Source = keyboard;
        var field = _ui.Add<NumberField>(100, 100, 50, 50);

        // Typed before the field is clicked, so it must not arrive there, just like the 7 after
        // the click elsewhere.
        keyboard.Type("9");
        _ui.Step();
        _ui.Click(110, 110);
        // The letter is dropped, which leaves 120; the backspace then makes it 12.
        keyboard.Type("1a20");
        _ui.Step();
        keyboard.Press(Key.Backspace);
        _ui.Step();
        _ui.Click(500, 500);
        keyboard.Type("7");
        _ui.Step();

        Assert.Equal(12, field.Value);
    }

    [Fact]
    public void A_fill_stays_between_empty_and_full()
    {
        var bar = _ui.Add<Image>(0, 0, 10, 10);

        bar.Fill = 1.4f;
        Assert.Equal(1, bar.Fill);
        // NaN fails every comparison and would slip through an ordinary clamp, so it needs its own
        // answer, which is empty.
        bar.Fill = float.NaN;
        Assert.Equal(0, bar.Fill);
    }

    public void Dispose() => _ui.Dispose();
}
