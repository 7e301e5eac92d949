namespace Game.UI;

/// <summary>The cutscene screen: black bars above and below the picture.</summary>
public sealed class CutsceneUIController : BaseController<CutsceneUIModel, CutsceneUIView>
{
    public void CinematicModeEnter(bool isImmediate) => model.CallCinematicModeEnterEvent(isImmediate);

    public void CinematicModeExit(Action? onComplete) => model.CallCinematicModeExitEvent(onComplete);
}

public abstract class CutsceneUIView : Initiable<CutsceneUIModel>;
