using System.Numerics;

namespace Engine;

/// <summary>Goes to a goal at a constant speed, however the goal moves, and ends when it is there.</summary>
internal sealed class ChaseTween<TTarget> : ValueTween<TTarget, Vector3> where TTarget : class
{
    private Func<Vector3> _goal = null!;
    private float _speed;
    private float _reach;
    private double _lastAt;
    private double? _caughtAt;

    public override double PassLength => _caughtAt ?? double.PositiveInfinity;

    /// <param name="reach">Near enough to have arrived.</param>
    public void Chase(Func<Vector3> goal, float speed, float reach)
    {
        _goal = goal;
        _speed = speed;
        _reach = reach;
    }

    public override void Clear()
    {
        base.Clear();
        _goal = null!;
        _lastAt = 0;
        _caughtAt = null;
    }

    protected override Vector3 At(double way, double passes)
    {
        var goal = _goal();

        if (way >= 1)
            return goal;

        var position = Maths.MoveTowards(Read(), goal, _speed * (float)(SinceDelay - _lastAt));
        _lastAt = SinceDelay;

        if (Vector3.Distance(position, goal) <= _reach)
            _caughtAt = SinceDelay;

        return position;
    }
}
