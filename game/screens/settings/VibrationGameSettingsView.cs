/*
 * Loads the saved vibration setting into the toggle on enable, then saves each change until the
 * view is disabled.
 */
namespace Game.UI;

public sealed class VibrationGameSettingsView : GameSettingsView
{
    [Authored, FillsItself] private readonly Toggle _vibrationToggle = null!;

    public override void OnInitedEnable()
    {
        _vibrationToggle.SetQuietly(SettingsSaveHandler.IsVibration);
        _vibrationToggle.Changed += SettingsSaveHandler.SaveVibrationToggle;
    }

    public override void OnInitedDisable() => _vibrationToggle.Changed -= SettingsSaveHandler.SaveVibrationToggle;
}
