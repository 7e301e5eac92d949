namespace Engine;

/// <summary>Plays sounds.</summary>
public sealed class Audio(World world) : IDisposable
{
    internal World World { get; } = world;

    public void Dispose() { }

    internal void Advance(float realSeconds) => _ = realSeconds;
}
