namespace Game.Data;

/// <summary>Names a part of an enemy's body.</summary>
[Authored]
public sealed class BodyPartID : Asset, IChecked
{
    public int ID { get; init; }

    void IChecked.Check(ContentCheck check) => check.IsAbove0(ID, "nobody can tell it from other parts");
}

/// <summary>The parts that make up one look of an enemy.</summary>
[Authored]
public sealed class BakingPreset : Asset
{
    public List<BodyPartID> IDs { get; init; } = [];
}
