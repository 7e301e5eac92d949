/*
 * Darkens the screen when the model starts the tutorial and clears it when the tutorial completes,
 * both with the same duration and curve from the config.
 */
namespace Game.UI;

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
    /// Resets the screen directly, so that a tutorial cut short by switching the view off doesn't
    /// leave it faded.
    /// </summary>
    public override void OnInitedDisable() => _fadeScreen.ToDefault();

    private void OnStartTutorial() => _fadeScreen.FadeIn(Settings.FadeValue, Settings.FadeDuration, Settings.FadeCurve);

    private void OnTutorialComplete() => _fadeScreen.FadeOut(Settings.FadeDuration, Settings.FadeCurve);
}
