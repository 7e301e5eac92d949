/*
 * Runs the end of Soha's rescue as a chain of callbacks. The end of the dialogue hides the
 * vaccine, then ShowVaccine saves and sends the camera off, the camera's arrival makes the vaccine
 * appear, and its return leads to Join.
 */
using Game.Events;

namespace Game.NPCs;

/// <summary>After Soha's last line her vaccine vanishes, and the camera shows where it appears again. Only then does she join.</summary>
public sealed class DialogueSohaNPCState : RescueDialogueNPCState
{
    private readonly VaccineController _vaccine;
    private readonly Listeners _cameraFlight;

    public DialogueSohaNPCState(NPCModel model, CompanionServices services, Transform npcTr, VaccineController vaccine)
        : base(model, services, npcTr)
    {
        _vaccine = vaccine;

        _cameraFlight = new Listeners()
            .On<CameraEvents.OnTaskTargetObserving>(_ => vaccine.Appear())
            .On<TaskEvents.Observe.OnTaskObserveComplete>(_ => OnCameraBack());
    }

    public override void Exit()
    {
        base.Exit();
        // Also covers leaving the state in mid-flight, when OnCameraBack has not yet removed the
        // listeners.
        _cameraFlight.Remove();
    }

    protected override void OnDialogueCompleted() => OnDialogueOver();

    protected override void OnDialogueOver() => _vaccine.Disappear(ShowVaccine);

    private void ShowVaccine()
    {
        // The rescue and the vaccine's new place belong together, so both are stored in one write.
        SaveHandlers.InOneWrite(() =>
        {
            Services.SceneManager.RescuedNPCBy(model.NPCData);
            _vaccine.SetAtPosition(VaccinePoint.HelicopterPoint);
        });

        EventHolder<CameraEvents.OnTutorialObserve>.CallEvent(new());
        EventHolder<CameraEvents.OnCameraTutorialFocus>.CallEvent(new(_vaccine.Transform, IsReversed: true));
        _cameraFlight.Add();
    }

    private void OnCameraBack()
    {
        // The task event is a shared one, so listening ends before a later observation could call
        // Join again.
        _cameraFlight.Remove();
        ReturnToGame(Join);
    }

    private void Join()
    {
        // The base ending was held back by the override above and runs only now, after the flight.
        base.OnDialogueOver();
        model.CallRescueCompleteEvent();
    }
}
