namespace Game.MiniGame;

/// <summary>Plays the state "Action" of an animator, with actions at its start and after a set time.</summary>
public sealed class CutsceneAnimator : Component
{
    /// <summary>Seconds from the start actions to the end actions.</summary>
    [Authored] private readonly float _cutsceneTime;

    [Authored, FillsItself] private readonly Animator _animator = null!;
    [Authored] private readonly List<CutsceneAction> _onStartActions = [];
    [Authored] private readonly List<CutsceneAction> _onEndActions = [];

    public void Animate()
    {
        _animator.Play("Action");
        _onStartActions.ForEach(static action => action.Execute());
        Run(EndLater());
    }

    public void End() => _onEndActions.ForEach(static action => action.Execute());

    private IEnumerator<Wait> EndLater()
    {
        yield return Wait.Seconds(_cutsceneTime);
        End();
    }
}
