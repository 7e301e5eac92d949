using System.Numerics;

namespace Engine;

/// <summary>Adds a turn to whatever rotation it finds.</summary>
internal sealed class SpinTween : ValueTween<Transform, Vector3>
{
    private Quaternion _rest;

    /// <summary>About the world's axes and not the object's own.</summary>
    public bool IsInWorld { get; set; }

    protected override void Begin()
    {
        base.Begin();
        _rest = IsInWorld ? Target.Rotation : Target.LocalRotation;
    }

    protected override void Write(Vector3 value)
    {
        if (IsInWorld)
            Target.Rotation = Angles.ToRotation(value) * _rest;
        else
            Target.LocalRotation = _rest * Angles.ToRotation(value);
    }
}
