/*
 * Keeps the sound, music and vibration settings in the store's main tree, never in a raid's.
 * Getters read the record afresh, so they follow whichever store Initialize set last. Each setter
 * changes one value, then asks the store to save.
 */
namespace Game;

/// <summary>Remembers how the player has set up sound and vibration.</summary>
public static class SettingsSaveHandler
{
    /// <summary>Called when the settings can be read.</summary>
    public static Action? OnInitialized;

    /// <summary>
    /// Runs after the save, even when the value is the same as before.
    /// </summary>
    public static Action<bool>? OnTapticStatusChanged;

    private static ISaveLoadSystem _saveLoadSystem = NoSaveStore.Instance;

    /// <summary>
    /// Someone who subscribes to OnInitialized late gets no call for the past one, so check this
    /// first. It turns false again after SaveHandlers.Reset.
    /// </summary>
    public static bool IsInitialized => _saveLoadSystem != NoSaveStore.Instance;

    public static bool IsVibration => Settings.IsVibration;

    public static bool IsMusic => Settings.IsMusic;

    public static bool IsSound => Settings.IsSound;

    public static float MusicVolume => Settings.MusicValue;

    public static float SoundVolume => Settings.SoundValue;

    private static GameSettingsData Settings => _saveLoadSystem.Data.GameSettings;

    public static void Initialize(ISaveLoadSystem saveLoadSystem)
    {
        _saveLoadSystem = saveLoadSystem;
        // Comes after the store is set, so that listeners already read the new settings.
        OnInitialized?.Invoke();
    }

    public static void SaveVibrationToggle(bool isVibration)
    {
        Settings.IsVibration = isVibration;
        _saveLoadSystem.Save();
        OnTapticStatusChanged?.Invoke(isVibration);
    }

    public static void SaveMusicToggle(bool isMusic)
    {
        Settings.IsMusic = isMusic;
        _saveLoadSystem.Save();
    }

    public static void SaveSoundToggle(bool isSound)
    {
        Settings.IsSound = isSound;
        _saveLoadSystem.Save();
    }

    public static void SaveMusicVolume(float volume)
    {
        Settings.MusicValue = volume;
        _saveLoadSystem.Save();
    }

    public static void SaveSoundVolume(float volume)
    {
        Settings.SoundValue = volume;
        _saveLoadSystem.Save();
    }
}
