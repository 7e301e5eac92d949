/*
 * Passes on the character's entry and exit as events, and keeps no record of them.
 */
namespace Game.Entity;

public sealed class BuildingModel : BaseModel
{
    public event Action? OnCharacterEnter;
    public event Action? OnCharacterExit;

    public void CallCharacterEnterEvent() => OnCharacterEnter?.Invoke();

    public void CallCharacterExitEvent() => OnCharacterExit?.Invoke();
}
