namespace Game.Entity;

/// <summary>What a part of a body looks like.</summary>
[Authored]
public sealed class BakingUnit
{
    public BodyPartID Id { get; init; } = null!;

    public Model Near { get; init; } = null!;

    public Model Far { get; init; } = null!;

    public bool IsIDEquals(BodyPartID id) => Id.ID == id.ID;
}
