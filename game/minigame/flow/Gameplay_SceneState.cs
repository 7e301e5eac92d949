/*
 * Ends the standstill that SceneController imposed at creation: enemies, helicopter, gun and
 * motorcycle are enabled together, and the first part of the ride is animated.
 */
namespace Game.MiniGame;

using StateMachineSpace;

/// <summary>Starts the chase.</summary>
public sealed class Gameplay_SceneState(
    EnemyManager enemyManager, HelicopterController helicopter, MotorcycleController motorcycle, MinigunController minigun, CutsceneAnimator firstPartRide)
    : BaseState
{
    public override void OnEnter()
    {
        enemyManager.EnableAll();
        helicopter.EnableAI();
        minigun.EnableAI();
        motorcycle.EnableAI();
        firstPartRide.Animate();
    }
}
