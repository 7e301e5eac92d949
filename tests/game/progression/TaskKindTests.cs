/*
 * Walks through the list of tasks and checks which deeds count for them, what their card shows and
 * where they lead the player. Deeds are mostly announced with GameRun.Raise, TaskYard.Answer plays
 * the part of the world when a task asks how things stand, and GameRun.Hear collects the requests
 * that a task sends out. Answers must be in place before the task asks, and a list from Hear holds
 * what came after it was made. The tests on GameRun.InFirstLevel give no answers of their own and
 * leave them to the level.
 */
using Game;
using Game.Core;
using Game.Data;
using Game.Entity;
using Game.Events;
using Game.UI;
using SaveLoadSystem;
using Tests.Core;

namespace Tests.Progression;

public sealed class TaskKindTests
{
    /// <summary>For a task of each kind: what the world does meanwhile and must not count, and what completes the task.</summary>
    private static readonly (int Task, Action<TaskYard> Other, Action<TaskYard> Deed)[] Deeds =
    [
        (1, y => Broken(y, "gate_rubble"), y => Broken(y, "crates")),
        (2, y => Taken(y, "grove_boxes"), _ => GameRun.Raise(new TaskEvents.Task.OnPistolPickedUp())),
        (3, _ => GameRun.Raise(new TurretEvents.OnTurretBuilded(2)), _ => GameRun.Raise(new TurretEvents.OnTurretBuilded(1))),
        (5, _ => GameRun.Raise(new UpgradeWeaponEvents.OnClaimUpgrade()), _ => GameRun.Raise(new UpgradeToolEvents.OnClaimUpgrade())),
        (7, y => Repaired(y, "south_gate"), y => Repaired(y, "north_gate")),
        (9, _ => GameRun.Raise(new UpgradeToolEvents.OnClaimUpgrade()), _ => GameRun.Raise(new UpgradeWeaponEvents.OnClaimUpgrade())),
        (11, y => Visited(y, "pond_tent"), y => Visited(y, "radio_mast")),
        (12, _ => GameRun.Raise(new NPCEvents.OnRescue(2)), _ => GameRun.Raise(new NPCEvents.OnRescue(1))),
        (13, _ => GameRun.Raise(new TurretEvents.OnTurretUpgraded(2)), _ => GameRun.Raise(new TurretEvents.OnTurretUpgraded(1))),
        (15, y => Crafted(y, "iron"), y => Crafted(y, "plastic")),
        (19, y => Paid(y, "wood"), y => Paid(y, "iron")),
        (21, y => Cleaned(y, "hill"), y => Cleaned(y, "house_ground")),
        (22, y => Array.ForEach(["wood", "iron", "battery"], resource => y.Give(resource, 900)), y => y.Give("people", 2)),
        (23, y => Built(y, "tower_house"), y => Built(y, "house")),
        (29, y => Taken(y, "special_box"), y => Taken(y, "grove_boxes")),
        (30, _ => GameRun.Raise(new NPCEvents.OnUpgrade(2, 2)), _ => GameRun.Raise(new NPCEvents.OnUpgrade(1, 2))),
        (42, _ => GameRun.Raise(new NPCEvents.Soha.OnLeave()), _ => GameRun.Raise(new NPCEvents.Soha.OnRescue())),
        (43, _ => GameRun.Raise(new NPCEvents.Soha.OnLeave()), _ => GameRun.Raise(new TaskEvents.Task.OnHelicopterLanded())),
        (44, _ => GameRun.Raise(new NPCEvents.Soha.OnRescue()), _ => GameRun.Raise(new NPCEvents.Soha.OnLeave())),
    ];

    [Fact]
    public void Each_kind_counts_its_own_deed_and_no_other()
    {
        using var yard = new TaskYard(task: 0);

        TaskYard.Answer<TaskEvents.Progression.OnProgressCheck>(check =>
        {
            for (var i = 0; i < yard.Tasks.CurrentTask!.TaskProgressTarget; i++)
                check.ProgressCallback.AddProgress();
        });
        // Level 1 keeps the training task at 1 of 2; a higher answer could complete it before its
        // deed.
        TaskYard.Answer<NPCEvents.OnUpgradeCheck>(check => check.LevelCallback!(1));

        // The table must stay in rising order of the index, since the loop below moves the list of
        // tasks forward and not back.
        foreach (var (index, other, deed) in Deeds)
        {
            // The tool and the gun may have been improved as other deeds.
            GameRun.Raise(new UpgradeToolEvents.OnDowngrade());
            // Task 5, for example, gets a gun upgrade as the deed that must not count, and without
            // the downgrade task 9 would begin with its gun already improved.
            GameRun.Raise(new UpgradeWeaponEvents.OnDowngrade());

            while (yard.Tasks.CurrentTaskIndex < index)
                GameRun.Raise(new TaskEvents.Progression.OnCompleteImmediately());

            // Offers of the shop may have opened over the card.
            yard.Run.Step();
            yard.Run.Get<UISMController>().SetState(UIType.InGame);
            yard.Settle();
            // Progress can start above zero: the axe task begins at 1 of 2, so the loop below does
            // a single deed for it.
            var (name, progress) = (yard.Current, yard.Run.Saved.Task.TaskProgress);
            other(yard);
            // The foreign deed may neither finish the task nor move its progress, so both are
            // compared with what was noted before it.
            Assert.Equal((name, index, progress), (yard.Current, yard.Tasks.CurrentTaskIndex, yard.Run.Saved.Task.TaskProgress));

            for (var steps = yard.Tasks.CurrentTask!.TaskProgressTarget - progress; steps > 0; steps--)
            {
                Assert.Equal(name, yard.Current);
                deed(yard);
            }

            // The name is the same on both sides and serves the failure message; what is checked
            // is that the list has moved on by exactly one task.
            Assert.Equal((name, index + 1), (name, yard.Tasks.CurrentTaskIndex));
        }
    }

    [Fact]
    public void A_player_who_has_done_it_all_before_is_only_stopped_by_what_the_world_cannot_tell()
    {
        // The save tells of a past in which territory, tool, gun and turret 1 are already dealt
        // with, and the listeners below answer for further things that a task may ask about.
        using var yard = new TaskYard(task: 1, prepare: yard =>
        {
            TerritorySaveHandler.Save(3, 0);
            (yard.Run.Saved.Tool.Level, yard.Run.Saved.Weapon.Level) = (5, 2);
            TurretSaveHandler.Add(new TurretSaveUnit(1, TurretProgressType.Complete, 0, []) { UpgradeIndex = 1 });
        });
        TaskYard.Answer<TaskEvents.Progression.OnTurretBuildCheck>(check => check.OnCallback!(true));
        TaskYard.Answer<TaskEvents.Progression.OnShelterBuildedCheck>(check => check.OnCallback!(true));
        TaskYard.Answer<TaskEvents.Progression.OnHelicopterLandCheck>(check => check.OnCallback!(true));
        TaskYard.Answer<TaskEvents.Task.OnLootalbeCleaningRequest>(request => request.AddProgress(6));
        TaskYard.Answer<NPCEvents.OnRescueCheck>(check => check.Callback!(true));
        TaskYard.Answer<NPCEvents.OnUpgradeCheck>(check => check.LevelCallback!(3));
        var stops = new HashSet<Type>();

        while (yard.Tasks.CurrentTask is not CoomingSoonTask)
        {
            var name = yard.Current;

            // Gives the task ChangeSeconds to complete by itself, looking every 0.1 seconds; the
            // state is set back to InGame whenever something else has come up over the game.
            for (var waited = 0f; waited < TaskYard.ChangeSeconds && yard.Current == name; waited += 0.1f)
            {
                if (!yard.Run.Get<UISMController>().IsInGame)
                    yard.Run.Get<UISMController>().SetState(UIType.InGame);

                yard.Run.Run(0.1f);
            }

            // A task that went by itself is no stop; what follows is for those that stayed.
            if (yard.Current != name)
                continue;

            stops.Add(yard.Tasks.CurrentTask!.GetType());
            // Pushes the waiting task on, without which the loop would stay at it.
            GameRun.Raise(new TaskEvents.Progression.OnCompleteImmediately());
        }

        Type[] untold = [typeof(InvestigateTask), typeof(CraftResourceTask), typeof(CollectResourceTask), typeof(SohaWardrobeRescueTask), typeof(SohaWardrobeLeaveTask)];
        // Makes sure that the run did stop somewhere, as an empty set would pass the next check.
        // The kinds in the array need not all turn up, but no other may.
        Assert.Contains(typeof(InvestigateTask), stops);
        Assert.Empty(stops.Except(untold));
    }

    [Fact]
    public void A_price_shows_what_is_missing_and_leads_to_the_site_only_when_the_wallet_holds_all_of_it()
    {
        using var yard = new TaskYard(task: 8);
        // Of the 30 wood 10 are awaited, so the card asks for 20, and the current 5 are not taken
        // off as well. The 25 given below cover that, while 14 iron leave 1 missing.
        var wood = new ResourcePayProgression(yard.Asset<ResourceData>("wood"), 30, currentProgress: 5, awaitProgress: 10);
        var iron = new ResourcePayProgression(yard.Asset<ResourceData>("iron"), 15, 0, 0);
        TaskYard.Answer<TaskEvents.Progression.OnTurretBuyZoneInteraction>(request => request.SetProgress([wood, iron]));
        var (searches, ways, looks) = (GameRun.Hear<LootableEvents.OnLootableSearch>(), GameRun.Hear<TaskEvents.WayPoint.OnLoopTargetRequest>(), GameRun.Hear<TaskEvents.Observe.OnCameraTargetRequest>());
        yard.Settle();
        Assert.EndsWith("20 | 15", yard.Card);

        yard.Give("wood", 25);
        yard.Give("iron", 14);
        GameRun.Raise(new TaskEvents.Observe.OnTaskObserve());
        Assert.EndsWith("0/1 | 1", yard.Card);
        // While anything is missing, the request goes to a search for it, and neither arrow nor
        // camera turns to the site.
        Assert.Equal(("iron", 0, 0), (Assert.Single(searches).Resource.Name, ways.Count, looks.Count));

        yard.Give("iron", 1);
        GameRun.Raise(new TaskEvents.Observe.OnTaskObserve());
        Assert.Equal(("site_2", "site_2"), (Assert.Single(ways).TaskID.Name, Assert.Single(looks).TaskID.Name));
    }

    /// <summary>
    /// Runs in the level itself, so the price is the one announced there and not an answer given by
    /// the test.
    /// </summary>
    [Theory]
    [InlineData(19, "Bring iron to the south gate", "iron", "south_gate")]
    [InlineData(43, "Light a signal fire", "wood", "helicopter_pad")]
    public void A_gate_and_the_signal_fire_ask_for_what_is_missing_like_any_other_price(int task, string name, string resource, string place)
    {
        using var run = GameRun.InFirstLevel(task: task);
        var (needs, ways) = (GameRun.Hear<TaskEvents.OnResourceInf>(), GameRun.Hear<TaskEvents.WayPoint.OnLoopTargetRequest>());
        var (searches, looks) = (GameRun.Hear<LootableEvents.OnLootableSearch>(), GameRun.Hear<TaskEvents.Observe.OnCameraTargetRequest>());
        run.Run(TaskYard.ChangeSeconds);
        var price = Assert.Single(needs[^1].Resources);
        // One short of the price, so that the last piece alone decides between the search and the
        // way to the place.
        run.Give(resource, price.Capacity - 1);
        Assert.Equal($"{name} | 0/{run.Get<TaskController>().CurrentTask!.TaskProgressTarget} | 1", TaskYard.Read(run.Find<TaskPanelController>().Object));

        GameRun.Raise(new TaskEvents.Observe.OnTaskObserve());
        Assert.Equal((resource, 0, 0), (Assert.Single(searches).Resource.Name, ways.Count, looks.Count));

        run.Give(resource, 1);
        // No OnTaskObserve is raised after the last piece: the arrow has to come by itself once
        // the price is complete.
        Assert.Equal(place, Assert.Single(ways).TaskID.Name);
    }

    [Fact]
    public void A_raid_is_asked_for_only_as_long_as_home_lacks_what_is_missing()
    {
        using var run = GameRun.InFirstLevel(task: 22);
        var (ways, searches) = (GameRun.Hear<TaskEvents.WayPoint.OnLoopTargetRequest>(), GameRun.Hear<LootableEvents.OnLootableSearch>());
        run.Run(TaskYard.ChangeSeconds);
        GameRun.Raise(new TaskEvents.Observe.OnTaskObserve());
        Assert.Equal(("raid_pad", 0), (ways[^1].TaskID.Name, searches.Count));

        run.Run(4);
        var price = run.World.Assets.Get<ShelterLevelData>("house").OpenResources.ToDictionary(entry => entry.Data.Name, entry => entry.Capacity);
        run.Give("battery", price["battery"]);
        run.Give("people", price["people"]);
        // Forgets the ways asked for until now, so that the count covers what follows the gift of
        // iron, when wood alone is missing.
        ways.Clear();
        run.Give("iron", price["iron"]);
        GameRun.Raise(new TaskEvents.Observe.OnTaskObserve());
        Assert.Equal(("wood", 0), (Assert.Single(Assert.Single(searches).Resources).Name, ways.Count));

        // Wood was the last missing part, so the raid task completes and the one for building the
        // house takes over.
        run.Give("wood", price["wood"]);
        Assert.Equal("build_house", run.Get<TaskController>().CurrentTask!.Name);
    }

    [Fact]
    public void A_paid_upgrade_asks_for_nothing_more_and_calls_the_player_back_when_it_is_ready()
    {
        using var yard = new TaskYard(task: 5);
        yard.Settle();
        Assert.Equal($"Make a better axe | 1/2 | {yard.Asset<ToolData>("hatchet").Resources.Single().Capacity}", yard.Card);

        var ways = GameRun.Hear<TaskEvents.WayPoint.OnLoopTargetRequest>();
        // Sets the saved state directly; the card is read after the gift of wood that follows.
        // While the upgrade runs the price is gone, although progress is still 1 of 2.
        CharacterSaveHandler.SetToolProgressType(UpgradeProgressType.Upgrade);
        yard.Give("wood", 1);
        Assert.Equal(("Make a better axe | 1/2", 0), (yard.Card, ways.Count));

        CharacterSaveHandler.SetToolProgressType(UpgradeProgressType.Claim);
        GameRun.Raise(new UpgradeToolEvents.OnBlendComplete());
        yard.Settle();
        Assert.NotEmpty(ways);
    }

    [Fact]
    public void A_training_shows_its_price_until_it_is_paid_and_leads_back_to_be_claimed()
    {
        using var yard = new TaskYard(task: 30);
        // The listener below captures this variable, so a new value assigned later is what the
        // next check is told.
        var progression = UpgradeProgressType.Await;
        TaskYard.Answer<NPCEvents.OnUpgradeCheck>(check => check.LevelCallback!(1));
        TaskYard.Answer<NPCEvents.OnTrainingCheck>(check => check.Callback!(progression));
        var ways = GameRun.Hear<TaskEvents.WayPoint.OnLoopTargetRequest>();
        yard.Settle();
        Assert.Equal($"Train Rowan | 1/2 | {string.Join(" | ", yard.Asset<NPCUpgradeData>("rowan_2").Resources.Select(part => part.Capacity))}", yard.Card);

        progression = UpgradeProgressType.Upgrade;
        // The 1 is Rowan's id. The changed variable reaches the task when it asks again, and this
        // event gives it the occasion.
        GameRun.Raise(new NPCEvents.OnTrainingUpdate(1));
        Assert.Equal(("Train Rowan | 1/2", 0), (yard.Card, ways.Count));

        progression = UpgradeProgressType.Claim;
        GameRun.Raise(new NPCEvents.OnTrainingUpdate(1));
        Assert.Equal("rowan", Assert.Single(ways).TaskID.Name);
    }

    [Fact]
    public void The_arrows_come_back_for_a_player_who_walks_off_before_his_press_has_paid()
    {
        using var yard = new TaskYard(task: 5);
        // The whole price is in the wallet before the task settles, and listening starts after
        // that, so arrows sent until then are not counted.
        yard.Run.Give(yard.Asset<ToolData>("hatchet").Resources);
        yard.Settle();
        var ways = GameRun.Hear<TaskEvents.WayPoint.OnLoopTargetRequest>();

        GameRun.Raise(new UpgradeToolEvents.OnEarlyUpgradeApplyClick());
        Assert.Empty(ways);

        // The press has led to no payment here, so leaving must bring the arrow back, and exactly
        // once.
        GameRun.Raise(new UpgradeToolEvents.OnDeactivation());
        Assert.Single(ways);
    }

    [Fact]
    public void The_card_names_the_tool_that_a_task_needs_and_ticks_it_once_it_is_claimed()
    {
        using var yard = new TaskYard(task: 6);
        // One of the two steps is reported as done, hence 1/2; the tick for the tool does not
        // depend on it and waits for the claim.
        TaskYard.Answer<TaskEvents.Progression.OnProgressCheck>(check => check.ProgressCallback.AddProgress());
        var tick = yard.Run.Find<ToolAdditionalInf>().Object.Find("Tick")!;
        yard.Settle();
        Assert.Equal(("Clear the way to the gate | 1/2 | LVL 2", false), (yard.Card, tick.IsActive));

        GameRun.Raise(new UpgradeToolEvents.OnClaimUpgrade());
        Assert.True(tick.IsActive);
    }

    /// <summary>
    /// Like the helpers after it, this announces a deed by its event and breaks nothing in the
    /// world, so a deed can be repeated as often as the task's target asks.
    /// </summary>
    private static void Broken(TaskYard yard, string id) => GameRun.Raise(new TaskEvents.Task.OnObjectDestroyed(yard.Id(id)));

    private static void Taken(TaskYard yard, string id) => GameRun.Raise(new TaskEvents.Task.OnResourcePickedUp(yard.Id(id)));

    private static void Repaired(TaskYard yard, string id) => GameRun.Raise(new TaskEvents.Task.OnRepaired(yard.Id(id)));

    private static void Visited(TaskYard yard, string id) => GameRun.Raise(new TaskEvents.Task.Investigate.OnInvestigated(yard.Id(id)));

    private static void Cleaned(TaskYard yard, string id) => GameRun.Raise(new TaskEvents.Task.OnLootableCleaned(yard.Id(id)));

    private static void Built(TaskYard yard, string level) => GameRun.Raise(new TaskEvents.Task.OnShelterBuilded(yard.Asset<ShelterLevelData>(level)));

    private static void Crafted(TaskYard yard, string resource) =>
        GameRun.Raise(new TaskEvents.Task.OnCraftResourcesCollected(yard.Asset<ResourceData>(resource), 1));

    /// <summary>
    /// Pays for the south gate whatever the resource, so the two deeds of task 19 differ in the
    /// resource alone: wood must not count, iron must.
    /// </summary>
    private static void Paid(TaskYard yard, string resource) => GameRun.Raise(
        new FixableEvents.OnFixResourcePayment(yard.Id("south_gate"), new ResourceCapacity(yard.Asset<ResourceData>(resource), 1, isPerkAffect: true)));
}
