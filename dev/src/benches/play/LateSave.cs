using System.Security.Cryptography;

namespace Dev.Benches;

/// <summary>
/// A data folder on the disk, as a journey left it at the beginning of a task. It is deleted after use. The journey is
/// played once for each state of the game's code and content, and its saves are kept in dev/bin/saves. BENCH_SAVES names a folder
/// from <c>dev/journey --saves</c> to take instead.
/// </summary>
internal sealed class LateSave : IDisposable
{
    public const int FirstRaid = 22, NinthWave = 39, LastTask = 44;

    private static readonly string Kept = Path.GetFullPath("../bin/saves", DevWorld.ContentFolder);

    /// <param name="change">Alters the saved game or the preferences.</param>
    public LateSave(int task, Action<World, SaveData>? change = null)
    {
        new DataFolder(Reach(task)).CopyTo(Files);
        using var world = new World(new WorldOptions { Data = Files });
        GameStatics.Start(world);
        var store = new SaveLoadSystemBinaryFIle(world);
        store.Initialize();
        change?.Invoke(world, store.Data);
        store.Save();
        GameStatics.Reset();
    }

    public DataFolder Files { get; } = new(Directory.CreateTempSubdirectory("bench-").FullName);

    public void Dispose() => Directory.Delete(Files.Path!, recursive: true);

    private static string Reach(int task)
    {
        var saves = Environment.GetEnvironmentVariable("BENCH_SAVES") ?? PlayJourney();
        var folder = Path.Combine(saves, $"task-{task}");
        return Directory.Exists(folder) ? folder : throw new InvalidOperationException($"{saves} has no save of task {task}. See dev/journey --help.");
    }

    /// <returns>The folder of its saves.</returns>
    private static string PlayJourney()
    {
        var saves = Path.Combine(Kept, Fingerprint());

        if (Directory.Exists(Path.Combine(saves, $"task-{LastTask}")))
            return saves;

        if (Directory.Exists(Kept))
            Directory.Delete(Kept, recursive: true);

        Console.Error.WriteLine("Playing a journey first, for late saves of the game as it is now.");
        using var journey = DevProgram.Start(capturesOutput: true, "journey", "--saves", saves, "--until", $"{LastTask - 1}");
        journey.StandardOutput.ReadToEnd();
        return saves;
    }

    /// <summary>Changes with the game's code, and with any scene, template or number of its content.</summary>
    private static string Fingerprint()
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        hash.AppendData(typeof(GameStatics).Module.ModuleVersionId.ToByteArray());

        foreach (var file in Directory.GetFiles(new WorldOptions().ContentFolder, "*.json", SearchOption.AllDirectories).Order(StringComparer.Ordinal))
            hash.AppendData(File.ReadAllBytes(file));

        return Convert.ToHexStringLower(hash.GetHashAndReset())[..12];
    }
}
