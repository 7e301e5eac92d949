/*
 * Runs the wired actions on enabling; with _triggerOnce set, enabling it again does nothing.
 */
namespace Game.MiniGame;

public sealed class OnEnableTrigger : ActionTrigger_CSAction
{
    protected override void OnEnable() => Execute();
}
