namespace Game.UI;

/// <summary>Keeps the switch and the slider of one sound channel in step: the switch is off exactly while the slider is at 0.</summary>
internal sealed class VolumeControls(Toggle toggle, Slider slider, Func<float> savedVolume, Action<bool> setOn, Action<float, bool> setVolume)
{
    /// <summary>Where a channel comes back that was dragged to silence.</summary>
    private const float LowestVolume = 0.1f;

    public void Open(bool isOn)
    {
        toggle.SetQuietly(isOn);
        slider.SetQuietly(isOn ? savedVolume() : 0);
        toggle.Changed += OnSwitched;
        slider.Changed += OnSlid;
    }

    public void Close()
    {
        toggle.Changed -= OnSwitched;
        slider.Changed -= OnSlid;
    }

    private void OnSwitched(bool isOn)
    {
        setOn(isOn);
        slider.SetQuietly(isOn ? savedVolume() : 0);

        if (isOn && slider.Value == 0)
            slider.Value = LowestVolume;
    }

    private void OnSlid(float volume)
    {
        setVolume(volume, true);
        toggle.IsOn = volume > 0;
    }
}
