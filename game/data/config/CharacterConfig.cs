namespace Game.Config;

/// <summary>How a drag across the screen becomes the force that moves the character.</summary>
[Authored]
public sealed class InputConfig : Asset, IChecked
{
    /// <summary>Pixels that a finger moves before it drags.</summary>
    public required float BlindZone { get; set; }

    /// <summary>Force for each pixel from where the finger went down.</summary>
    public required float Sensitivity { get; set; }

    /// <summary>The greatest force: full speed.</summary>
    public required float SensitivityLimit { get; set; }

    void IChecked.Check(ContentCheck check)
    {
        check.IsAbove0(Sensitivity, "nobody can move");
        check.IsAbove0(SensitivityLimit, "nobody can move");
    }
}

/// <summary>The player's character. Distances are metres, speeds metres a second, times seconds.</summary>
[Authored]
public sealed class CharacterConfig : Asset, IChecked
{
    public required CharacterAttributesConfig Attributes { get; set; }
    public required CharacterMotionConfig Motion { get; set; }
    public required CharacterOverlapConfig Overlap { get; set; }
    public required CharacterPathPredictor PathPredictor { get; set; }
    public required CharacterTileConfig Tile { get; set; }

    void IChecked.Check(ContentCheck check)
    {
        check.IsAbove0(Attributes.Health, "the character is dead from the start");
        check.IsAbove0(Attributes.DelayPerRecovery, "recovery never stops");
        check.IsAbove0(Motion.MotionSpeed, "the character can't move");
        check.That(Motion.MotionCurve.At(1) > 0, "Motion.MotionCurve", "has to end above 0, or the character can't move.");
        check.IsAbove0(Overlap.LootRadius, "nothing to break is in his reach");
        check.That(PathPredictor.RotationCoef >= PathPredictor.Distance, "PathPredictor.RotationCoef",
            "has to be at least as great as the distance, or obstacles in the north count and those in the east don't.");
    }
}

/// <param name="RecoveryValue">Health that comes back every <c>DelayPerRecovery</c>.</param>
/// <param name="EnemyHountingMaxCount">How many enemies chase him at most.</param>
[NotBelow0]
public record struct CharacterAttributesConfig(int Health, int RecoveryValue, float DelayPerRecovery, int EnemyHountingMaxCount);

/// <param name="MinMotionForce">Up to this force he stands still.</param>
/// <param name="MotionCurve">From the force, as a part of the limit, to a part of the speed.</param>
/// <param name="BlendCurve">From the same force to the strides of the animation.</param>
/// <param name="MotionOverDuration">Sliding to a stop from full speed.</param>
/// <param name="MotionOverBlendingCurve">From the speed, as a part of the greatest, to a part of that duration.</param>
/// <param name="FullMotionDelay">Seconds of walking after which he slides when he stops.</param>
/// <param name="ShootingRotationSpeed">The part of the way to the target's direction that he turns in a second.</param>
/// <param name="ShootingBlendValue">The same for the steps that fit to his direction.</param>
/// <param name="SmoothRotationTarget">Degrees that may be left when a turn ends.</param>
/// <param name="DurationPerPathDistance">Seconds for each metre, when he is sent along a path.</param>
public record struct CharacterMotionConfig(
    float MinMotionForce,
    float MotionSpeed,
    Curve MotionCurve,
    Curve BlendCurve,
    float MotionOverDuration,
    Curve MotionOverCurve,
    Curve MotionOverBlendingCurve,
    float FullMotionDelay,
    float SprintBlendVelocity,
    float ShootingMotionSpeed,
    float ShootingRotationSpeed,
    float ShootingBlendValue,
    float SmoothRotationTarget,
    float DurationPerPathDistance,
    float ProceedRotationSpeed,
    float LootRotaitonDuration,
    Ease LootCurve);

/// <summary>What he notices around him. Guns have radii of their own.</summary>
/// <param name="Layer">Of enemies.</param>
/// <param name="LootBarriers">He breaks nothing through these.</param>
/// <param name="Offset">From his place to the middle of every sphere.</param>
public record struct CharacterOverlapConfig(
    LayerMask Layer,
    LayerMask LootLayer,
    float Radius,
    float LootRadius,
    LayerMask LootBarriers,
    Vector3 Offset,
    float NoticeRadius);

/// <summary>Looks ahead for obstacles.</summary>
/// <param name="RotationCoef">
/// An obstacle counts up to this distance along the world's x. Keep it at least as great as <c>Distance</c>, or the way
/// north is free where the way east isn't.
/// </param>
public record struct CharacterPathPredictor(float HeightOffset, float Distance, LayerMask Layers, float RotationCoef);

/// <summary>The ring on the ground around him.</summary>
/// <param name="RotationAroundDuration">Of half a turn.</param>
public record struct CharacterTileConfig(
    LayerMask GroundLayer,
    float YOffset,
    float RotationAroundDuration,
    Ease RotationAroundCurve,
    float AppearDuration,
    Ease AppearCurve,
    float DisappearDuration,
    Ease DisappearCurve);
