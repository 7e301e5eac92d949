/*
 * Moves a target along a line through the given points and, if the style looks ahead, turns it to
 * face along that line. Follow has to come before the tween begins, because Begin turns the stored
 * points into final ones and builds the line from them. On each move At notes the way in _way, and
 * Write then lets Face read it.
 */
using System.Numerics;

namespace Engine;

/// <summary>Follows a smooth line through all points at an even pace.</summary>
internal sealed class PathTween<TTarget> : ValueTween<TTarget, Vector3> where TTarget : class
{
    private readonly List<Vector3> _points = [];
    private readonly SmoothLine _line = new();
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

        // Relative points count from From, not from the point before: From 10 with points 1 and 3
        // gives 11 and 13.
        for (var i = 1; i < _points.Count; i++)
            _points[i] = Lock(Settings.IsRelative ? From + _points[i] : _points[i]);

        // A path that starts where the target stands needs no way there.
        if (_points.Count > 2 && _points[1].IsNear(From))
            _points.RemoveAt(1);

        _line.Lead(_points);
    }

    protected override Vector3 At(double way, double passes)
    {
        // An ease that overshoots is held at the ends of the line.
        _way = Math.Clamp(way, 0, 1);
        return _line.At(_way, out _) + ((_points[^1] - _points[0]) * (float)passes);
    }

    protected override void Write(Vector3 value)
    {
        base.Write(value);

        if (_style.LookAhead > 0)
            Face();
    }

    private void Face()
    {
        // Near the end both samples keep their distance: at 0.95 with a look-ahead of 0.1 they lie
        // at 0.9 and 1.
        var ahead = Math.Min(_way + _style.LookAhead, 1);
        var direction = _line.At(ahead, out _) - _line.At(ahead - _style.LookAhead, out _);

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
}
