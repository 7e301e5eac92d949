using System.Numerics;

namespace Engine;

/// <summary>Turns towards a point, seen from where the target is when the turn begins.</summary>
internal sealed class LookTween : ValueTween<Transform, Quaternion>
{
    public Vector3 Point { get; set; }

    protected override void Begin()
    {
        base.Begin();
        To = Maths.LookRotation(Point - Target.Position);
    }
}
