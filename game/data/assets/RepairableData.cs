namespace Game.Data;

/// <summary>Something broken that the player can have repaired.</summary>
[Authored]
public sealed class RepairableData : Asset, IChecked
{
    /// <summary>Shown if there is no localised text.</summary>
    public string Headline { get; init; } = "";

    public LocalizationTextSetter? LocalizationTextSetter { get; init; }

    /// <summary>Takes the place of the broken object.</summary>
    public RepairedObject Repaired { get; init; } = null!;

    public List<ResourceCapacity> Resources { get; init; } = [];

    public LocalizationTextSetter GetHeaderLine() =>
        LocalizationTextSetter is { LocalizationObject: not null } localised ? localised : new EmptyLocalizationTextSetter(Headline);

    void IChecked.Check(ContentCheck check) => check.That(
        Resources.DistinctBy(price => price.Data).Count() == Resources.Count,
        nameof(Resources),
        "names a resource twice, and the second amount could never be paid.");
}
