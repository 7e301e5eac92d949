/*
 * Hands the fade to a PanelAppearance and moves the panel between its authored height and the one
 * that leaves room for the apply button. The last payment animates the move; a full update places
 * the panel at once. OnInitializing must run before the subscriptions, which read
 * _panelAppearance.
 */
namespace Game.UI;

/// <summary>Fades the panel in and out, and lifts it to make room for the apply button.</summary>
public sealed class TweenFixPanelView : FixPanelView
{
    [Authored] private readonly CanvasGroup _generalFader = null!;
    [Authored] private readonly UiRect _generalRT = null!;
    [Authored] private readonly UiRect _panel = null!;
    [Authored] private readonly CanvasGroup _button = null!;

    private PanelAppearance _panelAppearance = null!;
    private float _defaultYOffset;
    private Tween _complete;

    private static FixPanelConfig Settings => GameConfig.Instance.UI.FixPanel;

    public override void OnInitializing()
    {
        _panelAppearance = new PanelAppearance(_generalFader, _generalRT);
        // Taken before this view moves the panel, as the height to return to for an unpaid price.
        _defaultYOffset = _panel.AnchoredPosition.Y;
    }

    public override void OnSubscribeEvents()
    {
        Model.OnAppear += _panelAppearance.Appear;
        Model.OnDisappear += _panelAppearance.Disappear;
        Model.OnProgressionComplete += OnProgressionComplete;
        Model.OnAppyEnable += OnAppyEnable;
        Model.OnAppyDisable += OnAppyDisable;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnAppear -= _panelAppearance.Appear;
        Model.OnDisappear -= _panelAppearance.Disappear;
        Model.OnProgressionComplete -= OnProgressionComplete;
        Model.OnAppyEnable -= OnAppyEnable;
        Model.OnAppyDisable -= OnAppyDisable;
    }

    private void OnProgressionComplete()
    {
        _complete.Kill();
        // The button stays transparent until the panel has moved, because the sequence fades it in
        // second.
        _button.Alpha = 0;

        _complete = World.Tweens.Sequence()
            .Append(_panel.TweenAnchoredY(Settings.CompleteYOffset, Settings.CompleteDuration).Ease(Settings.CompleteCurve))
            .Append(_button.TweenAlpha(1, Settings.CompleteDuration).Ease(Settings.CompleteCurve));
    }

    private void OnAppyEnable() => Place(Settings.CompleteYOffset);

    private void OnAppyDisable() => Place(_defaultYOffset);

    private void Place(float y)
    {
        // A move still in progress would overwrite the height set here.
        _complete.Kill();
        // A killed sequence may have left the button transparent or half faded.
        _button.Alpha = 1;
        _panel.AnchoredPosition = _panel.AnchoredPosition with { Y = y };
    }
}
