/*
 * Follows the model's enter and exit events: entering switches the canvas on and lets the panel
 * appear, and exiting lets it disappear. The appearance helper is built on initialization, because
 * both handlers rely on it.
 */
namespace Game.UI;

/// <summary>Shows and hides the window. The views inside it read their values whenever it is shown.</summary>
public sealed class PanelGameSettingsView : GameSettingsView
{
    [Authored] private readonly SceneObject _skipTimerCanvas = null!;
    [Authored] private readonly UiRect _panelRT = null!;
    [Authored] private readonly CanvasGroup _panelFader = null!;

    private PanelAppearance _panelAppearance = null!;

    public override void OnInitializing() => _panelAppearance = new PanelAppearance(_panelFader, _panelRT);

    public override void OnSubscribeEvents()
    {
        Model.OnEnter += Show;
        Model.OnExit += Hide;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnEnter -= Show;
        Model.OnExit -= Hide;
    }

    private void Show()
    {
        _skipTimerCanvas.SetActive(true);
        _panelAppearance.Appear();
    }

    /// <summary>
    /// The canvas goes off in the callback given to Disappear, not at once, so that the panel can
    /// still be seen leaving.
    /// </summary>
    private void Hide() => _panelAppearance.Disappear(() => _skipTimerCanvas.SetActive(false));
}
