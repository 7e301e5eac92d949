namespace Engine;

/// <summary>The persistent data folder.</summary>
public sealed class DataFolder(string? path)
{
    internal string? Path { get; } = path;
}
