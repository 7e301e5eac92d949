namespace Game.NPCs;

/// <summary>A companion as the <see cref="NPCSceneManager"/> sees him: it starts him in his saved state, and switches him.</summary>
public interface INPC
{
    NPCData Data { get; }

    void InitializeRescue(NPCPreset preset, int level);

    void InitializeIdle(NPCPreset preset, int level);

    void InitializeRecovery(NPCPreset preset, int level);

    void InitializeUpgrade(NPCPreset preset, int level);

    void InitializeUpgradeClaim(NPCPreset preset, int level);

    void Activate();

    void Deactivate();
}
