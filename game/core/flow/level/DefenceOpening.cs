/*
 * Opens a defence through global events. Without the motorbike, Play turns the camera to the fight
 * and activates the motorbike's health in the same call. With it, Play takes the input away, sends
 * the camera to the motorbike and waits: the observing event activates health and highlight, and
 * the completing event gives the input back and turns the camera to the fight.
 */
using Game.Events;

namespace Game.Core;

/// <summary>Turns the camera to the fight; on the first territory by way of the motorbike, so that everybody knows what counts.</summary>
public sealed class DefenceOpening(MotorbikeController motorbike)
{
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

    /// <summary>
    /// Drops the two listeners and nothing else, so a cancelled showing no longer leads on to the
    /// fight.
    /// </summary>
    public void Cancel()
    {
        EventHolder<CameraEvents.OnTaskTargetObserving>.RemoveListener(OnShowMotoObserving);
        EventHolder<TaskEvents.Observe.OnTaskObserveComplete>.RemoveListener(OnShowMotoComplete);
    }

    private void ShowMoto()
    {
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

    private void OnShowMotoComplete(TaskEvents.Observe.OnTaskObserveComplete e)
    {
        // The completing event is shared by all observations, so the listeners go first; one left
        // behind would turn the camera to the fight after the next observation, too.
        Cancel();
        EventHolder<InputEvents.OnActivateInput>.CallEvent(new());
        TurnToFight();
    }

    private static void TurnToFight()
    {
        EventHolder<CameraEvents.OnAttackCamera>.CallEvent(new());
        EventHolder<CameraEvents.OnAttackCameraLock>.CallEvent(new());
    }
}
