namespace Game.UI;

/// <summary>Bars above and below the picture, as in the cinema.</summary>
public sealed class CutsceneUIController : BaseController<CutsceneUIModel, CutsceneUIView>
{
    public void CinematicModeEnter() => model.CallCinematicModeEnterEvent();

    public void CinematicModeExit(Action? onComplete) => model.CallCinematicModeExitEvent(onComplete);
}

public sealed class CutsceneUIModel : BaseModel
{
    public event Action? OnCinematicModeEnter;

    public event Action<Action?>? OnCinematicModeExit;

    public void CallCinematicModeEnterEvent() => OnCinematicModeEnter?.Invoke();

    public void CallCinematicModeExitEvent(Action? onComplete) => OnCinematicModeExit?.Invoke(onComplete);
}

public abstract class CutsceneUIView : Initiable<CutsceneUIModel>;

public sealed class CinematicCutsceneView : CutsceneUIView
{
    [Authored] private readonly UiRect _upper = null!;
    [Authored] private readonly UiRect _down = null!;

    private static CutsceneUIBlock Settings => GameConfig.Instance.UI.Cutscene;

    public override void OnSubscribeEvents()
    {
        Model.OnCinematicModeEnter += OnCinematicModeEnter;
        Model.OnCinematicModeExit += OnCinematicModeExit;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnCinematicModeEnter -= OnCinematicModeEnter;
        Model.OnCinematicModeExit -= OnCinematicModeExit;
    }

    private void OnCinematicModeEnter() => Slide(0, null);

    private void OnCinematicModeExit(Action? onComplete) => Slide(Settings.CinematicOffset, onComplete);

    private void Slide(float offset, Action? onComplete)
    {
        World.Tweens.Kill(_upper);
        World.Tweens.Kill(_down);
        SlideBar(_upper, offset);
        SlideBar(_down, -offset).OnDone(onComplete);
    }

    private static Tween SlideBar(UiRect bar, float to) =>
        bar.TweenAnchoredY(to, Settings.CinematicModeDuration).Ease(Settings.CinematicModeCurve);
}
