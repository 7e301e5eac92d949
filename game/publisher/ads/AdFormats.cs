namespace Game;

/// <summary>What the remote configuration says about each format of advert.</summary>
internal static class AdFormats
{
    private static VantrelAdsInternals Settings => VantrelRemoteConfig.adsInternalSettings;

    extension(AdFormat format)
    {
        /// <summary>The format's name in analytics events.</summary>
        public string ShortName => format.Choose("banner", "int", "rew");

        /// <summary>Empty if the publisher has set up none.</summary>
        public string AdUnit => format.Choose(Settings.banner_id, Settings.interstitial_id, Settings.rewarded_id) ?? "";

        /// <summary>The format's slot at the add-on network; empty if there is none.</summary>
        public string BidSlot => format.Choose(Settings.amazon_banner_id, Settings.amazon_interstital_id, Settings.amazon_rewarded_id) ?? "";

        public bool IsScreened => format.Choose(Settings.appharbr_banner_watch, Settings.appharbr_interstitial_watch, Settings.appharbr_rewarded_watch);

        private T Choose<T>(T banner, T interstitial, T rewarded) => format switch
        {
            AdFormat.Banner => banner,
            AdFormat.Interstitial => interstitial,
            _ => rewarded,
        };
    }
}
