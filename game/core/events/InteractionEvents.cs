/*
 * Declares a message without data, distinct from NPCEvents.OnUpgrade.
 */
namespace Game.Events;

public static class InteractionEvents
{
    public sealed record OnUpgrade;
}
