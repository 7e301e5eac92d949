namespace Engine;

/// <summary>Small values under a key that survive a restart.</summary>
public sealed class Preferences(World world)
{
    internal World World { get; } = world;

    public void Flush() { }
}
