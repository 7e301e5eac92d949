using Game.Events;

namespace Game.NPCs;

/// <summary>The departure for a raid: a fade, the film of the helicopter, and a covered screen for the change of scene.</summary>
public sealed class ExpeditionStartCutsceneController : Component, IInstaller
{
    [Authored] private readonly CutsceneType _cutsceneType = CutsceneType.ExpeditionStart;

    [Inject] private readonly CutsceneManager _cutsceneManager = null!;

    private Transform _helicopterPoint = null!;
    private Action? _onComplete;

    public void InstallBindings(Container container) => container.Bind<ExpeditionStartCutsceneController>().To(this);

    /// <param name="onComplete">Has to change the scene: input stays off and the screen covered.</param>
    public void Initialize(Transform helicopterPoint, Action onComplete)
    {
        (_helicopterPoint, _onComplete) = (helicopterPoint, onComplete);
        PlayerHold.BeginLeaving();
        EventHolder<UIEvents.OnFadeIn>.CallEvent(new(OnFaded));
    }

    private void OnFaded()
    {
        EventHolder<UIEvents.OnFadeOut>.CallEvent(new(null));
        Cinema.ShowBars();

        if (_cutsceneManager.Initialize(_cutsceneType, OnCutsceneComplete, isMusicMuted: false) is { } cutscene)
            cutscene.SetPosition(_helicopterPoint.Position);
        else
            OnCutsceneComplete();
    }

    private void OnCutsceneComplete()
    {
        EventHolder<UIEvents.OnImmediatelyFadeIn>.CallEvent(new());
        _onComplete?.Invoke();
    }
}
