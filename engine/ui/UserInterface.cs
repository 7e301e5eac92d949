namespace Engine;

/// <summary>Lays out canvases and brings pointer events to their elements.</summary>
public sealed class UserInterface(World world)
{
    internal World World { get; } = world;

    internal void DeliverPointer() { }

    internal void Layout() { }
}
