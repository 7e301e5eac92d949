using System.Globalization;

namespace Game;

/// <summary>The contexts of ad events. They are JSON, with exactly the blanks that the publisher expects.</summary>
internal static class AdContexts
{
    private const int CpmFactor = 100_000;

    public static string Loaded(AdInfo ad) =>
        $$"""{"waterfall_info_name": {{Quote(ad.Waterfall.Name)}}, "waterfall_info_latency": "{{ad.Waterfall.Latency}}", {{Details(ad)}}}""";

    /// <param name="placement">The one that the game asked for.</param>
    public static string Ad(AdInfo ad, string placement) => $$"""{"placement": {{Quote(placement)}}, {{Details(ad)}}}""";

    public static string BannerClicked(AdInfo ad) => $$"""{ "placement": "banner", {{Details(ad, placementKey: "placement")}}}""";

    public static string BannerPaid(AdInfo ad) => $$"""{ "placement": "banner", {{Details(ad)}}}""";

    public static string Error(AdError error) =>
        Json.Members.Write(new { error_info = error.Text, waterfall_info_name = error.Waterfall.Name, waterfall_info_latency = error.Waterfall.Latency });

    public static string RewardedError(AdError error) =>
        $$"""{"error_info": {{Quote(error.Text)}}, "waterfall_info_name": {{Quote(error.Waterfall.Name)}}, "waterfall_info_latency": "{{error.Waterfall.Latency}}" }""";

    public static string Responses(Waterfall waterfall) => List(waterfall.Responses.Select(response =>
        $"{{\"network_name\":{Quote(response.Network)},\"ad_load_state\":{Quote(response.LoadState)}, \"latency\":\"{response.Latency}\", "
        + $"\"error_code\":{Quote(response.ErrorCode)}, \"error_message\":{Quote(response.ErrorMessage)}}}"));

    public static string Networks(IEnumerable<MediatedNetwork> networks) => List(networks.Select(network =>
        $$"""{"network": {{Quote(network.Name)}}, "AdapterVersion": {{Quote(network.AdapterVersion)}}, "SdkVersion": {{Quote(network.SdkVersion)}}}"""));

    private static string Details(AdInfo ad, string placementKey = "ad_info_placement") =>
        $"\"network\": {Quote(ad.Network)}, \"ad_unit_identifier\": {Quote(ad.AdUnit)} , \"network_placement\":{Quote(ad.NetworkPlacement)}, "
        + $"\"creative_identifier\":{Quote(ad.Creative)}, \"{placementKey}\": {Quote(ad.Placement)}, "
        + $"\"revenue_cpm\": \"{(ad.Revenue * CpmFactor).ToString("0.##########", CultureInfo.InvariantCulture)}\"";

    private static string List(IEnumerable<string> items) => $"[{string.Join(',', items)}]";

    private static string Quote(string text) => Json.Members.Write(text);
}
