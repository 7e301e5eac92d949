using System.Numerics;

namespace Engine;

/// <summary>A smooth line through points, after Catmull and Rom, measured so that a share of its length is a place on it.</summary>
internal sealed class SmoothLine
{
    private const int StepsPerPart = 10;

    private readonly List<Vector3> _points = [];
    private readonly List<float> _lengths = [];
    private bool _isClosed;

    public float Length => _lengths[^1];

    /// <summary>Leads through at least two points, and back to the first one if the line is closed.</summary>
    public void Lead(List<Vector3> points, bool isClosed = false)
    {
        _points.Clear();
        _points.AddRange(points);
        _isClosed = isClosed;
        _lengths.Clear();
        _lengths.Add(0);
        var last = points[0];

        for (var step = 1; step <= (isClosed ? points.Count : points.Count - 1) * StepsPerPart; step++)
        {
            var next = At(step / StepsPerPart, step % StepsPerPart / (float)StepsPerPart, out _);
            _lengths.Add(_lengths[^1] + Vector3.Distance(last, next));
            last = next;
        }
    }

    /// <summary>The place after a share (0 to 1) of the whole way, and the direction in which the way goes on from there.</summary>
    public Vector3 At(double way, out Vector3 direction)
    {
        var length = (float)Math.Clamp(way, 0, 1) * Length;
        var step = _lengths.BinarySearch(length);

        if (step < 0)
            step = ~step - 1;

        var stepLength = step + 1 < _lengths.Count ? _lengths[step + 1] - _lengths[step] : 0;
        var part = stepLength > 0 ? (length - _lengths[step]) / stepLength : 0;
        return At(step / StepsPerPart, ((step % StepsPerPart) + part) / StepsPerPart, out direction);
    }

    private Vector3 At(int part, float t, out Vector3 direction)
    {
        var (from, to) = (Point(part), Point(part + 1));
        var (leave, arrive, rise) = ((to - Point(part - 1)) / 2, (Point(part + 2) - from) / 2, to - from);
        var (bend, twist) = ((3 * rise) - (2 * leave) - arrive, leave + arrive - (2 * rise));
        direction = (leave + (t * ((2 * bend) + (t * 3 * twist)))).Direction();
        return from + (t * (leave + (t * (bend + (t * twist)))));
    }

    /// <summary>Beyond the ends of an open line, it goes on as straight as it came.</summary>
    private Vector3 Point(int index) =>
        _isClosed ? _points[(index + _points.Count) % _points.Count] :
        index < 0 ? (2 * _points[0]) - _points[1] :
        index >= _points.Count ? (2 * _points[^1]) - _points[^2] :
        _points[index];
}
