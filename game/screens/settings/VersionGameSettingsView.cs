/*
 * Writes the application version, with a v in front, into the label each time the settings are
 * entered.
 */
namespace Game.UI;

public sealed class VersionGameSettingsView : GameSettingsView
{
    [Authored, FillsItself] private readonly Label _ver = null!;

    public override void OnSubscribeEvents() => Model.OnEnter += Initialize;

    public override void OnUnsubscribeEvents() => Model.OnEnter -= Initialize;

    private void Initialize() => _ver.Text = $"v{Vantrel.appVersion}";
}
