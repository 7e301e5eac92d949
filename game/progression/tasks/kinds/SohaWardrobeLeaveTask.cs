/*
 * Progress comes from the leave event alone, with no check of earlier state.
 */
using Game.Events;

namespace Game.Entity;

/// <summary>Leave with the pilot.</summary>
public sealed class SohaWardrobeLeaveTask : BaseTask
{
    protected override void Listen(Listeners listeners) => listeners.On<NPCEvents.Soha.OnLeave>(_ => AddProgress(1));
}
