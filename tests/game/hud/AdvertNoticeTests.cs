/*
 * Checks when the countdown before an interstitial starts, what puts it off or ends it, and what
 * state the game is left in afterwards. A test gets a fresh run of the first level with
 * interruptions on, raises game events by hand and lets game time pass. SecondsUntilNotice both
 * measures and consumes the quiet period, so the order of its calls matters.
 */
using Engine;
using Game;
using Game.Events;
using Game.UI;
using Tests.Core;
using Tests.Publisher;

namespace Tests.Hud;

public sealed class AdvertNoticeTests : IDisposable
{
    private readonly GameRun _run = GameRun.InFirstLevel(scene: "bare_yard", interruptions: true);

    private AdvertisementNotifier Notice => _run.Find<AdvertisementNotifier>();

    [Fact]
    public void An_interstitial_is_counted_down_after_each_quiet_period_and_pays_a_gem()
    {
        var (first, later) = (GameRun.Hear<HobrineEvents.OnNoAdsShow>(), GameRun.Hear<HobrineEvents.OnNoAdsInterShow>());
        LookAtAnotherScreen();

        foreach (var quiet in new[] { 900, 300 })
        {
            Assert.Equal(quiet, SecondsUntilNotice());
            _run.Run(seconds: 3);
            LookAtAnotherScreen();
            // Another screen cuts the countdown short, and it is due again as soon as the HUD is
            // back. It then starts over from 5, not from where it stopped.
            Assert.Equal(0, SecondsUntilNotice());
            var shown = new List<string>();

            for (; Notice.IsRunning; _run.Step())
                shown.Add(Notice.Object.GetInChildren<Label>()!.Text);

            Assert.Equal([.. "54321".Select(second => $"Advert in {second}")], shown.Distinct());
            _run.Run(seconds: 0.5f);
            _run.Click<AdvertCard>("Continue");
        }

        Assert.Equal((2, 1, 1), (CharacterSaveHandler.GemsCount, first.Count, later.Count));
        Assert.NotNull(_run.World.Objects.Find<NoAdsController>());
    }

    [Fact]
    public void Neither_a_wave_nor_the_joy_after_it_is_interrupted()
    {
        // The first quiet period of 900 seconds has 10 left when the wave ends.
        GameRun.Raise(new WaveEvents.OnLevelDefenceEnter());
        _run.Run(seconds: 890);
        GameRun.Raise(new WaveEvents.OnLevelDefenceExit());

        // The quiet period ends in the middle of the celebration, so another one follows.
        Assert.Equal(10 + 300, SecondsUntilNotice());
    }

    [Fact]
    public void A_rewarded_advert_puts_the_countdown_off_and_a_purchase_ends_it_for_good()
    {
        SecondsUntilNotice();
        HobrineHandler.ShowReward(VantrelConfig.REW_PLACEMENT, null);
        _run.Until(() => !Notice.IsRunning);
        Assert.Equal(300, SecondsUntilNotice());

        // The countdown is running here, so the purchase must stop one already under way. Ten more
        // seconds would be enough for a five-second countdown to reach its advert.
        HobrineHandler.NoAds();
        Assert.False(Notice.IsRunning);
        _run.Run(seconds: 10);
        Assert.Equal(0, _run.Count("int_start"));
    }

    [Fact]
    public void The_advert_and_the_offer_after_it_give_the_input_back()
    {
        VantrelManager.remoteConfig = Vantrel.remoteConfig with { IsNoAdsAfterFirstInter = true };
        SecondsUntilNotice();

        _run.Run(seconds: 6);
        _run.Click<AdvertCard>("Continue");
        _run.Run(seconds: 0.5f);
        _run.Click<NoAdsProposeController>("Close");

        Assert.Equal((true, 1), (InputEvents.IsInputOn(), _run.World.Time.Scale));
    }

    [Fact]
    public void A_talk_that_begins_during_the_countdown_is_spared()
    {
        SecondsUntilNotice();
        GameRun.Raise(new InputEvents.OnDeactivateInput());
        // Six seconds outlast the countdown. No advert may start, and the input must stay off
        // because the talk still holds it.
        _run.Run(seconds: 6);

        Assert.Equal((0, false, false), (_run.Count("int_start"), Notice.IsRunning, InputEvents.IsInputOn()));
        GameRun.Raise(new InputEvents.OnActivateInput());
        // The new quiet period of 300 seconds began during the six seconds above, hence a range.
        Assert.InRange(SecondsUntilNotice(), 290, 300);
    }

    public void Dispose() => _run.Dispose();

    private void LookAtAnotherScreen()
    {
        GameRun.Raise(new UIEvents.OnCutsceneUIActivate());
        _run.Run(seconds: 10);
        GameRun.Raise(new UIEvents.OnCutsceneUIDeactivate());
    }

    private int SecondsUntilNotice()
    {
        // The notifier is looked up once, before the wait, and the same one is polled throughout.
        var (start, notice) = (_run.World.Time.Now, Notice);
        _run.UntilLater(() => notice.IsRunning);
        return (int)Math.Round(_run.World.Time.Now - start);
    }
}
