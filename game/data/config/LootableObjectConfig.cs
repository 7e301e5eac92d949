using System.Diagnostics.CodeAnalysis;

namespace Game.Config;

/// <summary>How things behave that the player breaks.</summary>
[Authored]
public sealed class LootableObjectConfig : Asset, IChecked
{
    public required GeneralLootableBlock General { get; set; }
    public required LootableHighlightBlock Highlight { get; set; }
    public required LootableTweenBlock Tween { get; set; }
    public required LootableRecoverBlock Recovering { get; set; }
    public required LevelFailedBlock LevelFailed { get; set; }

    void IChecked.Check(ContentCheck check) => check.That(General.DestoyDelay >= Tween.HitDuration + Tween.DisappearDuration,
        "General.DestoyDelay", "has to be as long as the last shake and the sinking together, or things vanish on their way.");
}

/// <param name="DestoyDelay">From the last blow until the object is gone: it has to have sunk by then.</param>
public record struct GeneralLootableBlock(float DestoyDelay);

/// <param name="HighlightFailedColor">For blows of a tool that is too weak.</param>
public record struct LootableHighlightBlock(
    Color HighlightColor,
    Color HighlightFailedColor,
    float HighlightIntension,
    float HighlightDuration,
    Ease HighlightCurve);

/// <summary>How a lootable shakes when it is hit, and sinks into the ground when it is broken.</summary>
/// <param name="DisappearYOffset">The world's height to sink to.</param>
public record struct LootableTweenBlock(
    Vector3 HitPunchDirection,
    float HitPunchForce,
    Vector3 HitRotationDirection,
    float HitRotationForce,
    float HitDuration,
    Ease HitCurve,
    float DisappearYOffset,
    float DisappearScale,
    float DisappearDuration,
    Ease DisappearCurve);

/// <summary>The panel of an object that grows back.</summary>
public record struct LootableRecoverBlock(
    float FadingDuration,
    Ease FadingCurve,
    float IconFlowingOffset,
    float IconFlowingDuration,
    Ease IconFlowingCurve,
    float AppearDuration,
    Ease AppearCurve,
    float AppearFromScale,
    float AppearToScale,
    float AppearDelay);

/// <summary>The message that it takes a better tool.</summary>
public record struct LevelFailedBlock(float FadingDuration, Ease FadingCurve, float FailMessageLifeTime);

[Authored]
public sealed class OtherConfig : Asset
{
    public required PickUpBlock PickUp { get; set; }
}

/// <param name="SelfDestoyDelay">Seconds until what was picked up is gone.</param>
public record struct PickUpBlock(float SelfDestoyDelay);

[Authored]
public sealed class ResourcesDataConfig : Asset
{
    /// <summary>All kinds of resources there are.</summary>
    public required List<ResourceData> Resources { get; set; }

    /// <summary>Turns the number in a saved game back into a resource.</summary>
    public bool TryGetResourceBy(int id, [MaybeNullWhen(false)] out ResourceData resource)
    {
        resource = Resources.Find(known => known.ID == id);
        return resource is not null;
    }
}
