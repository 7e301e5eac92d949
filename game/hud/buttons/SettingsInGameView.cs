/*
 * Opens the settings from the HUD's button. Construct must run before the events are subscribed,
 * because the handler is bound to the injected controller at that moment.
 */
namespace Game.UI;

public sealed class SettingsInGameView : InGameView
{
    [Authored, FillsItself] private readonly GameSettingsButton _settingsButton = null!;

    private GameSettingsController _gameSettings = null!;

    [Inject]
    public void Construct(GameSettingsController gameSettings) => _gameSettings = gameSettings;

    public override void OnSubscribeEvents() => _settingsButton.Subscribe(_gameSettings.EnterSettings);

    public override void OnUnsubscribeEvents() => _settingsButton.Unsubscribe(_gameSettings.EnterSettings);
}

public sealed class GameSettingsButton : BaseButton;
