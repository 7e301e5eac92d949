/*
 * Plays the first level in a simulated game and checks which targets the arrows and the camera
 * choose, and when the player gets the steering back. A test starts a GameRun, often at a given
 * task, and begins to listen before the deed, since the lists gather only what is raised from then
 * on. It then moves the player, breaks things or raises events, lets game time pass and compares
 * what was gathered. Tests about a restart hand one DataFolder to two runs, and the first is
 * disposed before the second opens it.
 */
using System.Numerics;
using Engine;
using Game;
using Game.Core;
using Game.Data;
using Game.Entity;
using Game.Events;
using Tests.Core;

namespace Tests.Progression;

/// <summary>What leads the player through the first level: places that open, the camera's flights, the pistol's scene.</summary>
public sealed class GuidanceTests
{
    /// <summary>
    /// Splits at the first slash only: "People/Companions/With Rowan/Rowan" takes the root "People"
    /// and looks below it for "Companions/With Rowan/Rowan". Single throws unless exactly one root
    /// has the name. The "!" checks nothing at run time, so a missing child shows up at the caller.
    /// </summary>
    internal static SceneObject Find(GameRun run, string path) =>
        run.World.Objects.Current.Roots.Single(root => root.Name == path.Split('/')[0]).Find(path[(path.IndexOf('/') + 1)..])!;

    internal static void Break(GameRun run, string lootable) => Find(run, $"Lootables/{lootable}").Get<LootableController>()!.DamageReceive(10_000);

    /// <summary>
    /// Sets him down at height 0 and runs 0.1 seconds, so that places which react to the player
    /// notice him before the next line. Two calls in a row thus work as leaving one place and
    /// entering another.
    /// </summary>
    internal static void Put(GameRun run, float x, float z)
    {
        run.Get<CharacterController>().SetPosition(new Vector3(x, 0, z));
        run.Run(0.1f);
    }

    /// <summary>Takes all else away that may be broken or picked up, so that new things in the level don't come first.</summary>
    private static void Keep(GameRun run, params string[] sources)
    {
        foreach (var source in (string[])["Lootables", "Pick-ups"])
        {
            var parts = new List<Component>();
            run.World.Objects.Current.Roots.Single(root => root.Name == source).GetAllInChildren(parts);

            // The type pattern with its two "or" binds tighter than "&&", so the name check spares
            // a kept object whichever of the three components it is found by.
            foreach (var part in parts.Where(part => part is LootableController or LootableAddressableLoader or ResourcePickUpController && !sources.Contains(part.Object.Name)))
                part.Object.Destroy();
        }
    }

    [Fact]
    public void The_pistol_is_never_saved_as_taken_without_its_power()
    {
        var killed = new DataFolder();

        using (var run = GameRun.InFirstLevel())
        {
            var pistol = Find(run, "Pick-ups/pistol 1").Get<PistolPickUpController>()!;
            var power = pistol.Get<WeaponPickedUpEvent>()!;

            // Listens between the pick-up's own save and that of the power.
            power.Enabled = false;
            // Handlers run in the order in which they were added, so this one must go in while the
            // power's component is off. Added after it, the copy would already hold the power.
            pistol.OnPickUp += () => run.Files.CopyTo(killed);
            power.Enabled = true;

            run.Get<CharacterController>().SetPosition(pistol.Transform.Position);
            run.Until(() => PickUpSaveHandler.IsContains(1));
            Assert.Equal(run.World.Assets.Get<WeaponData>("gun_1").PowerToAdd, CharacterSaveHandler.GetPower);
        }

        using var next = GameRun.InFirstLevel(killed);
        // The copied save must know neither the pick-up nor its power, so the pistol can be taken
        // again. True beside 0 would mean a power lost for good.
        Assert.Equal((false, 0), (PickUpSaveHandler.IsContains(1), CharacterSaveHandler.GetPower));
    }

    [Fact]
    public void The_arrows_find_the_house_after_a_start_with_slow_frames()
    {
        var files = new DataFolder();

        using (var before = GameRun.InFirstLevel(files, task: 23))
        {
            before.Run(0.5f);

            for (var rubble = 601; rubble <= 606; rubble++)
                Break(before, $"rubble {rubble}");

            before.Give("wood", 90);
            before.Give("iron", 60);
            before.Give("battery", 1);
            before.Give("people", 2);
        }

        using var run = new GameRun(files);
        var ways = GameRun.Hear<TaskEvents.WayPoint.OnStartLoop>();
        // The 15 seconds bound the wait: if no arrow has started by then, Assert.Single fails on
        // the empty list. It also fails if two arrows start at once.
        run.UntilLater(() => ways.Count > 0 || run.World.Time.Now > 15);

        Assert.Equal("House", Assert.Single(ways).Target.Parent!.Object.Name);
    }

    [Fact]
    public void The_first_tasks_open_their_places_and_the_pistol_plays_its_scene()
    {
        using var run = GameRun.InFirstLevel(task: 0);
        var (crate, pistol) = (Find(run, "Lootables/crate 115"), Find(run, "Pick-ups/pistol 1"));
        var ways = GameRun.Hear<TaskEvents.WayPoint.OnStartLoop>();
        Assert.False(crate.IsActive || pistol.IsActive);

        run.Give("wood", run.World.Assets.Get<BaseTask>("gather_wood").TaskProgressTarget);
        run.Run(TaskYard.ChangeSeconds);
        Assert.Equal((true, false), (crate.GetInChildren<ArrowPointer>() is not null, pistol.IsActive));

        Break(run, "crate 115");
        Break(run, "crate 116");
        run.Run(TaskYard.ChangeSeconds);
        // The list has been open since before the first task ended, so these must be the only two
        // targets, in this order. "Crates" is one target for the pair, and the pistol follows when
        // both are broken.
        Assert.Equal(["Crates", "pistol 1"], ways.Select(way => way.Target.Object.Name));

        // He stands within reach of a log pile.
        var logs = Find(run, "Lootables/log pile 109").Get<LootableController>()!;
        var back = GameRun.Hear<InputEvents.OnActivateInput>();
        Put(run, 13.2f, -8.7f);
        Put(run, logs.Transform.Position.X, logs.Transform.Position.Z + 1.4f);
        run.Until(() => back.Count > 0);
        var power = run.World.Assets.Get<WeaponData>("gun_1").PowerToAdd;
        // The pile's full health shows that he did not chop at it while the scene held him. Index
        // 3 stands for three tasks done since 0: the wood, the crates and the pistol.
        Assert.Equal((logs.GetInitializeHealth, power, 3), (logs.CurrentHealth, CharacterSaveHandler.GetPower, run.Saved.Task.TaskIndex));
        Assert.Empty(run.Errors);
    }

    [Fact]
    public void A_search_flies_to_the_nearest_source_that_the_player_can_reach_and_open()
    {
        using var run = GameRun.InFirstLevel();
        var flights = GameRun.Hear<CameraEvents.OnCameraTutorialFocus>();
        var back = GameRun.Hear<InputEvents.OnActivateInput>();
        run.Run(0.2f);
        Keep(run, "tree 101", "crate 115", "crate 116", "rubble 119", "iron 3", "wreck 121", "wreck 621", "rubber 31");
        Break(run, "tree 101");

        // Four searches give three flights. Nothing that was kept can be shown for the battery, so
        // that search starts no flight and the wait below ends at once. The others lead in turn to
        // the crate, the rubble and the wreck.
        foreach (var (resource, ignoreLevel) in new[] { ("battery", true), ("wood", false), ("iron", false), ("rubber", true) })
        {
            GameRun.Raise(new LootableEvents.OnLootableSearch(run.Resource(resource), ignoreLevel));

            // Dropped during a flight.
            if (flights.Count > back.Count)
                GameRun.Raise(new LootableEvents.OnLootableSearch(run.Resource("iron"), IgnoreLevel: true));

            // Equal counts mean that no flight is still open. Without this wait the next search
            // would be dropped like the one above.
            run.Until(() => back.Count == flights.Count);
        }

        // Another wreck is nearer, but behind the south gate. So are all bundles of iron, and the next tool breaks the rubble.
        Assert.Equal(["crate 116", "rubble 119", "wreck 121"], flights.Select(flight => flight.Target.Object.Name));
    }

    [Fact]
    public void A_search_shows_the_shortest_walk_and_not_what_stands_just_behind_a_fence()
    {
        using var run = GameRun.InFirstLevel();
        var flights = GameRun.Hear<CameraEvents.OnCameraTutorialFocus>();
        run.Run(0.2f);
        Keep(run, "log pile 118", "log pile 225", "crate 115");
        Break(run, "log pile 118");

        // Another log pile lies just beyond the fence.
        Put(run, 15.5f, 13.5f);

        // No time passes before the check, so the search must choose and start its flight within
        // this call. The pile beyond the fence is close in a straight line, but the walk to the
        // crate is shorter.
        GameRun.Raise(new LootableEvents.OnLootableSearch(run.Resource("wood"), IgnoreLevel: false));

        Assert.Equal("crate 115", Assert.Single(flights).Target.Object.Name);
    }

    [Fact]
    public void A_search_shows_the_first_missing_resource_that_is_left_at_home_and_otherwise_where_raids_begin()
    {
        using var run = GameRun.InFirstLevel(task: 22);
        var (flights, back) = (GameRun.Hear<CameraEvents.OnCameraTutorialFocus>(), GameRun.Hear<InputEvents.OnActivateInput>());
        run.Run(0.2f);
        Keep(run, "crate 115", "crate 116");

        // The nearer one becomes a ruin, which holds only plastic.
        var ruin = Find(run, "Lootables/crate 116").Get<LootableController>()!;
        // About a quarter of the health stays, so the crate changes its state without being
        // destroyed, and the step lets the change take effect.
        ruin.DamageReceive(ruin.CurrentHealth * 3 / 4);
        run.Step();

        // Glass or wood leads to crate 115, plastic to the ruin, and a battery, which neither of
        // them holds, to the raid pad. Once crate 115 is broken, glass and wood are gone from home
        // too, so the last search also ends at the raid pad.
        Search("glass", "wood");
        Search("plastic");
        Search("battery");
        Break(run, "crate 115");
        Search("glass", "wood");
        Assert.Equal(["crate 115", "crate 116", "Raid pad", "Raid pad"], flights.Select(flight => flight.Target.Object.Name));

        void Search(params string[] missing)
        {
            GameRun.Raise(new LootableEvents.OnLootableSearch([.. missing.Select(run.Resource)], IgnoreLevel: false));
            run.Until(() => back.Count == flights.Count);
        }
    }

    [Fact]
    public void A_search_that_a_lost_wave_cuts_off_does_not_block_the_next_one()
    {
        using var run = GameRun.InFirstLevel();
        var search = new LootableEvents.OnLootableSearch(run.Resource("wood"), IgnoreLevel: false);
        var (flights, back) = (GameRun.Hear<CameraEvents.OnCameraTutorialFocus>(), GameRun.Hear<InputEvents.OnActivateInput>());
        run.Run(0.2f);
        GameRun.Raise(search);
        run.Run(0.2f);

        GameRun.Raise(new CameraEvents.OnLockObserve());
        GameRun.Raise(new CameraEvents.OnCameraTutorialFocus(run.Find<MotorbikeController>().Transform, IsReversed: false));
        run.Run(5);
        GameRun.Raise(new CameraEvents.OnUnlockObserve());
        Assert.Empty(back);

        GameRun.Raise(search);
        // A search asks for a reversed flight. The false in the middle is the event that the test
        // raised itself, and the last true shows that the second search started at once, although
        // the first had not given the steering back.
        Assert.Equal([true, false, true], flights.Select(flight => flight.IsReversed));
    }

    [Fact]
    public void A_vista_is_shown_once_in_a_game_even_if_the_player_quits_during_the_flight()
    {
        var files = new DataFolder();

        // One flight in the first game, none in the second. Each round ends at most some tenths of
        // a second after the flight began, so the folder must already hold by then that the vista
        // was shown.
        foreach (var expected in new[] { 1, 0 })
        {
            using var run = GameRun.InFirstLevel(files);
            var flights = GameRun.Hear<CameraEvents.OnCameraTutorialFocus>();
            Put(run, 0, 20);
            Put(run, 0, 10);
            Put(run, 0, 20);
            Assert.Equal(expected, flights.Count);
        }
    }

    [Fact]
    public void The_view_from_the_mast_comes_with_its_task_and_after_a_fight_there_and_shows_who_calls_next()
    {
        using var run = GameRun.InFirstLevel(task: 10);
        var flights = GameRun.Hear<CameraEvents.OnCameraTutorialFocus>();
        var arrivals = GameRun.Hear<CameraEvents.OnTaskTargetObserving>();
        Put(run, -33, 38);
        Put(run, -33, 43);
        Assert.Empty(flights);

        GameRun.Raise(new TaskEvents.Progression.OnCompleteImmediately());
        run.Run(TaskYard.ChangeSeconds);
        GameRun.Raise(new CameraEvents.OnAttackCamera());

        // The edge of the mark.
        Put(run, -31.2f, 38);
        // The event ends task 10 and standing at the mast ends 11, hence 12. The flight has to
        // wait as long as the camera is busy with the fight.
        Assert.Equal((12, 0), (run.Saved.Task.TaskIndex, flights.Count));

        GameRun.Raise(new CameraEvents.OnFollowingCamera());
        run.Run(1);
        Assert.Equal("vista 7", Assert.Single(flights).Target.Parent!.Object.Name);

        run.Until(() => arrivals.Count > 0);
        var caller = Find(run, "People/Companions/With Rowan/Rowan");
        var place = run.World.Cameras.ToViewport(caller.Transform.Position);
        Assert.True(caller.IsActive && place is { X: > 0 and < 1, Y: > 0 and < 1 }, $"He is seen at {place}.");
    }

    [Fact]
    public void The_steering_comes_back_from_a_flight_that_outlasts_the_broken_or_taken_thing_which_started_it()
    {
        using var run = GameRun.InFirstLevel();
        var (tree, bundle, mast) = (Find(run, "Lootables/tree 101"), Find(run, "Pick-ups/wood 2"), Find(run, "Sights/Radio mast"));
        var (flights, back) = (GameRun.Hear<CameraEvents.OnCameraTutorialFocus>(), GameRun.Hear<InputEvents.OnActivateInput>());
        (SceneObject Thing, BaseObserver Observer, Action Deed)[] cases =
        [
            (tree, new LootableObserver(), () => Break(run, "tree 101")),
            (bundle, new PickedUpObserver(), () => Put(run, 14, 21)),
        ];

        foreach (var (thing, observer, deed) in cases)
        {
            // Author writes private fields by name. It comes before Add, so that the observer has
            // its target when it joins the object.
            TaskYard.Author(observer, "_target", mast.Transform);
            TaskYard.Author(observer, "_lootable", thing.Get<LootableController>()!);
            TaskYard.Author(observer, "_resource", thing.Get<ResourcePickUpController>()!);
            thing.Add(observer);
            flights.Clear();
            back.Clear();

            deed();
            run.Until(() => thing.IsDestroyed);
            // The object that carries the observer is gone and the steering is still held, so its
            // return, exactly once, must not depend on that object.
            Assert.Equal((mast.Transform, 0), (Assert.Single(flights).Target, back.Count));

            run.Until(() => run.Get<CameraSMController>().IsCameraFree);
            Assert.Single(back);
        }

        Assert.Empty(run.Errors);
    }

    [Fact]
    public void A_lookout_is_there_only_during_its_task_and_counts_for_a_player_who_stands_on_it_already()
    {
        using var run = GameRun.InFirstLevel(task: 32);
        var spot = Find(run, "Sights/Before the tent");
        Put(run, spot.Transform.Position.X, spot.Transform.Position.Z);
        Assert.False(spot.IsActive);

        GameRun.Raise(new TaskEvents.Progression.OnCompleteImmediately());
        run.Run(0.2f);
        // The event ends task 32, task 33 brings the lookout up under the player, and his standing
        // there ends that one too. So the index is 34 and the spot is hidden again, without his
        // having walked in.
        Assert.Equal((34, false), (run.Saved.Task.TaskIndex, spot.IsActive));
    }

    [Theory]
    [InlineData(12, "wreck 121", 0, 5)]
    [InlineData(25, "boiler 122", 0, 5)]
    [InlineData(29, "bus 434", 25, 3)]
    public void Arrows_lead_to_the_barrier_in_front_of_a_target_and_on_when_it_is_broken(int task, string barrier, float x, float z)
    {
        using var run = GameRun.InFirstLevel(task: task);
        var gap = Find(run, $"Lootables/{barrier}").Transform.Position;
        var way = run.Find<PointsWayPointerView>().Model;
        var ends = new List<Vector3>();
        way.OnPathCompleted += path => ends.Add(path[^1]);
        Put(run, x, z);
        run.Until(() => ends.Count > 1);
        Assert.InRange(Vector3.Distance(ends[^1], gap), 0, 3.5f);

        Break(run, barrier);
        // The end must now lie more than 4 away, where 3.5 was the limit before, so no single path
        // can pass both checks.
        run.Until(() => Vector3.Distance(ends[^1], gap) > 4);
    }

    [Fact]
    public void The_first_arrows_after_a_start_know_that_the_gates_are_open()
    {
        var files = new DataFolder();

        using (GameRun.InFirstLevel(files, task: 25))
        {
            foreach (var gate in new uint[] { 1, 2 })
                RepairableSaveHandler.UpdateProgression(gate, []);

            GeneralSaveHandler.SaveCheckPoint(new Vector3(0, 0, -16));
        }

        using var run = GameRun.InFirstLevel(files, task: 25);
        var ends = new List<Vector3>();
        run.Find<PointsWayPointerView>().Model.OnPathCompleted += path => ends.Add(path[^1]);
        // The check takes the very first path, ends[0], because a later one could hide that the
        // first was laid as if the gates were closed.
        run.Until(() => ends.Count > 0);

        // Skyler calls from beyond the boiler, which is reached through the yard.
        Assert.InRange(Vector3.Distance(ends[0], Find(run, "Lootables/boiler 122").Transform.Position), 0, 3.5f);
    }

    [Fact]
    public void Camera_and_arrows_go_to_what_is_left_of_a_task()
    {
        using var run = GameRun.InFirstLevel(task: 21);
        var zone = Find(run, "Lootables/House ground").Get<LootablesCleanTaskObserver>()!;
        var looks = GameRun.Hear<TaskEvents.Observe.OnCameraTargetFocus>();
        run.Run(0.3f);
        Assert.Same(zone.Transform, zone.Target);

        Array.ForEach([601, 602, 603, 604, 605], id => Break(run, $"rubble {id}"));
        GameRun.Raise(new TaskEvents.Observe.OnTaskObserve());
        GameRun.Raise(new TaskEvents.Observe.OnTaskObserve());
        // Five of the six are broken, so the camera goes to the last one. Two requests give one
        // look, as the second comes while the first is still under way.
        Assert.Equal(("rubble 606", 5), (Assert.Single(looks).Target.Object.Name, run.Saved.Task.TaskProgress));
    }

    [Fact]
    public void After_a_restart_the_arrows_go_on_to_whatever_is_left_to_clear()
    {
        var files = new DataFolder();

        using (var before = GameRun.InFirstLevel(files, task: 21))
            Array.ForEach([601, 602, 603], id => Break(before, $"rubble {id}"));

        using var run = GameRun.InFirstLevel(files, task: 21);
        var ways = GameRun.Hear<TaskEvents.WayPoint.OnStartLoop>();
        run.Until(() => ways.Count > 0);

        // Three of the six are left after the restart. Each round breaks the one that the arrow
        // leads to and checks that an arrow still runs, first for the 2 that remain and then for
        // the 1.
        for (var left = 2; left > 0; left--)
        {
            var broken = ways[^1].Target.Object;
            broken.Get<LootableController>()!.DamageReceive(10_000);
            run.Until(() => broken.IsDestroyed);
            run.Run(2);
            Assert.True(run.Find<PointsWayPointerView>().Model.IsLooped, $"No arrow leads to the last {left}.");
        }
    }
}
