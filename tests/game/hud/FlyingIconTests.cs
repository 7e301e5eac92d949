/*
 * Checks the icons that fly across the HUD when resources are gained, paid or delivered to a
 * building site. Gained units reach the wallet only when their icon lands, while payments and gems
 * are mere show. The tests therefore compare three things: the icons in flight, the landings heard
 * and the saved amounts. Several cut the flight short, by another screen, a new scene or the end
 * of the game, and expect that no unit is lost.
 */
using System.Numerics;
using Engine;
using Game;
using Game.Config;
using Game.Core;
using Game.Data;
using Game.Entity;
using Game.Events;
using Game.UI;
using SaveLoadSystem;
using Tests.Core;

namespace Tests.Hud;

public sealed class FlyingIconTests : IDisposable
{
    private readonly GameRun _run = GameRun.InBareYard();
    private readonly ResourceData _wood;
    /// <summary>
    /// Initialisers run in textual order, so listening starts once the run exists.
    /// </summary>
    private readonly List<ResourceEvents.OnResourcesWereAdded> _landings = GameRun.Hear<ResourceEvents.OnResourcesWereAdded>();

    public FlyingIconTests() => _wood = _run.Resource("wood");

    private static ResourcesConfig Settings => GameConfig.Instance.UI.Resources;

    /// <summary>
    /// Icons that are not in flight stay under the same parent but inactive, so only active ones
    /// count.
    /// </summary>
    private int Flying => _run.Find<ResourceVisualizerManager>().Object.Find("Icons")!.Transform.Children.Count(icon => icon.Object.IsActive);

    [Fact]
    public void Units_count_when_their_icons_land_and_the_last_icon_carries_the_rest()
    {
        var most = Settings.MaxRoundSpawnCount;
        // There is at most one icon for each unit up to the limit. The last one carries its own
        // unit and the 12 left over, 13 in all, and the separate request below adds one more icon.
        GameRun.Raise(new ResourceEvents.OnResourceRoundGet(_wood, Vector3.Zero, most + 12));
        GameRun.Raise(new ResourceEvents.OnResourceUIVisualize(_wood, Vector3.Zero));
        Assert.Equal((most + 1, 0), (Flying, _landings.Count));

        _run.Run(seconds: 2);
        Assert.Equal((0, most + 1, 13), (Flying, _landings.Count, _landings.Max(landing => landing.ResourceCount)));
        Assert.Equal(most + 13, ResourcesSaveHandler.GetResourceCount(_wood));

        // Nothing gained means no icon at all.
        GameRun.Raise(new ResourceEvents.OnResourceRoundGet(_wood, Vector3.Zero, 0));
        Assert.Equal(0, Flying);
    }

    [Fact]
    public void An_icon_lands_on_the_counter_that_will_show_it()
    {
        GameRun.Raise(new ResourceEvents.OnResourceUIVisualize(_wood, Vector3.Zero));
        var icon = _run.Find<ResourceVisualizerManager>().Object.Find("Icons")!.Transform.Children.First(icon => icon.Object.IsActive);
        var last = Vector3.Zero;

        while (icon.Object.IsActive)
        {
            // Kept from before each step, because the place is wanted where the icon was last seen
            // in flight.
            last = icon.Position;
            _run.Step();
        }

        // The wood counter appears only with the landing, so the row gets a step before its
        // picture is measured.
        _run.Step();
        var picture = _run.Find<ResourceCountersManager>().Transform.Children[0].Object.Find("Icon")!.Transform;
        Assert.True(((UiRect)picture).Contains(last));
    }

    [Fact]
    public void Payments_and_gems_only_show_what_is_settled_already()
    {
        var place = _run.Get<CharacterController>().Transform;
        GameRun.Raise(new ResourceEvents.OnResourceGroupPay(_wood, place, 3));
        GameRun.Raise(new ResourceEvents.OnResourceRoundPay(_wood, new Vector3(500, 300, 0), 2));
        GameRun.Raise(new ResourceEvents.OnGemsRoundGet(new Vector3(600, 300, 0), IsShop: true, Settings.MaxRoundSpawnCount + 4));
        // One icon flies for each unit here: 3 + 2 for the payments, and the gems go beyond the
        // limit that holds for gained resources.
        Assert.Equal(5 + Settings.MaxRoundSpawnCount + 4, Flying);

        // The shop stops the game, and its gems fly all the same.
        GameRun.Raise(new UIEvents.Shop.OnEnterPress());
        _run.Run(seconds: 2);
        Assert.Equal((0, 0), (Flying, _landings.Count));
    }

    [Fact]
    public void Whoever_opens_another_screen_gets_everything_at_once()
    {
        GameRun.Raise(new ResourceEvents.OnResourceRoundGet(_wood, Vector3.Zero, 20));
        GameRun.Raise(new UIEvents.Shop.OnEnterPress());
        // No time has passed since the event, so opening the shop itself must have settled all 20
        // units and cleared the icons.
        Assert.Equal((20, 0), (ResourcesSaveHandler.GetResourceCount(_wood), Flying));
    }

    [Fact]
    public void A_building_site_gets_its_unit_when_the_icon_has_caught_up_with_it()
    {
        var site = MakeSite();
        var place = new SceneObject(_run.World, "site");
        _run.World.Objects.Place(place);

        GameRun.Raise(new ResourceEvents.OnResourceRequest(_wood, site, place.Transform, 3));
        _run.Run(seconds: 0.2f);
        // The site moves while the icons are on their way, so they must follow it rather than fly
        // to where it stood.
        place.Transform.Position = new Vector3(6, 0, -6);
        Assert.Equal(0, site.PayProgressions[0].CurrentProgress);

        _run.Run(seconds: 2);
        Assert.Equal((3, 0), (site.PayProgressions[0].CurrentProgress, Flying));
        // Units for a site go into its payment progress and must not be reported as gained for the
        // wallet.
        Assert.Empty(_landings);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Nothing_is_lost_if_the_game_or_the_scene_ends_before_the_icons_land(bool isGameOver)
    {
        // Taken now, because the run is disposed before the next one opens the same files.
        var files = _run.Files;
        var site = MakeSite();
        GameRun.Raise(new ResourceEvents.OnResourceRoundGet(_wood, Vector3.Zero, 20));
        GameRun.Raise(new ResourceEvents.OnResourceRequest(_wood, site, _run.Get<CharacterController>().Transform, 2));
        _run.Run(seconds: 0.1f);

        if (isGameOver)
        {
            // Ending the game has to settle the icons still in the air: 2 units for the site, and
            // 20 for the wallet that the next run loads.
            _run.Dispose();
            Assert.Equal(2, site.PayProgressions[0].CurrentProgress);
            using var next = GameRun.InFirstLevel(files);
            Assert.Equal(20, next.Wallet("wood"));
            return;
        }

        _run.Get<SceneLoader>().LoadScene(_run.Get<SceneLoader>().GetSceneByName("FirstLevel"));
        _run.Run(seconds: 3);
        Assert.Equal((20, 2), (ResourcesSaveHandler.GetResourceCount(_wood), site.PayProgressions[0].CurrentProgress));
        Assert.Empty(_run.Errors);
    }

    [Fact]
    public void Units_that_get_no_icon_count_at_once()
    {
        var pool = _run.World.Assets.Get<ResourceVisualizerPoolData>("resource_icons");
        // Without expansion the pool can't grow, so requests beyond its default count find no
        // icon.
        typeof(BasePoolObjectData<ResourceVisualizerController>).GetProperty(nameof(pool.ExpandCount))!.SetValue(pool, 0);
        var site = MakeSite();

        for (var i = 0; i < pool.DefaultCount + 3; i++)
            GameRun.Raise(new ResourceEvents.OnResourceUIVisualize(_wood, Vector3.Zero));

        GameRun.Raise(new ResourceEvents.OnResourceRoundGet(_wood, Vector3.Zero, 20));
        GameRun.Raise(new ResourceEvents.OnResourceRequest(_wood, site, _run.Get<CharacterController>().Transform, 2));
        // The first requests use up the pool and are still flying. The 3 beyond it and the 20 that
        // follow have no icon and count at once, which makes 23.
        Assert.Equal((23, 2), (ResourcesSaveHandler.GetResourceCount(_wood), site.PayProgressions[0].CurrentProgress));
    }

    public void Dispose() => _run.Dispose();

    private UpgradePointModel MakeSite()
    {
        var data = _run.World.Assets.All<TurretBuildData>()[0];
        // The site is also entered in the save data with the same 10 wood outstanding, so model
        // and save agree before the first unit is paid.
        TurretSaveHandler.Add(new TurretSaveUnit(data.ID, TurretProgressType.Paying, 0, [new ResourceLeftSaveData(_wood.ID, 10)]));
        return new UpgradePointModel { Data = data, PayProgressions = { new ResourcePayProgression(_wood, 10, 0, 0) } };
    }
}
