/*
 * Drives the shop screen and the no-ads offer through a simulated game and checks what a purchase
 * leaves behind. A test starts a GameRun, opens a screen with Open, answers the store's question
 * through Buy, and then reads the static save handlers, Vantrel and the run's wallet. LocalStore
 * stands between the two clicks and the goods: it can fail, or deliver some seconds after the
 * answer. Passing one DataFolder to two runs imitates a restart, and the first run is disposed
 * before the second one reads the files.
 */
using Engine;
using Game;
using Game.Core;
using Game.Entity;
using Game.Events;
using Game.UI;
using SaveLoadSystem;
using Tests.Core;
using Tests.Raids;

namespace Tests.Publisher;

public sealed class ShopTests
{
    /// <summary>
    /// The task a run begins at, which matters for what a purchase holds: at this task the plain
    /// offer gives 50 gems and 100 wood, at task 2 it gives 150 wood and no gems.
    /// </summary>
    private const int ShopTask = 29;

    /// <summary>
    /// 999 and 1000 are the two sides of the first separator, and 1050 shows that the zero after
    /// the gap is kept.
    /// </summary>
    [Theory]
    [InlineData(999, "999")]
    [InlineData(1000, "1 000")]
    [InlineData(1050, "1 050")]
    [InlineData(12500, "12 500")]
    public void Gems_are_written_in_thousands(int count, string text) => Assert.Equal(text, GemsProposition.ConvertToGemsFormat(count));

    [Fact]
    public void A_gem_pack_is_doubled_once_and_its_gems_fly_to_the_counter_while_the_game_stands_still()
    {
        using var run = GameRun.InFirstLevel(task: ShopTask);
        Open<ShopReDirectButton>(run);
        var stoppedAt = run.World.Time.Now;

        // A cancelled question and a failing store must both leave the gems at 0. They come before
        // the first good purchase, so they also show that neither uses up the doubling.
        Buy<ShopUIController>(run, "Few", "Cancel");
        run.Find<LocalStore>().IsFailing = true;
        Buy<ShopUIController>(run, "Few");
        Assert.Equal(0, CharacterSaveHandler.GemsCount);

        run.Find<LocalStore>().IsFailing = false;
        Buy<ShopUIController>(run, "Few");
        Assert.NotNull(run.World.Objects.Find<ResourceVisualizerController>());
        Buy<ShopUIController>(run, "Few");
        // The first pack brings 200 and the second 100, which makes 300. The mark of the first
        // purchase is still shown here and goes with the first purchase of the other pack.
        Assert.Equal((300, true), (CharacterSaveHandler.GemsCount, IsShown(run, "First purchase")));

        Buy<ShopUIController>(run, "Many");
        // Four seconds let the flying gems land and their visualizer go. World time must still
        // equal stoppedAt afterwards, so the flight cannot depend on that clock.
        run.Run(seconds: 4);
        Assert.Equal(("1500", false), (Part(run, "Wallet").Object.GetInChildren<Label>()!.Text, IsShown(run, "First purchase")));
        Assert.Equal(stoppedAt, run.World.Time.Now);
        Assert.Null(run.World.Objects.Find<ResourceVisualizerController>());
    }

    [Theory]
    [InlineData("the HUD")]
    [InlineData("another screen")]
    [InlineData("another scene")]
    public void What_was_bought_comes_once_whatever_is_there_by_then(string place)
    {
        using var run = GameRun.InFirstLevel(task: ShopTask);
        // Buy returns half a second after the answer, so with a delivery of two seconds the screen
        // is closed and the place changed while the goods are still on their way.
        run.Find<LocalStore>().DeliverySeconds = 2;
        GameRun.Raise(new UIEvents.NoAds.OnEnterPress());
        run.Run(seconds: 0.5f);
        Buy<NoAdsProposeController>(run, "Plain");
        run.Click<NoAdsProposeController>("Close");
        Assert.False(Vantrel.noAds);

        if (place == "another screen")
            GameRun.Raise(new UIEvents.LevelsRoadmap.OnEnterPress());
        else if (place == "another scene")
            run.JumpIntoRaid();

        // Three seconds outlast the rest of the delivery. Exact amounts are compared because a
        // second delivery would show as 100 gems and 200 wood.
        run.Run(seconds: 3);
        Assert.Equal((true, 50, 100), (Vantrel.noAds, CharacterSaveHandler.GemsCount, run.Wallet("wood")));
    }

    [Fact]
    public void What_was_bought_just_before_the_game_closed_comes_once_at_the_next_start()
    {
        var files = new DataFolder();

        using (var first = GameRun.InFirstLevel(files, task: ShopTask))
        {
            Open<ShopReDirectButton>(first);
            // The run is disposed about half a second after the answer, well before these two
            // seconds are over, so the purchase is left pending in the files.
            first.Find<LocalStore>().DeliverySeconds = 2;
            Buy<ShopUIController>(first, "Few");
        }

        // The first start has to hand over the pending pack and the second has to add nothing. The
        // 200 gems are the doubled first purchase; a repeated delivery would raise them.
        for (var start = 0; start < 2; start++)
        {
            using var run = GameRun.InFirstLevel(files, task: ShopTask);
            run.Run(seconds: 1);
            Assert.Equal(200, CharacterSaveHandler.GemsCount);
        }
    }

    [Fact]
    public void What_waits_for_a_new_game_comes_whole_once_a_restart_keeps_that_game()
    {
        var files = new DataFolder();

        using (var first = GameRun.InFirstLevel(files, task: ShopTask))
        {
            Open<ShopButton>(first);
            first.Find<LocalStore>().DeliverySeconds = 2;
            Buy<ShopUIController>(first, "VIP");
            // The tutorial is set after the purchase and before the delivery, so the next start
            // finds both a pending pack and an unfinished tutorial.
            TutorialSaveHandler.SetTutorial(new TutorialData(TutorialType.Welcome));
        }

        using var run = GameRun.InFirstLevel(files, task: 0, hasTutorial: true);
        run.Run(seconds: 1);
        Assert.Equal((false, false, 0), (Vantrel.noAds, PurchasesSaveHandler.IsNoRewardAds(), run.Wallet("wood")));

        // Completing the tutorial group releases the pack. Until then a full second of running
        // must give no part of it, neither the two advert flags nor the wood.
        TutorialSaveHandler.TutorialGroupCompleted();
        run.Run(seconds: 1);
        Assert.Equal((true, true, 350), (Vantrel.noAds, PurchasesSaveHandler.IsNoRewardAds(), run.Wallet("wood")));
        Assert.Empty(run.Errors);
    }

    [Fact]
    public void A_pack_is_saved_with_all_that_it_holds_or_not_at_all()
    {
        using var run = GameRun.InFirstLevel(task: ShopTask);
        Open<ShopButton>(run);
        var saves = new List<byte[]?>();
        // Takes a copy of the save file at each resource event. If the pack were saved piece by
        // piece, a later copy would differ from the first.
        EventHolder<ResourceEvents.OnResourcesWereAdded>.AddListener(_ => saves.Add(run.Files.ReadBytes("/Save.dat")));
        Buy<ShopUIController>(run, "VIP");
        // With a single copy the comparison below would hold by itself, so at least two events are
        // required.
        Assert.True(saves.Count > 1);
        Assert.All(saves, save => Assert.Equal(saves[0], save));
    }

    [Fact]
    public void Packs_and_boosts_leave_the_shop_when_bought_and_hold_after_a_restart()
    {
        var files = new DataFolder();

        using (var first = GameRun.InFirstLevel(files, task: ShopTask))
        {
            Open<ShopButton>(first);
            Buy<ShopUIController>(first, "Gun");
            Assert.Equal((false, true), (IsShown(first, "Gun"), IsShown(first, "Damage")));
            Buy<ShopUIController>(first, "Tool");
            Buy<ShopUIController>(first, "VIP");
            // The section of packs disappears with the last of its three cards, while buying the
            // gun pack alone hid just that card.
            Assert.Equal((200, 250, false), (CharacterSaveHandler.GemsCount, first.Wallet("wood"), IsShown(first, "Packs")));
        }

        using var run = new GameRun(files, "FirstLevel");
        // The counters are attached before the run is stepped towards the shop button, so boosts
        // that start while the level loads are counted too.
        var (guns, tools, ends) = (GameRun.Hear<CharacterEvents.StartWeaponMultiply>(), GameRun.Hear<CharacterEvents.StartToolMultiply>(), GameRun.Hear<CharacterEvents.CompleteToolMultiply>());
        run.Until(() => run.World.Objects.Find<ShopButton>() is not null);
        GameRun.Raise(new TutorialEvents.OnToolUpgradeComplete());
        // Running past 65 seconds of world time gives a boost with a time limit of a minute the
        // chance to end; no end may be heard.
        run.UntilLater(() => run.World.Time.Now > 65);
        Assert.Equal((1, 1, 0), (guns.Count, tools.Count, ends.Count));
        Assert.Equal((true, true, null), (Vantrel.noAds, PurchasesSaveHandler.IsNoRewardAds(), run.World.Objects.Find<Multiplier>()));

        Open<ShopButton>(run);
        Assert.Equal((false, false, true), (IsShown(run, "Packs"), IsShown(run, "Damage"), IsShown(run, "Gem packs")));
    }

    [Theory]
    [InlineData(2, 0, 150)]
    [InlineData(ShopTask, 50, 100)]
    public void The_offer_closes_with_its_purchase_and_gives_what_its_card_has_listed(int task, int gems, int wood)
    {
        using var run = GameRun.InFirstLevel(task: task);
        Assert.Null(run.World.Objects.Find<NoAdsController>());
        GeneralSaveHandler.SetNoAdsAsShown();
        GameRun.Raise(new HobrineEvents.OnNoAdsShow());
        Open<NoAdsController>(run);

        // The labels are read while the card is open, because the purchase closes the offer and
        // its button is gone afterwards.
        var listed = new List<Label>();
        run.World.Objects.Find<NoAdsPackProposition>()!.Object.GetAllInChildren(listed);
        Assert.Contains($"{wood}", listed.Select(label => label.Text));
        Buy<NoAdsProposeController>(run, "Plain");

        // The plain offer sets the first advert flag and leaves the reward adverts on, unlike the
        // VIP pack, which sets both.
        Assert.Equal((gems, wood, true, false), (CharacterSaveHandler.GemsCount, run.Wallet("wood"), Vantrel.noAds, PurchasesSaveHandler.IsNoRewardAds()));
        Assert.Equal((true, 1, null), (run.Get<UISMController>().IsInGame, run.World.Time.Scale, run.World.Objects.Find<NoAdsController>()));
    }

    private static void Open<TButton>(GameRun run) where TButton : Component
    {
        // The wait before the click lets a button appear that an event has just called for, as
        // with OnNoAdsShow; the wait after it lets the screen open.
        run.Run(seconds: 0.5f);
        run.Click(run.World.Objects.Find<TButton>()!);
        run.Run(seconds: 0.5f);
    }

    private static void Buy<TScreen>(GameRun run, string card, string answer = "Confirm") where TScreen : Component
    {
        // The card's button brings up the store's question, which needs a moment before it can be
        // clicked. The last wait covers a delivery without delay but not one of two seconds.
        run.Click<TScreen>($"{card}/Buy");
        run.Run(seconds: 0.4f);
        run.Click<StoreQuestion>(answer);
        run.Run(seconds: 0.5f);
    }

    private static Switchable Part(GameRun run, string name)
    {
        var parts = new List<Switchable>();
        // Inactive objects are included so that a hidden part can be found and asked for its
        // state. Single throws when the name is missing or used twice.
        run.Find<ShopUIController>().Object.GetAllInChildren(parts, includeInactive: true);
        return parts.Single(part => part.Object.Name == name);
    }

    private static bool IsShown(GameRun run, string name) => Part(run, name).Object.IsActive;
}
