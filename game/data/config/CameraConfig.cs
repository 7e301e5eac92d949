namespace Game.Config;

[Authored]
public sealed class CameraConfig : Asset
{
    public required GeneralCameraBlock General { get; set; }
    public required StayCameraFollowingConfig StayCameraConfig { get; set; }
    public required MoveCameraFollowingConfig MoveCameraConfig { get; set; }
    public required TaskObserveCameraBlock TaskObserveCamera { get; set; }
}

public record struct GeneralCameraBlock(float FOVTransitionDuration, Ease FOVTransitionCurve);

/// <summary>Follows a character that stands.</summary>
/// <param name="FollowTargetSpeed">The part of the way to him that it covers in a second.</param>
public record struct StayCameraFollowingConfig(float FollowTargetSpeed);

/// <summary>Follows a character that moves.</summary>
/// <param name="Curve">Multiplies the speed, by the distance that is left.</param>
public record struct MoveCameraFollowingConfig(float FollowingSpeed, Curve Curve);

/// <summary>Flights to something worth seeing.</summary>
/// <param name="ObserveDuration">Seconds that it stays there.</param>
/// <param name="ObserveDurationLimits">The shortest and the longest flight.</param>
/// <param name="ObserveDurationPerDistance">Seconds for each metre.</param>
public record struct TaskObserveCameraBlock(
    float ObserveDuration,
    Vector2 ObserveDurationLimits,
    float ObserveDurationPerDistance,
    Ease ObserveCurve);
