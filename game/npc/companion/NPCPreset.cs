namespace Game.NPCs;

/// <summary>A companion of a scene, with the place where he waits to be rescued and the one that he guards afterwards.</summary>
/// <param name="Setter">On the companion's object.</param>
/// <param name="Data">Finds the preset of a companion who starts himself.</param>
/// <param name="IsSelfInitializable">He starts when his object does, and the scene manager doesn't switch him with the others.</param>
public sealed record NPCPreset(NPCSetter Setter, NPCData Data, Transform RescuePoint, Transform GuardPoint, bool IsSelfInitializable)
{
    public INPC NPC => Setter.NPC;
}
