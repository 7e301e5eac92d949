namespace Game.Data;

/// <summary>A level of the gathering tool.</summary>
public sealed class ToolData : BaseUpgradeData
{
    public int Damage { get; init; }

    public int CritDamage { get; init; }

    /// <summary>What this level can break and the one before couldn't.</summary>
    public List<LootableData> BreakableObjects { get; init; } = [];
}
