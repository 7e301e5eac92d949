namespace Game.Entity;

/// <summary>One attack, from the horn to the last kill.</summary>
[Authored]
public sealed class EnemyAttackWave
{
    /// <summary>The wave's enemies, and the power that the player needs to start it.</summary>
    public WaveSequenceData LevelData { get; init; } = null!;

    /// <summary>How many of its enemies are in the yard at once. The others wait until some have fallen.</summary>
    public int MostEnemies { get; init; } = 18;

    /// <summary>How the fences stand while it lasts.</summary>
    public List<FencePreset> FencePresets { get; init; } = [];
}

public readonly record struct FencePreset(FenceController Fence, DestructionPreset DestructionPreset);
