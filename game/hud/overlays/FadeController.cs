/*
 * Turns fade requests from the event bus into model events for the view. Fading in covers the
 * picture and fading out uncovers it. The canvas goes on before each request and off when the view
 * reports an uncovering as completed, so it stays on while the picture is covered.
 */
using Game.Events;

namespace Game.UI;

/// <summary>Covers the whole view and uncovers it again, to hide a jump. The game may stand still meanwhile.</summary>
public sealed class FadeController : BaseController<FadeModel, FadeView>
{
    /// <summary>Switched off while nothing is covered.</summary>
    [Authored] private readonly SceneObject? _fadeCanvas;

    private Listeners _listeners = null!;

    /// <summary>
    /// Built once, and then added and removed with each enabling and disabling. Show returns the
    /// model, so the canvas is on before the view hears of the request.
    /// </summary>
    protected override void OnControllerAwake() => _listeners = new Listeners()
        .On<UIEvents.OnFadeIn>(e => Show().CallFadeInEvent(e.OnComplete))
        .On<UIEvents.OnFadeOut>(e => Show().CallFadeOutEvent(e.OnComplete))
        .On<UIEvents.OnImmediatelyFadeOut>(_ => Show().CallImmediatelyFadeOutEvent())
        .On<UIEvents.OnImmediatelyFadeIn>(_ => Show().CallImmediatelyFadeInEvent());

    protected override void OnControllerEnable()
    {
        base.OnControllerEnable();
        model.OnFadeOutCompleted += OnFadeOutCompleted;
        _listeners.Add();
    }

    protected override void OnControllerDisable()
    {
        base.OnControllerDisable();
        model.OnFadeOutCompleted -= OnFadeOutCompleted;
        _listeners.Remove();
    }

    private FadeModel Show()
    {
        _fadeCanvas?.SetActive(true);
        return model;
    }

    private void OnFadeOutCompleted() => _fadeCanvas?.SetActive(false);
}
