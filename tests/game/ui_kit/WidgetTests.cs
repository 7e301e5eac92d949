/*
 * Tests small UI parts on the canvas of a UiWorld: the dimming screen, the stick, the tutorial
 * hand, and the helpers that bounce, show and float elements. Parts that live in a larger template
 * are cut out by Copy; the helpers get plain images made on the spot. Most tests start a motion,
 * run part of its duration and compare the halfway values with the linear path.
 */
using System.Numerics;
using Engine;
using Game.Config;
using Game.UI;
using Tests.Ui;

namespace Tests.UiKit;

public sealed class WidgetTests : IDisposable
{
    private readonly UiWorld _ui = new();

    [Fact]
    public void A_cover_that_is_wanted_again_stays()
    {
        var cover = _ui.Add<Image>(0, 0, 100, 100).Object;
        var screen = Copy<FadeScreen>("Dim", "screens/hud");
        Assert.False(screen.Object.IsActive);

        screen.FadeIn(0.6f, 0.2f, Ease.Linear);
        _ui.Run(0.3f);
        Assert.Equal((true, 0.6f), (screen.Object.IsActive, screen.Get<Image>()!.Alpha));

        screen.FadeOut(0.2f, Ease.Linear);
        _ui.Run(0.1f);
        // The fade-out is halfway when the cover is wanted again, so its switch-off at the end
        // must be dropped.
        screen.FadeIn(0.6f, 0.2f, Ease.Linear);
        _ui.Run(0.5f);
        Assert.True(screen.Object.IsActive);

        screen.FadeOut(0.2f, Ease.Linear);
        _ui.Run(0.3f);
        Assert.False(screen.Object.IsActive);
        Assert.True(cover.IsActive);
    }

    /// <summary>
    /// The knob moves at most 56 from the centre: 40 is within reach, while -300 is cut to -56 and
    /// keeps its direction.
    /// </summary>
    [Theory]
    [InlineData(40, 40)]
    [InlineData(-300, -56)]
    public void The_knob_of_the_stick_follows_the_finger_as_far_as_it_can(float finger, float knob)
    {
        var stick = Copy<Joystic>("Joystick", "screens/hud");
        var ring = stick.Object.Find("Ring")!;
        _ui.Finger.Press(new Vector2(400, 300));
        _ui.Step();

        stick.Activate();
        Assert.Equal((true, new Vector3(400, 300, 0)), (ring.IsActive, ring.Transform.Position));

        _ui.Finger.MoveTo(400 + finger, 300);
        // The step lets the new finger place arrive before Move reads it.
        _ui.Step();
        stick.Move();
        Assert.Equal(new Vector3(knob, 0, 0), ring.Find("Knob")!.Transform.LocalPosition, (one, other) => one.IsNear(other));

        stick.Deactivate();
        Assert.Equal((false, Vector3.Zero), (ring.IsActive, ring.Find("Knob")!.Transform.LocalPosition));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_hand_points_at_its_target_and_may_stay_where_it_was(bool isFreeParent)
    {
        var hand = Copy<HandTutorial>("", "hud/hand");
        var target = _ui.Add<Image>(300, 200, 100, 40).Rect;

        // The hand lands on the target either way. With a free parent it stays on the canvas where
        // Copy put it, otherwise it becomes a child of the target.
        hand.PlayPressAt(target, isFreeParent);
        Assert.Equal(target.Position, hand.Transform.Position, (one, other) => one.IsNear(other));
        Assert.Equal(isFreeParent ? _ui.Canvas : target, hand.Transform.Parent);
    }

    [Fact]
    public void A_breathing_button_comes_to_rest_in_its_normal_size()
    {
        var (button, line) = (_ui.Add<Image>(100, 100, 200, 60).Rect, _ui.Add<Image>(100, 100, 20, 60).Rect);
        var rest = line.AnchoredPosition;
        var bounce = new ButtonBounce(button, line);
        _ui.World.Time.Scale = 0;

        bounce.PlayLoop(range: 80, scale: 1.2f, duration: 0.4f, Ease.Linear, delay: 0.2f);
        Assert.Equal((true, -80), (line.Object.IsActive, line.AnchoredPosition.X));
        // After the rest of 0.2 s, half of the 0.4 s swing has passed: the scale is 1 + 0.2 / 2 =
        // 1.1, and the line is halfway from -80 to 80, near 0.
        _ui.Run(0.4f);
        Assert.Equal(1.1f, button.LocalScale.X, 1);
        Assert.InRange(line.AnchoredPosition.X, -10, 10);

        // In, out, and two rests later the shine begins anew on the left.
        _ui.Run(0.85f);
        // A round takes 0.2 + 0.4 + 0.4 + 0.2 = 1.2 s, and this check comes at 1.25 s.
        Assert.Equal((-80, 1), (MathF.Round(line.AnchoredPosition.X), MathF.Round(button.LocalScale.X, 1)));

        bounce.Stop();
        Assert.Equal((false, Vector3.One, rest), (line.Object.IsActive, button.LocalScale, line.AnchoredPosition));
    }

    [Fact]
    public void Panels_and_icons_move_in_a_paused_game_and_go_back_to_their_place()
    {
        var group = _ui.Add<CanvasGroup>(100, 100, 200, 60);
        var panel = new PanelAppearance(group, group.Rect);
        var icon = _ui.Add<Image>(50, 50, 20, 20).Rect;
        var (flow, rest) = (new FlowingIcon(icon), icon.AnchoredPosition);
        _ui.World.Time.Scale = 0;

        panel.Appear(0.5f, 0.2f, Ease.Linear);
        flow.Flow(10, 0.2f, Ease.Linear, 0);
        // The second call must not add to the first: halfway through, the icon is 5 above its
        // rest, half of the 10 asked for.
        flow.Flow(10, 0.2f, Ease.Linear, 0);
        _ui.Run(0.1f);
        // Halfway through 0.2 s the alpha is 0.5 and the scale is 0.75, midway between the given
        // 0.5 and 1.
        Assert.Equal((0.5f, 0.75f), (group.Alpha, group.Rect.LocalScale.X), (one, other) => MathF.Abs(one.Item1 - other.Item1) + MathF.Abs(one.Item2 - other.Item2) < 0.1f);
        Assert.Equal(rest.Y + 5, icon.AnchoredPosition.Y, 0);

        var hidden = 0;
        // The panel is only half visible here. Closing has to go on from that alpha, without a
        // jump to 1 first.
        panel.Disappear(() => hidden++);
        _ui.Step();
        Assert.True(group.Alpha < 0.6f);
        _ui.Run(GameConfig.Instance.UITweens.PanelAppearance.AppearanceDuration);
        flow.Stop();
        Assert.Equal((1, 0, rest), (hidden, group.Alpha, icon.AnchoredPosition));
    }

    public void Dispose() => _ui.Dispose();

    /// <summary>A part of a template, alone on the canvas.</summary>
    private T Copy<T>(string path, string template) where T : Component
    {
        var whole = _ui.World.Templates.Get(template);
        // An empty path takes the whole template. Otherwise the part is found in the template
        // itself, so its surroundings are not copied.
        var part = path.Length == 0 ? whole : whole.Find(path)!;
        return _ui.World.Objects.Copy(part.Get<T>()!, _ui.Canvas);
    }
}
