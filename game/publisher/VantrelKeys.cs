/*
 * Names the stored values that the publisher's classes share. The texts are what counts on a
 * player's computer: changing one makes the values of earlier runs unreachable, unless they are
 * moved as VantrelIdentity.Migrate does.
 */
namespace Game;

/// <summary>The keys of the publisher's layer in the preferences.</summary>
internal static class VantrelKeys
{
    public const string DeviceId = "vantrel_deviceId";
    public const string Source = "vantrel_source";
    public const string Campaign = "vantrel_campaign";
    public const string Creative = "vantrel_creative";
    public const string Tracker = "vantrel_tracker";
    public const string ExternalDeviceId = "vantrel_externalDeviceId";
    public const string SourceAppId = "vantrel_sourceAppId";
    public const string OfflineTime = "vantrel_offlineTime";
    public const string NoAds = "vantrel_noads";
    /// <summary>
    /// Written by LevelStart and read for events that name no level; Stage works likewise with
    /// StageStart.
    /// </summary>
    public const string Level = "vantrel_level";
    public const string Stage = "vantrel_stage";
    public const string TrackingPopupShown = "vantrel_trackingPopupShown";
    public const string RegisteredSKAD = "vantrel_registeredSKAD";
    /// <summary>
    /// This key and the next receive the values that VantrelIdentity.Load moves from older names.
    /// </summary>
    public const string InstallVersion = "vantrel_init_app_version";
    public const string InstallTime = "vantrel_init_install_time";
    public const string GameStartCount = "vantrel_game_start_count";
    public const string PlayTime = "vantrel_play_time";
    /// <summary>
    /// The text differs from the constant's name and lacks the usual prefix, so search for both.
    /// </summary>
    public const string StartPhaseOver = "firstInstallation";
    public const string WatchedRewarded = "WATCHED_REWARDED_AD_COUNTER";
    public const string WatchedInterstitials = "WATCHED_INTERSTITIAL_AD_COUNTER";
    public const string Consent = "GDPRConsent";
}
