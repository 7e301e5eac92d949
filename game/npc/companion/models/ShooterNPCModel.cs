/*
 * Adds the reload to a companion, with separate events for its beginning and its end, since the
 * clip decides how long it lasts.
 */
namespace Game.NPCs;

public class ShooterNPCModel(NPCData npcData) : NPCModel(npcData)
{
    public event Action? OnReload;

    /// <summary>The reload clip has come to its end.</summary>
    public event Action? OnReloadCompleted;

    public void CallReloadEvent() => OnReload?.Invoke();

    public void CallReloadCompletedEvent() => OnReloadCompleted?.Invoke();
}

public sealed class SohaNPCModel(NPCData npcData) : ShooterNPCModel(npcData);
