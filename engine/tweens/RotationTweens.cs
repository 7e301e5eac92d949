using System.Numerics;

namespace Engine;

/// <summary>Which way a turn to given angles goes.</summary>
public enum Turning
{
    /// <summary>The short way round.</summary>
    Shortest,

    /// <summary>Each angle runs to its end value, full turns included: 720 is two turns from 0.</summary>
    Full,

    /// <summary>Adds the angles to the present rotation, about the object's own axes.</summary>
    AddLocal,

    /// <summary>Adds the angles to the present rotation, about the world's axes.</summary>
    AddWorld,
}

/// <summary>Turns objects. Angles are pitch, yaw and roll in degrees.</summary>
public static class RotationTweens
{
    extension(Transform transform)
    {
        /// <summary>Turns the short way.</summary>
        public Tween TweenRotation(Quaternion to, float seconds) => transform.Object.World.Tweens.Value(
            transform, static t => t.Rotation, static (t, value) => t.Rotation = value, to, seconds);

        /// <summary>Turns the short way, in the parent's space.</summary>
        public Tween TweenLocalRotation(Quaternion to, float seconds) => transform.Object.World.Tweens.Value(
            transform, static t => t.LocalRotation, static (t, value) => t.LocalRotation = value, to, seconds);

        public Tween TweenAngles(Vector3 to, float seconds, Turning turning = Turning.Shortest) => turning switch
        {
            Turning.Shortest => transform.TweenRotation(Angles.ToRotation(to), seconds),
            Turning.Full => transform.Object.World.Tweens.Value(
                transform, static t => t.WorldAngles, static (t, value) => t.WorldAngles = value, to, seconds),
            _ => transform.Spin(to, seconds, turning == Turning.AddWorld),
        };

        public Tween TweenLocalAngles(Vector3 to, float seconds, Turning turning = Turning.Shortest) => turning switch
        {
            Turning.Shortest => transform.TweenLocalRotation(Angles.ToRotation(to), seconds),
            Turning.Full => transform.Object.World.Tweens.Value(
                transform, static t => t.LocalAngles, static (t, value) => t.LocalAngles = value, to, seconds),
            _ => transform.Spin(to, seconds, turning == Turning.AddWorld),
        };

        /// <summary>Turns until the object faces a point of the world.</summary>
        public Tween TweenLookAt(Vector3 point, float seconds)
        {
            var tween = transform.Object.World.Tweens.Take<LookTween>();
            tween.Point = point;
            tween.Aim(transform, static t => t.Rotation, static (t, value) => t.Rotation = value, default, seconds);
            return new Tween(tween);
        }

        private Tween Spin(Vector3 by, float seconds, bool isInWorld)
        {
            var tween = transform.Object.World.Tweens.Take<SpinTween>();
            tween.IsInWorld = isInWorld;
            tween.Aim(transform, static _ => Vector3.Zero, static (_, _) => { }, by, seconds);
            return new Tween(tween);
        }
    }
}
