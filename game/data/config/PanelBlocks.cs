namespace Game.Config;

/// <summary>The choice of a turret goes away.</summary>
public record struct ChooseUIConfig(float DisappearDuration, Ease DisappearCurve);

/// <summary>The choice of a turret. The game stands still meanwhile, so its times are real ones.</summary>
/// <param name="AppearTurretDelay">The first button waits for it once, the second twice, and so on.</param>
/// <param name="AppearTurretDuration">There, and as long back.</param>
/// <param name="MoveOffset">How far the others move away from the chosen button.</param>
/// <param name="IdleDelay">Like <c>AppearTurretDelay</c>, for the buttons to breathe one after the other.</param>
public record struct BuyUIBlock(
    float AppearDuration,
    Ease AppearCurve,
    float AppearFromScale,
    float AppearToScale,
    float HeadlineAnimationDelay,
    float AppearTurretDelay,
    float AppearTurretScaleCoef,
    float AppearTurretDuration,
    Ease AppearTurretCurve,
    float MoveOffset,
    float SelectScaleCoef,
    float SelectDuration,
    Ease SelectCurve,
    float ButtonScaleCoef,
    float ButtonAppearDuration,
    float ButtonDisappearDuration,
    Ease ButtonAppearCurve,
    Ease ButtonDisappearCurve,
    float IdleDelay,
    float IdleScaleCoef,
    float IdleDuration,
    Ease IdleEase);

/// <param name="LifeTime">How long it stays after a hit.</param>
public record struct HealthBarBlock(float FadingDuration, float LifeTime, Ease FadingCurve);

/// <summary>The screen goes dark behind what a tutorial shows, and its message is typed.</summary>
public record struct TutorialUIBlock(
    float FadeValue,
    float FadeDuration,
    Ease FadeCurve,
    float AppearanceDuration,
    Ease AppearanceCurve,
    float TextMessangerDuration,
    Ease TextMessangerCurve);

public record struct HandTutorialBlock(float AppearDelay);

/// <summary>The whole screen turns dark and bright again.</summary>
public record struct FadeBlock(float FadeDelay, float FadeDuration, Ease FadeCurve, Ease FadeOutCurve);

/// <summary>The screen's edges flash when the character is hurt, and stay red while little of his health is left.</summary>
/// <param name="FadeDuration">There and back together.</param>
/// <param name="LowHealth">The share of his health that counts as little.</param>
/// <param name="LowHealthValue">How red the edges stay.</param>
public record struct DamageBlock(float FadeValue, float FadeDuration, Ease FadeInCurve, Ease FadeOutCurve, float LowHealth, float LowHealthValue);

/// <param name="CinematicOffset">Where the bars wait outside the screen.</param>
public record struct CutsceneUIBlock(float CinematicOffset, float CinematicModeDuration, Ease CinematicModeCurve);

/// <summary>A window that asks for a resource. It jumps at every payment, and so does its button when it is pressed.</summary>
/// <param name="AvailableWindow">Backgrounds that take the place of a plain box, if there are any.</param>
public record struct RequestWindowBlock(
    Sprite ActiveButton,
    Sprite DeactiveButton,
    Sprite? AvailableWindow,
    Sprite? UnavailableWindow,
    Sprite? CompletedWindow,
    float GeneralPunchPower,
    float UpdatePunchPower,
    int UpdatePunchVibrato,
    float UpdatePunchElasticity,
    float UpdateDuration,
    Ease UpdateCurve,
    float ButtonPunchPower,
    int ButtonPunchVibrato,
    float ButtonPunchElasticity,
    float ButtonDuration,
    Ease ButtonCurve);

/// <summary>When everything is paid, the repair panel makes room for its button.</summary>
public record struct FixPanelConfig(float CompleteYOffset, float CompleteDuration, Ease CompleteCurve);
