namespace Game.MiniGame;

/// <summary>Runs what the scene has wired to it: the first time only, or every time.</summary>
public class ActionTrigger_CSAction : CutsceneAction
{
    [Authored] private readonly bool _triggerOnce = true;
    [Authored] private readonly List<WiredAction> _onTriggered = [];

    private bool _isTriggered;

    public sealed override void Execute()
    {
        if (_isTriggered && _triggerOnce)
            return;

        _isTriggered = true;
        _onTriggered.ForEach(static action => action.Run());
    }
}

/// <summary>Set off by a timeline's cue or another wired action.</summary>
public sealed class EventTrigger : ActionTrigger_CSAction
{
    public void Trigger() => Execute();
}

public sealed class OnEnableTrigger : ActionTrigger_CSAction
{
    protected override void OnEnable() => Execute();
}
