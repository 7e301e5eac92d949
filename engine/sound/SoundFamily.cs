namespace Engine;

/// <summary>Sounds that share a limit: how many of them are heard at once, and how far their pitch strays, in percent.</summary>
internal sealed record SoundFamily(int Rank, int AtOnce, float Pitch, IReadOnlyList<string> Beginnings)
{
    /// <summary>For clips that the mix doesn't list: the least important, without limits.</summary>
    public static SoundFamily None { get; } = new(int.MaxValue, int.MaxValue, 0, []);

    /// <summary>Reads the families of <c>sounds/mix.json</c>, the most important first. Without the file there are none.</summary>
    public static IReadOnlyList<SoundFamily> Load(string contentFolder)
    {
        var file = Path.Combine(contentFolder, "sounds", "mix.json");
        return File.Exists(file) ? [.. ContentReader.ReadFile(file, "sounds/mix.json").Items.Select(Read)] : [];
    }

    public static SoundFamily Of(string clip, IReadOnlyList<SoundFamily> families) =>
        families.FirstOrDefault(family => family.Beginnings.Any(beginning => clip.StartsWith(beginning, StringComparison.Ordinal))) ?? None;

    private static SoundFamily Read(ContentNode family, int rank)
    {
        var atOnce = family["atOnce"]?.AsNumber() ?? 0;
        var pitch = family["pitch"]?.AsNumber() ?? 0;
        var sounds = family["sounds"]?.Items ?? [];

        if (atOnce < 1 || pitch is < 0 or > 50 || sounds.Count == 0 || !sounds.All(sound => sound.IsText && sound.Text.Length > 0))
            throw new ContentException($"{family}: expected \"atOnce\" of at least 1, \"pitch\" from 0 to 50, and a list of \"sounds\".");

        return new SoundFamily(rank, (int)atOnce, pitch, [.. sounds.Select(sound => sound.Text)]);
    }
}
