namespace Game.Entity;

/// <summary>Something that others only switch on and off.</summary>
public sealed class ActivatableObject : Switchable;
