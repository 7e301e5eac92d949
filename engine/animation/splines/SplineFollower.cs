namespace Engine;

/// <summary>Moves its object along a <see cref="Spline"/> and faces the way it goes.</summary>
public sealed class SplineFollower : Component
{
    private float _fraction;

    /// <summary>Exchange it at any time; <see cref="Restart"/> begins at its start.</summary>
    [Authored]
    public Spline? Path { get; set; }

    /// <summary>Metres a second; free to be tweened.</summary>
    [Authored]
    public float Speed { get; set; }

    /// <summary>Whether the object moves. Switched off, it stays where it is.</summary>
    [Authored]
    public bool IsFollowing { get; set; }

    /// <summary>Where on the path, as a share (0 to 1) of its length. Setting it moves the object and fires no triggers.</summary>
    public float Fraction
    {
        get => _fraction;
        set => _fraction = value;
    }

    public void Restart() => Fraction = 0;
}
