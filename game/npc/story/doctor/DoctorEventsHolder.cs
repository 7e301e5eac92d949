namespace Game.NPCs;

/// <summary>Tells when the clip of the doctor's release has ended, which calls this. Put it beside his animator.</summary>
public sealed class DoctorEventsHolder : Component
{
    public event Action? OnReleased;

    public void CallReleaseEvent() => OnReleased?.Invoke();
}
