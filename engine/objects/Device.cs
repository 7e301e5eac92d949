using System.Globalization;
using System.Reflection;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>What the program can say about itself and about the computer it runs on.</summary>
public sealed record Device
{
    /// <summary>The game's version, such as "1.2.0".</summary>
    public string GameVersion { get; init; } = Assembly.GetEntryAssembly()?.GetName().Version?.ToString(3) ?? "";

    /// <summary>The language of the operating system.</summary>
    public CultureInfo Language { get; init; } = CultureInfo.CurrentUICulture;

    public string System { get; init; } = RuntimeInformation.OSDescription;

    public string Model { get; init; } = $"{RuntimeInformation.OSArchitecture} with {Environment.ProcessorCount} cores";

    /// <summary>A desktop has no device id, so each run draws a new one. Store it if it has to last.</summary>
    public string Id { get; init; } = Guid.NewGuid().ToString();
}
