namespace Engine;

/// <summary>A solid or trigger volume on an object.</summary>
public abstract class Collider : Component;
