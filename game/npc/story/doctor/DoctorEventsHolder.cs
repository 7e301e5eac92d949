namespace Game.NPCs;

/// <summary>Stands beside the doctor's animator; the clip of his release calls it at its end.</summary>
public sealed class DoctorEventsHolder : Component
{
    public event Action? OnReleased;

    public void CallReleaseEvent() => OnReleased?.Invoke();
}
