namespace Engine;

/// <summary>The finger: the first touch, else the mouse.</summary>
public sealed class Pointer
{
    internal void Sample() { }
}
