/*
 * Plays the opening of the choice panel: the background fades in while the headline scales up
 * after a delay. Both tweens sit in one sequence kept in _appearance, so a new opening can finish
 * the last one first. The disappear event starts a separate tween on the panel's position.
 */
namespace Game.UI;

/// <summary>Fades the background in and lets the headline grow.</summary>
public sealed class PanelAnimationUpgradeView : UpgradeUIView
{
    [Authored] private readonly UiRect _choosePanel = null!;
    [Authored] private readonly UiRect _headline = null!;
    [Authored] private readonly CanvasGroup _background = null!;

    private Tween _appearance;

    public override void OnInitializing() => _choosePanel.AnchoredPosition = Vector2.Zero;

    public override void OnSubscribeEvents()
    {
        Model.OnAppear += OnAppear;
        Model.OnDisappear += OnDisappear;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnAppear -= OnAppear;
        Model.OnDisappear -= OnDisappear;
    }

    private void OnAppear()
    {
        var settings = GameConfig.Instance.UI.BuyUI;
        // Completing writes the end values, so it has to come before the start values are set, or
        // the fade would begin at full alpha.
        _appearance.Complete();
        _background.Alpha = 0;
        _headline.LocalScale = new Vector3(settings.AppearFromScale);

        // The headline's start is counted from the start of the sequence: a delay of 0.2 s and a
        // duration of 0.3 s make 0.5 s in all.
        _appearance = World.Tweens.Sequence()
            .Append(_background.TweenAlpha(1, settings.AppearDuration).Ease(settings.AppearCurve))
            .Insert(settings.HeadlineAnimationDelay, _headline.TweenScale(settings.AppearToScale, settings.AppearDuration).Ease(settings.AppearCurve))
            .Real();
    }

    private void OnDisappear()
    {
        var settings = GameConfig.Instance.UI.Choose;
        _choosePanel.TweenAnchored(Vector2.Zero, settings.DisappearDuration).Ease(settings.DisappearCurve).Real();
    }
}
