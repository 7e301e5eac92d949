/*
 * Turns the enemy states' requests into animator fades, and passes the mover's speed on while a
 * chase runs.
 */
namespace Game.MiniGame;

public sealed class EnemyAnimationController : Component
{
    private const float FadeSeconds = 0.1f;
    private const float SpeedSettleSeconds = 0.2f;

    /// <summary>States of the animator; each chase takes one by chance.</summary>
    [Authored] private readonly List<string> _possibleLocomotionKeys = ["Locomotion"];

    [Authored, FillsItself] private readonly Animator _animator = null!;

    public void Idle() => _animator.Fade("Idle", FadeSeconds);

    /// <summary>
    /// Picks anew at each call, so one enemy may run differently in its next chase. Each key has to
    /// name a state of the animator.
    /// </summary>
    public void Locomotion() => _animator.Fade(World.Random.Pick(_possibleLocomotionKeys), FadeSeconds);

    public void Death() => _animator.Fade("Death", FadeSeconds);

    /// <param name="speed">Metres per second.</param>
    public void SetMotionSpeed(float speed) => _animator.Set("MotionSpeed", speed, SpeedSettleSeconds);
}
