namespace Game.Data;

/// <summary>A level of the gathering tool.</summary>
public sealed class ToolData : BaseUpgradeData, IChecked
{
    public int Damage { get; init; }

    public int CritDamage { get; init; }

    /// <summary>What this level can break and the one before couldn't.</summary>
    public List<LootableData> BreakableObjects { get; init; } = [];

    void IChecked.Check(ContentCheck check) => check.IsAbove0(Damage, "nothing ever breaks");
}
