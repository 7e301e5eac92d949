namespace Dev;

/// <summary>Options for worlds that know the developers' classes, scenes and templates beside the game's.</summary>
public static class DevWorld
{
    public static string ContentFolder { get; } = Path.GetFullPath("../dev/content", new WorldOptions().ContentFolder);

    /// <summary>Without window, sound or disk, and with the same random seed in every run.</summary>
    public static WorldOptions Options => new()
    {
        Seed = 1,
        Assemblies = [typeof(GameStatics).Assembly, typeof(DevWorld).Assembly],
        ExtraContentFolder = ContentFolder,
    };
}
