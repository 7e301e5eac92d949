/*
 * Carries identity, attribution and progress values between the preferences and a JSON file.
 * VantrelManager.SaveSettings builds a record with From and writes it; LoadSettings reads one and
 * calls Restore, but only when the device id is missing from the preferences. The two methods
 * mirror each other key by key, so a new value needs a property and a line in both, or it is lost
 * on the way.
 */
namespace Game;

/// <summary>The settings file: a copy of the identity, which brings it back when the preferences were wiped.</summary>
public sealed record VantrelSavedSettings
{
    public const string FileName = "/VantrelSettings.json";

    /// <summary>
    /// The texts are nullable because JSON can hold null for them; Restore turns that into an empty
    /// text.
    /// </summary>
    public string? deviceId { get; init; } = "";
    public string? source { get; init; } = "";
    public string? campaign { get; init; } = "";
    public string? creative { get; init; } = "";
    public string? tracker { get; init; } = "";
    public string? externalDeviceId { get; init; } = "";
    public string? sourceAppId { get; init; } = "";
    public float offlineTime { get; init; }
    public int level { get; init; }
    public int stage { get; init; }
    public bool trackingPopupShown { get; init; }
    public bool registeredSKAD { get; init; }
    public bool noads { get; init; }

    /// <summary>
    /// Flags are integers in the preferences, and only 1 reads as true: 0 and 2 both give false.
    /// </summary>
    public static VantrelSavedSettings From(Preferences store) => new()
    {
        deviceId = store.GetText(VantrelKeys.DeviceId),
        source = store.GetText(VantrelKeys.Source),
        campaign = store.GetText(VantrelKeys.Campaign),
        creative = store.GetText(VantrelKeys.Creative),
        tracker = store.GetText(VantrelKeys.Tracker),
        externalDeviceId = store.GetText(VantrelKeys.ExternalDeviceId),
        sourceAppId = store.GetText(VantrelKeys.SourceAppId),
        offlineTime = store.GetFloat(VantrelKeys.OfflineTime),
        level = store.GetInt(VantrelKeys.Level),
        stage = store.GetInt(VantrelKeys.Stage),
        trackingPopupShown = store.GetInt(VantrelKeys.TrackingPopupShown) == 1,
        registeredSKAD = store.GetInt(VantrelKeys.RegisteredSKAD) == 1,
        noads = store.GetInt(VantrelKeys.NoAds) == 1,
    };

    /// <summary>
    /// Overwrites all these keys without looking at what the store holds, so the caller must first
    /// check that the preferences are really lost. The flush comes last, after the whole set is
    /// written.
    /// </summary>
    public void Restore(Preferences store)
    {
        store.SetText(VantrelKeys.DeviceId, deviceId ?? "");
        store.SetText(VantrelKeys.Source, source ?? "");
        store.SetText(VantrelKeys.Campaign, campaign ?? "");
        store.SetText(VantrelKeys.Creative, creative ?? "");
        store.SetText(VantrelKeys.Tracker, tracker ?? "");
        store.SetText(VantrelKeys.ExternalDeviceId, externalDeviceId ?? "");
        store.SetText(VantrelKeys.SourceAppId, sourceAppId ?? "");
        store.SetFloat(VantrelKeys.OfflineTime, offlineTime);
        store.SetInt(VantrelKeys.Level, level);
        store.SetInt(VantrelKeys.Stage, stage);
        store.SetInt(VantrelKeys.TrackingPopupShown, trackingPopupShown ? 1 : 0);
        store.SetInt(VantrelKeys.RegisteredSKAD, registeredSKAD ? 1 : 0);
        store.SetInt(VantrelKeys.NoAds, noads ? 1 : 0);
        store.Flush();
    }
}
