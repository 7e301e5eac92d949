/*
 * Raises Soha.OnActivate on each press and leaves the effect to its listeners.
 */
using Game.Events;

namespace Game.UI;

public sealed class AdamActivationCheatButton : CheatButton
{
    protected override void Cheat() => EventHolder<NPCEvents.Soha.OnActivate>.CallEvent(new());
}
