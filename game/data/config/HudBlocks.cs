namespace Game.Config;

/// <summary>
/// Icons that carry resources: to their counters, and from them to what is paid for. A resource counts when its icon
/// lands, so a flight that never ends swallows it.
/// </summary>
/// <param name="FlicKScaleElasticity">How much the directions of the shaking differ.</param>
/// <param name="MotionOffset">The range within which flights bow upwards.</param>
/// <param name="DurationPerMotion">Seconds for each unit of the way, within <c>MotionDurationRange</c>.</param>
/// <param name="DurationPerConvertedMotion">The same for what was only just gained.</param>
/// <param name="PayMotionSpeed">Units a second.</param>
/// <param name="PayDistanceComplete">At this distance from its target an icon has arrived.</param>
/// <param name="MaxRoundSpawnCount">How many icons fly for one amount at most. The last one carries the rest.</param>
/// <param name="RoundSpawnRadius">They scatter before they fly.</param>
public record struct ResourcesConfig(
    Sprite GemIcon,
    float FlickAlphaTarget,
    Vector3 FlickScaleTarget,
    int FlickScaleVibrato,
    float FlicKScaleElasticity,
    float FlickDuration,
    Ease FlickCurve,
    float FlickMotionDelay,
    Vector2 MotionOffset,
    float DurationPerMotion,
    float DurationPerConvertedMotion,
    Vector2 MotionDurationRange,
    Ease MotionCurve,
    float DefaultScale,
    float ScaleValue,
    float ScaleDuration,
    Ease ScaleCurve,
    float StartPayScaleDuration,
    Ease StartPayScaleCurve,
    float StartPayMotionDuration,
    Ease StartPayMotionCurve,
    float PayMotionSpeed,
    float PayDistanceComplete,
    float CompletePayScale,
    float CompletePayScaleDuration,
    Ease CompletePayScaleCurve,
    int MaxRoundSpawnCount,
    float RoundSpawnDelay,
    float RoundSpawnRadius,
    float RoundSpawnFromScale,
    float RoundSpawnToScale,
    float RoundSpawnRadiusDuration,
    Ease RoundSpawnRadiusCurve,
    float RoundSpawnMotionDuration);

/// <summary>The joystick, counters that jump, messages, and marks at the edge of the screen.</summary>
/// <param name="CounterScalingCoef">What a jump adds to the size.</param>
/// <param name="WarningOffset">From the edge to the marks of enemies outside.</param>
/// <param name="MessageAppearanceDuration">Of waiting, of appearing and of going away.</param>
public record struct InGameConfig(
    float InifinityAppearingDelay,
    float InifinityAppearingDuration,
    Ease InifinityAppearingCurve,
    float CounterScalingCoef,
    float CounterScalingDuration,
    Ease CounterScalingCurve,
    float WarningOffset,
    float MessageAppearanceDuration,
    float MessageLifetime,
    Ease MessageAppearanceCurve);

/// <summary>The card of the present task.</summary>
/// <param name="ReplacementOffset">How far the old task slides out, and the new one in.</param>
public record struct TaskPanelBlock(
    float AppearDuration,
    Ease AppearCurve,
    float AppearFromScale,
    float AppearToScale,
    float TextAnimationDelay,
    float PressScale,
    float PressDuration,
    Ease PressCurve,
    float UpdateProgressDuration,
    Ease UpdateProgressCurve,
    Color UpdateProgressColor,
    float UpdateProgressScale,
    float TaskTargetFlowingOffset,
    float TaskTargetFlowingDuration,
    Ease TaskTargetFlowingCurve,
    float CompleteFadeDuration,
    float CompleteDuration,
    Ease CompleteCurve,
    float CompleteFromScale,
    float CompleteToScale,
    float CompleteTextAnimationDelay,
    float ReplacementOffset,
    float ReplacementDuration,
    Ease ReplacementCurve);

/// <summary>The counter of the character's power, and the message that it has grown.</summary>
[Authored]
public sealed class PowerUpConfig : Asset
{
    public required float CounterUpdateDuration { get; set; }
    public required Ease CounterUpdateCurve { get; set; }
    public required float MessageUpdateDuration { get; set; }
    public required Ease MessageUpdateCurve { get; set; }

    /// <summary>Seconds from the new gun to the message. Exactly 0 shows it at once.</summary>
    public required float WeaponUpgradeDelay { get; set; }

    public required float BuildTurretDelay { get; set; }
    public required float UpgradeTurretDelay { get; set; }
}
