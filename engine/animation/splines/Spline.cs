using System.Numerics;

namespace Engine;

/// <summary>A smooth way through points.</summary>
public sealed class Spline : Component, IChecked
{
    private SmoothLine? _line;

    /// <summary>In this object's space. Replace the list to change the way.</summary>
    [Authored]
    public List<Vector3> Points
    {
        get;
        set => (field, _line) = (value, null);
    } = [];

    /// <summary>Runs from the last point back to the first.</summary>
    [Authored]
    public bool IsClosed
    {
        get;
        set => (field, _line) = (value, null);
    }

    /// <summary>What happens along the way. Group 0 holds one trigger a stop.</summary>
    [Authored]
    public List<SplineTriggerGroup> TriggerGroups { get; set; } = [];

    /// <summary>In this object's space, in metres.</summary>
    public float Length => Line.Length;

    private SmoothLine Line
    {
        get
        {
            if (_line is not null)
                return _line;

            if (Points.Count < 2)
                throw new InvalidOperationException($"{this} needs at least two points.");

            _line = new SmoothLine();
            _line.Lead(Points, IsClosed);
            return _line;
        }
    }

    /// <summary>World position at a share (0 to 1) of the length.</summary>
    public Vector3 PositionAt(float fraction) => Transform.PointToWorld(Line.At(fraction, out _));

    /// <summary>Direction of travel in the world at a share (0 to 1) of the length.</summary>
    public Vector3 DirectionAt(float fraction)
    {
        Line.At(fraction, out var direction);
        return Transform.DirectionToWorld(direction);
    }

    void IChecked.Check(ContentCheck check) => check.That(Points.Count > 1, nameof(Points), "a way needs at least two points.");
}
