/*
 * Drives the tool, gun and crafting stations through whole visits: a test fills the wallet or the
 * save, enters a station, presses its buttons, lets game time pass, and then reads labels, wallet,
 * timer and save. All of it goes through one StationVisit, which holds the running game, and
 * TimedWork, which gives the three kinds of station the same buttons and timer. Tests that need a
 * finished job write level and progress into the save, restart, and then enter and claim. The
 * seconds run between steps decide which phase is seen.
 */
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
using Tests.Progression;

namespace Tests.Base;

public sealed class WorkshopTests : IDisposable
{
    private readonly StationVisit _visit = new();

    private TimedWork Tool => TimedWork.Of("tool", _visit);

    private TimedWork Gun => TimedWork.Of("gun", _visit);

    [Fact]
    public void The_first_axe_is_paid_waited_for_claimed_and_followed_by_the_next_offer()
    {
        var (early, flights) = (GameRun.Hear<UpgradeToolEvents.OnEarlyUpgradeApplyClick>(), GameRun.Hear<ResourceEvents.OnResourceGroupPay>());
        var (axe, hatchet, next) = (Get("stone_axe"), Get("hatchet"), Get("steel_axe"));
        var (price, seconds) = (hatchet.Resources.Single().Capacity, (int)hatchet.Duration.TotalSeconds);
        // Two more than the price: the 2 left over show that the double press below paid only
        // once.
        _visit.SetWallet(("wood", price + 2));
        Tool.Enter();
        _visit.Press(Tool.OrderButton, times: 2);
        _visit.Run.Run(1);
        // Both presses are announced as early clicks, but Single fails unless there was exactly
        // one payment, and its count has to equal the price.
        Assert.Equal((2, price, 2), (early.Count, flights.Single().Count, _visit.Wallet("wood")));
        Assert.Equal((seconds - 1, null), (Tool.SecondsLeft, Tool.SkipButton));

        _visit.Run.Run(seconds + 1.5f);
        _visit.Press(Tool.ClaimButton);
        // The result opens on the old level and counts up to 2 only later, so this must be read
        // before more time passes.
        Assert.Equal(["NEW TOOL", "Damage", $"{axe.Damage}", $"{hatchet.Damage}", "LEVEL 1", "Now you can break"], Texts(Tool));
        _visit.Run.Run(3);
        Assert.Contains("LEVEL 2", Texts(Tool));
        Assert.Equal(hatchet.BreakableObjects.Count, All<BreakableObjectVisualizer>(Tool).Count(cell => cell.Transform.LocalScale.X == 1));

        _visit.Run.Run(2);
        Assert.Equal(["LEVEL 3", "TOOL WORKSHOP", .. next.Resources.Select(part => $"{part.Capacity}"), "UPGRADE"], Texts(Tool));
    }

    [Fact]
    public void What_is_missing_is_red_and_a_press_searches_for_the_first_of_it()
    {
        var searches = GameRun.Hear<LootableEvents.OnLootableSearch>();
        var colors = GameConfig.Instance.Workshop;
        _visit.Run.Saved.Tool.Level = 3;
        var (wood, iron) = (Get("power_saw").Resources[0].Capacity, Get("power_saw").Resources[1].Capacity);
        _visit.SetWallet(("wood", wood), ("iron", iron - 1));
        Tool.Enter();

        // Exactly enough wood passes, iron that is one short does not, and neither does the third
        // resource, which the wallet was not given.
        Assert.Equal(
            [colors.ResourceEnough, colors.ResourceNotEnough, colors.ResourceNotEnough],
            All<ResourceRequestCounter>(Tool).Select(counter => counter.Object.GetInChildren<Label>()!.Color));

        _visit.Press(Tool.OrderButton);
        _visit.Run.Run(0.5f);
        Assert.Equal((_visit.Resource("iron"), wood, null), (searches.Single().Resource, _visit.Wallet("wood"), Tool.SecondsLeft));
    }

    [Fact]
    public void Walking_off_during_the_press_animation_pays_nothing_and_leaves_the_button_working()
    {
        Tool.Prepare();
        _visit.Press(Tool.OrderButton);
        // He leaves before the game is run any further, so the payment, which waits for the press
        // animation, has not happened yet.
        _visit.Leave();
        Assert.Equal((TimedWork.Savings, null), (_visit.Wallet("iron"), Tool.SecondsLeft));

        Tool.Enter();
        _visit.Press(Tool.OrderButton);
        _visit.Run.Run(0.2f);
        Assert.Equal(Tool.Seconds, Tool.SecondsLeft);
    }

    /// <summary>They are chosen while the offer is open, and take half off.</summary>
    [Theory]
    [InlineData("tool", "iron", 2)]
    [InlineData("gun", "iron", 2)]
    [InlineData("craft", "wood", 1)]
    public void Perks_lower_price_and_time_at_once(string kind, string resource, int timesCheaper)
    {
        // All five are granted for each kind of station. For crafting only the time is halved,
        // which is why its row divides the price by 1.
        string[] perks = ["cheaper_tool_price", "cheaper_gun_price", "tool_crafting_speed", "gun_crafting_speed", "armature_crafting_speed"];
        var work = TimedWork.Of(kind, _visit);
        var price = work.PriceOf(resource) / timesCheaper;
        work.Prepare();

        Array.ForEach(perks, perk => _visit.Run.SetBonus(perk, 50));
        _visit.Run.Grant(perks);
        // The offer has stayed open since Prepare, so the lower price must reach the label without
        // a new visit.
        Assert.Contains(price.ToText(), Texts(work));

        _visit.Press(work.OrderButton);
        _visit.Run.Run(0.2f);
        Assert.Equal((price, work.Seconds / 2), (TimedWork.Savings - _visit.Wallet(resource), work.SecondsLeft));
    }

    /// <summary>Slots are written from left to right as the levels in them, after the turn; the middle one is starred.</summary>
    [Theory]
    [InlineData(1, "1 *2 3 4", "PISTOL", 2, "pistol_pair")]
    [InlineData(3, "2 3 *4 5 6", "SHOTGUN", 1, "smg")]
    [InlineData(5, "4 5 *6 7 8", "SMG", 1, "rifle")]
    [InlineData(11, "10 11 *12", "MACHINE GUN", 2, "machine_gun")]
    public void The_wheel_turns_the_new_gun_into_the_middle(int level, string wheel, string name, int sectors, string nextType)
    {
        // The claim raises the gun to level + 1, which takes the middle with up to two neighbours
        // on each side: from 3 the wheel reads 2 3 *4 5 6, while from 11 nothing stands to the
        // right of 12.
        _visit.Run.Saved.Weapon.Level = level;
        ClaimFinishedGun();
        _visit.Run.Run(3);

        // Slots shrunk to zero are left out. The rest are sorted by position, so the order of the
        // objects does not matter.
        var cells = All<UpgradeCell>(Gun).Where(cell => cell.Transform.LocalScale.X > 0).OrderBy(cell => cell.Transform.LocalPosition.X);
        Assert.Equal(wheel, string.Join(' ', cells.Select(cell => $"{(cell.Transform.LocalPosition.X == 0 ? "*" : "")}{cell.UpgradeLevel}")));
        // Only levels beyond the one just claimed carry a lock: after claiming 4, those are 5 and
        // 6.
        Assert.All(cells, cell => Assert.Equal(cell.UpgradeLevel > level + 1, cell.Object.GetInChildren<UpgradeCellLock>() is not null));
        Assert.Equal([name, $"LEVEL {level + 1}"], Texts(Gun).Take(2));
        Assert.Equal(sectors, Gun.Shown("Sectors")!.Transform.Children.Count(sector => sector.Object.IsActive && sector.Object.Get<Image>()!.Color.R > 0.9f));
        Assert.Same(_visit.World.Assets.Get<Sprite>(nextType), Gun.Shown("Next")!.Get<Image>()!.Sprite);

        // At the top level nothing is left to offer.
        _visit.Run.Run(1.5f);
        Assert.Equal(level < 11, Gun.OrderButton is not null);
        Assert.Equal(level < 11, Texts(Gun).Count > 0);

        _visit.Leave();
        Assert.Equal(level < 11, IsMarked<WeaponWorkshopController>());
    }

    [Fact]
    public void Nothing_marks_a_workshop_that_had_nothing_left_to_offer_when_the_game_was_closed()
    {
        // The tool has no offer beyond level 5. The gun stays at its starting level and shows that
        // marks do appear after a restart.
        _visit.Run.Saved.Tool.Level = 5;
        _visit.Restart(TimeSpan.Zero);
        Assert.Equal((false, true), (IsMarked<ToolWorkshopController>(), IsMarked<WeaponWorkshopController>()));
    }

    [Fact]
    public void A_kill_in_the_middle_of_a_claim_leaves_the_whole_claim_for_the_next_start()
    {
        var atTheKill = new DataFolder();
        (_visit.Run.Saved.Weapon.Level, _visit.Run.Saved.Weapon.ProgressType) = (5, UpgradeProgressType.Claim);
        _visit.Restart(TimeSpan.Zero);
        Gun.Enter(thenSeconds: 1.2f);

        // Raised after the level has risen, and before the power is added.
        var kill = new Listeners().On<TaskEvents.Task.OnWeaponUpgraded>(_ => _visit.Run.Files.CopyTo(atTheKill));
        kill.Add();
        _visit.Press(Gun.ClaimButton);
        kill.Remove();
        var claimed = Progress();

        // Ends the game as a kill does, so equality means that the claim itself had already been
        // written to disk.
        _visit.Restart(TimeSpan.Zero, isKilled: true);
        Assert.Equal(claimed, Progress());
        Assert.True(claimed is (6, > 0, UpgradeProgressType.Await));

        // Goes back to the snapshot. Level 5, power 0 and an open claim show that the raised level
        // had not reached the disk without its power.
        atTheKill.CopyTo(_visit.Run.Files);
        _visit.Restart(TimeSpan.Zero, isKilled: true);
        Assert.Equal((5, 0, UpgradeProgressType.Claim), Progress());

        static (int, int, UpgradeProgressType) Progress() =>
            (CharacterSaveHandler.WeaponLevel, CharacterSaveHandler.GetPower, CharacterSaveHandler.WeaponProgression);
    }

    [Theory]
    [InlineData("tool")]
    [InlineData("gun")]
    public void A_claim_in_a_wave_covers_none_of_the_fight(string kind)
    {
        var work = TimedWork.Of(kind, _visit);
        work.Prepare();
        _visit.Press(work.OrderButton);
        _visit.Run.Run(0.2f);
        _visit.Minimise(TimeSpan.FromHours(1));
        GameRun.Raise(new UIEvents.OnStartButton());

        // Until the camera is back from the fence.
        _visit.Run.Run(4);

        _visit.Press(work.ClaimButton);
        Assert.Equal((1, null), (work.Rewards, work.Shown("Result")));
    }

    [Fact]
    public void A_result_without_level_data_lets_the_workshop_go_on()
    {
        (_visit.Run.Saved.Tool.Level, _visit.Run.Saved.Tool.ProgressType) = (5, UpgradeProgressType.Claim);
        // A claim at level 5 leads to a level that has no data. The station must still return to
        // its upgrade state, with nothing written on it.
        _visit.Restart(TimeSpan.Zero);
        Tool.Enter(thenSeconds: 1.2f);
        _visit.Press(Tool.ClaimButton);

        Assert.Equal(WorkshopType.Upgrade, _visit.Run.Find<StateSwitcherToolWorkshopView>().Current);
        Assert.Empty(Texts(Tool));
    }

    [Fact]
    public void The_tutorial_dims_the_yard_and_points_at_one_button_after_the_other()
    {
        _visit.Run.Give(Get("hatchet").Resources);
        Tool.Enter();
        GameRun.Raise(new TutorialEvents.OnToolUpgradePress());
        _visit.Run.Run(1);
        Assert.True(((UiRect)Tool.OrderButton!.Transform).Contains(All<HandTutorial>(Tool).Single().Transform.Position));

        _visit.Press(Tool.OrderButton);
        // Together with the second run below, this must outlast the hatchet's work, or there would
        // be no claim button to point at.
        _visit.Run.Run(15.5f);
        Assert.Empty(All<HandTutorial>(Tool));
        GameRun.Raise(new TutorialEvents.OnToolClaimPress());
        _visit.Run.Run(1);
        Assert.True(((UiRect)Tool.ClaimButton!.Transform).Contains(All<HandTutorial>(Tool).Single().Transform.Position));
        Assert.Single(All<FadeScreen>(Tool));

        GameRun.Raise(new TutorialEvents.OnToolUpgradeComplete());
        _visit.Run.Run(1);
        Assert.Equal((0, 0), (All<HandTutorial>(Tool).Count, All<FadeScreen>(Tool).Count));
    }

    /// <summary>The slider is given as its least, its most and its first count.</summary>
    /// <param name="pieces">For which the wood suffices. A little is left over.</param>
    [Theory]
    [InlineData(0, "0 0 0", 0)]
    [InlineData(1, "0 1 1", 1)]
    [InlineData(3, "1 3 2", 2)]
    public void The_crafting_station_proposes_half_of_what_can_be_made(int pieces, string range, int output)
    {
        var craft = TimedWork.Of("craft", _visit);
        var recipe = _visit.World.Assets.Get<CraftData>("make_plastic");
        var each = recipe.CraftSwapRequest.ResourceIn.Capacity;
        // One unit short of another piece. If a piece cost 10, 3 pieces would mean 39 wood: 3 can
        // be made and 9 are left.
        var wood = ((pieces + 1) * each) - 1;

        // An earlier choice must not linger.
        craft.Prepare();
        Assert.Equal(recipe.MaxCraftCount, All<Slider>(craft).Single().Max);
        _visit.Leave();
        _visit.SetWallet(("wood", wood));
        craft.Enter();
        var slider = All<Slider>(craft).Single();
        // Half is rounded up: 3 pieces propose 2, and 1 proposes 1. With one piece the slider is
        // fixed at that; with none it stays interactable.
        Assert.Equal((range, pieces != 1), ($"{slider.Min} {slider.Max} {slider.Value}", slider.Interactable));
        Assert.Equal([$"{(pieces > 0 ? output * each : wood)}", $"{output}", "CRAFT"], Texts(craft));

        _visit.Press(craft.OrderButton);
        // With an output of 0 the press pays nothing and starts no timer, and the missing
        // SecondsLeft counts as 0.
        Assert.Equal((wood - (output * each), output * recipe.Duration.TotalSeconds), (_visit.Wallet("wood"), craft.SecondsLeft ?? 0));
    }

    [Fact]
    public void Claimed_plastic_counts_for_its_task_and_the_next_run_is_offered_at_once()
    {
        var craft = TimedWork.Of("craft", _visit);
        craft.Prepare();
        _visit.Press(craft.OrderButton);
        _visit.Minimise(TimeSpan.FromHours(1));
        _visit.Run.Run(1);
        _visit.Press(craft.ClaimButton);

        Assert.NotNull(craft.OrderButton);
        _visit.Run.Until(() => _visit.Run.Saved.Task.TaskIndex == StationVisit.AllOpen + 1 && craft.Rewards == 1);
    }

    [Fact]
    public void The_crafting_station_pulses_when_it_is_found_and_starts_over_when_found_again()
    {
        var station = _visit.Run.Find<CraftController>();
        var highlight = station.Object.GetInChildren<Highlight>()!;
        station.Observe();
        _visit.Run.Run(0.4f);
        Assert.True(highlight is { Enabled: true, Overlay: > 0.4f });

        station.Observe();
        // Read without running the game: the second Observe has put the overlay back to 0 at once
        // instead of letting the first pulse go on.
        Assert.Equal((true, 0), (highlight.Enabled, highlight.Overlay));
        _visit.Run.Run(3);
        Assert.Equal((false, 0), (highlight.Enabled, highlight.Overlay));
    }

    public void Dispose() => _visit.Dispose();

    private ToolData Get(string tool) => _visit.World.Assets.Get<ToolData>(tool);

    /// <summary>
    /// Texts builds on this and tests compare its whole list, so the order in which
    /// GetAllInChildren finds things matters.
    /// </summary>
    private static List<T> All<T>(TimedWork work) where T : class
    {
        var found = new List<T>();
        work.Panels.GetAllInChildren(found);
        return found;
    }

    private static List<string> Texts(TimedWork work) => [.. All<Label>(work).Select(label => label.Text)];

    private bool IsMarked<T>() where T : Component => _visit.Run.Find<T>().Object.Find("Zone/Mark")!.IsActive;

    /// <summary>
    /// The caller sets the level first, since the restart turns the saved level and progress into
    /// the state of the new game. Entering waits 1.2 seconds so that the claim button is there to
    /// press.
    /// </summary>
    private void ClaimFinishedGun()
    {
        _visit.Run.Saved.Weapon.ProgressType = UpgradeProgressType.Claim;
        _visit.Restart(TimeSpan.Zero);
        Gun.Enter(thenSeconds: 1.2f);
        _visit.Press(Gun.ClaimButton);
    }
}
