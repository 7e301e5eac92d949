/*
 * Passes cinematic mode requests from the controller to the views.
 */
namespace Game.UI;

public sealed class CutsceneUIModel : BaseModel
{
    /// <summary>Says whether the bars are there at once.</summary>
    public event Action<bool>? OnCinematicModeEnter;

    /// <summary>
    /// Carries what to run once the bars are out, or null.
    /// </summary>
    public event Action<Action?>? OnCinematicModeExit;

    public void CallCinematicModeEnterEvent(bool isImmediate) => OnCinematicModeEnter?.Invoke(isImmediate);

    public void CallCinematicModeExitEvent(Action? onComplete) => OnCinematicModeExit?.Invoke(onComplete);
}
