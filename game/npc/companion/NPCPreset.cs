namespace Game.NPCs;

/// <summary>A companion of a scene, with the place where he waits to be rescued and the one that he guards afterwards.</summary>
[Authored]
public sealed record NPCPreset
{
    /// <summary>On the companion's object.</summary>
    public NPCSetter Setter { get; init; } = null!;

    /// <summary>Finds the preset of a companion who starts himself.</summary>
    public NPCData Data { get; init; } = null!;

    public Transform RescuePoint { get; init; } = null!;

    public Transform GuardPoint { get; init; } = null!;

    /// <summary>The companion starts when his object does, and the scene manager doesn't switch him with the others.</summary>
    public bool IsSelfInitializable { get; init; }

    public INPC NPC => Setter.NPC;
}
