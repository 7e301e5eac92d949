using System.Numerics;

namespace Engine;

/// <summary>A smooth way through points, measured so that a share of its length is a place on it.</summary>
public sealed class Spline : Component, IChecked
{
    private const int StepsPerPart = 16;

    private List<Vector3> _points = [];
    private Vector3[] _places = [];
    private float[] _lengths = [];

    /// <summary>In this object's space. Replace the list to change the way.</summary>
    [Authored]
    public List<Vector3> Points
    {
        get => _points;
        set => (_points, _places) = (value, []);
    }

    /// <summary>Runs from the last point back to the first.</summary>
    [Authored]
    public bool IsClosed { get; set; }

    /// <summary>What happens along the way. Group 0 holds one trigger a stop.</summary>
    [Authored]
    public List<SplineTriggerGroup> TriggerGroups { get; set; } = [];

    /// <summary>In this object's space, in metres.</summary>
    public float Length
    {
        get
        {
            Measure();
            return _lengths[^1];
        }
    }

    /// <summary>World position at a share (0 to 1) of the length.</summary>
    public Vector3 PositionAt(float fraction)
    {
        var step = Find(fraction, out var between);
        return Transform.PointToWorld(Vector3.Lerp(_places[step], _places[step + 1], between));
    }

    /// <summary>Direction of travel in the world at a share (0 to 1) of the length.</summary>
    public Vector3 DirectionAt(float fraction)
    {
        // The steps are short straight lines: turn gently from the middle of one to the middle of the next.
        var step = Find(fraction, out var between);
        var next = between < 0.5f ? Before(step) : After(step);
        var here = (_places[step + 1] - _places[step]).Direction();
        var there = (_places[next + 1] - _places[next]).Direction();
        return Transform.DirectionToWorld(Vector3.Lerp(here, there, MathF.Abs(between - 0.5f)).Direction());
    }

    void IChecked.Check(ContentCheck check) => check.That(_points.Count > 1, nameof(Points), "a way needs at least two points.");

    private int Before(int step) => step > 0 ? step - 1 : IsClosed ? _places.Length - 2 : step;

    private int After(int step) => step < _places.Length - 2 ? step + 1 : IsClosed ? 0 : step;

    private int Find(float fraction, out float between)
    {
        Measure();
        var way = Math.Clamp(fraction, 0, 1) * _lengths[^1];
        var found = Array.BinarySearch(_lengths, way);
        var step = Math.Clamp(found < 0 ? ~found - 1 : found, 0, _lengths.Length - 2);
        var length = _lengths[step + 1] - _lengths[step];
        between = length > 0 ? (way - _lengths[step]) / length : 0;
        return step;
    }

    private void Measure()
    {
        if (_places.Length > 0)
            return;

        if (_points.Count < 2)
            throw new InvalidOperationException($"{this} needs at least two points.");

        var parts = IsClosed ? _points.Count : _points.Count - 1;
        _places = new Vector3[(parts * StepsPerPart) + 1];
        _lengths = new float[_places.Length];

        for (var i = 0; i < _places.Length; i++)
        {
            _places[i] = Blend(i / StepsPerPart, i % StepsPerPart / (float)StepsPerPart);
            _lengths[i] = i == 0 ? 0 : _lengths[i - 1] + Vector3.Distance(_places[i - 1], _places[i]);
        }
    }

    /// <summary>Catmull-Rom: goes through every point, in the direction of its neighbours.</summary>
    private Vector3 Blend(int part, float t)
    {
        var (a, b, c, d) = (Point(part - 1), Point(part), Point(part + 1), Point(part + 2));
        return 0.5f * ((2 * b) + ((c - a) * t) + (((2 * a) - (5 * b) + (4 * c) - d) * t * t) + (((3 * b) - a - (3 * c) + d) * t * t * t));
    }

    private Vector3 Point(int index) =>
        _points[IsClosed ? (index + _points.Count) % _points.Count : Math.Clamp(index, 0, _points.Count - 1)];
}
