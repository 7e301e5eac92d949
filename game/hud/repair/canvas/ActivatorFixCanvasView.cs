/*
 * Turns one scene object on when the model raises OnActivate and off at OnDeactivate, which the
 * canvas controller hands to the panel as the callback for the end of its fade.
 */
namespace Game.UI;

/// <summary>Switches the canvas object on and off.</summary>
public sealed class ActivatorFixCanvasView : FixCanvasView
{
    [Authored] private readonly SceneObject _fix = null!;

    public override void OnSubscribeEvents()
    {
        Model.OnActivate += Show;
        Model.OnDeactivate += Hide;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnActivate -= Show;
        Model.OnDeactivate -= Hide;
    }

    private void Show() => _fix.SetActive(true);

    private void Hide() => _fix.SetActive(false);
}
