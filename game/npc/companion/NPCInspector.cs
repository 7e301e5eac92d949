using Game.Components;
using Game.UI;

namespace Game.NPCs;

/// <summary>The parts of a companion's template that his views and states work with.</summary>
[Authored]
public class NPCInspector
{
    public NPCData NPCData { get; init; } = null!;

    public CharacterNPCTrigger CharacterTrigger { get; init; } = null!;

    /// <summary>Keep it a little smaller than <see cref="OverlapZone"/>, so that an enemy who alerts him is also in range.</summary>
    public EnemyNPCTrigger EnemyTrigger { get; init; } = null!;

    public NavAgent PathAgent { get; init; } = null!;

    public Highlighter Highlighter { get; init; } = null!;

    public Animator Animator { get; init; } = null!;

    public NPCAnimatorEventsHolder AnimatorEventsHolder { get; init; } = null!;

    public ParticleSystem DamageFX { get; init; } = null!;

    public ParticleSystem UpgradeFX { get; init; } = null!;

    /// <summary>Where damage numbers appear.</summary>
    public Transform DamagePoint { get; init; } = null!;

    public Transform MainBody { get; init; } = null!;

    /// <summary>The radius of this zone is the companion's range.</summary>
    public SphereCollider OverlapZone { get; init; } = null!;

    public CapsuleCollider CharacterCollider { get; init; } = null!;

    /// <summary>Turns and tilts towards the target, so it belongs at the height of an enemy's chest.</summary>
    public Transform RotationPoint { get; init; } = null!;

    /// <summary>The part of the remaining turn that he makes in a second; more than 1 for a quick one.</summary>
    public float RotationSpeed { get; init; }

    /// <summary>Degrees by which his aim may be off when he attacks.</summary>
    public float PossibleDifference { get; init; }

    public Transform RecoveryAnchorUI { get; init; } = null!;

    public Transform UpgradeAnchorUI { get; init; } = null!;

    public HealthBar HealthBar { get; init; } = null!;

    public RescueNPCCanvas RescueNPCCanvas { get; init; } = null!;

    /// <summary>Serves the training, too.</summary>
    public TimerNPCCanvas RecoveryTimerNPCCanvas { get; init; } = null!;
}

public sealed class ShooterInspector : NPCInspector
{
    public Weapon Weapon { get; init; } = null!;

    public ReloadUI ReloadUI { get; init; } = null!;
}

public sealed class SkylerInspector : NPCInspector
{
    public Grenade GrenadeTemplate { get; init; } = null!;

    /// <summary>In his hand.</summary>
    public GrenadeLauncher GrenadeLauncher { get; init; } = null!;
}
