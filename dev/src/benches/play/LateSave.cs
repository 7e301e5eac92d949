namespace Dev.Benches;

/// <summary>
/// A data folder on the disk, as a journey left it at the beginning of a task. It is deleted after use. The
/// journey is played once, and its saves are kept in dev/bin/saves.
/// </summary>
internal sealed class LateSave : IDisposable
{
    public const int NinthWave = 39, SecondRaid = 40, LastTask = 44;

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
        var folder = Path.Combine(Kept, $"task-{task}");

        if (!Directory.Exists(folder))
        {
            using var journey = DevProgram.Start(isHeard: true, "journey", "--saves", Kept, "--until", $"{LastTask - 1}");
            journey.StandardOutput.ReadToEnd();
        }

        return Directory.Exists(folder) ? folder : throw new InvalidOperationException($"The journey does not reach task {task}. See dev/journey.");
    }
}
