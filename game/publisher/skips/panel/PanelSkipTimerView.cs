namespace Game.UI;

/// <summary>Opens and closes the panel, and closes it by itself a while after the timer has completed.</summary>
public sealed class PanelSkipTimerView : SkipTimerView
{
    [Authored] private readonly Canvas _skipTimerCanvas = null!;
    [Authored] private readonly UiRect _panelRT = null!;
    [Authored] private readonly CanvasGroup _panelFader = null!;

    /// <summary>Seconds of game time.</summary>
    [Authored] private readonly float _autoExitDelay;

    private PanelAppearance _panelAppearance = null!;
    private Routine? _autoExit;

    public override void OnInitializing() => _panelAppearance = new PanelAppearance(_panelFader, _panelRT);

    public override void OnSubscribeEvents()
    {
        Model.OnEnter += Open;
        Model.OnExit += Close;
        Model.OnComplete += OnComplete;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnEnter -= Open;
        Model.OnExit -= Close;
        Model.OnComplete -= OnComplete;
    }

    private void Open()
    {
        // The end of the timer before must not close the panel on this one.
        Stop(_autoExit);
        _skipTimerCanvas.Object.SetActive(true);
        _panelAppearance.Appear();
    }

    private void Close()
    {
        Stop(_autoExit);
        _panelAppearance.Disappear(() => _skipTimerCanvas.Object.SetActive(false));
    }

    private void OnComplete() => _autoExit = Run(AutoExit());

    private IEnumerator<Wait> AutoExit()
    {
        yield return Wait.Seconds(_autoExitDelay);
        Model.CallExitEvent();
    }
}
