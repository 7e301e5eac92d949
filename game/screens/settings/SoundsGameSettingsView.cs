/*
 * Ties the music and sound controls to the sound handler through two VolumeControls, one for each
 * channel. Construct creates both, so it must have run before the view is enabled. Enabling opens
 * them with the saved on/off state, and disabling detaches their handlers.
 */
namespace Game.UI;

public sealed class SoundsGameSettingsView : GameSettingsView
{
    [Authored] private readonly Toggle _musicToggle = null!;
    [Authored] private readonly Slider _musicSlider = null!;
    [Authored] private readonly Toggle _soundToggle = null!;
    [Authored] private readonly Slider _soundSlider = null!;

    private VolumeControls _music = null!;
    private VolumeControls _sound = null!;

    [Inject]
    public void Construct(SoundHandler soundHandler)
    {
        // The saved volume is passed as a function, so that it is read afresh whenever the channel
        // is opened or switched.
        _music = new VolumeControls(_musicToggle, _musicSlider, static () => SettingsSaveHandler.MusicVolume, soundHandler.SetMusicToggle, soundHandler.SetMusicVolume);
        _sound = new VolumeControls(_soundToggle, _soundSlider, static () => SettingsSaveHandler.SoundVolume, soundHandler.SetSoundToggle, soundHandler.SetSoundVolume);
    }

    public override void OnInitedEnable()
    {
        _music.Open(SettingsSaveHandler.IsMusic);
        _sound.Open(SettingsSaveHandler.IsSound);
    }

    public override void OnInitedDisable()
    {
        _music.Close();
        _sound.Close();
    }
}
