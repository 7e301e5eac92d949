namespace Game.Config;

/// <summary>Zones in which the character pays for something.</summary>
[Authored]
public sealed class BuyingConfig : Asset
{
    public required BuyingProcessConfig BuyingProcess { get; set; }
    public required BuyingZoneConfig BuyingZone { get; set; }
    public required ObjectsBuyingConfig ObjectsBuying { get; set; }
}

/// <param name="BuyProccessDelay">Seconds from unit to unit.</param>
public record struct BuyingProcessConfig(float BuyProccessDelay);

public record struct BuyingZoneConfig(
    float PulseCoef,
    float PulseDuration,
    Ease PulseCurve,
    float AppearDuration,
    Ease AppearCurve,
    float DisappearDuration,
    Ease DisappearCurve);

/// <summary>What stood in the zone flies up when all is paid.</summary>
public record struct ObjectsBuyingConfig(float DisappearMotionValue, float DisappearMotionDuration, Ease DisappearMotionCurve);

/// <summary>Roofs fade while the character is below them.</summary>
[Authored]
public sealed class BuildingConfig : Asset
{
    public required float OutsideFadingDuration { get; set; }
    public required Ease OutsideFadingCurve { get; set; }
}

/// <summary>The hop and swell of an object that has just been repaired.</summary>
[Authored]
public sealed class RepairableConfig : Asset
{
    /// <summary>Seconds until the broken object is gone for good.</summary>
    public required float DestroyDelay { get; set; }

    /// <summary>Height in metres.</summary>
    public required float RepairJumpPower { get; set; }

    public required int RepairJumpNumber { get; set; }
    public required float RepairScalePower { get; set; }
    public required int RepairScaleVibrato { get; set; }
    public required float RepairScaleElastic { get; set; }
    public required float RepairDuration { get; set; }
    public required Ease RepairCurve { get; set; }
}
