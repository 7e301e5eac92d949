namespace Game;

/// <summary>The one channel for analytics: it adds the identity to an event and hands it to the host application.</summary>
public static class VantrelPlatformManager
{
    private const int MaxContextLength = 10000;

    /// <summary>Drops the event before the start-up has finished, and if the publisher wants none.</summary>
    /// <param name="fps">Frame rates, which travel beside the record.</param>
    public static void SendEvent(
        string eventName,
        int level,
        int stage,
        string? context,
        string fps = "",
        string placement = "",
        string adNetwork = "",
        string networkPlacementID = "",
        double revenue = -1,
        bool batchMode = true)
    {
        if (!VantrelManager.initialized || string.IsNullOrEmpty(eventName) || VantrelRemoteConfig.gameInternalSettings.events_disable_all)
            return;

        var identity = VantrelManager.Identity;
        var record = Json.Members.Write(new VantrelSendEventJson(
            level, stage, TruncateContextIfNeeded(context, MaxContextLength),
            identity.appVersion, identity.device, identity.deviceId, identity.deviceIDFA, identity.deviceOS,
            identity.source, identity.campaign, identity.creative, identity.tracker, identity.externalDeviceId, identity.sourceAppId,
            placement, adNetwork, networkPlacementID,
            identity.firstGameInstallAppVersion, identity.firstGameInstallTime, VantrelConfig.Instance.BundleId, VantrelManager.PlayTime,
            revenue > -1 ? revenue : 0, identity.installStore, batchMode));

        try
        {
            VantrelManager.Host?.SendEvent(eventName, record, fps);
        }
        catch (Exception exception)
        {
            // Events are sent from the middle of game logic, which has to go on.
            GameStatics.World.Log.Error($"The event {eventName} is lost: {exception.Message}");
        }

        if (VantrelRemoteConfig.debug)
            GameStatics.World.Log.Message($"[Vantrel] Event: {eventName}, Context: {record}");
    }

    public static string TruncateContextIfNeeded(string? context, int maxLength) =>
        context is null || context.Length <= maxLength ? context ?? "" : $"{context[..maxLength]} [Max context length {maxLength} chars reached]";
}

/// <summary>An analytics event as the publisher reads it, with its names and in its order.</summary>
public sealed record VantrelSendEventJson(
    int level,
    int stage,
    string context,
    string app_ver,
    string device,
    string device_id,
    string device_idfa,
    string device_os,
    string source,
    string campaign,
    string creative,
    string tracker,
    string external_device_id,
    string source_app_id,
    string placement,
    string ad_network,
    string network_placement_id,
    string init_app_ver,
    int init_ts,
    string bundle_id,
    int play_time,
    double revenue,
    string install_store,
    bool batch_mode);
