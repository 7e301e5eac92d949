/*
 * Pairs a stage number with objects to switch off and objects to switch on, and Apply(false)
 * reverses both. The activators come last, so an object in both lists ends up as they set it.
 */
namespace Game.Entity;

/// <summary>What a stage of destruction takes away, and what it brings.</summary>
[Authored]
public sealed class StageDeactivationRequest
{
    public int StageNumber { get; init; }

    public List<StageDeactivator> StageDeactivators { get; init; } = [];

    public List<StageActivator> StageActivators { get; init; } = [];

    internal void Apply(bool isDamaged)
    {
        foreach (var part in StageDeactivators)
            part.Object.SetActive(!isDamaged);

        foreach (var part in StageActivators)
            part.Object.SetActive(isDamaged);
    }
}

public sealed class StageActivator : Switchable;

public sealed class StageDeactivator : Switchable;
