/*
 * Runs as a routine that starts the attribution service, asks it for its device id and, some
 * seconds later, for the attribution. Both answers come through callbacks. An attribution whose
 * network differs from the stored source goes through ReadOrigin, which picks source, campaign and
 * creative, and then to Forward, which passes them on, reports the raw data and adapts the advert
 * timing to the campaign.
 */
using System.Text.Json;

namespace Game;

/// <summary>Learns from the attribution service which advertising brought the player, and makes that part of his identity.</summary>
internal sealed class VantrelAttribution(IAttributionService service, Log log)
{
    private const float ReadAfterSeconds = 5;

    private static VantrelIdentity Identity => VantrelManager.Identity;

    public IEnumerator<Wait> Start(string appToken)
    {
        // VantrelPlatformManager drops events until this flag is set, so nothing is reported or
        // started before it.
        yield return Wait.Until(static () => VantrelManager.initialized);

        service.AddGlobalCallbackParameter("app_version", VantrelManager.appVersion);
        VantrelManager.SendEvent("attribution_start", appToken);
        service.Start(new AttributionConfig(appToken, Identity.deviceId, IsProduction: true, WantsCostData: true, SendsInBackground: true));
        service.GetDeviceId(OnDeviceId);

        // The pause doesn't check that the device id has arrived. Forward sends whatever the
        // identity holds by then.
        yield return Wait.RealSeconds(ReadAfterSeconds);
        service.GetAttribution(OnAttribution);
    }

    private void OnDeviceId(string? id)
    {
        // Without an id the identity keeps the value it had.
        if (string.IsNullOrEmpty(id))
            log.Message("The attribution service's device id is unavailable.");
        else
            Identity.externalDeviceId = id;
    }

    private void OnAttribution(Attribution? attribution)
    {
        if (attribution is null)
        {
            log.Error("The attribution service has no attribution.");
            return;
        }

        log.Message($"Attribution network: {attribution.Network}");

        // The network is compared first, so a known source costs no parsing and logs no referrer
        // error. The pattern doesn't match null, so an unreadable referrer forwards nothing.
        if (attribution.Network != Identity.source && ReadOrigin(attribution) is var (source, campaign, creative))
            Forward(attribution, source, campaign, creative);
    }

    /// <summary>Taken from the install referrer where there is one, as that is more exact than the service. Nothing if it can't be read.</summary>
    private (string Source, string Campaign, string Creative)? ReadOrigin(Attribution attribution)
    {
        if (attribution.InstallReferrer == "")
            return (attribution.Network, attribution.Campaign, attribution.Creative);

        try
        {
            // The JSON text "null" parses without an error but yields no object. Throwing here
            // sends it down the same path as malformed text.
            var referrer = Json.Members.Read<InstallReferrerData>(attribution.InstallReferrer) ?? throw new JsonException("It is null.");
            var platform = referrer.fb_install_referrer_publisher_platform ?? "";

            // Missing members become empty texts instead of falling back to the service's values.
            // A platform of "unknown" is sent as "fb_unknown", and other names go through
            // unchanged.
            return (
                platform == "unknown" ? "fb_unknown" : platform,
                referrer.fb_install_referrer_campaign_group_name ?? "",
                referrer.fb_install_referrer_adgroup_name ?? "");
        }
        catch (JsonException exception)
        {
            log.Error($"The install referrer can't be read: {exception.Message}");
            return null;
        }
    }

    private static void Forward(Attribution found, string source, string campaign, string creative)
    {
        VantrelManager.SendAttribution(source, campaign, creative, found.TrackerToken, Identity.externalDeviceId, found.AdGroup);

        // These are the service's own values, so campaign and creative can differ from the ones
        // sent above when those came from the referrer. A missing cost is reported as 0.
        VantrelManager.SendEvent("conversion_data", Json.Members.Write(new AttributionRawData(
            Identity.externalDeviceId, found.Network, found.AdGroup, found.Campaign, found.Creative, found.ClickLabel, found.TrackerName,
            found.TrackerToken, found.CostType, found.CostAmount ?? 0, found.CostCurrency, found.InstallReferrer, tryCount: 0)));

        // The timing is matched against the service's campaign name, even where the referrer gave
        // another.
        VantrelRemoteConfig.UpdateCampaignTimeSettings(VantrelRemoteConfig.adsConfig.additional_time_settings, found.Campaign);
        VantrelManager.SendEventAfterInit("ads_timing_config", VantrelRemoteConfig.statusOfAdsTimeConfig);
    }
}

public sealed record InstallReferrerData(
    string? fb_install_referrer_publisher_platform,
    string? fb_install_referrer_campaign_group_name,
    string? fb_install_referrer_adgroup_name);

/// <summary>The context of the event "conversion_data".</summary>
public sealed record AttributionRawData(
    string adid,
    string network,
    string adgroup,
    string campaign,
    string creative,
    string clickLabel,
    string trackerName,
    string trackerToken,
    string costType,
    double costAmount,
    string costCurrency,
    string fbInstallReferrer,
    int tryCount);
