using System.Numerics;

namespace Engine;

/// <summary>Knocks a value away and lets it swing back to where it was.</summary>
internal sealed class PunchTween : ValueTween<Transform, Vector3>
{
    /// <summary>Swings a second, counting each way as one.</summary>
    public int Vibrato { get; set; }

    /// <summary>How far it swings to the far side: 0 not at all, 1 as far as to the near side.</summary>
    public float Elasticity { get; set; }

    protected override Vector3 At(double way, double passes)
    {
        if (way is <= 0 or >= 1)
            return From;

        var swings = Math.Max((int)(Vibrato * PassLength), 2);
        var swing = (float)(Math.Sin(way * swings * Math.PI) * (1 - way));
        return From + (To * (swing < 0 ? swing * Elasticity : swing));
    }
}
