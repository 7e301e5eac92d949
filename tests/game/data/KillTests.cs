/*
 * Starts the test program a second time as a child that runs only Victim, kills it after a short
 * delay and loads what it left in a temp folder. The child puts one rising number into its
 * lootable records, saves the main tree and then the raid tree, and notes the number in a diary
 * file after each save. The parent checks the loaded numbers against that diary. The folder stays
 * between rounds, so a victim goes on from the saves of the one before.
 */
using System.Diagnostics;
using Brimvale.Features.AutoSaver;
using Engine;
using SaveLoadSystem;

namespace Tests.Data;

/// <summary>
/// Kills a game that saves as fast as it can, and looks at what is left. A few times are enough for every day; this does it
/// 200 times: <c>KILLS=200 ./test -class Tests.Data.KillTests</c>
/// </summary>
public sealed class KillTests : IDisposable
{
    private const string PathKey = "SAVES_OF_THE_VICTIM";
    private const string Diary = "diary";

    private readonly string _path = Path.Combine(Path.GetTempPath(), $"saves-{Guid.NewGuid():N}");

    [Fact]
    public void A_killed_game_goes_on_with_the_last_change_or_the_one_before()
    {
        var kills = int.Parse(Environment.GetEnvironmentVariable("KILLS") ?? "5");
        var random = new Random(1);

        for (var i = 0; i < kills; i++)
        {
            var (saved, savedRaids) = RunAndKill(random.Next(60));
            using var game = new SavedGame(new DataFolder(_path));

            Assert.Empty(game.Errors);
            // The kill can fall between a save and its diary entry, so a tree may be ahead of the
            // diary. With a diary of (8, 7), the main tree may hold 8 or 9 and the raid tree 7 to
            // 9.
            Assert.InRange(ReadChange(game.Store.Data.Lootables), saved, saved + 1);
            Assert.InRange(ReadChange(game.Store.RaidData.Lootables), savedRaids, saved + 1);

            var copies = new SaveLoadSystemAutoSaver(game.Running.World);
            // The copies may be older, so their numbers are not compared; ReadChange still throws
            // if one mixes two changes.
            ReadChange(copies.Load()?.Lootables);
            ReadChange(copies.LoadRaids()?.Lootables);
            Assert.Empty(game.Errors);
        }
    }

    /// <summary>Never ends by itself.</summary>
    [Fact(Explicit = true)]
    public void Victim()
    {
        var path = Environment.GetEnvironmentVariable(PathKey);
        Assert.SkipWhen(path is null, "This one only runs to be killed.");

        using var game = new SavedGame(new DataFolder(path));
        // Opening does not truncate, so the numbers of the last victim stay until new ones replace
        // them.
        using var diary = File.OpenHandle(Path.Combine(path, Diary), FileMode.OpenOrCreate, FileAccess.Write, FileShare.ReadWrite);

        for (var change = ReadChange(game.Store.Data.Lootables) + 1; ; change++)
        {
            WriteChange(game.Store.Data.Lootables, change);
            WriteChange(game.Store.RaidData.Lootables, change);
            game.Store.Save();
            // Must follow the save: an earlier entry would promise a change that may not be on
            // disk.
            RandomAccess.Write(diary, BitConverter.GetBytes(change), 0);
            game.Store.SaveRaids();
            RandomAccess.Write(diary, BitConverter.GetBytes(change), sizeof(int));

            // Brings the next copy nearer.
            game.Running.Step(Clock.LongestFrame);
        }
    }

    public void Dispose()
    {
        if (Directory.Exists(_path))
            Directory.Delete(_path, recursive: true);
    }

    /// <summary>Returns the last changes of both trees that the victim knows to be saved.</summary>
    private (int Main, int Raids) RunAndKill(int milliseconds)
    {
        var program = Path.ChangeExtension(typeof(KillTests).Assembly.Location, OperatingSystem.IsWindows() ? ".exe" : null);
        var start = new ProcessStartInfo(program, ["-method", $"{typeof(KillTests).FullName}.{nameof(Victim)}", "-explicit", "only"])
        {
            RedirectStandardOutput = true,
            Environment = { [PathKey] = _path },
        };

        // Taken before the start, so that numbers left by an earlier victim are not mistaken for
        // new ones.
        var before = ReadDiary();
        using var victim = Process.Start(start)!;

        try
        {
            Assert.True(SpinWait.SpinUntil(() => ReadDiary() != before || victim.HasExited, TimeSpan.FromSeconds(30)));
            Assert.False(victim.HasExited);
            Thread.Sleep(milliseconds);
        }
        finally
        {
            // Runs after a failed assertion too, as the victim would otherwise save forever.
            victim.Kill();
            victim.WaitForExit();
        }

        return ReadDiary();
    }

    private (int Main, int Raids) ReadDiary()
    {
        var path = Path.Combine(_path, Diary);

        // After the very first main save the diary has only four bytes; that still counts as (0,
        // 0).
        return File.Exists(path) && File.ReadAllBytes(path) is { Length: 2 * sizeof(int) } bytes
            ? (BitConverter.ToInt32(bytes), BitConverter.ToInt32(bytes, sizeof(int)))
            : default;
    }

    // All records tell the same number, so that a mixture of two changes would show.
    private static void WriteChange(LootablesData lootables, int change)
    {
        for (var id = 0u; id < 500; id++)
            lootables.SavedLootables[id] = new(id, change);
    }

    /// <summary>
    /// Null or no records give 0; two different numbers make SingleOrDefault throw.
    /// </summary>
    private static int ReadChange(LootablesData? lootables) => lootables?.SavedLootables.Values.Select(saved => saved.Health).Distinct().SingleOrDefault() ?? 0;
}
