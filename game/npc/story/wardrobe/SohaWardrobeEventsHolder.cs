namespace Game.NPCs;

/// <summary>Stands beside the pilot's animator; the clip in which she comes out calls it at its end.</summary>
public sealed class SohaWardrobeEventsHolder : Component
{
    public event Action? OnWardrobeExit;

    public void CallWardrobeExitEvent() => OnWardrobeExit?.Invoke();
}
