namespace Game.Entity;

/// <summary>One attack, from the horn to the last kill.</summary>
[Authored]
public sealed class EnemyAttackWave
{
    /// <summary>Who comes, and how powerful the player has to be to ask for it.</summary>
    public WaveSequenceData LevelData { get; init; } = null!;

    /// <summary>How the fences stand while it lasts.</summary>
    public List<FencePreset> FencePresets { get; init; } = [];
}

public readonly record struct FencePreset(FenceController Fence, DestructionPreset DestructionPreset);
