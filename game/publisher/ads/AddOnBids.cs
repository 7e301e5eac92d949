namespace Game;

/// <summary>Fetches the add-on network's bid for a format and hands it to the mediation, if the publisher uses that network.</summary>
internal sealed class AddOnBids(IAddOnNetwork network, IAdMediation mediation)
{
    public const string ResponseParameter = "add_on_response";
    public const string ErrorParameter = "add_on_error";

    private static VantrelAdsInternals Settings => VantrelRemoteConfig.adsInternalSettings;

    public void Start()
    {
        if (string.IsNullOrEmpty(Settings.amazon_app_id))
            return;

        network.Start(Settings.amazon_app_id, ["1.0", "2.0", "3.0"]);
        VantrelManager.SendEventAfterInit("amazon_init", "");
    }

    /// <param name="then">Called when the network has answered, whichever way, or at once if there is nothing to ask it.</param>
    public void Attach(AdFormat format, Action then)
    {
        if (string.IsNullOrEmpty(Settings.amazon_app_id) || format.BidSlot == "")
        {
            then();
            return;
        }

        var (width, height, slot) = format switch
        {
            AdFormat.Banner when mediation.IsTablet && Settings.amazon_banner_tablet_id is { Length: > 0 } wide => (728, 90, wide),
            AdFormat.Banner => (320, 50, format.BidSlot),
            _ => (320, 480, format.BidSlot),
        };

        network.RequestBid(
            format, width, height, slot,
            bid => Finish("loaded", "", ResponseParameter, bid),
            error => Finish("error", $"{error.Code}: {error.Message}", ErrorParameter, error));

        void Finish(string outcome, string context, string parameter, object answer)
        {
            VantrelManager.SendEventAfterInit($"amazon_{format.ShortName}_{outcome}", context);
            mediation.SetExtraParameter(format.AdUnit, parameter, answer);
            then();
        }
    }
}
