/*
 * Follows whole trips between the home level and the depot and checks what is saved, paid and
 * released on the way. Tests start with a run at home, move it with helpers such as JumpIntoRaid,
 * TakeExit and Arrive, and compare the wallet and the saved progress. A killed game is imitated by
 * copying the files of a run in the middle of a step and starting another run on the copy. The
 * last tests repeat trips to find listeners, components or scenes that stay behind.
 */
using System.Numerics;
using Engine;
using Game;
using Game.Core;
using Game.Data;
using Game.Entity;
using Game.Events;
using Game.UI;
using SaveLoadSystem;
using Tests.Core;
using static Tests.Raids.RaidTrip;

namespace Tests.Raids;

public sealed class RaidFlowTests
{
    [Fact]
    public void The_pad_leads_to_the_depot_and_its_exit_home_with_the_special_box()
    {
        // Begun in the level, while the saved game still names the intro.
        using var run = GameRun.InFirstLevel(task: FirstRaidTask);
        // Read before the departure, because the character has to stand within half a unit of this
        // point after coming home.
        var checkpoint = GeneralSaveHandler.GetCheckPoint();
        run.SkipAccident();
        run.PressFlyOut();
        run.Arrive(Depot);

        Assert.True(run.IsInputOn);
        Assert.Equal(("first_level", "depot", "depot"), (run.Saved.Progress.LastScene, run.Saved.Progress.CurrentScene, run.Saved.Raids.lastRaidUniqueID));

        run.StandAt<ShelterResourcePickUpController>();
        // The index moves to 1 when the box is picked up, so waiting for it makes sure the battery
        // is taken before the exit.
        run.Until(() => run.Saved.Task.RaidTaskIndex == 1);
        run.TakeExit();

        Assert.True(run.IsInputOn);
        Assert.Equal((1, 0), (run.Wallet("battery"), run.Wallet("people")));
        // Coming home swaps the two scene names and sets the raid task back to 0. The list of
        // picked up items is emptied too, so that the next raid starts afresh.
        Assert.Equal(("depot", "first_level", 0), (run.Saved.Progress.LastScene, run.Saved.Progress.CurrentScene, run.Saved.Task.RaidTaskIndex));
        Assert.Empty(run.Get<ISaveLoadSystem>().RaidData.PickUp.IDs);
        Assert.True(Vector3.Distance(checkpoint, run.Get<CharacterController>().GetPosition()) < 0.5f);

        // The wallet holds what the shelter needs, so the next raid has no box, and goes on to its second task.
        run.JumpIntoRaid();
        Assert.Null(run.Find<ShelterResourcePickUpController>());
        run.Until(() => run.Saved.Task.RaidTaskIndex == 1);
        Assert.Empty(run.Errors);
    }

    [Theory]
    [InlineData(0.1f)]
    [InlineData(4)]
    public void A_game_killed_after_the_rescue_goes_on_at_home_with_the_survivors_paid_once(float afterSeconds)
    {
        var files = new DataFolder();

        using (var run = AtHome())
        {
            run.JumpIntoRaid();
            run.OpenRescue();
            run.Press<RaidReturnCanvas>("Confirm");
            run.Run(afterSeconds);
            // Copied before the arrival, so the copy holds what a game killed at this moment would
            // leave. At 0.1 seconds the reward must already be in it.
            run.Files.CopyTo(files);

            run.Arrive(Home);
            Assert.Equal((2, "first_level"), (run.Wallet("people"), run.Saved.Progress.CurrentScene));
        }

        using var next = Restart(files);
        // The survivors are 2, as in the run that went on. Paying again at the restart would make
        // them 4.
        Assert.Equal((Home, 2, 0), (next.Scene, next.Wallet("people"), next.Saved.General.RaidPowerValue));
        next.Until(() => next.IsInputOn);
    }

    [Fact]
    public void A_game_killed_in_the_departure_stays_home_and_one_killed_in_the_raid_stays_there_without_a_second_box()
    {
        var (departing, raiding) = (new DataFolder(), new DataFolder());

        using (var run = AtHome())
        {
            run.SkipAccident();
            run.PressFlyOut();
            run.Run(seconds: 3);
            // Three seconds after the button the departure is under way but the depot is not
            // reached, and a restart from here has to begin at home.
            run.Files.CopyTo(departing);
            run.Arrive(Depot);
            run.StandAt<ShelterResourcePickUpController>();
            run.Until(() => run.Wallet("battery") == 1);
            // This copy is taken with the box in the wallet and the raid still going on. The
            // restart must stay in the depot, offer no box, and bring home 1 battery instead of 2.
            run.Files.CopyTo(raiding);
        }

        using (var home = Restart(departing))
        {
            Assert.Equal(Home, home.Scene);
            home.Until(() => home.IsInputOn);
        }

        using var away = Restart(raiding);
        away.Until(() => away.IsInputOn);
        Assert.Equal(Depot, away.Scene);
        Assert.Null(away.Find<ShelterResourcePickUpController>());

        away.Run(seconds: 1);
        away.TakeExit();
        Assert.Equal(1, away.Wallet("battery"));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_goal_of_gathering_outlasts_a_quit_with_loot_in_the_air_but_not_the_raid(bool isLeft)
    {
        var files = new DataFolder();

        using (var run = AtHome(files))
        {
            // With the battery in the wallet the raid has no box to fetch and moves straight to
            // gathering, which is index 1.
            run.Give("battery", 1);
            run.JumpIntoRaid();
            run.Until(() => run.Saved.Task.RaidTaskIndex == 1);
            run.Run(seconds: 2);

            if (isLeft)
            {
                // What flies is the last that was missing.
                foreach (var price in run.World.Assets.Get<ShelterLevelData>("house").OpenResources)
                    run.Give(price.Data.Name, price.Capacity - (price.Data.Name == "iron" ? 1 : 0));
            }

            var wreck = run.World.Objects.Current.Roots.Single(root => root.Name == "Heaps").Find("wreck 1")!.Get<LootableController>()!;
            // Damage equal to the whole health breaks the wreck at one blow. No time is run after
            // it here, so the loot is still in the air when the game quits or the raid is
            // unloaded.
            wreck.DamageReceive(wreck.CurrentHealth);

            if (isLeft)
            {
                run.Get<RaidProgressHandler>().UnloadCurrentRaid();
                run.Arrive(Home);
            }
        }

        using var next = Restart(files);
        Assert.NotEqual(0, next.Wallet("iron"));
        // Leaving the raid ends the goal, so home begins at index 0. A quit inside the raid keeps
        // both the depot and index 1. The flying iron must be in the wallet either way.
        Assert.Equal(isLeft ? (Home, 0) : (Depot, 1), (next.Scene, next.Saved.Task.RaidTaskIndex));
    }

    [Fact]
    public void A_death_during_the_fade_does_not_stop_the_departure()
    {
        using var run = AtHome();
        run.SkipAccident();
        run.PressFlyOut();
        // Raised right after the button without a step between, so the death falls into the fade
        // that has just begun.
        GameRun.Raise(new CharacterEvents.OnCharacterHealthOver());
        run.Arrive(Depot);

        Assert.True(run.IsInputOn);
        Assert.Empty(run.Errors);
    }

    [Fact]
    public void A_timer_at_home_counts_the_time_of_a_raid_once()
    {
        var files = new DataFolder();

        using (var before = AtHome(files))
        {
            // The upgrade is started in a run of its own, so the timer under test is one restored
            // from the files.
            CharacterSaveHandler.SetToolProgressType(UpgradeProgressType.Upgrade);
            CharacterSaveHandler.SetToolTargetDuration(600);
        }

        using var run = AtHome(files);
        var began = run.Wall.GetUtcNow();
        run.JumpIntoRaid();
        run.Wall.Pass(TimeSpan.FromMinutes(3));
        run.TakeExit();
        run.JumpIntoRaid();
        run.TakeExit();
        run.Run(seconds: 2);

        // The three minutes pass within the first raid and a second trip follows. Taking them off
        // twice would miss the expected value by 180 seconds, far more than the 4 allowed.
        var expected = 600 - (run.Wall.GetUtcNow() - began).TotalSeconds;
        Assert.InRange(CharacterSaveHandler.ToolLeftDuration, expected - 4, expected + 4);
    }

    [Fact]
    public void Twenty_raids_in_a_row_leave_listeners_objects_and_memory_flat()
    {
        using var run = AtHome();
        var samples = new List<(int Listeners, int Components, long Bytes)>();

        for (var raid = 0; raid < 20; raid++)
        {
            run.JumpIntoRaid();
            run.TakeExit();
            // Sampled after each return home, so that all samples describe the same place. A full
            // collection runs first, which leaves garbage out of the byte count.
            samples.Add((Leaks.BusListeners().Length, CountComponents(run.World), GC.GetTotalMemory(forceFullCollection: true)));
        }

        // The weather brings a few components of its own, and each kind is loaded once.
        Assert.Single(samples.Select(sample => sample.Listeners).Distinct());
        Assert.InRange(samples[^1].Components - samples[0].Components, -20, 20);
        // Compares the lowest of raids 5 to 9 with the lowest of the last five. The first raids
        // are left out because they still load things, and the minimum evens out single peaks.
        // Memory may shrink by any amount but grow by less than about a megabyte.
        Assert.InRange(samples.TakeLast(5).Min(sample => sample.Bytes) - samples.Skip(4).Take(5).Min(sample => sample.Bytes), long.MinValue, 1_000_000);
        Assert.Empty(run.Errors);
    }

    [Fact]
    public void Nothing_keeps_the_level_or_the_depot_in_memory_once_they_are_left()
    {
        using var run = AtHome();
        // Weak references, because a list of the scenes themselves would keep them alive and spoil
        // the check.
        var left = new List<WeakReference<Scene>>();
        run.World.Scenes.Unloaded += scene => left.Add(new(scene));

        run.JumpIntoRaid();
        run.TakeExit();
        // Leaving for another scene unloads the home level as well. That makes at least three
        // unloaded scenes: the level, the depot and the level again.
        run.World.Scenes.Load("Pier");
        run.Run(seconds: 1);
        GC.Collect();

        Assert.InRange(left.Count, 3, int.MaxValue);
        // Turns each scene that is still alive into its name and drops the collected ones, so a
        // failure names what was kept.
        Assert.Empty(left.Select(scene => scene.TryGetTarget(out var kept) ? kept.Name : null).OfType<string>());
    }

    private static int CountComponents(World world)
    {
        var components = new List<Component>();
        // Inactive components count too, or a leak that is merely switched off would go unnoticed.
        world.Objects.FindAll(components, includeInactive: true);
        return components.Count;
    }
}
