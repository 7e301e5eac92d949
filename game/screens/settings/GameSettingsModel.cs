/*
 * Carries the enter and exit signals between the settings controller and its views.
 */
namespace Game.UI;

public sealed class GameSettingsModel : BaseModel
{
    public event Action? OnEnter;

    public event Action? OnExit;

    public void CallEnterEvent() => OnEnter?.Invoke();

    public void CallExitEvent() => OnExit?.Invoke();
}
