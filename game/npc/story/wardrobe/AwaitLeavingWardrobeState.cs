/*
 * While this state is active, the model's enter and exit events show and hide the leave canvas,
 * and LeaveOffer handles its button. Enter and Exit mirror each other, so nothing stays subscribed
 * afterwards.
 */
using Game.Events;
using Game.UI;

namespace Game.NPCs;

/// <summary>Offers to leave while the player is near, and lets the helicopter know that it may offer the same.</summary>
public sealed class AwaitLeavingWardrobeState(
    SohaWardrobeNPCModel model, LeaveNPCCanvas leaveCanvas, SohaSceneLoader sceneLoader, LeaveVerificationCanvas leaveVerificationCanvas)
    : BaseNPCState<SohaWardrobeNPCModel>(model)
{
    private readonly LeaveOffer _offer = new(leaveCanvas, leaveVerificationCanvas, sceneLoader);

    /// <summary>
    /// The answer is written into the request object that LeaveHelicopter sent, which reads it as
    /// soon as the call returns.
    /// </summary>
    private readonly Listeners _listeners = new Listeners()
        .On<NPCEvents.Soha.OnLeaveActivationRequest>(static request => request.SetAsActivated());

    public override void Enter()
    {
        model.OnCharacterEnter += leaveCanvas.Activate;
        model.OnCharacterExit += leaveCanvas.Deactivate;
        _offer.Subscribe();
        _listeners.Add();
    }

    public override void Exit()
    {
        model.OnCharacterEnter -= leaveCanvas.Activate;
        model.OnCharacterExit -= leaveCanvas.Deactivate;
        _offer.Unsubscribe();
        _listeners.Remove();
        // The exit event is no longer heard by now, so an open canvas would otherwise stay.
        leaveCanvas.Deactivate();
    }
}
