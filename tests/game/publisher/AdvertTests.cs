/*
 * Checks the game's own layer over the adverts: when a reward is answered, what stands still
 * meanwhile, who gets it without an advert and what is reported. xUnit creates a new instance for
 * each case, so each starts with a fresh run, an empty list of answers and a count of zero. The
 * tests show an advert through HobrineHandler, let the seconds pass that it needs and then compare
 * the answers with the number of adverts shown.
 */
using Game;
using Game.Core;
using Game.Events;
using Tests.Core;

namespace Tests.Publisher;

public sealed class AdvertTests : IDisposable
{
    private readonly GameRun _run = GameRun.InBareYard();
    private readonly List<bool> _answers = [];
    private int _shown;

    /// <summary>
    /// The fields are initialized before the constructor body, so the game is already running when
    /// the counter is attached.
    /// </summary>
    public AdvertTests() => HobrineHandler.OnRewardAdsShowed += () => _shown++;

    [Theory]
    [InlineData(AdvertAnswer.Granted, true)]
    [InlineData(AdvertAnswer.Refused, false)]
    public void A_reward_comes_after_its_advert_for_which_the_game_stands_still(AdvertAnswer answer, bool isEarned)
    {
        LocalAdNetwork.Answer = answer;
        HobrineHandler.ShowReward("rew_revive", _answers.Add);
        // After one second the advert is still open: nobody has been answered, time stands still
        // and the pulse is swallowed.
        _run.Run(seconds: 1);
        Taptic.Light();
        Assert.Equal((0, 0, 0), (_answers.Count, _run.World.Time.Scale, Taptic.Pulses));

        _run.Run(seconds: 3);
        Taptic.Light();
        Assert.Equal([isEarned], _answers);
        // After four seconds the advert is over. There is one pulse, from the second call, so the
        // first was dropped and not kept for later. The advert counts as shown even if the reward
        // was refused.
        Assert.Equal((1, 1, 1), (_shown, _run.World.Time.Scale, Taptic.Pulses));
    }

    [Fact]
    public void Without_an_advert_the_player_is_told_so_and_nobody_answers()
    {
        var notices = GameRun.Hear<UIEvents.OnNoAds>();
        LocalAdNetwork.Answer = AdvertAnswer.Unavailable;

        HobrineHandler.ShowReward("rew_revive", _answers.Add);
        _run.Run(seconds: 4);

        // The callback is not called at all, not even with false. A caller that waits for it
        // learns of the failure through the notice alone.
        Assert.Equal((0, 0, 1), (_answers.Count, _shown, notices.Count));
        Assert.False(HobrineHandler.ShowInterstitial("int_timer", null));
    }

    [Fact]
    public void Who_has_paid_or_tests_gets_the_reward_at_once()
    {
        PurchasesSaveHandler.PurchaseRewardAdsSkip();
        HobrineHandler.ShowReward("rew_revive", _answers.Add);
        // No time has passed since the call, so the answer comes within it and not after an
        // advert.
        Assert.Equal([true], _answers);

        // Ends the purchase first, so that the second answer can come from the cheat setting
        // alone.
        _run.Saved.Purchases.SetRewardAdsAsOver();
        CheatSettings.IsAdv = false;
        HobrineHandler.ShowReward("rew_revive", _answers.Add);
        Assert.Equal([true, true], _answers);
        Assert.Equal(0, _shown);
    }

    [Fact]
    public void Only_adverts_that_nobody_asked_for_can_be_bought_off()
    {
        HobrineHandler.NoAds();

        Assert.False(HobrineHandler.IsInterstitialAvailable("int_timer"));
        Assert.True(Vantrel.RewardedAvailable("rew_revive"));
    }

    [Fact]
    public void Events_count_territories_waves_and_levels_from_one()
    {
        HobrineHandler.StartWave(0, 2);
        HobrineHandler.UpgradeTurretEvent(4, "T", 2);
        // Switches the custom events off from here on. The wave after it must not be sent, while
        // the start of a level still is.
        VantrelRemoteConfig.gameInternalSettings = new() { events_disable_custom = true };
        HobrineHandler.StartWave(0, 0);
        HobrineHandler.StartTaskEvent(7);

        // Territory 0 and wave 2 are reported as 1 and 3, but the build index, the turret level
        // and the task level as they were given. Had the second wave been sent, it would have
        // pushed the first out of the last three.
        Assert.Equal(
        [
            "start_wave, level 3, stage 0: territory 1 wave 3",
            "upgrade_turret, level 3, stage 0: build index 4 type T level 2",
            "level_start, level 7, stage 0: ",
        ], _run.Events.TakeLast(3));
    }

    /// <summary>
    /// Level 5 takes A, the first of its two entries, and "five:X" is passed over because it is no
    /// number. The other levels get an empty token: 6 has nothing behind its colon, 7 is not listed
    /// and 8 has one part too many.
    /// </summary>
    [Theory]
    [InlineData(5, "A")]
    [InlineData(6, "")]
    [InlineData(7, "")]
    [InlineData(8, "")]
    public void Partners_hear_of_the_levels_that_were_agreed_on(int level, string token) =>
        Assert.Equal(token, Offerwall.GetEventIdFromLevel(level, ["five:X", "5:A", "5:B", "6:", "8:C:D"]));

    public void Dispose() => _run.Dispose();
}
