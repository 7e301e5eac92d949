/*
 * Sets the canvas group opaque and touch-blocking at creation and when a load starts, then fades
 * it to clear once the scene has loaded.
 */
namespace Game.UI;

/// <summary>Covers the screen while the scene changes, and keeps touches from what isn't ready.</summary>
public sealed class SceneFaderController : Component
{
    private const float FadeSeconds = 0.5f;

    [Authored, FillsItself] private readonly CanvasGroup _canvasGroup = null!;

    [Inject] private readonly SceneLoader _sceneLoader = null!;

    private Tween _fade;

    protected override void OnCreate()
    {
        Cover();
        _sceneLoader.OnSceneStartLoading += OnSceneStartLoading;
        _sceneLoader.OnSceneLoaded += OnSceneLoaded;
    }

    private void OnSceneStartLoading(SceneData scene, bool allowSceneActivation)
    {
        // A load that may not activate its scene leaves the screen as it is.
        if (allowSceneActivation)
            Cover();
    }

    private void OnSceneLoaded(SceneData scene) =>
        _fade = _canvasGroup.TweenAlpha(0, FadeSeconds).Real().OnDone(() => _canvasGroup.BlocksTouches = false);

    private void Cover()
    {
        // A fade still running would go on lowering the alpha and unblock touches at its end.
        _fade.Kill();
        (_canvasGroup.Alpha, _canvasGroup.BlocksTouches) = (1, true);
    }
}
