/*
 * Wraps the burst in OnAimShow and OnAimHide, between which the aim is handled in each update and
 * shots go off as the cooldown allows.
 */
using Game.Events;

namespace Game.MiniGame;

using StateMachineSpace;

/// <summary>One burst, from the press to the release.</summary>
public sealed class Shooting_MinigunState(AimController aimController, ShootingController shootingController) : BaseState
{
    public override void OnEnter() => EventHolder<MinigunEvents.OnAimShow>.CallEvent(new());

    public override void Update()
    {
        aimController.HandleAim();

        // This test alone holds the rate of fire.
        if (shootingController.IsCanShoot)
            shootingController.HandleShoot();
    }

    public override void OnExit()
    {
        // Also closes a burst that was cut short by DisableAI.
        shootingController.EndShoot();
        EventHolder<MinigunEvents.OnAimHide>.CallEvent(new());
    }
}
