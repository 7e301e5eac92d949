/*
 * Checks the panel that shortens a running timer by an advert or by gems, or skips a short rest
 * for free. The test framework creates a new instance for each test, so each one has its own run,
 * which Dispose ends. Open starts a timer and hands it to the panel; tests then click the panel's
 * buttons and compare its text, read through Words, or the time left on the timer.
 */
using Engine;
using Game;
using Game.Core;
using Game.UI;
using Tests.Core;
using Timer = Game.Entity.Timer;

namespace Tests.Publisher;

public sealed class SkipPanelTests : IDisposable
{
    private readonly GameRun _run = GameRun.InBareYard();

    /// <summary>All that the panel says, without its title.</summary>
    private string Words
    {
        get
        {
            // Inactive labels are not asked for and empty ones are dropped, so a closed panel
            // reads as an empty string.
            var labels = new List<Label>();
            _run.Find<SkipTimerController>().Object.GetAllInChildren(labels);
            return string.Join(' ', labels.Skip(1).Select(label => label.Text).Where(text => text != ""));
        }
    }

    [Fact]
    public void The_buttons_follow_the_time_that_is_left()
    {
        (int Seconds, bool IsFreeProhibited, string Words)[] cases =
        [
            (120, false, "2m0s FREE"),
            (121, false, "2m1s 5 2M SKIP"),
            (59, true, "59s 1 59S SKIP"),
            (900, false, "15m0s 30 15M SKIP"),
            (901, false, "15m1s 31 15M 15M"),
            (90_060, false, "1d1h1m0s 3002 1D 15M"),
        ];

        foreach (var (seconds, isFreeProhibited, words) in cases)
        {
            Open(seconds, isFreeProhibited);
            Assert.Equal(words, Words);
        }
    }

    [Fact]
    public void An_advert_shortens_the_timer_only_if_it_is_earned_and_the_free_rest_closes_the_panel()
    {
        var timer = Open(1000);

        // A refused advert leaves the 1000 seconds, and a granted one takes off 900. The 100 that
        // remain are within the free limit, which the next click relies on.
        foreach (var (answer, left) in new[] { (AdvertAnswer.Refused, 1000), (AdvertAnswer.Granted, 100) })
        {
            LocalAdNetwork.Answer = answer;
            _run.Click<SkipTimerController>("Skip");
            _run.Run(seconds: 3.5f);
            Assert.InRange(timer.TimeLeft, left - 3, left);
        }

        _run.Click<SkipTimerController>("Skip");
        // The count stays at 2, one for each advert above, because the free skip starts none.
        Assert.Equal(("rew_skip_weapon_upgrade", 2), (_run.Last("rew_start").placement, _run.Count("rew_start")));
        Assert.StartsWith("Done!", Words);

        _run.Run(seconds: 2.5f);
        Assert.Equal("", Words);
    }

    [Fact]
    public void Gems_complete_the_timer_and_too_few_lead_to_the_shop_and_back()
    {
        var timer = Open(200);
        // 200 seconds cost 7 gems, so 6 are one too few: nothing is spent and the shop opens. Two
        // more make 8, and paying leaves 1.
        CharacterSaveHandler.AddGems(6, updateDelay: 0);
        _run.Click<SkipTimerController>("Gems");
        _run.Run(seconds: 0.5f);
        Assert.Equal((6, false), (CharacterSaveHandler.GemsCount, _run.Get<UISMController>().IsInGame));

        _run.Click<ShopUIController>("Close");
        CharacterSaveHandler.AddGems(2, updateDelay: 0);
        _run.Click<SkipTimerController>("Gems");
        Assert.Equal((1, 0), (CharacterSaveHandler.GemsCount, timer.TimeLeft));

        // Opened while the finished panel is still due to close itself. Three seconds outlast that
        // closing, which must not take the new panel with it.
        Open(200);
        _run.Run(seconds: 3);
        Assert.NotEqual("", Words);
    }

    public void Dispose() => _run.Dispose();

    private Timer Open(int seconds, bool isFreeProhibited = false)
    {
        var timer = new Timer(_run.World, TimeSpan.FromSeconds(seconds));
        // The timer already runs when the panel receives it, and it is returned so that a test can
        // read what is left.
        timer.PlayTimer();
        _run.Get<SkipTimerController>().ActivateAndInitialize(timer, AdvRewType.WeaponUpgrade, isFreeProhibited);
        _run.Run(seconds: 0.4f);
        return timer;
    }
}
