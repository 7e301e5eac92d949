/*
 * Plays through the game's offers with a real run and compares what the screen shows with the
 * wallet and the configured colours. StandBefore turns a name from Offers into a running scene,
 * empties the wallet and puts the survivor at the offer's trigger; ButtonOf and Shown then read
 * the open offer from the objects of the world. The crafting test takes another path, through
 * StationVisit and TimedWork. Each test owns its game and disposes of it at the end.
 */
using System.Numerics;
using Engine;
using Game;
using Game.Components;
using Game.Config;
using Game.Data;
using Game.Entity;
using Game.Events;
using Game.NPCs;
using Game.ShelterHelicopter;
using Game.UI;
using Tests.Base;
using Tests.Core;
using Tests.People;
using Tests.UiKit;

namespace Tests.Screens;

/// <summary>What holds for each offer that has a price. The survivor stands before it with an empty wallet.</summary>
public sealed class OfferTests
{
    /// <summary>
    /// The name picks the scene and the trigger in StandBefore. The type has to be the button's
    /// exact class, because ButtonOf compares it with GetType.
    /// </summary>
    public static TheoryData<string, Type> Offers => new()
    {
        { "tool", typeof(UpgradeToolButton) },
        { "gun", typeof(UpgradeToolButton) },
        { "turret", typeof(TurretUpgradeButton) },
        { "training", typeof(UpgradeButton) },
        { "signal fire", typeof(InteractableButton) },
    };

    /// <summary>
    /// Pays the price one resource at a time. The button has to keep its locked colour until the
    /// last resource is there, and the purchase must then use up exactly what was given.
    /// </summary>
    [Theory]
    [MemberData(nameof(Offers))]
    public void What_arrives_while_an_offer_is_open_unlocks_it(string offer, Type button)
    {
        using var run = StandBefore(offer);
        var colors = GameConfig.Instance.Workshop;
        // The price is read off the screen. The label itself is kept, not its text, so its colour
        // can be read again after the wallet has changed.
        var price = Shown<ResourceRequestCounter>(run).ConvertAll(counter => (Figure: counter.Object.GetInChildren<Label>()!, Icon: StationVisit.Shown(counter.Object, "Icon")!.Get<Image>()!.Sprite));
        var pay = ButtonOf(run, button);
        var locked = Face(pay);
        Assert.All(price, entry => Assert.Equal(colors.ResourceNotEnough, entry.Figure.Color));

        foreach (var (figure, icon) in price)
        {
            // Checked before each gift: with a price of two resources, the button must still be
            // locked with none and with one of them.
            Assert.Equal(locked, Face(pay));
            // The sprite is the only link from a counter to its resource, so exactly one resource
            // may have that icon, and the label must hold a bare whole number.
            ResourcesSaveHandler.AddResource(run.World.Assets.All<ResourceData>().Single(resource => resource.Icon == icon), int.Parse(figure.Text));
            Assert.Equal(colors.ResourceEnough, figure.Color);
        }

        Assert.NotEqual(locked, Face(pay));
        run.Click(pay);
        run.Run(seconds: 0.3f);
        // The wallet held the price and nothing more, so anything left over means that too little
        // was taken.
        Assert.Empty(ResourcesSaveHandler.GetExistResources);
    }

    /// <summary>The camera looks ahead of him, so what he turns his back on moves up under the HUD.</summary>
    [Theory]
    [MemberData(nameof(Offers))]
    public void The_HUD_covers_no_offer_that_he_turns_his_back_on(string offer, Type button)
    {
        using var run = StandBefore(offer);
        // A drag of 60 units for 0.05 seconds turns him and then ends, so he hardly leaves his
        // spot. The offer must stay open for ButtonOf to find its button.
        run.Finger.Press(new Vector2(300, 300));
        run.Step();
        run.Finger.MoveTo(300, 240);
        run.Run(seconds: 0.05f);
        run.Finger.Release();

        foreach (var (width, height) in ((int, int)[])[(1280, 720), (960, 720), (780, 1170), (1720, 720)])
        {
            run.World.Screen.Resize(width, height);
            run.Run(seconds: 1);
            var hud = Boxes.Of(run.Find<InGameUIController>().Object);

            // The button's whole canvas is compared with the HUD, so a covered price or title
            // fails as well.
            foreach (var (name, area) in Boxes.Of(ButtonOf(run, button).Object.GetInParents<Canvas>()!.Object))
                Assert.True(!hud.Exists(part => Boxes.Meet(part.Area, area)), $"{name} is covered in a window of {width} x {height}.");
        }
    }

    [Fact]
    public void An_offer_slides_away_under_the_HUD_while_the_camera_shows_something_else()
    {
        const float HudHeight = 76;
        using var run = StandBefore("turret");
        // Listening starts before the events are raised, so that the camera's arrival can't be
        // missed.
        var arrivals = GameRun.Hear<CameraEvents.OnTaskTargetObserving>();
        var pay = ButtonOf(run, typeof(TurretUpgradeButton));
        var goal = new SceneObject(run.World, "Goal") { Transform = { Position = run.Get<CharacterController>().GetPosition() - new Vector3(8, 0, 12) } };
        GameRun.Raise(new CameraEvents.OnTutorialObserve());
        GameRun.Raise(new CameraEvents.OnCameraTutorialFocus(goal.Transform, IsReversed: true));
        run.Until(() => arrivals.Count > 0);
        run.Run(seconds: 0.3f);
        // In a window 720 high, the button's centre must be at 644 or more. There is no upper
        // limit, as it may also leave the window.
        Assert.InRange(Boxes.AreaOf(pay.Get<Image>()!.Rect).Centre.Y, run.World.Screen.Height - HudHeight, float.MaxValue);
    }

    [Fact]
    public void The_crafting_station_offers_more_and_less_with_the_wallet_and_keeps_the_chosen_count()
    {
        using var visit = new StationVisit();
        var craft = TimedWork.Of("craft", visit);
        var recipe = visit.World.Assets.Get<CraftData>("make_plastic");
        var wood = recipe.CraftSwapRequest.ResourceIn.Capacity;
        craft.Enter();
        var slider = Shown<Slider>(visit.Run).Single();
        Assert.Equal((0, 0), (slider.Max, slider.Value));

        // Wood for six crafts sets the limit to 6 and the choice to 3.
        visit.Run.Give("wood", 6 * wood);
        Assert.Equal((6, 3), (slider.Max, slider.Value));

        // A count chosen by hand stays at 5 when the limit grows from 6 to 8.
        slider.Value = 5;
        visit.Run.Give("wood", 2 * wood);
        Assert.Equal((8, 5), (slider.Max, slider.Value));

        // Of the wood for 6 + 2 crafts, 5 are taken away. The remaining 3 are fewer than the
        // chosen 5, so the choice comes down to 3, and the order then uses up all the wood.
        ResourcesSaveHandler.RemoveResource(visit.Resource("wood"), 5 * wood);
        Assert.Equal((3, 3), (slider.Max, slider.Value));
        visit.Press(craft.OrderButton);
        Assert.Equal((0, 3 * (int)recipe.Duration.TotalSeconds), (visit.Wallet("wood"), craft.SecondsLeft));
    }

    /// <summary>
    /// The last arm stands for the two workshops in the first switch, but for the signal fire in
    /// the second. A new offer needs an arm in both, or it gets the wrong scene or trigger.
    /// </summary>
    private static GameRun StandBefore(string offer)
    {
        var run = offer switch
        {
            "turret" => WithTurret(),
            "training" => Camp.With(1).Run,
            "signal fire" => GameRun.InFirstLevel(task: 43),
            _ => GameRun.InFirstLevel(task: StationVisit.AllOpen, scene: "stations"),
        };

        var mark = offer switch
        {
            "tool" => run.Find<ToolWorkshopController>().Object.GetInChildren<WorkshopeTrigger>()!.Transform,
            "gun" => run.Find<WeaponWorkshopController>().Object.GetInChildren<WorkshopeTrigger>()!.Transform,
            "turret" => Shown<UpgradeInteractionTrigger>(run).Single().Transform,
            "training" => run.Find<ShooterNPCController>().Object.GetInChildren<CharacterNPCTrigger>()!.Transform,
            _ => run.Find<ShelterHelicopter>().Object.GetInChildren<InteractionTrigger>()!.Transform,
        };

        // The wallet is emptied before he steps up, so the offer opens with its price unpaid.
        ResourcesSaveHandler.RemoveAllResources();
        run.Get<CharacterController>().Get<StateSwitcherCharacterView>()!.Model.CallSetToEvent(mark.Position - new Vector3(0, 0, 0.5f));
        run.Run(seconds: 1);
        return run;
    }

    /// <summary>
    /// Builds a turret at site 1 and steps off, then waits for the trigger of its upgrade. The run
    /// goes to the caller, who disposes of it.
    /// </summary>
    private static GameRun WithTurret()
    {
        var builder = new Builder(site: 1);
        builder.Build();
        builder.StepOff();
        builder.Run.Until(builder.Sees<UpgradeInteractionTrigger>);
        return builder.Run;
    }

    /// <summary>
    /// Fails when no button of this exact class is there, and also when there are two.
    /// </summary>
    private static BaseButton ButtonOf(GameRun run, Type kind) => Shown<BaseButton>(run).Single(shown => shown.GetType() == kind);

    /// <summary>
    /// The colour of the button's image tells the tests whether it is locked.
    /// </summary>
    private static Color Face(BaseButton button) => button.Get<Image>()!.Color;

    private static List<T> Shown<T>(GameRun run) where T : Component
    {
        var shown = new List<T>();
        run.World.Objects.FindAll(shown);
        return shown;
    }
}
