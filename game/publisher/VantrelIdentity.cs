/*
 * Holds in memory what is known about the player's device, installation and origin. Load builds it
 * from the preferences and the device, after counting the start and filling in what a new
 * installation lacks. VantrelManager later updates the origin here and in the preferences
 * together, so that the next run loads the same values.
 */
namespace Game;

/// <summary>The device, the installation and the advertising source of this run. Every analytics event carries them.</summary>
public sealed class VantrelIdentity
{
    /// <summary>The application's version, until the remote configuration names another.</summary>
    public string appVersion { get; set; } = "";

    /// <summary>
    /// Load leaves this empty, as it does deviceIDFA and installStore; they have to be set
    /// afterwards.
    /// </summary>
    public string sessionId { get; set; } = "";

    public string device { get; set; } = "";

    public string deviceId { get; set; } = "";

    /// <summary>The advertising identifier.</summary>
    public string deviceIDFA { get; set; } = "";

    public string deviceOS { get; set; } = "";

    public string installStore { get; set; } = "";

    /// <summary>In Unix seconds.</summary>
    public int firstGameInstallTime { get; set; }

    public string firstGameInstallAppVersion { get; set; } = "";

    /// <summary>Including this one.</summary>
    public int gameStartCount { get; set; }

    public string source { get; set; } = "";

    public string campaign { get; set; } = "";

    public string creative { get; set; } = "";

    public string tracker { get; set; } = "";

    public string externalDeviceId { get; set; } = "";

    public string sourceAppId { get; set; } = "";

    /// <summary>Counts this start, dates the installation if it is new, and reads what earlier runs have stored.</summary>
    public static VantrelIdentity Load(World world)
    {
        // Call Load once per run, since each call counts as a start: a stored 4 becomes 5, and 5
        // is what the result reports.
        var store = world.Preferences;
        store.SetInt(VantrelKeys.GameStartCount, store.GetInt(VantrelKeys.GameStartCount) + 1);
        // Moves values from their former keys, so that an installation which already has a date
        // keeps it and isn't dated anew below.
        Migrate(store, "first_game_install_version", VantrelKeys.InstallVersion);
        Migrate(store, "first_game_install_time", VantrelKeys.InstallTime);

        if (!store.Has(VantrelKeys.InstallTime))
            store.SetInt(VantrelKeys.InstallTime, VantrelManager.CurrentTimestampInSeconds);

        VantrelManager.LoadSettings();

        // Comes after LoadSettings, so an id that is in the preferences by then is kept. The
        // device's own id is taken only if there is none, and from then on the stored one counts,
        // even if the device reports another.
        if (store.GetText(VantrelKeys.DeviceId) == "")
        {
            store.SetText(VantrelKeys.DeviceId, world.Device.Id);
            VantrelManager.SaveSettings();
        }

        // Writes out the count and the date too, which change even when the id was already there.
        store.Flush();

        return new VantrelIdentity
        {
            appVersion = world.Device.GameVersion,
            device = world.Device.Model,
            deviceOS = world.Device.System,
            deviceId = store.GetText(VantrelKeys.DeviceId),
            firstGameInstallTime = store.GetInt(VantrelKeys.InstallTime),
            firstGameInstallAppVersion = store.GetText(VantrelKeys.InstallVersion),
            gameStartCount = store.GetInt(VantrelKeys.GameStartCount),
            source = store.GetText(VantrelKeys.Source),
            campaign = store.GetText(VantrelKeys.Campaign),
            creative = store.GetText(VantrelKeys.Creative),
            tracker = store.GetText(VantrelKeys.Tracker),
            externalDeviceId = store.GetText(VantrelKeys.ExternalDeviceId),
            sourceAppId = store.GetText(VantrelKeys.SourceAppId),
        };
    }

    /// <summary>
    /// Does nothing without the old key, so it can run at every start. If both keys exist, the old
    /// value wins; deleting the old key makes sure that this happens once.
    /// </summary>
    private static void Migrate(Preferences store, string oldKey, string key)
    {
        if (!store.Has(oldKey))
            return;

        store.SetText(key, store.GetText(oldKey));
        store.Delete(oldKey);
    }
}
