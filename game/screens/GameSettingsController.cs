/*
 * Opens the settings by activating the object that carries this component.
 */
namespace Game.UI;

public sealed class GameSettingsController : Component
{
    public void EnterSettings() => Object.SetActive(true);
}
