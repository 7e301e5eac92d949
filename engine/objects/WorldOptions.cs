using System.Reflection;

namespace Engine;

/// <summary>What a world is built on. The defaults run it without window, sound device or disk.</summary>
public sealed record WorldOptions
{
    /// <summary>
    /// The folder with scenes, templates, models, sounds and all other content: the one beside the program, or beside the
    /// sources that it was built from.
    /// </summary>
    public string ContentFolder { get; init; } = FindContent(AppContext.BaseDirectory) ?? "content";

    /// <summary>A second folder laid out like the first, whose scenes, templates and data are added: for tools and tests.</summary>
    public string? ExtraContentFolder { get; init; }

    /// <summary>Where the classes live that content may name, besides the engine's own.</summary>
    public IReadOnlyList<Assembly> Assemblies { get; init; } = Assembly.GetEntryAssembly() is { } program ? [program] : [];

    /// <summary>Holds everything that outlives the program. Unless told otherwise, files stay in memory.</summary>
    public DataFolder Data { get; init; } = new();

    public Device Device { get; init; } = new();

    public INetwork Network { get; init; } = new OfflineNetwork();

    /// <summary>Looks up an environment variable. Unless told otherwise, there are none.</summary>
    public Func<string, string?> Variable { get; init; } = static _ => null;

    /// <summary>Wall clock and stopwatch. Tests bring their own.</summary>
    public TimeProvider Wall { get; init; } = TimeProvider.System;

    /// <summary>A developer runs the game: it may show its debugging tools.</summary>
    public bool IsDebug { get; init; }

    public int Seed { get; init; } = Environment.TickCount;

    public int ScreenWidth { get; init; } = 1280;

    public int ScreenHeight { get; init; } = 720;

    private static string? FindContent(string? from)
    {
        for (; from is not null; from = Path.GetDirectoryName(from))
        {
            if (File.Exists(Path.Combine(from, "content", "layers.json")))
                return Path.Combine(from, "content");
        }

        return null;
    }
}
