/*
 * Steers a chase: entry looks up the target's run-to points, and each update picks the nearest
 * again, since they move.
 */
namespace Game.MiniGame;

using StateMachineSpace;

/// <summary>Runs for the nearest of the points that the motorcycle carries along.</summary>
public sealed class Chasing_EnemyState(EnemyVisionController vision, EnemyMover mover, EnemyAnimationController animation) : BaseState
{
    private EnemyFolowTargets _followTargets = null!;

    public override void OnEnter()
    {
        // Target must be set here; EnemyController enters this state only while HasTarget is true.
        _followTargets = vision.Target!.Owner.Get<EnemyFolowTargets>()!;
        animation.Locomotion();
    }

    public override void Update()
    {
        mover.SetDestination(_followTargets.GetClossestTarget(mover.Transform.Position).Position);
        // Comes after SetDestination, because the speed depends on the distance to the destination
        // just set.
        mover.HandleSpeed();
        animation.SetMotionSpeed(mover.Speed);
    }
}
