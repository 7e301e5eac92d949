namespace Game;

/// <summary>Reports the steps of adverts, as events named like "int_loaded", and their revenue.</summary>
internal static class AdReports
{
    public static void Send(AdFormat format, string step, string placement = "", string context = "", bool batchMode = true) =>
        VantrelManager.SendAdEvent($"{format.ShortName}_{step}", placement, context, batchMode);

    /// <summary>With the advert's network and revenue.</summary>
    public static void Send(string step, AdInfo ad, string placement, string context, bool batchMode = false) =>
        VantrelManager.SendAdEvent($"{ad.Format.ShortName}_{step}", placement, ad.Network, ad.NetworkPlacement, ad.Revenue, context, batchMode);

    public static void SendWaterfallInfo(AdFormat format, string step, Waterfall waterfall) =>
        VantrelManager.SendEvent($"waterfall_info_{format.ShortName}_{step}", AdContexts.Responses(waterfall));

    public static void SendRevenue(AdInfo ad)
    {
        VantrelManager.Attribution?.SendAdRevenue(new AdRevenue(ad.Revenue, "USD", ad.Network, ad.Placement, CountWatchedAds(ad.Placement)));

        if (VantrelRemoteConfig.gameInternalSettings.firebase_ads_events_enabled)
            VantrelManager.Host?.LogAdRevenue(ad.Format.ToString(), ad.Revenue, ad.Network, ad.AdUnit);
    }

    /// <summary>The new count, for a placement that has its format in its name. Only the mediation names them so.</summary>
    private static int? CountWatchedAds(string placement)
    {
        var key = placement.Contains("rewarded", StringComparison.OrdinalIgnoreCase) ? VantrelKeys.WatchedRewarded
            : placement.Contains("interstitial", StringComparison.OrdinalIgnoreCase) ? VantrelKeys.WatchedInterstitials
            : null;

        if (key is null)
            return null;

        var store = GameStatics.World.Preferences;
        store.SetInt(key, store.GetInt(key) + 1);
        store.Flush();
        return store.GetInt(key);
    }
}
