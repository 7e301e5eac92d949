/*
 * Halts the mover and switches to the idle animation, once on entry.
 */
namespace Game.MiniGame;

using StateMachineSpace;

public sealed class Idle_EnemyState(EnemyMover mover, EnemyAnimationController animation) : BaseState
{
    public override void OnEnter()
    {
        mover.Stop();
        animation.Idle();
    }
}
