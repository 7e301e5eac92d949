using System.Numerics;

namespace Engine;

/// <summary>
/// Punches knock an object away and let it swing back; shakes jolt it less and less. Both work on the local pose and
/// end exactly where they began. Strength is metres, degrees or scale for each axis; vibrato is swings a second.
/// </summary>
public static class ShockTweens
{
    extension(Transform transform)
    {
        /// <param name="elasticity">How far it swings to the far side, from 0 to 1.</param>
        public Tween PunchPosition(Vector3 strength, float seconds, int vibrato = 10, float elasticity = 1) =>
            transform.Punch(static t => t.LocalPosition, static (t, value) => t.LocalPosition = value, strength, seconds, vibrato, elasticity);

        /// <inheritdoc cref="PunchPosition"/>
        public Tween PunchRotation(Vector3 strength, float seconds, int vibrato = 10, float elasticity = 1) =>
            transform.Punch(static t => t.LocalAngles, static (t, value) => t.LocalAngles = value, strength, seconds, vibrato, elasticity);

        /// <inheritdoc cref="PunchPosition"/>
        public Tween PunchScale(Vector3 strength, float seconds, int vibrato = 10, float elasticity = 1) =>
            transform.Punch(static t => t.LocalScale, static (t, value) => t.LocalScale = value, strength, seconds, vibrato, elasticity);

        /// <param name="randomness">0 shakes along one line; 90 degrees changes direction with every jolt.</param>
        public Tween ShakePosition(Vector3 strength, float seconds, int vibrato = 10, float randomness = 90) =>
            transform.Shake(static t => t.LocalPosition, static (t, value) => t.LocalPosition = value, strength, seconds, vibrato, randomness);

        /// <inheritdoc cref="ShakePosition"/>
        public Tween ShakeRotation(Vector3 strength, float seconds, int vibrato = 10, float randomness = 90) =>
            transform.Shake(static t => t.LocalAngles, static (t, value) => t.LocalAngles = value, strength, seconds, vibrato, randomness);

        /// <inheritdoc cref="ShakePosition"/>
        public Tween ShakeScale(Vector3 strength, float seconds, int vibrato = 10, float randomness = 90) =>
            transform.Shake(static t => t.LocalScale, static (t, value) => t.LocalScale = value, strength, seconds, vibrato, randomness);

        private Tween Punch(
            Func<Transform, Vector3> get, Action<Transform, Vector3> set, Vector3 strength, float seconds, int vibrato, float elasticity)
        {
            var tween = transform.Object.World.Tweens.Take<PunchTween>();
            tween.Vibrato = vibrato;
            tween.Elasticity = elasticity;
            tween.Aim(transform, get, set, strength, seconds);
            return new Tween(tween);
        }

        private Tween Shake(
            Func<Transform, Vector3> get, Action<Transform, Vector3> set, Vector3 strength, float seconds, int vibrato, float randomness)
        {
            var tween = transform.Object.World.Tweens.Take<ShakeTween>();
            tween.Vibrato = vibrato;
            tween.Randomness = randomness;
            tween.Aim(transform, get, set, strength, seconds);
            return new Tween(tween);
        }
    }
}
