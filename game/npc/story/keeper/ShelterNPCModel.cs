/*
 * Relays the shelter character trigger as two events; a call with no listener does nothing.
 */
namespace Game.NPCs;

public sealed class ShelterNPCModel(NPCData npcData) : BaseNPCModel(npcData)
{
    public event Action? OnCharacterEnter;

    public event Action? OnCharacterExit;

    public void CallCharacterEnterEvent() => OnCharacterEnter?.Invoke();

    public void CallCharacterExitEvent() => OnCharacterExit?.Invoke();
}
