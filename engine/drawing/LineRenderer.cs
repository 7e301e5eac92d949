using System.Numerics;

namespace Engine;

/// <summary>A bright line between two points in its object's space: a laser beam, a spark, a rope.</summary>
public sealed class LineRenderer : Component
{
    [Authored]
    public Vector3 From { get; set; }

    [Authored]
    public Vector3 To { get; set; } = Vector3.UnitZ;

    /// <summary>Widths in metres from one end to the other, evenly spaced. Game code may change them at any time.</summary>
    [Authored]
    public float[] Widths { get; set; } = [0.1f];

    [Authored]
    public Material? Material { get; set; }

    [Authored]
    public Color Color { get; set; } = Color.White;

    protected internal override void OnEnable() => World.Drawing.Lines.Add(this);

    protected internal override void OnDisable() => World.Drawing.Lines.Remove(this);
}
