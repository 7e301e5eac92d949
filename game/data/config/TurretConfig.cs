namespace Game.Config;

/// <summary>How all turrets move and show themselves. Times are seconds.</summary>
[Authored]
public sealed class TurretConfig : Asset
{
    public required GeneralTurretBlock General { get; set; }
    public required TurretAnimationConfig TurretAnimation { get; set; }
    public required RayTurretBlock Ray { get; set; }
    public required ReloadTurretBlock Reload { get; set; }
    public required UpgradeTurretBlock Upgrade { get; set; }
}

/// <param name="GroundLayer">Where a laser beam ends.</param>
public record struct GeneralTurretBlock(LayerMask GroundLayer);

/// <param name="ShootDistance">How far the look-alike at a build site recoils.</param>
/// <param name="DefaultRotationDuration">Turning back to rest.</param>
/// <param name="SectorRotationDuration">A full turn of the mark on the ground.</param>
public record struct TurretAnimationConfig(
    float ShootDistance,
    float ShootDuration,
    Ease ShootCurve,
    Ease AmmoUpdateCurve,
    float DefaultRotationDuration,
    Ease DefaultRotationCurve,
    float AppearZoneDuration,
    Ease AppearZoneCurve,
    float DisappearZoneDuration,
    Ease DisappearZoneCurve,
    float SectorRotationDuration,
    Ease SectorRotationCurve);

public record struct RayTurretBlock(float AppearanceDuration, Ease AppearanceCurve);

/// <summary>The ring that shows a turret's ammunition. It flickers during an attack, and fills during a reload.</summary>
public record struct ReloadTurretBlock(
    float AppearanceDuration,
    Ease AppearanceCurve,
    Color ReloadedColor,
    Color ReloadingColor,
    Color FlickColor,
    float FlickScaleCoef,
    float FlickDuration,
    Ease FlickCurve,
    float ReloadScaleCoef,
    float ReloadScaleDuration,
    Ease ReloadScaleCurve);

/// <summary>When the zone for the next upgrade appears, and how its button looks.</summary>
/// <param name="UpgradeInteractable">Backgrounds that take the place of a plain box, if there are any.</param>
public record struct UpgradeTurretBlock(
    float BuildActivationDelay,
    float UpgradeActivationDelay,
    Sprite? UpgradeInteractable,
    Sprite? UpgradeUninteractable);
