namespace Game.Entity;

/// <summary>The three points of a lobbed flight: muzzle, top and landing place.</summary>
public static class Arc
{
    /// <summary>The top lies half-way between the ends, at a height above the muzzle.</summary>
    public static Vector3[] Over(Vector3 start, Vector3 end, float height) => [start, ((start + end) / 2) with { Y = start.Y + height }, end];

    /// <summary>The top lies above the middle of the line to an aim point, by a share of that line's length.</summary>
    /// <param name="landingHeight">Replaces the height of the aim point.</param>
    public static Vector3[] Towards(Vector3 start, Vector3 aim, float steepness, float landingHeight) =>
        [start, ((start + aim) / 2) + new Vector3(0, steepness * Vector3.Distance(start, aim), 0), aim with { Y = landingHeight }];
}
