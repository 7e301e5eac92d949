/*
 * Checks that a save store brings back what was put into it after restarts, damaged or locked
 * files, failing disks and deletion. A test opens a SavedGame, changes its trees and saves, then
 * opens another game on the same DataFolder or path and compares what was loaded. BrittleDisk
 * brings about the disk errors. Trees are compared as text from SavedGame.Describe. Copies depend
 * on game time, so tests that need one first run the game for 61 seconds.
 */
using Brimvale.Features.AutoSaver;
using Engine;
using SaveLoadSystem;
using Tests.Storage;

namespace Tests.Data;

public sealed class SaveStoreTests : IDisposable
{
    private readonly string _path = Path.Combine(Path.GetTempPath(), $"saves-{Guid.NewGuid():N}");

    [Fact]
    public void Everything_comes_back_after_a_restart_and_from_the_copies()
    {
        using var first = new SavedGame();
        SavedGame.Fill(first.Store.Data);
        SavedGame.Fill(first.Store.RaidData);
        // A save makes a copy only once a minute has gone by, so without this run the third game
        // would have nothing to fall back on.
        first.Running.Run(61);
        first.Store.Save();
        first.Store.SaveRaids();

        using var second = new SavedGame(first.Files);
        Assert.Empty(second.Errors);
        AssertSame(first.Store, second.Store);

        first.Files.Write("Save.dat", "damaged");
        first.Files.Write("RaidsSave.dat", "damaged");

        using var third = new SavedGame(first.Files);
        AssertSame(first.Store, third.Store);

        static void AssertSame(ISaveLoadSystem expected, ISaveLoadSystem store)
        {
            Assert.Equal(SavedGame.Describe(expected.Data), SavedGame.Describe(store.Data));
            Assert.Equal(SavedGame.Describe(expected.RaidData), SavedGame.Describe(store.RaidData));
        }
    }

    [Fact]
    public void Each_tree_is_copied_once_a_minute_at_most_and_that_is_announced()
    {
        using var game = new SavedGame();
        var times = new List<string>();
        SaveLoadSystemAutoSaver.OnSaveRequested += () => times.Add($"{game.Running.World.Time.Now:0}");

        // The two trees keep separate times. Save copies at 61 and next at 122, since 120 is only
        // 59 seconds on. SaveRaids copies at once at 70, but 122 is 52 seconds after that and
        // brings no further copy.
        foreach (var time in new[] { 10, 59, 61, 70, 100, 120, 122 })
        {
            game.Running.Run(time - (float)game.Running.World.Time.Now);
            game.Store.Save();

            if (time >= 70)
                game.Store.SaveRaids();
        }

        Assert.Equal(["61", "70", "122"], times);
    }

    [Fact]
    public void What_cannot_be_written_now_is_written_next_time()
    {
        var disk = new BrittleDisk();
        using var game = new SavedGame(new DataFolder(_path, disk));
        var copies = 0;
        SaveLoadSystemAutoSaver.OnSaveRequested += () => copies++;
        // Makes copies due, so that the count of zero below is owed to the full disk and not to
        // the minute.
        game.Running.Run(61);
        disk.IsFull = true;

        game.Store.InOneWrite(() =>
        {
            game.Store.Data.Resources.Coins = 5;
            game.Store.Save();
            game.Store.RaidData.PickUp.IDs.Add(5);
            game.Store.SaveRaids();
            game.Running.World.Preferences.SetInt("rescued", 1);
            game.Running.World.Preferences.Flush();
        });

        game.Store.Save();
        Assert.True(game.Store.IsSavingFailed);
        Assert.StartsWith("Save file exception: ", Assert.Single(game.Errors));
        Assert.Equal(0, copies);

        disk.IsFull = false;
        // Only Save is called, yet the raid tree and the preferences have to reach the disk as
        // well, as they were held back by the failed write. Two copies are announced, one for each
        // tree.
        game.Store.Save();
        Assert.Equal((false, 2), (game.Store.IsSavingFailed, copies));

        using var next = new SavedGame(new DataFolder(_path));
        Assert.Equal(5, next.Store.Data.Resources.Coins);
        Assert.Contains(5u, next.Store.RaidData.PickUp.IDs);
        Assert.Equal(1, next.Running.World.Preferences.GetInt("rescued"));
    }

    [Fact]
    public void Saving_recovers_by_itself_even_in_a_paused_game_and_each_failure_is_logged_once()
    {
        var disk = new BrittleDisk();
        using var run = Core.GameRun.InFirstLevel(new DataFolder(_path, disk), scene: "bare_yard");
        var warning = run.Find<SaveFailureNotice>().Transform.Children[0].Object;
        run.World.Time.Hold(run.Find<SaveFailureNotice>());
        disk.IsFull = true;
        run.World.Preferences.SetInt("rescued", 1);
        run.World.Preferences.Flush();
        run.Get<ISaveLoadSystem>().Save();
        run.Run(seconds: 5);
        Assert.Equal((true, 2), (warning.IsSwitchedOn, run.Errors.Count()));

        disk.IsFull = false;
        // Nothing is saved by hand from here on: the running game has to try again within 2.1
        // seconds and switch the warning off.
        run.Run(seconds: 2.1f);
        Assert.False(warning.IsSwitchedOn);
        Assert.Contains("rescued", run.Files.ReadText("Preferences.json"));
    }

    [Fact]
    public void A_file_that_cannot_be_replaced_is_told_of_and_loses_nothing()
    {
        var files = new DataFolder(_path);
        var place = Path.Combine(_path, "Save.dat");

        using (var game = new SavedGame(files))
        {
            // Gets pending writes done first, or one of them could put the file back after it is
            // deleted.
            files.Flush();
            File.Delete(place);
            // A file can't take the place of a directory, so replacing Save.dat fails while the
            // rest of the folder stays writable.
            Directory.CreateDirectory(place);
            game.Store.Data.Resources.Coins = 5;
            game.Store.Save();
            files.Flush();
            game.Store.Save();
            game.Store.Save();
            Assert.True(game.Store.IsSavingFailed);
            Assert.StartsWith("Save file exception: Save.dat can't be replaced", Assert.Single(game.Errors));
        }

        // Save.dat is still a directory, so the 5 has to come from something else that was kept in
        // the folder.
        using var next = new SavedGame(new DataFolder(_path));
        Assert.Equal(5, next.Store.Data.Resources.Coins);

        Directory.Delete(place);
        next.Files.Flush();
        next.Store.Save();
        Assert.False(next.Store.IsSavingFailed);
        Assert.True(File.Exists(place));
    }

    [Fact]
    public void A_file_that_another_program_holds_keeps_the_game_from_starting_and_stays_as_it_is()
    {
        using (var game = new SavedGame(new DataFolder(_path)))
        {
            game.Store.Data.Resources.Coins = 5;
            game.Store.Save();
        }

        using (File.Open(Path.Combine(_path, "Save.dat"), FileMode.Open, FileAccess.ReadWrite, FileShare.None))
        {
            using var run = new Core.GameRun(new DataFolder(_path));
            Assert.Equal(LaunchProblem.CannotRead, Assert.Throws<LaunchException>(run.Step).Problem);
        }

        using var next = new SavedGame(new DataFolder(_path));
        Assert.Equal(5, next.Store.Data.Resources.Coins);
    }

    /// <summary>
    /// The rows hold the failed reads of the main file, those of the copy, and the coins found.
    /// Three failures are outlasted and give 5. A main file that never reads gives way to the copy
    /// and its 4. If neither reads, the start is refused, which null stands for.
    /// </summary>
    [Theory]
    [InlineData(3, 0, 5)]
    [InlineData(int.MaxValue, 3, 4)]
    [InlineData(int.MaxValue, int.MaxValue, null)]
    public void A_disk_that_fails_to_read_costs_no_more_than_it_must(int failures, int failuresOfCopy, int? coins)
    {
        var disk = new BrittleDisk();

        using (var game = new SavedGame(new DataFolder(_path, disk)))
        {
            game.Running.Run(61);

            // The copy is of the first.
            foreach (var saved in new[] { 4, 5 })
            {
                game.Store.Data.Resources.Coins = saved;
                // Both saves fall at the same game time, so the first makes the copy and the
                // second comes too early for one: the main file holds 5, the copy 4.
                game.Store.Save();
            }
        }

        (disk.ReadFailures["Save.dat"], disk.ReadFailures["AutoSave.json"]) = (failures, failuresOfCopy);
        var next = new DataFolder(_path, disk);

        if (coins is null)
        {
            using var run = new Core.GameRun(next);
            Assert.Equal(LaunchProblem.CannotRead, Assert.Throws<LaunchException>(run.Step).Problem);
            disk.ReadFailures.Clear();
        }

        using var last = new SavedGame(next);
        Assert.Equal(coins ?? 5, last.Store.Data.Resources.Coins);
        // The main file is set aside under a new name when the copy was used in its place, but not
        // when the start was refused.
        Assert.Equal(coins == 4, next.Exists("Save.dat.damaged-1"));
    }

    [Fact]
    public void A_deleted_game_starts_anew_and_leaves_no_copy()
    {
        using var game = new SavedGame();
        game.Running.Run(61);
        game.Store.Data.Progress.Level = 7;
        game.Store.Save();

        game.Files.Delete("Save.dat");
        game.Store.Delete();
        // With Save.dat gone, Delete leaves the loaded tree as it was. The next Delete finds a
        // saved file again and resets the level to 1.
        Assert.Equal(7, game.Store.Data.Progress.Level);

        game.Store.Save();
        game.Store.Delete();
        Assert.Equal(1, game.Store.Data.Progress.Level);
        Assert.False(game.Files.Exists("AutoSave.json"));

        using var next = new SavedGame(game.Files);
        Assert.Equal(1, next.Store.Data.Progress.Level);
    }

    [Fact]
    public void Moving_on_leaves_only_the_old_place_behind()
    {
        using var game = new SavedGame();
        SavedGame.Fill(game.Store.Data);
        game.Store.Data.Task.TaskIndex = 7;
        game.Store.Data.Task.SceneTransitionTaskIndex = 12;
        var before = Sections(game.Store.Data);

        game.Store.CleanLocationData();

        // Save is not called before this, so CleanLocationData has to store its result itself.
        using var next = new SavedGame(game.Files);
        var after = Sections(next.Store.Data);
        // The old index is added to the other: 7 + 12 = 19.
        Assert.Equal((0, 19), (next.Store.Data.Task.TaskIndex, next.Store.Data.Task.SceneTransitionTaskIndex));
        Assert.Equal(default, next.Store.Data.General.CharacterCheckPoint);
        Assert.Equal(
            ["General", "Lootables", "Task", "PickUp", "Observers", "Repairable", "Turret", "Territory", "Moto"],
            before.Keys.Where(section => before[section] != after[section]));
    }

    [Fact]
    public void A_new_start_keeps_what_was_bought_and_set()
    {
        // Filled values differ from the fresh ones, or a section that was kept would look like one
        // that was reset.
        var data = SavedGame.Fill(new SaveData());
        var (before, fresh) = (Sections(data), Sections(new SaveData()));

        data.CleanProgress();

        var after = Sections(data);
        Assert.All(after.Keys, section =>
            Assert.Equal(section is "Purchases" or "GameSettings" ? before[section] : fresh[section], after[section]));
    }

    public void Dispose()
    {
        // Some tests never write here, and Directory.Delete throws if the folder is missing.
        if (Directory.Exists(_path))
            Directory.Delete(_path, recursive: true);
    }

    private static Dictionary<string, string> Sections(SaveData data) =>
        typeof(SaveData).GetProperties().ToDictionary(section => section.Name, section => SavedGame.Describe(section.GetValue(data)));
}
