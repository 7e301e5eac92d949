/*
 * Holds the player's sound and vibration settings, which start switched on at full volume and
 * outlast SaveData.CleanProgress.
 */
namespace SaveLoadSystem;

[Serializable]
public sealed class GameSettingsData
{
    private bool _isMusic = true;
    /// <summary>
    /// Saves know this by the field's name, which differs from the property's, so don't align the
    /// two.
    /// </summary>
    private float _musicVolume = 1;
    private bool _isSound = true;
    private float _soundVolume = 1;
    private bool _isVibration = true;

    public bool IsMusic
    {
        get => _isMusic;
        set => _isMusic = value;
    }

    /// <summary>From 0 to 1.</summary>
    public float MusicValue
    {
        get => _musicVolume;
        set => _musicVolume = value;
    }

    public bool IsSound
    {
        get => _isSound;
        set => _isSound = value;
    }

    /// <summary>From 0 to 1.</summary>
    public float SoundValue
    {
        get => _soundVolume;
        set => _soundVolume = value;
    }

    public bool IsVibration
    {
        get => _isVibration;
        set => _isVibration = value;
    }

    /// <summary>
    /// Has its own stored value: setting IsSound doesn't change it.
    /// </summary>
    public bool SoundEnabled { get; set; } = true;
}
