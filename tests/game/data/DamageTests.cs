/*
 * Damages save files in many ways and checks that the game still opens, keeps the damaged file
 * under another name and goes on with the copy or with defaults. SavedGame opens a store on a
 * folder, so handing the files of one game to a new one plays a restart. Save writes the main
 * file, and after a minute of running also a copy; that is why tests that need a copy call Run(61)
 * before they save. Damage to the records themselves must first pass the checksum, which Unseal
 * takes out of the file.
 */
using System.Text;
using Engine;

namespace Tests.Data;

/// <summary>Whatever happens to a save file, the game starts: with the last copy if there is one, or else anew.</summary>
public sealed class DamageTests : IDisposable
{
    // The header, and the name of the library with a checksum in it.
    private const int HeadLength = 22;
    /// <summary>
    /// One byte for the length, then 23 characters. Unseal puts the byte 4 and the word Game in
    /// their place, which makes the file 24 - 5 = 19 bytes shorter. A library name of another
    /// length would make it cut in the wrong place.
    /// </summary>
    private const int NameLength = 1 + 23;

    /// <summary>
    /// A name of its own for every test instance, so tests on the real disk do not meet.
    /// </summary>
    private readonly string _path = Path.Combine(Path.GetTempPath(), $"saves-{Guid.NewGuid():N}");

    /// <summary>
    /// Each function returns a new array and leaves the given one alone. The last two unseal the
    /// file first, or the checksum would refuse it before the foreign type names were reached.
    /// </summary>
    private static readonly Dictionary<string, Func<byte[], byte[]>> Damages = new()
    {
        ["emptied"] = _ => [],
        ["cut in half"] = file => file[..(file.Length / 2)],
        ["without its last byte"] = file => file[..^1],
        ["all zeros"] = file => new byte[file.Length],
        ["a picture"] = file => [0x89, .. "PNG\r\n"u8, 0x1A, .. file],
        ["the word null"] = _ => [.. "null"u8],
        ["one flipped bit"] = file => Flip(file, file.Length * 3 / 4),
        ["records of another program"] = file => Replace(Unseal(file), "SaveLoadSystem.SaveData", "SomebodyElse.HighScores"),
        ["a stranger among the records"] = file => Replace(Unseal(file), "SaveLoadSystem.ToolSaveData", "System.Diagnostics.Process_"),
    };

    /// <summary>
    /// Only the names go to the theory, and the test looks up the function, so a new entry is
    /// tested without further change.
    /// </summary>
    public static TheoryData<string> DamageNames => [.. Damages.Keys];

    [Theory]
    [MemberData(nameof(DamageNames))]
    public void A_damaged_file_is_kept_and_replaced_by_the_last_copy_or_a_new_game(string damage)
    {
        using var game = new SavedGame();
        game.Store.Data.Resources.Coins = 5;
        game.Store.Save();
        var damaged = Damages[damage](game.Files.ReadBytes("Save.dat")!);
        game.Files.Write("Save.dat", damaged);

        using var anew = new SavedGame(game.Files);
        Assert.StartsWith("Serialization error: ", Assert.Single(anew.Errors));
        Assert.Equal(damaged, game.Files.ReadBytes("Save.dat.damaged-1"));
        // The first game saved before a minute had passed, so there was no copy to return to and a
        // new game begins.
        Assert.Equal(0, anew.Store.Data.Resources.Coins);

        // From here on there is a copy. The coins are set after the wait, so finding 7 later shows
        // that the copy was made by Save itself.
        anew.Running.Run(61);
        anew.Store.Data.Resources.Coins = 7;
        anew.Store.Save();
        game.Files.Write("Save.dat", damaged);

        using var restored = new SavedGame(game.Files);
        Assert.Equal(7, restored.Store.Data.Resources.Coins);

        // Opening once more without an error shows that the rescue also wrote a sound file, not
        // just sound data in memory.
        using var next = new SavedGame(game.Files);
        Assert.Equal(7, next.Store.Data.Resources.Coins);
        Assert.Empty(next.Errors);
    }

    /// <summary>
    /// Empty, a null, a list in place of an object, a number in place of a list, and a text that
    /// breaks off.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("null")]
    [InlineData("[]")]
    [InlineData("{ \"Turret\": { \"turretSaveUnits\": 5 } }")]
    [InlineData("{ \"Turret\": ")]
    public void A_damaged_raid_file_is_treated_alike(string text)
    {
        using var game = new SavedGame();
        game.Running.Run(61);
        game.Store.RaidData.PickUp.IDs.Add(3);
        game.Store.SaveRaids();
        game.Files.Write("RaidsSave.dat", text);

        using var restored = new SavedGame(game.Files);
        Assert.StartsWith("Serialization error: ", Assert.Single(restored.Errors));
        Assert.Contains(3u, restored.Store.RaidData.PickUp.IDs);

        // With the copy spoilt as well, nothing is left to restore, and the copy too must be kept
        // aside.
        game.Files.Write("RaidsSave.dat", text);
        game.Files.Write("AutoSaveRaids.json", text);

        using var anew = new SavedGame(game.Files);
        Assert.Empty(anew.Store.RaidData.PickUp.IDs);
        Assert.Equal(text, game.Files.ReadText("AutoSaveRaids.json.damaged-1"));
    }

    [Fact]
    public void What_a_file_lacks_gets_its_default()
    {
        using var game = new SavedGame();
        game.Store.Data.Resources.Coins = 5;
        game.Store.Data.Tool.Level = 4;
        game.Store.Save();
        // The byte 4 before the name is its length, which limits the change to the field and
        // spares longer names that begin with Tool. The file now has an unknown Loot and no Tool,
        // so the level falls from 4 to its default of 1 while the coins stay.
        game.Files.Write("Save.dat", Replace(Unseal(game.Files.ReadBytes("Save.dat")!), "\u0004Tool", "\u0004Loot"));
        // A null section becomes an empty one, a null in a list is dropped, a unit without
        // resources gets an empty list, and the unknown News is passed over.
        game.Files.Write("RaidsSave.dat", """{ "Lootables": null, "Turret": { "turretSaveUnits": [null, { "ID": 3 }] }, "News": 1 }""");

        using var next = new SavedGame(game.Files);

        Assert.Empty(next.Errors);
        Assert.Equal((5, 1), (next.Store.Data.Resources.Coins, next.Store.Data.Tool.Level));
        Assert.Empty(next.Store.RaidData.Lootables.SavedLootables);
        Assert.Empty(Assert.Single(next.Store.RaidData.Turret.turretSaveUnits).LeftedResources);
    }

    [Fact]
    public void The_copy_of_a_missing_file_outlives_the_new_game()
    {
        using var game = new SavedGame();
        game.Running.Run(61);
        game.Store.Data.Resources.Coins = 5;
        game.Store.Save();
        var copy = game.Files.ReadText("AutoSave.json");
        // A missing file, unlike a damaged one, means a new game. Its first copy would overwrite
        // the old one, so that has to be put aside first.
        game.Files.Delete("Save.dat");

        using var anew = new SavedGame(game.Files);
        anew.Running.Run(61);
        anew.Store.Save();

        Assert.Equal(0, anew.Store.Data.Resources.Coins);
        Assert.Equal(copy, game.Files.ReadText("AutoSave.json.kept-1"));
    }

    [Fact]
    public void Impossible_values_in_a_copy_or_a_preference_are_not_taken()
    {
        var files = new DataFolder();
        // The unreadable main file forces the game to take its values from the copy.
        files.Write("Save.dat", "damaged");
        files.Write("AutoSave.json", """{ "Territory": { "WaveIndex": -1 }, "Task": { "TaskIndex": -4 }, "Tool": { "Level": 0 } }""");
        files.Write("Preferences.json", """{ "language_key": null }""");

        using var game = new SavedGame(files);

        Assert.Equal((0, 0, 1), (game.Store.Data.Territory.WaveIndex, game.Store.Data.Task.TaskIndex, game.Store.Data.Tool.Level));
        Assert.Equal("", game.Running.World.Preferences.GetText("language_key"));
    }

    /// <summary>
    /// Too high a wave becomes 2, the highest taken here. For an unknown territory the place
    /// follows from the task: 0 and 0 at task 2, but 1 and 1 at task 24. Territory 3 exists at task
    /// 24 and is kept.
    /// </summary>
    [Theory]
    [InlineData(0, 99, 2, 0, 2)]
    [InlineData(0, int.MaxValue, 2, 0, 2)]
    [InlineData(int.MaxValue, 1, 2, 0, 0)]
    [InlineData(4, 0, 24, 1, 1)]
    [InlineData(3, 0, 24, 3, 0)]
    public void A_copy_with_a_wave_that_the_level_lacks_goes_on_with_one_that_it_has(int territory, int wave, int task, int nextTerritory, int nextWave)
    {
        var files = new DataFolder();
        files.Write("Save.dat", "damaged");
        files.Write("AutoSave.json", $$"""{ "Territory": { "TerritoryIndex": {{territory}}, "WaveIndex": {{wave}} } }""");

        using var run = Core.GameRun.InFirstLevel(files, task: task);

        Assert.Equal((nextTerritory, nextWave), (run.Saved.Territory.TerritoryIndex, run.Saved.Territory.WaveIndex));
    }

    [Fact]
    public void A_rescue_that_fails_can_be_tried_again()
    {
        using var game = new SavedGame(new DataFolder(_path));
        game.Running.Run(61);
        game.Store.Data.Resources.Coins = 5;
        game.Store.Save();
        game.Files.Write("Save.dat", "damaged");

        // Something stands where the rescued file is to be written.
        var obstacle = Directory.CreateDirectory(Path.Combine(_path, "Save.dat.new"));

        // The copy is loaded, but the directory in the way stops the rescued file from being
        // written, which adds a second error to that about the damage. The game must be closed
        // before the obstacle goes, so that the next one tries afresh.
        using (var failed = new SavedGame(game.Files))
            Assert.Equal((5, 2), (failed.Store.Data.Resources.Coins, failed.Errors.Count()));

        obstacle.Delete();
        using var next = new SavedGame(game.Files);
        Assert.Equal(5, next.Store.Data.Resources.Coins);
        Assert.Equal("damaged", game.Files.ReadText("Save.dat.damaged-1"));
    }

    [Fact]
    public void A_huge_file_is_not_even_read()
    {
        Directory.CreateDirectory(_path);

        using (var huge = File.Create(Path.Combine(_path, "Save.dat")))
            huge.SetLength(5L << 30);

        using var game = new SavedGame(new DataFolder(_path));

        Assert.Contains("5120 MB", Assert.Single(game.Errors));
        Assert.Equal(5L << 30, new FileInfo(Path.Combine(_path, "Save.dat.damaged-1")).Length);
        Assert.Equal(1, game.Store.Data.Progress.Level);
    }

    [Fact]
    public void No_random_damage_stops_the_game_or_goes_unnoticed()
    {
        using var game = new SavedGame();
        SavedGame.Fill(game.Store.Data);
        SavedGame.Fill(game.Store.RaidData);
        game.Running.Run(61);
        game.Store.Save();
        game.Store.SaveRaids();

        // Taken while the data are whole; the copy made by the Save above has to bring back
        // exactly this.
        var complete = SavedGame.Describe(game.Store.Data);
        var (records, text) = (game.Files.ReadBytes("Save.dat")!, game.Files.ReadBytes("RaidsSave.dat")!);
        // The fixed seed repeats the same 1500 damages in every run, so a failure can be found
        // again.
        var random = new Random(1);

        for (var i = 0; i < 1500; i++)
        {
            // Without the checksum, the damage gets as far as the records.
            var isSealed = i % 2 == 0;
            game.Files.Write("Save.dat", Spoil(isSealed ? records : Unseal(records), random));
            game.Files.Write("RaidsSave.dat", Spoil(text, random));

            game.Store.Initialize();

            // Only with the checksum must every change be noticed. Without it a changed number can
            // look valid, so those rounds just have to end without an exception.
            if (isSealed)
                Assert.Equal(complete, SavedGame.Describe(game.Store.Data));

            game.Store.CleanLocationData();
            game.Store.CleanRaidData();
            // The files put aside are removed after each round, so that they do not pile up.
            game.Files.Delete("Save.dat.damaged-1");
            game.Files.Delete("RaidsSave.dat.damaged-1");
        }
    }

    public void Dispose()
    {
        if (Directory.Exists(_path))
            Directory.Delete(_path, recursive: true);
    }

    /// <summary>
    /// Hurts 1 to 8 bytes from a random place on, in one of five ways, and never changes the given
    /// array, which the caller uses again in each round.
    /// </summary>
    private static byte[] Spoil(byte[] file, Random random)
    {
        var (from, length) = (random.Next(file.Length), random.Next(1, 9));
        // The limit is needed near the end of the file, where from + length can lie beyond it.
        var rest = file[Math.Min(from + length, file.Length)..];

        switch (random.Next(5))
        {
            case 0: return file[..from];
            case 1: return [.. file[..from], .. rest];
            // The first two parts make up the whole file, so this appends its tail a second time.
            case 2: return [.. file[..from], .. file[from..], .. rest];
            // Overwrites with one repeated byte. Near the end the file grows: with 10 bytes, from
            // 8 and length 5, it becomes 13.
            case 3: return [.. file[..from], .. Enumerable.Repeat((byte)random.Next(256), length), .. rest];
            default:
                for (var spoilt = file; ; spoilt = Flip(spoilt, random.Next(file.Length)))
                {
                    // Lets exactly length flips happen: with 1, the first check passes, one bit is
                    // flipped and the second check returns.
                    if (--length < 0)
                        return spoilt;
                }
        }
    }

    /// <summary>
    /// The place also chooses the bit: place 10 flips bit 2. Flipping the same place twice restores
    /// it.
    /// </summary>
    private static byte[] Flip(byte[] file, int place) => [.. file[..place], (byte)(file[place] ^ (1 << (place % 8))), .. file[(place + 1)..]];

    /// <summary>Names the library as another writer would.</summary>
    private static byte[] Unseal(byte[] file) => [.. file[..HeadLength], 4, .. "Game"u8, .. file[(HeadLength + NameLength)..]];

    private static byte[] Replace(byte[] file, string old, string other)
    {
        // Names are stored with their length before them, so another length would damage the
        // records in a way the test does not mean.
        Assert.Equal(old.Length, other.Length);
        // Latin1 turns each byte into one character and back, so the bytes around the name survive
        // unchanged.
        return Encoding.Latin1.GetBytes(Encoding.Latin1.GetString(file).Replace(old, other));
    }
}
