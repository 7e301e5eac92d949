using System.Reflection;

namespace Engine;

/// <summary>What a world is built on. The defaults run it without window, sound device or disk.</summary>
public sealed record WorldOptions
{
    /// <summary>The folder with scenes, templates, models, sounds and all other content.</summary>
    public string ContentFolder { get; init; } = "content";

    /// <summary>Where the classes live that content may name, besides the engine's own.</summary>
    public IReadOnlyList<Assembly> Assemblies { get; init; } = Assembly.GetEntryAssembly() is { } program ? [program] : [];

    /// <summary>The persistent data folder, or nothing to keep all files in memory.</summary>
    public string? DataFolder { get; init; }

    /// <summary>Wall clock and stopwatch. Tests bring their own.</summary>
    public TimeProvider Wall { get; init; } = TimeProvider.System;

    public int Seed { get; init; } = Environment.TickCount;

    public int ScreenWidth { get; init; } = 1280;

    public int ScreenHeight { get; init; } = 720;
}
