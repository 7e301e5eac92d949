namespace Game.Data;

/// <summary>Whether an enemy walks, runs, or decides when it appears.</summary>
public enum WalkingType { Random, Walk, Run }

/// <summary>What an enemy is made of. Distances in metres, speeds in metres a second.</summary>
[Authored, NotBelow0]
public sealed class EnemyData : Asset, IChecked
{
    /// <summary>The thickness of a fence plus half a body, in metres.</summary>
    private const float FenceClearance = 0.6f;

    [Authored] private readonly List<BakingPreset> _bakingPresets = [];

    public EnemyType Type { get; init; }

    public Sprite Icon { get; init; } = null!;

    /// <summary>What the player gets for killing it.</summary>
    public List<ResourceCapacity> Resources { get; init; } = [];

    /// <summary>Metres within which the enemy notices a character to chase.</summary>
    public float Radius { get; init; }

    /// <summary>A blow lands only if the target is no farther away.</summary>
    public float AttackDistance { get; init; }

    /// <summary>From the enemy to the centre of its <see cref="Radius"/>.</summary>
    public Vector3 Offset { get; init; }

    public int Health { get; init; }

    public int Damage { get; init; }

    /// <summary>Whatever it walks to counts as reached at this distance.</summary>
    public float EndDistance { get; init; }

    public float RotationSpeed { get; init; }

    public WalkingType WalkingType { get; init; }

    public float WalkingSpeed { get; init; }

    public float RunningSpeed { get; init; }

    /// <summary>How many of a hundred run, if they decide themselves.</summary>
    public int RunningPossibility { get; init; }

    /// <summary>How far it moves ahead at the end of a climb: it has to land beyond the fence.</summary>
    public float FenceClimbOffset { get; init; }

    public float FenceClimbDuration { get; init; }

    /// <summary>A look for an enemy that appears, or nothing if there is no choice.</summary>
    public BakingPreset? GetBakingPreset(RandomSource random) => _bakingPresets.Count == 0 ? null : random.Pick(_bakingPresets);

    void IChecked.Check(ContentCheck check)
    {
        check.IsAbove0(Health, "it is dead from the start");

        if (WalkingType != WalkingType.Run)
            check.IsAbove0(WalkingSpeed, "it never arrives");

        if (WalkingType != WalkingType.Walk)
            check.IsAbove0(RunningSpeed, "it never arrives");

        check.That(EndDistance < Math.Min(AttackDistance, 1), nameof(EndDistance),
            "has to be below 1 and below the attack distance, or it stops before it can hit, and never finds its fence.");
        check.That(FenceClimbOffset > EndDistance + FenceClearance, nameof(FenceClimbOffset),
            $"has to be more than {FenceClearance} above the end distance, or the climb ends inside the fence.");
    }
}
