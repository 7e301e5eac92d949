using System.Diagnostics.CodeAnalysis;

namespace Game.Data;

/// <summary>A kind of object that the player breaks to gather what is in it.</summary>
[Authored, NotBelow0]
public sealed class LootableData : Asset, IChecked
{
    /// <summary>The lowest level of the tool that can break it.</summary>
    public int Level { get; init; }

    public int Health { get; init; }

    public Sprite Icon { get; init; } = null!;

    public DestructionSequence DestructionSequence { get; init; } = null!;

    public List<StageResourcesRequest> Resources { get; init; } = [];

    public SoundPackData SoundData { get; init; } = null!;

    /// <summary>The kinds of resources that are in it, each once.</summary>
    public List<ResourceData> GetResources() => [.. Resources.Select(entry => entry.ResourceCapacity.Data).Distinct()];

    /// <inheritdoc cref="SoundPackData.TryGetNextSound"/>
    public bool TryGetNextSound(int index, [MaybeNullWhen(false)] out AudioClip clip) => SoundData.TryGetNextSound(index, out clip);

    void IChecked.Check(ContentCheck check)
    {
        check.IsAbove0(Health, "it is broken from the start");
        check.That(Resources.Count > 0, nameof(Resources), "has to list at least one drop: the last blow gives the last entry.");

        if (Resources is [.., var last] && DestructionSequence?.Count - 1 is { } lastStage)
        {
            check.That(last.StageNumber == lastStage, nameof(Resources),
                $"the last entry falls out with the last blow. Give it stage {lastStage}, or it can fall out twice.");

            foreach (var same in Resources.GroupBy(entry => entry.StageNumber).Where(same => same.Count() > 1))
                check.Report(this, nameof(Resources), $"has several drops for stage {same.Key}, and only one of them falls. Join them, or use another stage.");
        }
    }
}

/// <summary>What falls out when the look after this stage begins. The last entry falls out with the last blow.</summary>
[NotBelow0]
public readonly record struct StageResourcesRequest(int StageNumber, ResourceCapacity ResourceCapacity);
