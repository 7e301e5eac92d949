/*
 * Tests single UI and scene components, mostly in a KitWorld whose JSON template holds just the
 * component under test. Each test starts an action, advances time by hand and reads the outcome
 * from the image, label or transform. The house test needs a player with a position, so it runs in
 * the first level instead.
 */
using System.Numerics;
using Engine;
using Game.Components;
using Game.Core;
using Game.Entity;
using Game.UI;
using Tests.Core;

namespace Tests.UiKit;

public sealed class ComponentTests
{
    [Fact]
    public void A_new_fade_of_an_image_silences_the_last_one()
    {
        using var kit = new KitWorld("""{ "rect": {}, "Image": {} }""", GameStatics.Start);
        var image = kit.Root.Get<Image>()!;
        var (fader, ended) = (new ImageFader(image), new List<string>());

        // Both fades are asked for before any time runs. Two seconds are enough for either to end,
        // so a first fade that was still alive would add "in" to the list.
        fader.Fadein(() => ended.Add("in"));
        fader.FadeOut(() => ended.Add("out"));
        kit.Run(2);

        Assert.Equal(["out"], ended);
        Assert.Equal(0, image.Alpha);
    }

    [Fact]
    public void A_building_fades_and_a_crate_shows_while_the_player_is_in_their_zone()
    {
        using var run = GameRun.InFirstLevel();
        // The house is set down on the player, who therefore stands in its zone from the start.
        var house = run.World.Objects.Copy(run.World.Templates.Get("kit/walk_in_house"), run.Get<CharacterController>().GetPosition(), Quaternion.Identity);
        var (walls, crate) = (house.GetInChildren<ModelRenderer>()!, house.Find("Crate")!);
        run.Run(seconds: 0.5f);
        Assert.Equal((true, "faded_house", 0), (crate.IsActive, walls.Materials[0].Name, walls.Materials[0].BaseColor.A));

        // Moving the house 30 units away takes the player out of the zone. The crate is gone
        // within 0.2 s, but the faded material must stay until the walls are back, between 0.2 and
        // 0.5 s after the move.
        house.Transform.Position += new Vector3(30, 0, 0);
        run.Run(seconds: 0.2f);
        Assert.Equal((false, "faded_house"), (crate.IsActive, walls.Materials[0].Name));
        run.Run(seconds: 0.3f);
        Assert.Equal("house", walls.Materials[0].Name);
    }

    [Fact]
    public void A_timer_bar_follows_only_its_latest_timer()
    {
        using var kit = new KitWorld("""{ "rect": {}, "Image": {}, "Label": {}, "TimerProgressBar": { "progress": "." } }""");
        var (bar, fill) = (kit.Root.Get<TimerProgressBar>()!, kit.Root.Get<Image>()!);
        var (old, latest) = (new Game.Entity.Timer(kit.World, TimeSpan.FromSeconds(1)), new Game.Entity.Timer(kit.World, TimeSpan.FromSeconds(300)));
        old.PlayTimer();
        bar.TimerInitialize(old);
        // The timer lasts 300 s but starts with 125 s left, which the label shows as 2 minutes and
        // 5 seconds.
        latest.PlayTimer(125);
        bar.TimerInitialize(latest);
        Assert.Equal("2m5s", kit.Root.Get<Label>()!.Text);

        // After 2 s there are 123 s left, so the fill is (300 - 123) / 300 = 0.59. The old
        // one-second timer has run out by then and must not have touched the bar.
        kit.Run(2);
        Assert.Equal(0.59f, fill.Fill, 0.01f);
        latest.ImmediatelyComplete();
        kit.Run(0.4f);
        Assert.Equal(1, fill.Fill);
    }

    [Fact]
    public void Offers_bounce_in_turn_while_the_game_stands_still_and_rest_when_stopped()
    {
        const string Offer = """{ "rect": {}, "ProposeBounceAnimator": { "buttonRT": ".", "buttonLineRT": "Line", "duration": 0.2 }, "children": [{ "name": "Line", "rect": {} }] }""";
        using var kit = new KitWorld($$"""{ "rect": {}, "ProposeBounceGroup": { "isOnEnable": true }, "children": [{{Offer}}, {{Offer}}, {{Offer}}] }""");
        var offers = new List<ProposeBounceAnimator>();
        kit.Root.GetAllInChildren(offers);
        kit.World.Time.Scale = 0;

        // The bounces begin at 1, 1.5 and 2 seconds, and again at 4.5.
        Assert.Equal(["", "0", "1", "2", "", "0"], new[] { 0.8f, 0.4f, 0.5f, 0.5f, 2, 0.55f }.Select(SwollenAfter));
        kit.Root.Get<ProposeBounceGroup>()!.StopAnimation();
        Assert.Equal(["", ""], new[] { 0, 0.5f }.Select(SwollenAfter));

        // Each call moves the world on, so the samples add up to 0.8, 1.2, 1.7, 2.2, 4.2 and 4.75
        // s. The result joins the indexes of the offers scaled above 1.01, and "" means that all
        // are at rest.
        string SwollenAfter(float seconds)
        {
            kit.Run(seconds);
            return string.Concat(offers.Index().Where(offer => offer.Item.Transform.LocalScale.X > 1.01f).Select(offer => offer.Index));
        }
    }

    [Theory]
    [InlineData(""" "LineBounceButton": { "buttonLineRT": "Mover", "lineMotionDiapason": 50 }""")]
    [InlineData(""" "LineBouncerAnimator": { "linesRectTr": "Mover", "scaleRectTr": ".", "lineMotionDiapason": 50 }""")]
    [InlineData(""" "ArrowProgressAnimator": { "progressBarArrowPoint": "Mover", "arrowsXOffset": 50 }""")]
    public void A_shine_or_arrow_keeps_moving_exactly_while_it_is_shown(string component)
    {
        using var kit = new KitWorld($$"""{ "rect": {}, {{component}}, "children": [{ "name": "Mover", "rect": {} }] }""");
        var mover = kit.Root.Find("Mover")!.Transform;

        foreach (var isShown in new[] { true, false, true })
        {
            kit.Root.SetActive(isShown);
            // Five seconds pass before sampling, so leftover motion from the state before has time
            // to end. Thirty samples 0.1 s apart then cover 3 s, and more than one distinct X
            // counts as moving.
            kit.Run(seconds: 5);
            Assert.Equal(isShown, Enumerable.Range(0, 30).Select(_ => PlaceAfter(0.1f)).Distinct().Count() > 1);
        }

        float PlaceAfter(float seconds)
        {
            kit.Run(seconds);
            return mover.LocalPosition.X;
        }
    }

    [Fact]
    public void A_panel_switches_itself_off_after_its_fade_unless_it_is_called_back()
    {
        using var kit = new KitWorld("""{ "rect": {}, "CanvasGroup": {}, "SmoothUIFader": {} }""");
        var (fader, group) = (kit.Root.Get<SmoothUIFader>()!, kit.Root.Get<CanvasGroup>()!);
        kit.Run(0.3f);

        fader.DisappearWithDeactivation();
        kit.Run(0.1f);
        // The call comes 0.1 s into the fade and has to cancel the pending switch-off as well as
        // bring the alpha back to 1.
        fader.Appear();
        kit.Run(0.5f);
        Assert.Equal((true, 1), (kit.Root.IsActive, group.Alpha));

        fader.DisappearWithDeactivation();
        kit.Run(0.5f);
        Assert.False(kit.Root.IsActive);
    }
}
