namespace Game.Core;

/// <summary>The values that a random direction may take along one axis.</summary>
public enum DirectionPreset { Both, OnlyPositive, OnlyNegative, None }

/// <summary>A point that an orb passes on its flight to the player.</summary>
/// <param name="CreatePointOnPath">The share of the way that is still ahead.</param>
/// <param name="Offset">Metres from the straight way, in a random direction.</param>
public readonly record struct PathPointPreset(
    float CreatePointOnPath, DirectionPreset DirectionXPreset, DirectionPreset DirectionYPreset, DirectionPreset DirectionZPreset, float Offset)
{
    /// <summary>Of length 1, or zero if there is no direction to go.</summary>
    public static Vector3 DrawDirection(RandomSource random, DirectionPreset x, DirectionPreset y, DirectionPreset z) =>
        new Vector3(Draw(random, x), Draw(random, y), Draw(random, z)).Direction();

    /// <summary>For a flight from the start to the origin.</summary>
    public Vector3 DrawPoint(RandomSource random, Vector3 start) =>
        (start * CreatePointOnPath) + (DrawDirection(random, DirectionXPreset, DirectionYPreset, DirectionZPreset) * Offset);

    private static float Draw(RandomSource random, DirectionPreset preset) => preset switch
    {
        DirectionPreset.Both => random.Range(-1, 1),
        DirectionPreset.OnlyPositive => random.Range(0, 1),
        DirectionPreset.OnlyNegative => random.Range(-1, 0),
        _ => 0,
    };
}
