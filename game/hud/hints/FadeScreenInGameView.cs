/*
 * Passes the Model's requests to fade on to FadeScreen, with strength, duration and curve from the
 * tutorial settings.
 */
namespace Game.UI;

/// <summary>Dims the game while the tutorial speaks of something else.</summary>
public sealed class FadeScreenInGameView : InGameView
{
    [Authored, FillsItself] private readonly FadeScreen _fadeScreen = null!;

    /// <summary>
    /// Read anew at each use, so a fade takes the settings that GameConfig holds at that moment.
    /// </summary>
    private static TutorialUIBlock Settings => GameConfig.Instance.UI.Tutorial;

    public override void OnSubscribeEvents()
    {
        Model.OnFadeScreenIn += OnFadeScreenIn;
        Model.OnFadeScreenOut += OnFadeScreenOut;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnFadeScreenIn -= OnFadeScreenIn;
        Model.OnFadeScreenOut -= OnFadeScreenOut;
    }

    private void OnFadeScreenIn() => _fadeScreen.FadeIn(Settings.FadeValue, Settings.FadeDuration, Settings.FadeCurve);

    private void OnFadeScreenOut() => _fadeScreen.FadeOut(Settings.FadeDuration, Settings.FadeCurve);
}
