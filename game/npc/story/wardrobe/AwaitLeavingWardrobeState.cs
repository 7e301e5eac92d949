using Game.Events;
using Game.UI;

namespace Game.NPCs;

/// <summary>Offers to leave while the player is near, and asks whether he means it.</summary>
public sealed class AwaitLeavingWardrobeState(
    SohaWardrobeNPCModel model, LeaveNPCCanvas leaveCanvas, SohaSceneLoader sceneLoader, LeaveVerificationCanvas leaveVerificationCanvas)
    : BaseNPCState<SohaWardrobeNPCModel>(model)
{
    private readonly Listeners _listeners = new Listeners()
        .On<NPCEvents.Soha.OnLeaveActivationRequest>(static request => request.SetAsActivated());

    public override void Enter()
    {
        model.OnCharacterEnter += leaveCanvas.Activate;
        model.OnCharacterExit += leaveCanvas.Deactivate;
        leaveCanvas.OnPress += OnPress;
        _listeners.Add();
    }

    public override void Exit()
    {
        model.OnCharacterEnter -= leaveCanvas.Activate;
        model.OnCharacterExit -= leaveCanvas.Deactivate;
        leaveCanvas.OnPress -= OnPress;
        _listeners.Remove();
        StopAsking();
        leaveCanvas.Deactivate();
    }

    private void OnPress()
    {
        leaveCanvas.Deactivate();
        leaveVerificationCanvas.Activate();
        leaveVerificationCanvas.OnConfirm += OnConfirm;
        leaveVerificationCanvas.OnRefuse += OnRefuse;
    }

    private void OnConfirm()
    {
        StopAsking();
        sceneLoader.CityLevelSceneLoad();
    }

    private void OnRefuse()
    {
        StopAsking();
        leaveVerificationCanvas.Deactivate();
        leaveCanvas.Activate();
    }

    private void StopAsking()
    {
        leaveVerificationCanvas.OnConfirm -= OnConfirm;
        leaveVerificationCanvas.OnRefuse -= OnRefuse;
    }
}
