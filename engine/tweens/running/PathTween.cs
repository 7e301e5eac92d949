using System.Numerics;

namespace Engine;

/// <summary>Follows a smooth line through all points at an even pace.</summary>
internal sealed class PathTween<TTarget> : ValueTween<TTarget, Vector3> where TTarget : class
{
    private const int SamplesPerSegment = 10;

    private readonly List<Vector3> _points = [];
    private readonly List<float> _lengths = [];
    private PathStyle _style;
    private Func<TTarget, Quaternion> _getRotation = null!;
    private Action<TTarget, Quaternion> _setRotation = null!;
    private double _way;

    public void Follow(
        ReadOnlySpan<Vector3> points, PathStyle style, Func<TTarget, Quaternion> getRotation, Action<TTarget, Quaternion> setRotation)
    {
        _style = style;
        _getRotation = getRotation;
        _setRotation = setRotation;
        _points.Clear();

        // The place where the target stands when it sets off.
        _points.Add(default);
        _points.AddRange(points);
    }

    protected override void Begin()
    {
        base.Begin();
        _points[0] = From;

        for (var i = 1; i < _points.Count; i++)
            _points[i] = Lock(Settings.IsRelative ? From + _points[i] : _points[i]);

        // A path that starts where the target stands needs no way there.
        if (_points.Count > 2 && _points[1].IsNear(From))
            _points.RemoveAt(1);

        Measure();
    }

    protected override Vector3 At(double way, double passes)
    {
        _way = Math.Clamp(way, 0, 1);
        return Point(_way) + ((_points[^1] - _points[0]) * (float)passes);
    }

    protected override void Write(Vector3 value)
    {
        base.Write(value);

        if (_style.LookAhead > 0)
            Face();
    }

    private void Face()
    {
        var ahead = Math.Min(_way + _style.LookAhead, 1);
        var direction = Point(ahead) - Point(ahead - _style.LookAhead);

        if (direction.Direction() == Vector3.Zero)
            return;

        var angles = Angles.FromRotation(Maths.LookRotation(direction));
        _setRotation(Target, Angles.ToRotation(Choose(_style.LockRotation, Angles.FromRotation(_getRotation(Target)), angles)));
    }

    private Vector3 Lock(Vector3 point) => Choose(_style.LockPosition, From, point);

    private static Vector3 Choose(Axes axes, Vector3 locked, Vector3 free) => new(
        axes.HasFlag(Axes.X) ? locked.X : free.X,
        axes.HasFlag(Axes.Y) ? locked.Y : free.Y,
        axes.HasFlag(Axes.Z) ? locked.Z : free.Z);

    /// <summary>Notes how long the way is up to each sample.</summary>
    private void Measure()
    {
        _lengths.Clear();
        _lengths.Add(0);

        var last = _points[0];

        for (var sample = 1; sample <= (_points.Count - 1) * SamplesPerSegment; sample++)
        {
            var next = Spline((float)sample / SamplesPerSegment);
            _lengths.Add(_lengths[^1] + Vector3.Distance(last, next));
            last = next;
        }
    }

    /// <summary>The point after a part of the whole way.</summary>
    private Vector3 Point(double way)
    {
        if (way >= 1)
            return _points[^1];

        var length = (float)way * _lengths[^1];
        var sample = _lengths.BinarySearch(length);

        if (sample < 0)
            sample = ~sample - 1;

        var step = _lengths[sample + 1] - _lengths[sample];
        var part = step > 0 ? (length - _lengths[sample]) / step : 0;
        return Spline((sample + part) / SamplesPerSegment);
    }

    /// <summary>A Catmull-Rom spline; its whole numbers are the points.</summary>
    private Vector3 Spline(float at)
    {
        var segment = Math.Min((int)at, _points.Count - 2);
        var t = at - segment;
        var (from, to) = (_points[segment], _points[segment + 1]);
        var before = segment > 0 ? _points[segment - 1] : (2 * from) - to;
        var after = segment + 2 < _points.Count ? _points[segment + 2] : (2 * to) - from;

        var leave = (to - before) / 2;
        var arrive = (after - from) / 2;
        var rise = to - from;
        return from + (t * (leave + (t * ((3 * rise) - (2 * leave) - arrive + (t * (leave + arrive - (2 * rise)))))));
    }
}
