using System.Numerics;

namespace Engine;

/// <summary>Moves, turns and scales objects. A given <c>from</c> is set at once; without it a tween starts from what it finds.</summary>
public static class TransformTweens
{
    extension(Transform transform)
    {
        public Tween TweenPosition(Vector3 to, float seconds, Vector3? from = null) =>
            transform.Tween(static t => t.Position, static (t, value) => t.Position = value, to, seconds, from);

        public Tween TweenY(float to, float seconds, float? from = null) =>
            transform.Tween(static t => t.Position.Y, static (t, value) => t.Position = t.Position with { Y = value }, to, seconds, from);

        public Tween TweenLocalPosition(Vector3 to, float seconds, Vector3? from = null) =>
            transform.Tween(static t => t.LocalPosition, static (t, value) => t.LocalPosition = value, to, seconds, from);

        public Tween TweenLocalX(float to, float seconds, float? from = null) =>
            transform.Tween(static t => t.LocalPosition.X, static (t, value) => t.LocalPosition = t.LocalPosition with { X = value }, to, seconds, from);

        public Tween TweenLocalY(float to, float seconds, float? from = null) =>
            transform.Tween(static t => t.LocalPosition.Y, static (t, value) => t.LocalPosition = t.LocalPosition with { Y = value }, to, seconds, from);

        public Tween TweenLocalZ(float to, float seconds, float? from = null) =>
            transform.Tween(static t => t.LocalPosition.Z, static (t, value) => t.LocalPosition = t.LocalPosition with { Z = value }, to, seconds, from);

        public Tween TweenScale(Vector3 to, float seconds, Vector3? from = null) =>
            transform.Tween(static t => t.LocalScale, static (t, value) => t.LocalScale = value, to, seconds, from);

        /// <summary>Scales all axes alike.</summary>
        public Tween TweenScale(float to, float seconds, float? from = null) =>
            transform.TweenScale(new Vector3(to), seconds, from is { } start ? new Vector3(start) : null);

        /// <summary>Hops to a point in the world. Each hop rises by the power above the straight way.</summary>
        public Tween TweenJump(Vector3 to, float power, int jumps, float seconds)
        {
            var tween = transform.Object.World.Tweens.Take<JumpTween>();
            tween.Power = power;
            tween.Jumps = jumps;
            tween.Aim(transform, static t => t.Position, static (t, value) => t.Position = value, to, seconds);
            return new Tween(tween);
        }

        /// <summary>Follows a smooth line from where the object stands through all points of the world.</summary>
        public Tween TweenPath(ReadOnlySpan<Vector3> points, float seconds, PathStyle style = default) =>
            transform.Object.World.Tweens.Path(
                transform,
                static t => t.Position,
                static (t, value) => t.Position = value,
                static t => t.Rotation,
                static (t, value) => t.Rotation = value,
                points,
                seconds,
                style);

        /// <summary>Follows a smooth line through points in the parent's space.</summary>
        public Tween TweenLocalPath(ReadOnlySpan<Vector3> points, float seconds, PathStyle style = default) =>
            transform.Object.World.Tweens.Path(
                transform,
                static t => t.LocalPosition,
                static (t, value) => t.LocalPosition = value,
                static t => t.LocalRotation,
                static (t, value) => t.LocalRotation = value,
                points,
                seconds,
                style);

        /// <summary>
        /// Chases a moving goal in the parent's space, in the late phase of the frame, and ends within reach of it.
        /// </summary>
        public Tween TweenChase(Func<Vector3> goal, float unitsPerSecond, float reach = 0) =>
            transform.Object.World.Tweens.Chase(
                transform, static t => t.LocalPosition, static (t, value) => t.LocalPosition = value, goal, unitsPerSecond, reach);

        private Tween Tween<T>(Func<Transform, T> get, Action<Transform, T> set, T to, float seconds, T? from) where T : struct =>
            transform.Object.World.Tweens.Value(transform, get, set, to, seconds, from);
    }
}
