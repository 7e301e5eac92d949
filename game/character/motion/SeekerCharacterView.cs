/*
 * Walks the body along given points with one tween, whose duration follows from the path's length.
 * _ahead holds the points still to be reached; TurnAhead runs with the tween's updates, turns him
 * to the first of them and drops it once he is near. Completion is told to the model, while a stop
 * just kills the walk.
 */
using System.Runtime.InteropServices;

namespace Game.Entity;

/// <summary>Leads the character along a path.</summary>
public sealed class SeekerCharacterView : CharacterView
{
    /// <summary>Metres from a point of the path at which he turns to the next one.</summary>
    private const float Reach = 0.33f;

    private readonly List<Vector3> _ahead = [];

    [Authored, FillsItself] private readonly Body _characterRb = null!;

    private Tween _walk;

    private static CharacterMotionConfig Motion => GameConfig.Instance.Character.Motion;

    public override void OnSubscribeEvents()
    {
        Model.OnProceedBy += OnProceedBy;
        Model.OnStopMove += OnStopMove;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnProceedBy -= OnProceedBy;
        Model.OnStopMove -= OnStopMove;
        _walk.Kill();
    }

    private void OnProceedBy(List<Vector3> path)
    {
        _walk.Kill();
        _ahead.Clear();
        var length = 0f;

        foreach (var point in path)
        {
            // Points are put at his own height, so the path neither lifts nor sinks him. Legs of 3
            // m and 4 m make 7 m, which at 0.2 s a metre takes 1.4 s.
            var level = point with { Y = _characterRb.Position.Y };
            length += _ahead.Count > 0 ? Vector3.Distance(_ahead[^1], level) : 0;
            _ahead.Add(level);
        }

        _walk = _characterRb.TweenPath(CollectionsMarshal.AsSpan(_ahead), length * Motion.DurationPerPathDistance)
            .Ease(Ease.Linear)
            .OnUpdate(TurnAhead)
            .OnDone(Model.CallProceedToCompletedEvent);
    }

    private void TurnAhead()
    {
        // The last point is dropped within Reach of it, so the list can be empty before the walk
        // ends; he then keeps his rotation.
        if (_ahead.Count == 0)
            return;

        var way = _ahead[0] - _characterRb.Position;

        if (way != Vector3.Zero)
        {
            var factor = World.Time.Delta * Motion.ProceedRotationSpeed;
            Model.CallRotationSetEvent(Maths.Blend(_characterRb.Rotation, Maths.LookRotation(way), factor));
        }

        if (way.Length() <= Reach)
            _ahead.RemoveAt(0);
    }

    // He has arrived, was called away, or has died on the way.
    private void OnStopMove() => _walk.Kill();
}
