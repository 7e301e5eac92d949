/*
 * Takes the body from navigation and hands it to the ragdoll, pushed by the force that
 * EnemyController stored with the latest hit.
 */
namespace Game.MiniGame;

using StateMachineSpace;

/// <summary>Lets the last hit throw the body.</summary>
public sealed class Death_EnemyState(EnemyController enemy, EnemyMover mover, RagdollController ragdoll) : BaseState
{
    public override void OnEnter()
    {
        mover.Stop();
        mover.DisableNavMesh();
        ragdoll.Enable();
        ragdoll.AddForce(enemy.LastDamageData.aditionalForce);
    }
}
