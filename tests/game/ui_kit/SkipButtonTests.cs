/*
 * Tests the advert button, the gem button and the gem counter against the time left, the wallet
 * and the task the player has reached. Make copies a button from its UI template, and Offer ties a
 * gem button to a running timer. Gems and purchases change through the save handlers, and the
 * tests then read the texts, the timer and the active state.
 */
using System.Numerics;
using Engine;
using Game;
using Game.Events;
using Game.UI;
using Tests.Base;
using Tests.Core;
using Timer = Game.Entity.Timer;

namespace Tests.UiKit;

/// <summary>The two buttons beside every timer, and the counter of the gems that one of them spends.</summary>
public sealed class SkipButtonTests
{
    private const int BeforeGems = 3;
    private const int WithGems = 31;

    [Fact]
    public void The_advert_button_shows_what_a_skip_takes()
    {
        using var run = GameRun.InBareYard();
        var button = Make<AdvertisementButton>(run, "advert_skip");

        // A skip is free up to 120 s, but not for crafting, as the 30 s row shows. Up to 900 s it
        // ends the timer; from 901 s on it takes off 15 minutes. The seconds stand on both sides
        // of the check so that a failure names its row.
        foreach (var (secondsLeft, isCraft, look) in new[] { (120, false, "FREE"), (121, false, "SKIP"), (30, true, "SKIP"), (900, false, "SKIP"), (901, false, "-15 MIN") })
        {
            button.Initialize(secondsLeft, isCraft);
            Assert.Equal((secondsLeft, look), (secondsLeft, Builder.TextOf(button)));
        }

        // Once the ad skip is bought, the button is free even for a long timer and where free
        // skips are prohibited.
        PurchasesSaveHandler.PurchaseRewardAdsSkip();
        button.Initialize(5000, isFreeProhibited: true);
        Assert.Equal("FREE", Builder.TextOf(button));
    }

    /// <summary>
    /// These prices equal the full minutes plus the begun ones: 59 s gives 0 + 1, 60 s gives 1 + 1,
    /// 61 s gives 1 + 2 and 120 s gives 2 + 2.
    /// </summary>
    [Theory]
    [InlineData(59, 1)]
    [InlineData(60, 2)]
    [InlineData(61, 3)]
    [InlineData(120, 4)]
    public void A_minute_that_has_begun_costs_one_gem(int seconds, int gems) => Assert.Equal(gems, GemButton.PriceOf(seconds));

    [Fact]
    public void The_gem_button_opens_the_shop_for_a_short_wallet_and_ends_the_timer_for_a_full_one()
    {
        using var run = GameRun.InFirstLevel(task: WithGems, scene: "bare_yard");
        var (button, timer) = Offer(run, seconds: 181);
        var visits = GameRun.Hear<UIEvents.Shop.OnGemsFocus>();
        // Skipping 181 s costs 7 gems, so 6 are one too few: the shop opens, and neither wallet
        // nor timer changes.
        CharacterSaveHandler.AddGems(6, updateDelay: 0);

        button.OnPointerClick(default!);
        Assert.Equal((1, 6, 181), (visits.Count, CharacterSaveHandler.GemsCount, timer.TimeLeft));

        // With 8 gems the first click pays 7 and ends the timer. The second must neither charge
        // again nor open the shop.
        CharacterSaveHandler.AddGems(2, updateDelay: 0);
        button.OnPointerClick(default!);
        button.OnPointerClick(default!);
        Assert.Equal((1, 1, 0), (visits.Count, CharacterSaveHandler.GemsCount, timer.TimeLeft));
    }

    [Fact]
    public void The_gem_button_leaves_when_the_skip_becomes_free()
    {
        using var run = GameRun.InFirstLevel(task: WithGems, scene: "bare_yard");
        var (button, timer) = Offer(run, seconds: 122);
        Assert.StartsWith("5 ", Builder.TextOf(button));

        // The button goes at 120 s left, the same limit at which the advert button turns free.
        run.Until(() => !button.IsActive);
        Assert.Equal(120, timer.TimeLeft);
    }

    [Fact]
    public void Before_their_task_gems_are_not_asked_for_and_are_counted_only_from_the_first_gift()
    {
        using var run = GameRun.InFirstLevel(task: BeforeGems, scene: "bare_yard");
        var counter = run.Find<GemsCounter>();
        run.Step();
        Assert.False(Offer(run, seconds: 600).Button.IsActive || counter.IsRunning);

        // The gift is saved at once but shown after 1 s, so at 0.9 s the counter still reads 0. A
        // second later it reads 5 and is back in its normal size.
        CharacterSaveHandler.AddGems(5, updateDelay: 1);
        run.Run(seconds: 0.9f);
        Assert.Equal("0", Builder.TextOf(counter));

        run.Run(seconds: 1);
        Assert.Equal(("5", Vector3.One), (Builder.TextOf(counter), counter.Transform.LocalScale));
    }

    [Fact]
    public void The_counter_comes_with_the_task_that_brings_gems()
    {
        using var run = GameRun.InFirstLevel(task: BeforeGems, scene: "bare_yard");
        run.Step();

        // No frame runs after this, so the counter has to react to the saved task index directly.
        new TaskSaveHandler().SaveTaskIndex(WithGems);

        Assert.Equal("0", Builder.TextOf(run.Find<GemsCounter>()));
    }

    private static T Make<T>(GameRun run, string template) where T : Component =>
        run.World.Objects.Current.Services.Copy(run.World.Templates.Get($"ui/{template}")).Get<T>()!;

    private static (GemButton Button, Timer Timer) Offer(GameRun run, int seconds)
    {
        var (button, timer) = (Make<GemButton>(run, "gem_skip"), new Timer(run.World, TimeSpan.FromSeconds(seconds)));
        timer.PlayTimer();
        // The button is switched off first, so if it is active afterwards, ActivateAndInitialize
        // has decided so.
        button.Deactivate();
        button.ActivateAndInitialize(timer);
        return (button, timer);
    }
}
