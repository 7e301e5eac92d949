namespace Game.UI;

public sealed class HandTutorialStartWaveView : StartWaveUIView
{
    [Authored] private readonly HandTutorial _handTutorial = null!;
    [Authored] private readonly UiRect _handPoint = null!;

    private Routine? _delayedHandTutorial;

    public override void OnInitializing() => _handTutorial.Deactivate();

    public override void OnSubscribeEvents()
    {
        Model.OnStartTutorial += OnStartTutorial;
        Model.OnTutorialComplete += Hide;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnStartTutorial -= OnStartTutorial;
        Model.OnTutorialComplete -= Hide;
    }

    public override void OnInitedDisable() => Hide();

    private void OnStartTutorial()
    {
        Stop(_delayedHandTutorial);
        _delayedHandTutorial = Run(PressLater());
    }

    private void Hide()
    {
        Stop(_delayedHandTutorial);
        _delayedHandTutorial = null;
        _handTutorial.Deactivate();
    }

    private IEnumerator<Wait> PressLater()
    {
        yield return Wait.Seconds(GameConfig.Instance.UI.HandTutorial.AppearDelay);
        _handTutorial.Activate();
        _handTutorial.PlayPressAt(_handPoint, isFreeParent: false);
        _delayedHandTutorial = null;
    }
}
