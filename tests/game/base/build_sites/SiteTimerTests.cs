/*
 * Checks the ways to shorten a turret's build timer: adverts, gems, perks and the pass that skips
 * adverts. Each test pays for a site and chooses a turret through Builder, which starts the timer,
 * and then reads the record and the buttons on the site's panel. Advert answers, remote settings
 * and perks are set before the choice, so that the timer and its panel start with them.
 */
using Game;
using Game.Events;
using Game.UI;
using SaveLoadSystem;
using Tests.Core;
using Tests.Progression;

namespace Tests.Base;

public sealed class SiteTimerTests
{
    /// <summary>Site 2 takes less than the two minutes that can be skipped for free, and site 4 more.</summary>
    /// <param name="skipped">Seconds. Null for all that are left.</param>
    [Theory]
    [InlineData(2, AdvertAnswer.Unavailable, 900, "FREE", null)]
    [InlineData(4, AdvertAnswer.Granted, 900, "SKIP", null)]
    [InlineData(4, AdvertAnswer.Refused, 900, "SKIP", 0)]
    [InlineData(4, AdvertAnswer.Granted, 60, "-1 MIN", 60)]
    public void A_skip_does_what_its_button_says(int site, AdvertAnswer answer, int advertWorth, string button, int? skipped)
    {
        using var player = new Builder(site);
        LocalAdNetwork.Answer = answer;
        VantrelManager.remoteConfig = Vantrel.remoteConfig with { TimeSkip = TimeSpan.FromSeconds(advertWorth) };
        player.Pay();
        player.Choose();
        Assert.Equal(button, player.TextOf<AdvertisementButton>());

        player.Tap<AdvertisementButton>();
        player.Run.Run(seconds: 4);

        // The advert itself may hold the game for three of these seconds.
        var left = (int)player.Site.Data.Duration.TotalSeconds - 5 - skipped;
        // About 5 seconds have run: one in Choose and four here. A timer of 300 with 60 skipped
        // must therefore show 235 to 238. If skipped is null, left is null too, and both bounds
        // fall back to 0.
        Assert.InRange(player.Record!.LeftDuration, left ?? 0, left + 3 ?? 0);
        Assert.Equal(skipped is null, player.Sees<ClaimButton>());
    }

    [Fact]
    public void Skips_are_offered_only_near_their_site_and_each_site_has_its_own_panel()
    {
        using var player = new Builder(site: 4);
        player.Pay();
        player.Choose();
        player.StepOff();
        Assert.False(player.Sees<AdvertisementButton>() || player.Sees<GemButton>());

        // The same player moves on to another site: Site, Record and Mark follow the ID, while the
        // timer of site 4 keeps running.
        player.ID = 2;
        player.Pay();
        player.Choose();
        Assert.Equal(2, player.All<BuildingProgressController>().Count);
        // Tap needs exactly one such button in the scene, so this also proves that site 4 shows
        // none while he stands at site 2.
        player.Tap<AdvertisementButton>();
        player.Claim();

        player.ID = 4;
        player.StepOn();
        player.Run.Run(seconds: 1);
        Assert.StartsWith($"{player.Record!.LeftDuration / 60}m", player.TextOf<BuildingProgressController>());

        // The price depends on the seconds left, so it is worked out right before the tap. The 2
        // gems on top must remain.
        CharacterSaveHandler.AddGems(Game.UI.GemButton.PriceOf(player.Record.LeftDuration) + 2, updateDelay: 0);
        player.Tap<GemButton>();
        Assert.Equal((TurretProgressType.Claim, 2), (player.Phase, CharacterSaveHandler.GemsCount));
    }

    [Fact]
    public void Perks_shorten_the_build_and_the_pass_ends_it_at_a_tap()
    {
        using var player = new Builder(site: 4);
        // Listening has to begin before Choose, which starts the timer.
        var starts = GameRun.Hear<TurretEvents.OnBuildingProgressionTimer>();
        player.Run.SetBonus("turret_building_speed", 50);
        player.Run.Grant("turret_building_speed");
        PurchasesSaveHandler.PurchaseRewardAdsSkip();
        player.Pay();
        player.Choose();
        Assert.Equal(((float)player.Site.Data.Duration.TotalSeconds / 2, "FREE", false), (Assert.Single(starts).Duration, player.TextOf<AdvertisementButton>(), player.Sees<GemButton>()));

        player.Tap<AdvertisementButton>();
        Assert.Equal(TurretProgressType.Claim, player.Phase);
    }

    [Fact]
    public void A_running_timer_leaves_no_garbage_between_its_seconds()
    {
        using var player = new Builder(site: 4);
        player.Pay();
        player.Choose();

        // A quarter of a second is measured, as the promise covers the time between two changes of
        // the seconds.
        Assert.Equal(0, Garbage.Of(() => player.Run.Run(seconds: 0.25f)));
    }
}
