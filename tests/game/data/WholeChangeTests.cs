/*
 * Checks that a change spread over several stores survives an interruption. Each test plays up to
 * the moment of interest, wraps the decisive step in Do and then closes the run. The disk collects
 * in Remains what an interruption would have left, and AssertLeaves starts a game on each of these
 * and describes it in one line. The expected lists name the states in the order in which they
 * first appear, so a half-done state would show up as an extra line.
 */
using Engine;
using Game;
using Game.Components;
using Game.Entity;
using Game.NPCs;
using Game.UI;
using Tests.Core;
using Tests.People;
using Tests.Publisher;
using Tests.Raids;
using Tests.Storage;
using Path = System.IO.Path;

namespace Tests.Data;

/// <summary>
/// Stops the game at every point between two steps of the disk, once by a kill and twice by a power cut, and goes on with what
/// is left: a change that concerns home, the raid and the preferences is there as a whole or not at all.
/// </summary>
public sealed class WholeChangeTests : IDisposable
{
    private readonly string _path = Directory.CreateTempSubdirectory("changes-").FullName;
    private readonly BrittleDisk _disk = new();
    private readonly DataFolder _files;

    public WholeChangeTests()
    {
        // The game gets a subfolder, so that the numbered folders of AssertLeaves can stand beside
        // it.
        _files = new DataFolder(Path.Combine(_path, "game"), _disk);
    }

    [Fact]
    public void A_rescue()
    {
        using (var camp = Camp.Open(files: _files))
        {
            camp.Visit(camp.Rowan);
            Do(() => camp.Tap<RescueButton>(camp.Rowan));
        }

        AssertLeaves(["free: False, awaited: 0", "free: True, awaited: 1"], game =>
            $"free: {game.Running.World.Preferences.Has(Camp.SaveKey)}, awaited: {game.Store.Data.General.AwaitedCompanion}");
    }

    [Fact]
    public void A_training()
    {
        int wood;

        using (var camp = Camp.Open(world => world.Preferences.SetText(Camp.SaveKey, Camp.Stored(1, 0, 0, 1)), _files))
        {
            wood = camp.TrainingPrice(2)[0].Capacity;
            // Gives exactly the price, so a paid training leaves 0 wood and the amount need not be
            // written into the test.
            camp.Run.Give(camp.TrainingPrice(2));
            camp.Visit(camp.Rowan);
            Do(() => camp.Tap<UpgradeButton>(camp.Run.Get<UpgradeNPCCanvas>()));
        }

        AssertLeaves([$"{wood} wood, Idle", "0 wood, Upgrade"], game =>
        {
            var saves = new NPCSaveHandler(game.Running.World);
            saves.InitializeSaveData();
            return $"{Wallet(game, "wood")} wood, {saves.GetSavedNPCBy(1)?.State}";
        });
    }

    [Fact]
    public void A_purchase()
    {
        using (var run = GameRun.InFirstLevel(_files, task: 29))
        {
            run.Run(seconds: 0.5f);
            run.Click(run.World.Objects.Find<ShopReDirectButton>()!);
            run.Run(seconds: 0.5f);
            run.Click<ShopUIController>("Few/Buy");
            run.Run(seconds: 0.4f);

            // The wait is watched too, as the purchase goes on after the click. A state in between
            // is allowed here: the grant is on record before the gems arrive.
            Do(() =>
            {
                run.Click<StoreQuestion>("Confirm");
                run.Run(seconds: 0.5f);
            });
        }

        AssertLeaves(["0 gems", "0 gems, to be granted", "200 gems"], game =>
            $"{game.Store.Data.General.Gems} gems{(game.Running.World.Preferences.GetText("store_waiting_grants") == "" ? "" : ", to be granted")}");
    }

    [Fact]
    public void A_special_box_and_the_end_of_its_raid()
    {
        using (var run = RaidTrip.AtHome(_files))
        {
            run.JumpIntoRaid();
            Do(() => run.StandAt<ShelterResourcePickUpController>());
            run.OpenRescue();
            // Remains adds up over both calls of Do, which makes three states: before the box,
            // with it, and after the raid with two people.
            Do(() => run.Press<RaidReturnCanvas>("Confirm"));
        }

        AssertLeaves(["depot: 0 batteries, 0 people, 0 taken", "depot: 1 batteries, 0 people, 1 taken", "first_level: 1 batteries, 2 people, 0 taken"], game =>
            $"{game.Store.Data.Progress.CurrentScene}: {Wallet(game, "battery")} batteries, {Wallet(game, "people")} people, {game.Store.RaidData.PickUp.IDs.Count} taken");
    }

    [Fact]
    public void A_fallen_guard_and_what_flies_out_of_him()
    {
        using (var run = GameRun.InFirstLevel(_files))
        {
            var group = run.World.Objects.Current.Roots.Single(root => root.Name == "Guards").Find("Group 3")!;
            // The wood may still be in flight when the run ends, and Wallet counts that too.
            Do(() => group.GetInChildren<ZombieController>()!.ApplyDamage(10000, isCharacter: false));
        }

        AssertLeaves(["0 wood, dead: ", """1 wood, dead: {"_killedIndexes":[0]}"""], game =>
            $"{Wallet(game, "wood")} wood, dead: {game.Running.World.Preferences.GetText("EnemyGroupSpawner_3")}");
    }

    public void Dispose() => Directory.Delete(_path, recursive: true);

    /// <summary>With what was still flying when the game ended.</summary>
    private static int Wallet(SavedGame game, string resource)
    {
        var data = game.Store.Data.Resources;
        var id = game.Running.World.Assets.Get<Game.Data.ResourceData>(resource).ID;
        // A resource without an entry counts as 0.
        return data.SaveResources.GetValueOrDefault(id) + data.InFlight.GetValueOrDefault(id);
    }

    /// <summary>Takes a step of the game, and watches what the disk does for it.</summary>
    private void Do(Action step)
    {
        // Gets earlier writes out of the way, so that they leave nothing in Remains.
        _files.Flush();
        _disk.IsWatched = true;
        step();
        // Has to come before the watching ends, or writes of the step that are still pending would
        // be missed.
        _files.Flush();
        _disk.IsWatched = false;
    }

    /// <summary>Goes on with all that might have been left, and compares what was found, in its order.</summary>
    private void AssertLeaves(string[] expected, Func<SavedGame, string> describe)
    {
        var found = new List<string>();

        for (var i = 0; i < _disk.Remains.Count; i++)
        {
            // Each state gets a folder and a disk of its own, so that what one game writes can't
            // reach the next.
            using var game = new SavedGame(new BrittleDisk().Restore(_disk.Remains[i], Path.Combine(_path, $"{i}")));
            Assert.Empty(game.Errors);
            found.Add(describe(game));
        }

        // Repeated states fold into their first appearance, so the order counts. If nothing was
        // recorded, the empty list fails as well.
        Assert.Equal(expected, found.Distinct());
    }
}
