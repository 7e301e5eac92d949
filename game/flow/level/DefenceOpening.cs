using Game.Events;

namespace Game.Core;

/// <summary>Turns the camera to the fight; on the first territory by way of the motorbike, to show the player what he defends.</summary>
public sealed class DefenceOpening(MotorbikeController motorbike)
{
    private bool _isFlying;

    public void Play(bool isMotorbikeShown)
    {
        if (isMotorbikeShown)
        {
            ShowMoto();
            return;
        }

        TurnToFight();
        motorbike.ActivateHealth();
    }

    /// <summary>Gives the player control back if the flight to the motorbike is still under way, or was cut off by a defeat.</summary>
    public void EndFlight()
    {
        if (!_isFlying)
            return;

        Cancel();
        EventHolder<InputEvents.OnActivateInput>.CallEvent(new());
        TurnToFight();
    }

    public void Cancel()
    {
        _isFlying = false;
        EventHolder<CameraEvents.OnTaskTargetObserving>.RemoveListener(OnShowMotoObserving);
        EventHolder<TaskEvents.Observe.OnTaskObserveComplete>.RemoveListener(OnShowMotoComplete);
    }

    private void ShowMoto()
    {
        _isFlying = true;
        EventHolder<UIEvents.OnJoysticHide>.CallEvent(new());
        EventHolder<InputEvents.OnDeactivateInput>.CallEvent(new());
        EventHolder<CameraEvents.OnTutorialObserve>.CallEvent(new());
        EventHolder<CameraEvents.OnCameraTutorialFocus>.CallEvent(new(motorbike.Transform, IsReversed: true));
        EventHolder<CameraEvents.OnTaskTargetObserving>.AddListener(OnShowMotoObserving);
        EventHolder<TaskEvents.Observe.OnTaskObserveComplete>.AddListener(OnShowMotoComplete);
    }

    private void OnShowMotoObserving(CameraEvents.OnTaskTargetObserving e)
    {
        motorbike.ActivateHealth();
        motorbike.Highlight();
    }

    private void OnShowMotoComplete(TaskEvents.Observe.OnTaskObserveComplete e) => EndFlight();

    private static void TurnToFight()
    {
        EventHolder<CameraEvents.OnAttackCamera>.CallEvent(new());
        EventHolder<CameraEvents.OnAttackCameraLock>.CallEvent(new());
    }
}
