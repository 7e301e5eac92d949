namespace Game.Entity;

/// <summary>Where the ways of all enemies end.</summary>
public interface IPathTarget
{
    Transform GetTransform();
}

/// <summary>Marks the end of all ways in a scene without a vehicle.</summary>
public sealed class PathTarget : Component, IPathTarget
{
    public Transform GetTransform() => Transform;
}
