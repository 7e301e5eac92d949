/*
 * Raises OnCompleteImmediately on each press and leaves completing the task to its listeners.
 */
using Game.Events;

namespace Game.UI;

public sealed class CompleteTaskCheatButton : CheatButton
{
    protected override void Cheat() => EventHolder<TaskEvents.Progression.OnCompleteImmediately>.CallEvent(new());
}
