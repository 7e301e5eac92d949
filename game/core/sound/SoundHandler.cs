/*
 * Routes sounds to a fixed set of sources, and sets the mixer volumes from the saved settings. The
 * public Play methods choose the source and end in the private Play, which swaps the clip. Each
 * frame the menu tune is started or stopped to follow whether time is held, and the scene's music
 * is muted meanwhile. That mute and the one asked for by callers are combined in SetMusicMuted.
 */
namespace Game.Core;

/// <summary>
/// Plays the sounds that belong to no single object. There is one voice for each family: a new sound cuts the last one
/// of its family.
/// </summary>
public sealed class SoundHandler : Component
{
    private const float _minMixerVolume = -80;
    private const string _musicMixerKey = "musicVolume";
    private const string _soundMixerKey = "soundVolume";

    [Authored] private readonly AudioSource _music = null!;

    /// <summary>Takes the place of the scene's tune while a screen stops the game.</summary>
    [Authored] private readonly AudioSource _menuMusic = null!;

    [Authored] private readonly AudioSource _lootables = null!;
    [Authored] private readonly AudioSource _shoot = null!;
    [Authored] private readonly AudioSource _resources = null!;
    [Authored] private readonly AudioSource _ui = null!;
    [Authored] private readonly AudioSource _panels = null!;
    [Authored] private readonly AudioSource _general = null!;
    [Authored] private readonly AudioSource _weatherAmbient = null!;
    [Authored] private readonly AudioSource _weatherEvent = null!;

    /// <summary>
    /// What callers last asked for, kept apart from the mute caused by the menu tune so that it can
    /// be restored when that stops.
    /// </summary>
    private bool _isMusicMuted;

    /// <summary>
    /// Looks at the ambience only; a weather event such as thunder doesn't count.
    /// </summary>
    public bool HasWeather => _weatherAmbient.IsPlaying;

    private static SoundsConfig Clips => GameConfig.Instance.Sounds;

    /// <param name="value">From 0, silent, to 1.</param>
    public void SetMusicVolume(float value, bool isSave)
    {
        World.Sound.SetVolume(_musicMixerKey, ToDecibels(value));

        if (isSave)
            SettingsSaveHandler.SaveMusicVolume(value);
    }

    /// <param name="value">From 0, silent, to 1.</param>
    public void SetSoundVolume(float value, bool isSave)
    {
        World.Sound.SetVolume(_soundMixerKey, ToDecibels(value));

        if (isSave)
            SettingsSaveHandler.SaveSoundVolume(value);
    }

    public void SetMusicToggle(bool isToggle)
    {
        // Switching off sends 0 to the mixer without saving it, so the chosen volume is still
        // there when the music is switched on again.
        SetMusicVolume(isToggle ? SettingsSaveHandler.MusicVolume : 0, isSave: false);
        SettingsSaveHandler.SaveMusicToggle(isToggle);
    }

    public void SetSoundToggle(bool isToggle)
    {
        SetSoundVolume(isToggle ? SettingsSaveHandler.SoundVolume : 0, isSave: false);
        SettingsSaveHandler.SaveSoundToggle(isToggle);
    }

    /// <summary>The tune plays on unheard.</summary>
    public void MuteMusic() => SetMusicMuted(true);

    public void UnmuteMusic() => SetMusicMuted(false);

    public void PlayMusic(AudioClip? clip)
    {
        // A new tune lifts an earlier MuteMusic, but stays unheard while the menu tune plays.
        UnmuteMusic();
        Play(_music, clip);
    }

    public void PlayLootables(AudioClip? clip) => Play(_lootables, clip);

    public void PlayShoot(AudioClip? clip) => Play(_shoot, clip);

    /// <summary>Icons land in swarms, and those that land together share one sound.</summary>
    public void PlayResource(AudioClip? clip)
    {
        if (!_resources.HasJustBegun)
            Play(_resources, clip);
    }

    public void PlayStep(AudioClip? clip) => Play(_general, clip);

    public void PlayHighlight() => Play(_general, Clips.HighlightSound);

    public void PlayWorkshopUpgrade() => Play(_ui, Clips.WorkshopUpgradeSound);

    public void PlayButton() => Play(_ui, Clips.OrangeButtonSound);

    public void PlayShopButton() => Play(_ui, Clips.ShopButtonSound);

    public void PlayTutorialButton() => Play(_ui, Clips.TutorialButtonSound);

    public void PlayNotEnough() => Play(_ui, Clips.NotEnoughSound);

    public void PlayPanelOpen() => Play(_panels, Clips.PanelOpenSound);

    public void PlayPanelClose() => Play(_panels, Clips.PanelCloseSound);

    public void GemSound() => Play(_ui, Clips.GemSound);

    /// <summary>Thunder and the like; nothing without a clip.</summary>
    public void PlayWeatherEvent(AudioClip? clip)
    {
        if (clip is not null)
            Play(_weatherEvent, clip);
    }

    /// <summary>Sounds until <see cref="StopWeatherAmbient"/>; without a clip, whatever sounds goes on.</summary>
    public void PlayWeatherAmbient(AudioClip? clip)
    {
        if (clip is not null)
            Play(_weatherAmbient, clip);
    }

    public void StopWeatherAmbient() => _weatherAmbient.Stop();

    protected override void OnStart()
    {
        if (SettingsSaveHandler.IsInitialized)
            ReadSettings();
        else
            SettingsSaveHandler.OnInitialized += ReadSettings;
    }

    protected override void OnFrame()
    {
        // Goes on only when time is held without the menu tune, or runs with it. A menu tune that
        // ends by itself during a hold is thus started again.
        if (World.Time.IsHeld == _menuMusic.IsPlaying)
            return;

        if (World.Time.IsHeld)
            _menuMusic.Play();
        else
            _menuMusic.Stop();

        // Comes after the start or stop, as the mute depends on whether the menu tune is playing
        // now.
        SetMusicMuted(_isMusicMuted);
    }

    protected override void OnDestroy() => SettingsSaveHandler.OnInitialized -= ReadSettings;

    private void ReadSettings()
    {
        // Makes the deferred read happen once. If OnStart called this directly, there is nothing
        // to remove and the line does nothing.
        SettingsSaveHandler.OnInitialized -= ReadSettings;
        SetMusicVolume(SettingsSaveHandler.IsMusic ? SettingsSaveHandler.MusicVolume : 0, isSave: false);
        SetSoundVolume(SettingsSaveHandler.IsSound ? SettingsSaveHandler.SoundVolume : 0, isSave: false);
    }

    private void SetMusicMuted(bool isMuted)
    {
        _isMusicMuted = isMuted;
        _music.IsMuted = isMuted || _menuMusic.IsPlaying;
    }

    private static void Play(AudioSource channel, AudioClip? clip)
    {
        channel.Clip = clip;
        channel.Play();
    }

    /// <summary>
    /// Volume is a ratio of amplitudes: 1 gives 0 dB, 0.5 about -6, 0.1 gives -20. The logarithm of
    /// 0 is minus infinity, so 0 and below get the fixed floor instead.
    /// </summary>
    private static float ToDecibels(float value) => value > 0 ? 20 * MathF.Log10(value) : _minMixerVolume;
}
