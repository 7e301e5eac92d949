namespace Engine;

/// <summary>A soft dark blob on the ground below its object. It ties what moves to the ground, also in the shade.</summary>
public sealed class SoftShadow : Component
{
    [Authored]
    public float Radius { get; set; } = 0.6f;

    /// <summary>From 0 to 1, in the middle of the blob.</summary>
    [Authored]
    public float Darkness { get; set; } = 0.35f;

    protected internal override void OnEnable() => World.Drawing.SoftShadows.Add(this);

    protected internal override void OnDisable() => World.Drawing.SoftShadows.Remove(this);
}
