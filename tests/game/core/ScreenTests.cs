/*
 * Checks which screen is shown as events arrive, and what that does to time and input. The tests
 * run the game in a bare yard, raise the events that buttons, tasks and adverts would send, and
 * look at whether the object of a screen is active. Several of them deal with the offer to buy the
 * game free of adverts, whose threshold they set through Tune before they save a task index.
 */
using Game;
using Game.Core;
using Game.Events;
using Game.UI;

namespace Tests.Core;

public sealed class ScreenTests : IDisposable
{
    private readonly GameRun _run = GameRun.InBareYard();

    private UISMController Screens => _run.Get<UISMController>();

    [Fact]
    public void The_shop_takes_time_and_input_and_gives_them_back_however_it_is_left()
    {
        // Listening starts before the first event, so the final count of 2 is one activation for
        // each way out: the exit button and the cutscene.
        var activated = GameRun.Hear<InputEvents.OnActivateInput>();

        GameRun.Raise(new UIEvents.Shop.OnEnterPress());
        Assert.Equal((0, true, false), (_run.World.Time.Scale, IsShown<ShopUIController>(), IsShown<InGameUIController>()));
        GameRun.Raise(new UIEvents.Shop.OnExitPress());
        Assert.Equal((1, false, true), (_run.World.Time.Scale, IsShown<ShopUIController>(), IsShown<InGameUIController>()));

        GameRun.Raise(new UIEvents.Shop.OnEnterPress());
        // No exit is pressed here. The cutscene pushes the shop aside, and time must still run
        // again.
        GameRun.Raise(new UIEvents.OnCutsceneUIActivate());
        Assert.Equal((1, false, true), (_run.World.Time.Scale, IsShown<ShopUIController>(), IsShown<CutsceneUIController>()));
        Assert.Equal(2, activated.Count);
    }

    [Fact]
    public void The_offer_without_adverts_comes_once_the_player_has_got_far_enough()
    {
        Tune(new RemoteGameConfig { NoAdsAsOfferShowAfterLevel = 5 });

        // An index of 4 lies below the threshold of 5, so nothing may appear.
        new TaskSaveHandler().SaveTaskIndex(4);
        _run.Step();
        Assert.False(IsShown<NoAdsProposeController>());

        // The reward of the task has a moment to itself.
        new TaskSaveHandler().SaveTaskIndex(5);
        _run.Run(seconds: 3);
        Assert.False(IsShown<NoAdsProposeController>());
        // The offer is absent after 3 seconds and there after 5, so its delay lies in between.
        // Tests that wait 5 seconds depend on this.
        _run.Run(seconds: 2);
        Assert.True(IsShown<NoAdsProposeController>());

        GameRun.Raise(new UIEvents.NoAds.OnExitPress());
        // Index 6 is past the threshold as well, but the offer has been shown and must not return.
        new TaskSaveHandler().SaveTaskIndex(6);
        _run.Run(seconds: 5);
        Assert.True(Screens.IsInGame);
    }

    [Fact]
    public void The_offer_spares_a_player_who_has_bought_it()
    {
        Tune(new RemoteGameConfig { NoAdsAsOfferShowAfterLevel = 5 });
        HobrineHandler.NoAds();

        new TaskSaveHandler().SaveTaskIndex(5);
        _run.Run(seconds: 5);

        Assert.True(Screens.IsInGame);
    }

    [Fact]
    public void The_offer_waits_for_a_player_who_is_choosing_a_turret()
    {
        Tune(new RemoteGameConfig { NoAdsAsOfferShowAfterLevel = 5 });

        new TaskSaveHandler().SaveTaskIndex(5);
        // The turret choice opens while the offer is still waiting. It has to outlast the delay,
        // and the offer comes only after the choice is made.
        GameRun.Raise(new InteractionEvents.OnUpgrade());
        _run.Run(seconds: 5);
        Assert.True(IsShown<UpgradeUIConroller>());

        GameRun.Raise(new UIEvents.OnUpgradeGet(1, null!));
        _run.Run(seconds: 5);
        Assert.True(IsShown<NoAdsProposeController>());
    }

    [Fact]
    public void An_offer_that_still_waits_ends_with_its_scene()
    {
        Tune(new RemoteGameConfig { NoAdsAsOfferShowAfterLevel = 5 });
        GameRun.Raise(new InputEvents.OnDeactivateInput());
        new TaskSaveHandler().SaveTaskIndex(5);

        // No time has run since the task was saved, so the offer is still pending when the scene
        // is replaced. A leftover wait would show as an error or a changed time scale.
        _run.World.Scenes.Load(_run.Scene);
        _run.Run(seconds: 5);

        Assert.Empty(_run.Errors);
        Assert.Equal(1, _run.World.Time.Scale);
    }

    [Fact]
    public void An_advert_between_two_games_brings_the_offer_once_in_a_scene()
    {
        Tune(new RemoteGameConfig { NoAdsAsOfferShowAfterLevel = 0 });

        // Unlike a finished task, this event shows the offer at once, with no time run in between.
        GameRun.Raise(new HobrineEvents.OnNoAdsInterShow());
        Assert.True(IsShown<NoAdsProposeController>());

        GameRun.Raise(new UIEvents.NoAds.OnExitPress());
        GameRun.Raise(new HobrineEvents.OnNoAdsInterShow());
        Assert.True(Screens.IsInGame);
    }

    [Fact]
    public void A_missing_screen_is_reported_and_the_game_goes_on()
    {
        _run.Get<ShopUIController>().Object.DestroyNow();

        GameRun.Raise(new UIEvents.Shop.OnEnterPress());
        GameRun.Raise(new UIEvents.Shop.OnExitPress());

        Assert.True(Screens.IsInGame);
        // Entering and leaving the missing shop together give exactly one error.
        Assert.Contains(nameof(ShopUIController), Assert.Single(_run.Errors));
    }

    public void Dispose() => _run.Dispose();

    /// <summary>
    /// Needs Get to find inactive screens too, since a hidden screen is one whose object is
    /// switched off.
    /// </summary>
    private bool IsShown<T>() where T : Engine.Component => _run.Get<T>().Object.IsActive;

    private void Tune(RemoteGameConfig config)
    {
        VantrelManager.remoteConfig = config;

        // The HUD looks at the values when it opens.
        GameRun.Raise(new UIEvents.LevelsRoadmap.OnEnterPress());
        GameRun.Raise(new UIEvents.LevelsRoadmap.OnExitPress());
    }
}
