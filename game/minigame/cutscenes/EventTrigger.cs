namespace Game.MiniGame;

/// <summary>Set off by a timeline's cue or another wired action.</summary>
public sealed class EventTrigger : ActionTrigger_CSAction
{
    public void Trigger() => Execute();
}
