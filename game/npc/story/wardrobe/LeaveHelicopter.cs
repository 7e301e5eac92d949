/*
 * Lets the player leave from the helicopter's zone. Entering asks by a global event whether
 * leaving is possible, and only a yes opens the canvas; from there LeaveOffer takes over.
 */
using Game.Events;
using Game.NPCs;
using Game.UI;

namespace Game.Components;

/// <summary>The zone at the landed helicopter. Once the pilot is free, it offers to leave just as she does.</summary>
public sealed class LeaveHelicopter : BaseInteractionTrigger
{
    [Authored] private readonly LeaveNPCCanvas _leaveCanvas = null!;
    [Authored] private readonly SohaSceneLoader _sceneLoader = null!;

    [Inject] private readonly LeaveVerificationCanvas _leaveVerificationCanvas = null!;

    private LeaveOffer _offer = null!;

    public static bool IsLeaveActivated()
    {
        // The call is synchronous: a listening AwaitLeavingWardrobeState has marked the request
        // before the next line reads it. The question is put afresh at each entry.
        var request = new NPCEvents.Soha.OnLeaveActivationRequest();
        EventHolder<NPCEvents.Soha.OnLeaveActivationRequest>.CallEvent(request);
        return request.IsActivated;
    }

    /// <summary>
    /// Built here because a field initializer cannot use other instance fields, such as the
    /// injected canvas.
    /// </summary>
    protected override void OnCreate() => _offer = new LeaveOffer(_leaveCanvas, _leaveVerificationCanvas, _sceneLoader);

    protected override void OnEnable()
    {
        OnEnter += OnCharacterEnter;
        OnExit += _leaveCanvas.Deactivate;
        _offer.Subscribe();
    }

    protected override void OnDisable()
    {
        OnEnter -= OnCharacterEnter;
        OnExit -= _leaveCanvas.Deactivate;
        _offer.Unsubscribe();
    }

    private void OnCharacterEnter()
    {
        if (IsLeaveActivated())
            _leaveCanvas.Activate();
    }
}
