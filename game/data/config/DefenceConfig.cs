namespace Game.Config;

/// <summary>How long a defeat takes, in seconds.</summary>
[Authored]
public sealed class GeneralConfig : Asset
{
    /// <summary>From the character's death, wherever he dies, until he is offered a revival or wakes up elsewhere.</summary>
    public required float DeadDelay { get; set; }

    /// <summary>From the explosion of the motorbike to the choice between revival and defeat.</summary>
    public required float MotoExplosionDelay { get; set; }
}

/// <summary>Where enemies may appear.</summary>
[Authored]
public sealed class TerritoryConfig : Asset
{
    /// <summary>Layers of enemies, also of those that still wait: a place is free if none of them is near.</summary>
    public required LayerMask EnemyLayer { get; set; }

    public required float RadiusSpawnOverlap { get; set; }
}

/// <summary>The motorbike and other things to defend.</summary>
[Authored]
public sealed class DamagableObjectsConfig : Asset
{
    public required DamagableHighlightConfig Highlight { get; set; }
}

public record struct DamagableHighlightConfig(Color HighlightColor, float HighlightIntension, float HighlightDuration, Ease HighlightCurve);

/// <summary>How the motorbike rides.</summary>
[Authored]
public sealed class MotorbikeConfig : Asset, IChecked
{
    public required MotionMonotrbikeBlock Motion { get; set; }
    public required TweensMotorbikeBlock Tweens { get; set; }

    void IChecked.Check(ContentCheck check) => check.IsAbove0(Motion.Speed, "it never arrives");
}

/// <param name="ModifySpeedDuration">
/// From standing to full speed, and back. The places where it stops are measured for this time.
/// </param>
public record struct MotionMonotrbikeBlock(float Speed, float ModifySpeedDuration, Ease ModifySpeedCurve);

/// <param name="MainStartAngle">Lifts its front when it starts.</param>
/// <param name="WheelMotionSpeed">Degrees a second.</param>
public record struct TweensMotorbikeBlock(
    float MainStartAngle,
    float MainStartDuration,
    Ease MainStartCurve,
    float MainStopDelay,
    float MainStopDuration,
    Curve MainStopCurve,
    float WheelMotionSpeed,
    float ModifyWheelDuration,
    Ease ModifyWheelCurve);
