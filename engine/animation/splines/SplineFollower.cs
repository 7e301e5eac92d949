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
        set
        {
            _fraction = Math.Clamp(value, 0, 1);
            Place();
        }
    }

    public void Restart() => Fraction = 0;

    protected internal override void OnEnable() => World.Animation.Add(this);

    protected internal override void OnDisable() => World.Animation.Remove(this);

    internal void Advance()
    {
        if (!IsFollowing || Path is not { } path || !path.IsAlive() || Speed <= 0)
            return;

        var from = _fraction;
        var to = from + (Speed * World.Time.FrameDelta / path.Length);

        if (path.IsClosed && to >= 1)
        {
            FireTriggers(path, from, 1);
            (from, to) = (0, to - 1);
        }

        Fraction = to;
        FireTriggers(path, from, _fraction);
    }

    private void Place()
    {
        if (Path is { } path && path.IsAlive())
            Transform.SetPose(path.PositionAt(_fraction), Maths.LookRotation(path.DirectionAt(_fraction)));
    }

    private void FireTriggers(Spline path, float from, float to)
    {
        foreach (var group in path.TriggerGroups)
        {
            foreach (var trigger in group.Triggers)
            {
                if (trigger.At <= from || trigger.At > to)
                    continue;

                foreach (var action in trigger.Actions)
                    World.Log.Guard(action, static action => action.Run());
            }
        }
    }
}
