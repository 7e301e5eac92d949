namespace Game.UI;

/// <summary>
/// Covers the screen while the scene changes, and keeps touches from what isn't ready yet. It begins covered. What the
/// cover looks like is up to the <see cref="BaseSceneFaderAnimation"/> that content chooses.
/// </summary>
public sealed class SceneFaderController : Component
{
    [Authored, FillsItself] private readonly BaseSceneFaderAnimation? androidFader;

    private SceneLoader sceneLoader = null!;
    private ISceneFaderAnimation? fader;
    private CanvasGroup? canvasGroup;

    [Inject]
    public void Construct(SceneLoader sceneLoader) => this.sceneLoader = sceneLoader;

    public void Show(Action? callback)
    {
        if (fader is null || canvasGroup is null)
            return;

        fader.Show(callback);
        canvasGroup.BlocksTouches = true;
    }

    /// <summary>Touches get through again once nothing is left of the cover.</summary>
    public void Hide(Action? callback)
    {
        if (fader is null || canvasGroup is null)
            return;

        fader.Hide(() =>
        {
            canvasGroup.BlocksTouches = false;
            callback?.Invoke();
        });
    }

    public void ShowImmediately()
    {
        if (fader is null || canvasGroup is null)
            return;

        fader.ShowImmediately();
        canvasGroup.BlocksTouches = true;
    }

    public void HideImmediately()
    {
        if (fader is null || canvasGroup is null)
            return;

        fader.HideImmediately();
        canvasGroup.BlocksTouches = false;
    }

    protected override void OnCreate()
    {
        canvasGroup = Get<CanvasGroup>();
        fader = androidFader?.Get<ISceneFaderAnimation>();
        ShowImmediately();
        sceneLoader.OnSceneStartLoading += OnSceneStartLoading;
        sceneLoader.OnSceneLoaded += OnSceneLoaded;
    }

    private void OnSceneStartLoading(SceneData scene, bool allowSceneActivation)
    {
        // A scene that is only prepared doesn't disturb the present one.
        if (allowSceneActivation)
            Show(null);
    }

    private void OnSceneLoaded(SceneData scene) => Hide(null);
}
