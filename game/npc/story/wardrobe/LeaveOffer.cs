/*
 * Listens to the leave button between Subscribe and Unsubscribe, and to the answers only between a
 * press and the answer. The pilot and the helicopter each own an offer but share the verification
 * canvas, so only the one that asked may react.
 */
using Game.UI;

namespace Game.NPCs;

/// <summary>The way from the leave button, through the question whether the player means it, to the leaving sequence.</summary>
public sealed class LeaveOffer(LeaveNPCCanvas leaveCanvas, LeaveVerificationCanvas verificationCanvas, SohaSceneLoader sceneLoader)
{
    public void Subscribe() => leaveCanvas.OnPress += Ask;

    public void Unsubscribe()
    {
        leaveCanvas.OnPress -= Ask;
        StopAsking();
    }

    private void Ask()
    {
        // Pressing twice would otherwise subscribe twice, and one answer would run its handler
        // twice.
        StopAsking();
        leaveCanvas.Deactivate();
        verificationCanvas.Activate();
        verificationCanvas.OnConfirm += OnConfirm;
        verificationCanvas.OnRefuse += OnRefuse;
    }

    private void OnConfirm()
    {
        StopAsking();
        sceneLoader.CityLevelSceneLoad();
    }

    private void OnRefuse()
    {
        StopAsking();
        verificationCanvas.Deactivate();
        leaveCanvas.Activate();
    }

    private void StopAsking()
    {
        verificationCanvas.OnConfirm -= OnConfirm;
        verificationCanvas.OnRefuse -= OnRefuse;
    }
}
