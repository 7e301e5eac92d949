namespace Engine;

/// <summary>Loads and changes scenes.</summary>
public sealed class Scenes(World world) : IDisposable
{
    internal World World { get; } = world;

    public void Dispose() { }

    internal void Change() { }
}
