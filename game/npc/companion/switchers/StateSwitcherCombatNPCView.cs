/*
 * Builds a companion's states and registers each under its NPCState key. Subclasses extend
 * Initializing to add their attack, and override the two Create methods to replace the rescue or
 * the dialogue. No attack is registered here although GuardNPCState switches to it, so a subclass
 * has to add one.
 */
namespace Game.NPCs;

/// <summary>The states that all companions have. Each kind adds its way to attack.</summary>
public abstract class StateSwitcherCombatNPCView<T, C>(T model, CompanionServices services, C npcInspector) : StateSwitcherNPCView<T>(model)
    where T : NPCModel
    where C : NPCInspector
{
    protected CompanionServices Services { get; } = services;

    protected C Inspector { get; } = npcInspector;

    protected override void Initializing()
    {
        Register(NPCState.Rescue, CreateRescueState());
        Register(NPCState.Dialogue, CreateDialogueState());
        Register(NPCState.Idle, new IdleNPCState(Model, Services, Inspector.UpgradeAnchorUI));
        Register(NPCState.Move, new MoveNPCState(Model, Services.CoroutineHandler));
        Register(NPCState.Guard, new GuardNPCState(Model, Services.CoroutineHandler));
        Register(NPCState.Recovery, new RecoveryNPCState(Model, Services.SceneManager, Inspector));
        // Shares the inspector's RecoveryTimerNPCCanvas with the recovery state above.
        Register(NPCState.Upgrade, new UpgradeNPCState(Model, Services.SceneManager, Services.Perks, Inspector));
    }

    protected virtual BaseState CreateRescueState() => new RescueNPCState(Model, Services.SceneManager, Inspector.RescueNPCCanvas);

    protected virtual BaseState CreateDialogueState() => new RescueDialogueNPCState(Model, Services, Inspector.MainBody);
}
