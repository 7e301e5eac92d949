namespace Game.NPCs;

/// <summary>Tells when the clip has ended in which the pilot comes out, which calls this. Put it beside her animator.</summary>
public sealed class SohaWardrobeEventsHolder : Component
{
    public event Action? OnWardrobeExit;

    public void CallWardrobeExitEvent() => OnWardrobeExit?.Invoke();
}
