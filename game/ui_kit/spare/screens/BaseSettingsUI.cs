/*
 * Keeps the saved flag, the icon and the live setting in step for both sound and vibration, by
 * sending each change through SetSound or SetVibration. Init wires the buttons and then applies
 * the saved values through the same two methods. Subclasses decide in TogglePanel how the panel
 * opens.
 */
using Game.UI;

namespace Brimvale.UI;

/// <summary>A button that opens switches for sound and vibration. They change the saved game in memory only. The owner calls <see cref="Init"/>.</summary>
public abstract class BaseSettingsUI : Component
{
    [Authored] protected readonly bool showSoundButton = true;
    [Authored] protected readonly bool showVibrationButton = true;
    [Authored] private readonly Button settingsButton = null!;
    [Authored] protected readonly Button soundButton = null!;
    [Authored] protected readonly Button vibrationButton = null!;
    [Authored] protected readonly Image sound = null!;
    [Authored] protected readonly Image vibration = null!;
    [Authored] protected readonly Image background = null!;
    [Authored] private readonly ImageLook soundOn = null!;
    [Authored] private readonly ImageLook soundOff = null!;
    [Authored] private readonly ImageLook vibrationOn = null!;
    [Authored] private readonly ImageLook vibrationOff = null!;
    [Inject] private readonly ISaveLoadSystem _saveLoadSystem = null!;

    public bool IsOpened { get; set; }

    /// <summary>
    /// Looked up at each use, so the clicks work on the data held at that moment.
    /// </summary>
    private GameSettingsData Saved => _saveLoadSystem.Data.GameSettings;

    public abstract void TogglePanel();

    /// <summary>
    /// Call it once: a second call adds the handlers again, and one click would flip a setting
    /// twice.
    /// </summary>
    public virtual void Init()
    {
        OnClick(settingsButton, TogglePanel);
        OnClick(soundButton, () => SetSound(!Saved.SoundEnabled));
        // The pulse comes after the action, when TapticOn already has its new value.
        OnClick(vibrationButton, () => SetVibration(!Saved.IsVibration));
        // Stores the saved value unchanged; the point is to set the icon and the sound to match.
        SetSound(Saved.SoundEnabled);
        SetVibration(Saved.IsVibration);
    }

    public virtual void SetSound(bool enable)
    {
        Saved.SoundEnabled = enable;
        (enable ? soundOn : soundOff).ApplyTo(sound);
        World.Sound.IsMuted = !enable;
    }

    public virtual void SetVibration(bool enable)
    {
        Saved.IsVibration = enable;
        (enable ? vibrationOn : vibrationOff).ApplyTo(vibration);
        Taptic.TapticOn = enable;
    }

    /// <summary>Answers each click with an action, if there is one, and with a pulse.</summary>
    protected static void OnClick(Button button, Action? action = null) => button.Clicked += action + Taptic.Selection;

    protected void ShowSwitches(bool isShown)
    {
        // The authored flag wins: a switch that it rules out stays hidden even when the panel
        // opens.
        soundButton.Object.SetActive(isShown && showSoundButton);
        vibrationButton.Object.SetActive(isShown && showVibrationButton);
    }
}
