namespace Game.NPCs;

public sealed class GrenadeNPCModel(NPCData npcData) : NPCModel(npcData)
{
    /// <summary>The throwing clip lets go.</summary>
    public event Action? OnGrenadeThrow;

    public void CallGrenadeThrowEvent() => OnGrenadeThrow?.Invoke();
}
