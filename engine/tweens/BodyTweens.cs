using System.Numerics;

namespace Engine;

/// <summary>Moves physical bodies by asking for a place in every physics step, so that walls can stop them.</summary>
public static class BodyTweens
{
    extension(Body body)
    {
        public Tween TweenMove(Vector3 to, float seconds) => body.World.Tweens
            .Value(body, static b => b.Position, static (b, value) => b.MoveTo(value), to, seconds)
            .In(TweenPhase.PhysicsStep);

        /// <summary>Follows a smooth line from where the body is through all points of the world.</summary>
        public Tween TweenPath(ReadOnlySpan<Vector3> points, float seconds, PathStyle style = default) => body.World.Tweens
            .Path(
                body,
                static b => b.Position,
                static (b, value) => b.MoveTo(value),
                static b => b.Rotation,
                static (b, value) => b.RotateTo(value),
                points,
                seconds,
                style)
            .In(TweenPhase.PhysicsStep);
    }
}
