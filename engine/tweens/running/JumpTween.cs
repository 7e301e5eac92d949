using System.Numerics;

namespace Engine;

/// <summary>Goes to a point in equal hops.</summary>
internal sealed class JumpTween : ValueTween<Transform, Vector3>
{
    /// <summary>How high each hop rises above the straight way.</summary>
    public float Power { get; set; }

    public int Jumps { get; set; }

    protected override Vector3 At(double way, double passes)
    {
        var hop = (float)(way * Jumps % 1);
        return base.At(way, passes) + (Vector3.UnitY * (Power * 4 * hop * (1 - hop)));
    }
}
