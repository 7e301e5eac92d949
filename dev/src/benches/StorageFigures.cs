/*
 * Times two parts of saving without a game around them: turning 1000 units into JSON and back, and
 * writing 64 KB through a DataFolder. Each method prepares its data before it passes the delegate
 * on, so the time covers just the conversion or the write.
 */
namespace Dev.Benches;

/// <summary>Saving as often as the game does: with every blow and every paid log.</summary>
public static class StorageFigures
{
    [Figure("json-4000-values-write", "ms")]
    public static double WriteJson()
    {
        var save = new Save();
        return Measure.Milliseconds(() => Json.Members.WriteBytes(save));
    }

    [Figure("json-4000-values-read", "ms")]
    public static double ReadJson()
    {
        var text = Json.Members.Write(new Save());
        return Measure.Milliseconds(() => Json.Members.Read<Save>(text));
    }

    [Figure("file-64kb-write", "ms")]
    public static double WriteFile()
    {
        var path = Path.Combine(Path.GetTempPath(), $"bench-{Guid.NewGuid():N}");

        try
        {
            var folder = new DataFolder(path);
            var bytes = new byte[64 << 10];
            return Measure.Milliseconds(() => folder.Write("Save.dat", bytes));
        }
        finally
        {
            // Runs when the measurement throws as well, so no bench folder stays behind.
            Directory.Delete(path, recursive: true);
        }
    }

    private sealed class Save
    {
        /// <summary>
        /// 1000 units of four properties make the 4000 values. Unit 10, for example, has health 30
        /// and progress 1.
        /// </summary>
        public Dictionary<uint, Unit> Units { get; } = Enumerable.Range(0, 1000).ToDictionary(id => (uint)id, id => new Unit(id, id * 3));
    }

    private sealed class Unit(int id, int health)
    {
        public int ID { get; private set; } = id;

        public int Health { get; private set; } = health;

        public bool IsKnown { get; set; } = true;

        public float Progress { get; set; } = id * 0.1f;
    }
}
