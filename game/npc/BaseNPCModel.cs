namespace Game.NPCs;

public enum NPCState { Rescue, Dialogue, Move, Idle, Guard, Attack, Reload, Recovery, Upgrade }

/// <summary>What the views and states of any person share. They never call each other, only their model.</summary>
public abstract class BaseNPCModel(NPCData npcData) : MVC.Model
{
    /// <summary>A request to the state switcher.</summary>
    public event Action<NPCState>? OnStateSwitch;

    public NPCData NPCData { get; } = npcData;

    public NPCState CurrentState { get; private set; }

    public void CallStateSwitchEvent(NPCState state) => OnStateSwitch?.Invoke(state);

    public void UpdateState(NPCState state) => CurrentState = state;
}
