/*
 * Turns hits into Taptic pulses and passes the player's vibration setting on to Taptic. Both kinds
 * of hit ask MayPulse first and so share one quiet period. The stored setting is read at start, or
 * once the settings are initialised, and later changes arrive through an event.
 */
namespace Game.Core;

/// <summary>Gives a haptic pulse for blows and hits, at most one in a third of a second.</summary>
public sealed class HapticController : Component
{
    private const float _hapticDelay = 0.33f;

    private double _silentUntil;

    public void LootHit()
    {
        if (MayPulse())
            Taptic.Light();
    }

    public void ShootHit()
    {
        if (MayPulse())
            Taptic.Medium();
    }

    protected override void OnEnable() => SettingsSaveHandler.OnTapticStatusChanged += Switch;

    protected override void OnStart()
    {
        if (SettingsSaveHandler.IsInitialized)
            ReadSettings();
        else
            SettingsSaveHandler.OnInitialized += ReadSettings;
    }

    protected override void OnDisable() => SettingsSaveHandler.OnTapticStatusChanged -= Switch;

    protected override void OnDestroy() => SettingsSaveHandler.OnInitialized -= ReadSettings;

    private void ReadSettings()
    {
        SettingsSaveHandler.OnInitialized -= ReadSettings;
        Switch(SettingsSaveHandler.IsVibration);
    }

    private static void Switch(bool isOn) => Taptic.TapticOn = isOn;

    private bool MayPulse()
    {
        // A pulse at 10.00 refuses hits until 10.33; refused hits don't prolong the wait.
        if (World.Time.RealNow < _silentUntil)
            return false;

        _silentUntil = World.Time.RealNow + _hapticDelay;
        return true;
    }
}
