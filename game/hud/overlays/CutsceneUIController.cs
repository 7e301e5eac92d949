namespace Game.UI;

/// <summary>Bars above and below the picture, as in the cinema.</summary>
public sealed class CutsceneUIController : BaseController<CutsceneUIModel, CutsceneUIView>
{
    public void CinematicModeEnter() => model.CallCinematicModeEnterEvent();

    public void CinematicModeExit(Action? onComplete) => model.CallCinematicModeExitEvent(onComplete);
}

public abstract class CutsceneUIView : Initiable<CutsceneUIModel>;
