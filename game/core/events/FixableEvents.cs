/*
 * Declares the bus messages about repairing something: its panel, progress, payments and
 * interaction zone.
 */
namespace Game.Events;

public static class FixableEvents
{
    public sealed record OnActivation(LocalizationTextSetter Headline);
    public sealed record OnDeactivation;
    public sealed record OnUpdatePosition(Vector3 WorldPosition);
    public sealed record OnUpdateProgression(IReadOnlyList<RepairableProgression> RepairableProgressions);
    /// <summary>
    /// Has a listener list apart from the one for the whole list above, so whoever needs both must
    /// register for both.
    /// </summary>
    public sealed record OnUpdateSingleProgression(RepairableProgression RepairableProgression);
    public sealed record OnProgressionComplete;
    public sealed record OnFixPayment(ResourceData ResourceData, Vector3 RectPosition);
    public sealed record OnFixResourcePayment(TaskID ID, ResourceCapacity Resource);
    public sealed record OnFixCompleted;
    public sealed record OnInteractionZoneEntered;
    public sealed record OnInteractionZoneExit;
}
