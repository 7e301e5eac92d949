namespace Game.UI;

/// <summary>Darkens the yard behind the panels during the tutorial.</summary>
public sealed class BackgroundToolCanvasView : UpgradeCanvasView
{
    [Authored, FillsItself] private readonly FadeScreen _fadeScreen = null!;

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

    private void OnFadeScreenIn()
    {
        var settings = GameConfig.Instance.UI.Tutorial;
        _fadeScreen.FadeIn(settings.FadeValue, settings.FadeDuration, settings.FadeCurve);
    }

    private void OnFadeScreenOut()
    {
        var settings = GameConfig.Instance.UI.Tutorial;
        _fadeScreen.FadeOut(settings.FadeDuration, settings.FadeCurve);
    }
}
