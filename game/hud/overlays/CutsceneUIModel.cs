namespace Game.UI;

public sealed class CutsceneUIModel : BaseModel
{
    public event Action? OnCinematicModeEnter;

    public event Action<Action?>? OnCinematicModeExit;

    public void CallCinematicModeEnterEvent() => OnCinematicModeEnter?.Invoke();

    public void CallCinematicModeExitEvent(Action? onComplete) => OnCinematicModeExit?.Invoke(onComplete);
}
