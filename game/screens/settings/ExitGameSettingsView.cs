/*
 * Turns a press of the exit button into the model's exit event, on which the panel hides and game
 * time is released.
 */
namespace Game.UI;

public sealed class ExitGameSettingsView : GameSettingsView
{
    [Authored, FillsItself] private readonly SettingsExitButton _settingsExitButton = null!;

    public override void OnSubscribeEvents() => _settingsExitButton.Subscribe(Model.CallExitEvent);

    public override void OnUnsubscribeEvents() => _settingsExitButton.Unsubscribe(Model.CallExitEvent);
}

public sealed class SettingsExitButton : BaseButton;
