using Game;
using Game.Events;
using Game.UI;
using SaveLoadSystem;
using Tests.Core;

namespace Tests.Base;

public sealed class SiteTimerTests
{
    /// <summary>Site 2 takes 45 seconds to build, site 4 takes 140.</summary>
    [Theory]
    [InlineData(2, AdvertAnswer.Unavailable, 900, "FREE", 0)]
    [InlineData(4, AdvertAnswer.Granted, 900, "SKIP", 0)]
    [InlineData(4, AdvertAnswer.Refused, 900, "SKIP", 135)]
    [InlineData(4, AdvertAnswer.Granted, 60, "-1 MIN", 75)]
    public void A_skip_does_what_its_button_says(int site, AdvertAnswer answer, int advertWorth, string button, int secondsLeft)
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
        Assert.InRange(player.Record!.LeftDuration, secondsLeft, secondsLeft == 0 ? 0 : secondsLeft + 3);
        Assert.Equal(secondsLeft == 0, player.Sees<ClaimButton>());
    }

    [Fact]
    public void Skips_are_offered_only_near_their_site_and_each_site_has_its_own_panel()
    {
        using var player = new Builder(site: 4);
        player.Pay();
        player.Choose();
        player.StepOff();
        Assert.False(player.Sees<AdvertisementButton>() || player.Sees<GemButton>());

        player.ID = 2;
        player.Pay();
        player.Choose();
        Assert.Equal(2, player.All<BuildingProgressController>().Count);
        player.Tap<AdvertisementButton>();
        player.Claim();

        player.ID = 4;
        player.StepOn();
        player.Run.Run(seconds: 1);
        Assert.StartsWith("2m", player.TextOf<BuildingProgressController>());

        CharacterSaveHandler.AddGems(7, updateDelay: 0);
        player.Tap<GemButton>();
        Assert.Equal((TurretProgressType.Claim, 2), (player.Phase, CharacterSaveHandler.GemsCount));
    }

    [Fact]
    public void Perks_shorten_the_build_and_the_pass_ends_it_at_a_tap()
    {
        using var player = new Builder(site: 4);
        var starts = GameRun.Hear<TurretEvents.OnBuildingProgressionTimer>();
        player.Run.Saved.CharacterLevelSaveData.AddPerkSaveBundle(new(6, 60));
        player.Run.Get<Game.Core.ICharacterLevelSystem>().PerkBonusProvider.ReInitializePerkBonuses();
        PurchasesSaveHandler.PurchaseRewardAdsSkip();
        player.Pay();
        player.Choose();
        Assert.Equal((105, "FREE", false), (Assert.Single(starts).Duration, player.TextOf<AdvertisementButton>(), player.Sees<GemButton>()));

        player.Tap<AdvertisementButton>();
        Assert.Equal(TurretProgressType.Claim, player.Phase);
    }

    [Fact]
    public void A_running_timer_leaves_no_garbage_between_its_seconds()
    {
        using var player = new Builder(site: 4);
        player.Pay();
        player.Choose();

        Assert.Equal(0, Garbage.Of(() => player.Run.Run(seconds: 0.25f)));
    }
}
