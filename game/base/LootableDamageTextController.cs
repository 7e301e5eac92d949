namespace Game.Entity;

/// <summary>Numbers that jump from what is hit.</summary>
public sealed class LootableDamageTextController : Component;
