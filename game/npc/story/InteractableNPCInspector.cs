using Game.UI;

namespace Game.NPCs;

/// <summary>The parts of the template of a person who is freed, talks, and never fights.</summary>
[Authored]
public class InteractableNPCInspector
{
    public NPCData NPCData { get; init; } = null!;

    public CharacterNPCTrigger CharacterTrigger { get; init; } = null!;

    public EnemyNPCTrigger? EnemyTrigger { get; init; }

    public Animator Animator { get; init; } = null!;

    /// <summary>The speech bubbles hang over it.</summary>
    public Transform DialogueAnchorPoint { get; init; } = null!;

    public RescueNPCCanvas RescueNPCCanvas { get; init; } = null!;

    public Confinement Confinement { get; init; } = null!;
}

public sealed class DoctorNPCInspector : InteractableNPCInspector
{
    public DoctorEventsHolder EventsHolder { get; init; } = null!;
}

public sealed class SohoWardrobeNPCInspector : InteractableNPCInspector
{
    public SohaWardrobeEventsHolder EventsHolder { get; init; } = null!;

    public SohaSceneLoader SceneLoader { get; init; } = null!;

    /// <summary>The wardrobe, which shakes.</summary>
    public Transform TweenBody { get; init; } = null!;

    /// <summary>Degrees.</summary>
    public float TweenStrength { get; init; }

    /// <summary>Seconds for each of four jolts.</summary>
    public float TweenDuration { get; init; }

    /// <summary>Seconds before the first jolt.</summary>
    public float TweenDelay { get; init; }

    public Ease TweenCurve { get; init; }

    public LeaveNPCCanvas LeaveNPCCanvas { get; init; } = null!;
}
