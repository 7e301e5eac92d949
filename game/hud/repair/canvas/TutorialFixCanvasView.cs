namespace Game.UI;

/// <summary>Points a hand at a search button during the repair tutorial.</summary>
public sealed class TutorialFixCanvasView : FixCanvasView
{
    [Authored, FillsItself] private readonly HandTutorial _handTutorial = null!;
    [Authored] private readonly UiRect _resourceSearchHandPoint = null!;

    private Routine? _delayedHandTutorial;

    public override void OnInitializing() => _handTutorial.Deactivate();

    public override void OnSubscribeEvents()
    {
        Model.OnResourceSearchTutorial += Show;
        Model.OnTutorialDeactivate += Hide;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnResourceSearchTutorial -= Show;
        Model.OnTutorialDeactivate -= Hide;
    }

    private void Show()
    {
        Stop(_delayedHandTutorial);
        _delayedHandTutorial = Run(PressLater());
    }

    private void Hide()
    {
        Stop(_delayedHandTutorial);
        _handTutorial.Deactivate();
    }

    private IEnumerator<Wait> PressLater()
    {
        yield return Wait.Seconds(GameConfig.Instance.UI.HandTutorial.AppearDelay);
        _handTutorial.Activate();
        _handTutorial.PlayPressAt(_resourceSearchHandPoint, isFreeParent: false);
    }
}
