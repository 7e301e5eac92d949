namespace Game.Entity;

/// <summary>The ways that enemies take.</summary>
public sealed class PathController : Component;

/// <summary>Where their ways end.</summary>
public interface IPathTarget;
