/*
 * Drives the pointer and the user interface frame by frame and compares what the elements hear
 * with an expected list. A test places elements through Add, moves the scripted finger of _ui or
 * puts its own pointer source in its place, and steps the world. Each Witness that receives an
 * event writes its name and the event into _heard, which all witnesses made by Add share, so the
 * list also proves the order. A change of the finger reaches the elements only with the next step.
 */
using System.Numerics;
using Engine;

namespace Tests.Ui;

public sealed class PointerTests : IDisposable
{
    private readonly UiWorld _ui = new();
    /// <summary>
    /// xUnit builds a new instance for each test case, so the list starts empty; tests with several
    /// rounds clear it themselves.
    /// </summary>
    private readonly List<string> _heard = [];

    [Fact]
    public void Down_and_up_never_share_a_frame()
    {
        // Taps replaces the scripted finger, so press and release flags can be set together, as
        // when both happen between two frames.
        var source = new Taps();
        _ui.World.Pointer.Source = source;

        // A tap between two frames, then a release and a new press between two frames.
        source.Next = new FingerState(0, default, IsDown: false, WasPressed: true, WasReleased: true);
        // The first state carries press and release at once. Only the press shows in this frame;
        // the release is kept for the next one, where the source reports nothing new.
        Assert.Equal("down held", Step());
        source.Next = new FingerState(0, default, IsDown: false);
        Assert.Equal("up", Step());
        source.Next = new FingerState(0, default, IsDown: true, WasPressed: true);
        Assert.Equal("down held", Step());
        source.Next = new FingerState(0, default, IsDown: true, WasPressed: true, WasReleased: true);
        // Here the finger was held before, so the release comes first and the new press waits a
        // frame, although IsDown is already true.
        Assert.Equal("up", Step());
        source.Next = new FingerState(0, default, IsDown: true);
        Assert.Equal("down held", Step());

        string Step()
        {
            _ui.Step();
            var pointer = _ui.World.Pointer;
            return string.Join(' ', new[] { pointer.WentDown ? "down" : "", pointer.IsDown ? "held" : "", pointer.WentUp ? "up" : "" }.Where(word => word != ""));
        }
    }

    [Fact]
    public void Losing_the_focus_lifts_the_finger_without_a_click()
    {
        Add("button", 100, 100);
        _ui.Finger.Press(new Vector2(110));
        _ui.Step();

        // Without focus the press must end as if lifted: the button hears its up, but no click,
        // and nothing is held when the focus returns.
        _ui.Finger.HasFocus = false;
        _ui.Step();
        _ui.Finger.HasFocus = true;
        _ui.Step();

        Assert.Equal(["button down", "button up"], _heard);
        Assert.False(_ui.World.Pointer.IsDown);
    }

    [Fact]
    public void The_topmost_element_wins_and_its_nearest_handling_ancestor_hears_it()
    {
        Add("below", 100, 100);
        var above = Add("above", 100, 100);
        // The panel lies on top at the same place but has no handler, so the event climbs to its
        // parent "above". "below" is covered and hears nothing.
        var panel = _ui.Add<Image>(0, 0, 50, 50, above.Rect);
        panel.BlocksTouches = true;

        _ui.Click(110, 110);

        Assert.Equal(["above down", "above up", "above click"], _heard);
    }

    [Fact]
    public void A_click_needs_both_ends_on_the_same_element()
    {
        Add("one", 100, 100);
        Add("two", 300, 100);

        _ui.Finger.Press(new Vector2(110));
        _ui.Step();
        // "one" spans 100 to 150 and "two" 300 to 350. The up goes to the element that was
        // pressed, and "two" hears nothing as the press did not begin there.
        _ui.Finger.MoveTo(310, 110);
        _ui.Step();
        _ui.Finger.Release();
        _ui.Step();

        Assert.Equal(["one down", "one up"], _heard);
    }

    [Fact]
    public void A_double_click_never_presses_what_its_first_click_has_opened()
    {
        Add("ask", 100, 100);
        _ui.Click(110, 110);
        // "buy" is added later and so lies over "ask" at the same place. The click a tenth of a
        // second later reaches neither of them.
        Add("buy", 100, 100);
        _ui.Run(0.1f);
        _ui.Click(110, 110);
        Assert.Equal(["ask down", "ask up", "ask click"], _heard);

        _heard.Clear();
        _ui.Run(0.3f);
        _ui.Click(110, 110);
        // Once "buy" has been there for a while, two clicks in direct succession both count, so
        // the pause hangs on the new element and not on the speed of clicking.
        _ui.Click(110, 110);
        Assert.Equal(["buy down", "buy up", "buy click", "buy down", "buy up", "buy click"], _heard);
    }

    [Fact]
    public void Only_controls_and_covers_count_as_user_interface()
    {
        Add("button", 100, 100);
        _ui.Add<Image>(300, 100, 50, 50);
        _ui.Add<Image>(500, 100, 50, 50).BlocksTouches = true;
        var open = _ui.Add<CanvasGroup>(700, 100, 50, 50);
        Add("in open group", 0, 0, open.Rect);
        open.BlocksTouches = false;
        var unseen = _ui.Add<CanvasGroup>(900, 100, 50, 50);
        Add("in unseen group", 0, 0, unseen.Rect);
        unseen.Alpha = 0;

        // From left to right: a control, a plain image, an image that blocks, a control in a group
        // that lets touches through, a control in a group with alpha 0, and bare ground. Being
        // invisible alone does not let touches through.
        Assert.Equal([true, false, true, false, true, false], new[] { 110f, 310, 510, 710, 910, 1100 }.Select(IsOver));

        bool IsOver(float x)
        {
            _ui.Finger.MoveTo(x, 110);
            _ui.Step();
            return _ui.World.Ui.IsPointerOver;
        }
    }

    [Fact]
    public void In_a_small_window_a_finger_may_miss_a_button_a_little_but_never_for_its_neighbour()
    {
        Add("left", 100, 100);
        Add("right", 152, 100);
        // "left" spans 100 to 150 and "right" 152 to 202. At full size 95 is a miss, though only 5
        // units off.
        Assert.Equal(["", "left"], new[] { 95f, 149 }.Select(Pressed));

        _ui.World.Screen.Resize(640, 360);
        // At half the size, x still counts in canvas units. 95 is 5 short of "left" and 210 is 8
        // past "right", so both are caught; 240 is 38 past and is not. 149 is within 3 of "right"
        // but lies on "left", which wins.
        Assert.Equal(["left", "left", "right", ""], new[] { 95f, 149, 210, 240 }.Select(Pressed));

        string Pressed(float x)
        {
            _heard.Clear();
            _ui.Click(x, 110);
            return _heard.FirstOrDefault()?.Split(' ')[0] ?? "";
        }
    }

    [Fact]
    public void A_list_that_scrolls_lets_go_of_the_button_under_the_finger()
    {
        var view = _ui.Add<ScrollView>(100, 100, 200, 200);
        // The content hangs by its top left corner and is 600 high in a view of 200, so it reaches
        // from -300 to 300. The row at 500 in it begins at 200 on the screen, under the finger at
        // 210.
        view.Content = _ui.Add(view.Rect, new Vector2(0, 1), default, new Vector2(200, 600));
        Add("row", 0, 500, view.Content);

        _ui.Finger.Press(new Vector2(110, 210));
        _ui.Step();
        // Five units are still a press that trembles, so the row keeps the finger.
        _ui.Finger.MoveTo(110, 215);
        _ui.Step();
        Assert.Equal(["row down"], _heard);

        // Forty units from the start are a drag: the list takes the finger and the row hears its
        // up without a click. Position.Y under 1 shows that the content has moved.
        _ui.Finger.MoveTo(110, 250);
        _ui.Step();
        _ui.Finger.Release();
        _ui.Step();
        Assert.Equal(["row down", "row up"], _heard);
        Assert.True(view.Position.Y < 1);
    }

    /// <summary>
    /// The cases are a button that is on, one that is off over a panel that lets touches through,
    /// and one that is off over a panel that blocks.
    /// </summary>
    [Theory]
    [InlineData(true, false, true)]
    [InlineData(false, false, false)]
    [InlineData(false, true, true)]
    public void A_button_that_is_off_leaves_a_drag_to_what_lies_beneath(bool isOn, bool isOnPanel, bool keepsDrag)
    {
        var panel = _ui.Add<Image>(0, 0, 400, 400);
        panel.BlocksTouches = isOnPanel;
        _ui.Add<Button>(100, 100, 200, 50, panel.Rect).Interactable = isOn;

        _ui.Finger.Press(new Vector2(110));
        _ui.Step();
        _ui.Finger.MoveTo(115, 110);
        _ui.Run(0.1f);
        Assert.True(_ui.World.Ui.IsPointerOver);

        // The finger is still above the button, which reaches from 100 to 300. Only the length of
        // the drag changes the answer: with nothing beneath to take it, the drag no longer counts
        // as being over the interface.
        _ui.Finger.MoveTo(150, 110);
        _ui.Run(0.1f);
        Assert.Equal(keepsDrag, _ui.World.Ui.IsPointerOver);

        _ui.Finger.Release();
        _ui.Run(0.1f);
        // Once the finger is up, hovering counts again, even over a button that is off.
        Assert.True(_ui.World.Ui.IsPointerOver);
    }

    [Fact]
    public void Touches_go_through_the_holes_of_a_cover()
    {
        Add("button", 100, 100);
        var cover = _ui.Add<Cover>(0, 0, 1280, 720);
        cover.BlocksTouches = true;
        _ui.Click(110, 110);
        Assert.Empty(_heard);

        // The hole spans 90 to 160 both ways and so frees the whole button from 100 to 150.
        _ui.Add<Hole>(90, 90, 70, 70, cover.Rect);
        _ui.Click(110, 110);
        Assert.Contains("button click", _heard);
    }

    [Fact]
    public void A_second_finger_presses_buttons_while_the_first_steers()
    {
        var source = new Touches();
        _ui.World.Pointer.Source = source;
        Add("button", 100, 100);

        source.Fingers = [new FingerState(0, new Vector2(600), true)];
        _ui.Step();
        // Finger 7 is simply there in one frame and gone in the next. No press or release flag is
        // set, so its coming and going alone must make the press and the click.
        source.Fingers = [new FingerState(0, new Vector2(620, 600), true), new FingerState(7, new Vector2(110), true)];
        _ui.Step();
        source.Fingers = [new FingerState(0, new Vector2(640, 600), true)];
        _ui.Step();

        Assert.Equal(["button down", "button up", "button click"], _heard);
        // The pointer of the world stays with finger 0 throughout and does not jump to the second
        // one.
        Assert.True(_ui.World.Pointer.IsDown);
        Assert.Equal(new Vector2(640, 600), _ui.World.Pointer.Position);

        _heard.Clear();
        _ui.World.Pointer.MultiTouch = false;
        source.Fingers = [new FingerState(0, new Vector2(640, 600), true), new FingerState(8, new Vector2(110), true)];
        _ui.Step();
        Assert.Empty(_heard);
    }

    [Fact]
    public void A_throwing_handler_does_not_stop_the_others()
    {
        Add("button", 100, 100).Object.Add<Button>().Clicked += () => throw new InvalidOperationException("broken");
        var after = new Witness { Heard = _heard, Name = "after" };
        // The button is the only child of the canvas. "after" joins the same object behind the
        // throwing Button, so it is heard only if the exception is caught for each handler and
        // logged.
        _ui.Canvas.Children[0].Object.Add(after);

        _ui.Click(110, 110);

        Assert.Contains("after click", _heard);
        Assert.Contains(_ui.Logged, entry => entry.Level == LogLevel.Error && entry.Text.Contains("broken"));
    }

    public void Dispose() => _ui.Dispose();

    private Witness Add(string name, float x, float y, UiRect? parent = null)
    {
        var witness = _ui.Add<Witness>(x, y, 50, 50, parent);
        (witness.Name, witness.Heard) = (name, _heard);
        return witness;
    }

    /// <summary>
    /// Records the events in the order in which they arrive. It handles all three kinds, which
    /// makes its element a control for the pointer.
    /// </summary>
    private sealed class Witness : Component, IPointerDown, IPointerUp, IPointerClick
    {
        public string Name { get; set; } = "";

        public List<string> Heard { get; set; } = [];

        public UiRect Rect => (UiRect)Transform;

        public void OnPointerDown(PointerEvent pointer) => Heard.Add($"{Name} down");

        public void OnPointerUp(PointerEvent pointer) => Heard.Add($"{Name} up");

        public void OnPointerClick(PointerEvent pointer) => Heard.Add($"{Name} click");
    }

    /// <summary>
    /// Reports the same fingers each frame until the test sets others; an empty array means that no
    /// finger is there.
    /// </summary>
    private sealed class Touches : IPointerSource
    {
        public FingerState[] Fingers { get; set; } = [];

        public PointerFrame Read(List<FingerState> fingers)
        {
            fingers.AddRange(Fingers);
            return new PointerFrame(HasFocus: true);
        }
    }

    /// <summary>
    /// Reports one finger each frame, down or not, with its flags just as the test has set them.
    /// </summary>
    private sealed class Taps : IPointerSource
    {
        public FingerState Next { get; set; }

        public PointerFrame Read(List<FingerState> fingers)
        {
            fingers.Add(Next);
            return new PointerFrame(HasFocus: true);
        }
    }
}
