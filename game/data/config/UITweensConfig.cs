namespace Game.Config;

/// <summary>Movements that all parts of the user interface share.</summary>
[Authored]
public sealed class UITweensConfig : Asset
{
    public required PanelAppearanceBlock PanelAppearance { get; set; }
    public required ButtonBounceBlock ButtonLine { get; set; }
    public required FlowingIconBlock FlowingIcon { get; set; }
    public required ProgressBarArrows ProgressBarArrows { get; set; }
    public required ButtonPressBlock ButtonPress { get; set; }
    public required BounceScalerBlock BounceScaler { get; set; }
    public required BounceDeltaScaleBlock BounceDeltaScale { get; set; }
    public required FaderBlock Fader { get; set; }
    public required ToolUpgradeBlock ToolUpgrade { get; set; }
}

/// <param name="AppearanceFromScale">It also shrinks back to it.</param>
public record struct PanelAppearanceBlock(float AppearanceDuration, Ease AppearanceCurve, float AppearanceFromScale);

/// <summary>A button that breathes.</summary>
public record struct ButtonBounceBlock(float Delay, float BreathingScale, float BreathingDuration, Ease BreathingCurve);

/// <summary>An icon that floats up and down.</summary>
public record struct FlowingIconBlock(float FlowingRange, float FlowingDuration, Ease FlowingCurve);

public record struct ProgressBarArrows(float MotionOffsetX, float MotionDuration, Ease MotionCurve);

public record struct ButtonPressBlock(float PressScale, float PressDuration, Ease PressCurve);

public record struct BounceScalerBlock(float StartScale, float TargetScale, float BounceDuration, Curve BounceCurve);

/// <summary>A rectangle that changes its width, with or without a bounce.</summary>
public record struct BounceDeltaScaleBlock(float BounceDuration, Curve BounceCurve, float SetDuration, Ease SetCurve);

public record struct FaderBlock(float FadeDuration, Ease FadeCurve);

/// <summary>
/// The screen after an upgrade: the old icon leaves with a twist, the new one comes in, then level, damage and the
/// things that it can break now.
/// </summary>
/// <param name="IconInRandomness">How often it swings.</param>
/// <param name="IconOutRandomness">How often it swings.</param>
public record struct ToolUpgradeBlock(
    float FadeDuration,
    Ease FadeCurve,
    float IconInSize,
    float IconInForce,
    float IconInDuration,
    int IconInRandomness,
    Ease IconInCurve,
    float IconOutDuration,
    Ease IconOutCurve,
    Curve IconOutScaleCurve,
    float IconOutForce,
    int IconOutRandomness,
    float IconFinalScaleDuration,
    Ease IconFinalScaleCurve,
    float FXScale,
    float FXDuration,
    Ease FXCurve,
    float LevelCounterInScale,
    float LevelCounterInDuration,
    Ease LevelCounterInCurve,
    float LevelCounterOutDuration,
    Ease LevelCounterOutCurve,
    float DamageCounterOffset,
    float DamageCounterDuration,
    Ease DamageCounterCurve,
    float DamageFadeDelay,
    float UpgradedDamageScale,
    float UpgradedDamageDuration,
    Ease UpgradedDamageCurve,
    float BreakableScaleDelay,
    float BreakableScaleDuration,
    Curve BreakableScaleCurve,
    float CompleteDelay);
