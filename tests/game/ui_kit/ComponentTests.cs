using System.Numerics;
using Engine;
using Game.Components;
using Game.Entity;
using Tests.Core;

namespace Tests.UiKit;

public sealed class ComponentTests
{
    [Fact]
    public void A_building_fades_and_a_crate_shows_while_the_player_is_in_their_zone()
    {
        using var run = GameRun.InFirstLevel();
        var house = run.World.Objects.Copy(run.World.Templates.Get("kit/walk_in_house"), run.Get<CharacterController>().GetPosition(), Quaternion.Identity);
        var (walls, crate) = (house.GetInChildren<ModelRenderer>()!, house.Find("Crate")!);
        run.Run(seconds: 0.5f);
        Assert.Equal((true, "faded_house", 0), (crate.IsActive, walls.Materials[0].Name, walls.Materials[0].BaseColor.A));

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
        latest.PlayTimer(125);
        bar.TimerInitialize(latest);
        Assert.Equal("2m5s", kit.Root.Get<Label>()!.Text);

        kit.Run(2);
        Assert.Equal(0.59f, fill.Fill, 0.01f);
        latest.ImmediatelyComplete();
        kit.Run(0.4f);
        Assert.Equal(1, fill.Fill);
    }
}
