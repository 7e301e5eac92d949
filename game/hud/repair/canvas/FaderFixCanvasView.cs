/*
 * Passes the model's two fade events on to the fade screen, with value, duration and curve from
 * the tutorial settings. The settings are read at each call, and both directions share the
 * duration and the curve.
 */
namespace Game.UI;

/// <summary>Dims the world behind the panel during the repair tutorial.</summary>
public sealed class FaderFixCanvasView : FixCanvasView
{
    [Authored, FillsItself] private readonly FadeScreen _fadeScreen = null!;

    private static TutorialUIBlock Settings => GameConfig.Instance.UI.Tutorial;

    public override void OnSubscribeEvents()
    {
        Model.OnFadeScreenIn += FadeIn;
        Model.OnFadeScreenOut += FadeOut;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnFadeScreenIn -= FadeIn;
        Model.OnFadeScreenOut -= FadeOut;
    }

    private void FadeIn() => _fadeScreen.FadeIn(Settings.FadeValue, Settings.FadeDuration, Settings.FadeCurve);

    private void FadeOut() => _fadeScreen.FadeOut(Settings.FadeDuration, Settings.FadeCurve);
}
