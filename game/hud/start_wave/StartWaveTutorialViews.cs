/*
 * Shows the start-wave tutorial in two independent views: one fades a screen in, the other plays a
 * pressing hand after a delay. Both follow OnStartTutorial and OnTutorialComplete of
 * StartWaveUIModel, which StartWaveUIController raises from the tutorial events. Both also clean
 * up when disabled, since a completion raised while they are unsubscribed would not reach them.
 */
namespace Game.UI;

// What the button does when the player meets it for the first time.

public sealed class FadingStartWaveView : StartWaveUIView
{
    [Authored] private readonly FadeScreen _fadeScreen = null!;

    private static TutorialUIBlock Settings => GameConfig.Instance.UI.Tutorial;

    public override void OnSubscribeEvents()
    {
        Model.OnStartTutorial += OnStartTutorial;
        Model.OnTutorialComplete += OnTutorialComplete;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnStartTutorial -= OnStartTutorial;
        Model.OnTutorialComplete -= OnTutorialComplete;
    }

    /// <summary>
    /// Covers a button hidden in mid-tutorial, when OnTutorialComplete has not faded the screen
    /// out.
    /// </summary>
    public override void OnInitedDisable() => _fadeScreen.ToDefault();

    private void OnStartTutorial() => _fadeScreen.FadeIn(Settings.FadeValue, Settings.FadeDuration, Settings.FadeCurve);

    private void OnTutorialComplete() => _fadeScreen.FadeOut(Settings.FadeDuration, Settings.FadeCurve);
}

public sealed class HandTutorialStartWaveView : StartWaveUIView
{
    [Authored] private readonly HandTutorial _handTutorial = null!;
    [Authored] private readonly UiRect _handPoint = null!;

    /// <summary>
    /// The pending wait before the hand appears; null when none is running.
    /// </summary>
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
        // A repeated start drops the earlier wait, so the delay counts from the latest start.
        Stop(_delayedHandTutorial);
        _delayedHandTutorial = Run(PressLater());
    }

    private void Hide()
    {
        // Without this stop, a tutorial completed during AppearDelay would still bring up the hand
        // afterwards.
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
