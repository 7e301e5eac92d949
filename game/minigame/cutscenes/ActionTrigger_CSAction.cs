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
