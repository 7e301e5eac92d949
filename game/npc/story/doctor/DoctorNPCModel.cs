/*
 * Carries the doctor's events between his states and views, so that neither needs a reference to
 * the other.
 */
namespace Game.NPCs;

public sealed class DoctorNPCModel(NPCData npcData) : InteractionNPCModel(npcData)
{
    public event Action? OnDoctorCaptured;

    /// <summary>The player has pressed the button.</summary>
    public event Action? OnDoctorRelease;

    /// <summary>The clip of his release has ended.</summary>
    public event Action? OnDoctoreReleased;

    public event Action? OnIdleStay;

    /// <summary>
    /// The controller sets it before the first state switch; the dialogue state needs it to save
    /// the rescue.
    /// </summary>
    public DoctorManager Manager { get; set; } = null!;

    public void CallDoctorCapturedEvent() => OnDoctorCaptured?.Invoke();

    public void CallDoctorReleaseEvent() => OnDoctorRelease?.Invoke();

    public void CallDoctorReleased() => OnDoctoreReleased?.Invoke();

    public void CallIdleStayEvent() => OnIdleStay?.Invoke();
}
