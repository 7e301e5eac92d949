namespace Game.MiniGame;

/// <summary>Turns its object at a steady pace: a rotor, a wheel, the beam of a lighthouse.</summary>
public sealed class Spinning : Component
{
    /// <summary>Degrees per second of pitch, yaw and roll.</summary>
    [Authored] private readonly Vector3 _speed;

    protected override void OnFrame() =>
        Transform.LocalRotation = Quaternion.Normalize(Transform.LocalRotation * Angles.ToRotation(_speed * World.Time.Delta));
}
