using System.Text.Json;

namespace Game;

// Narrows the times between adverts to the player's country and campaign.
public static partial class VantrelRemoteConfig
{
    private const string DefaultTiming = "default";

    /// <summary>Which times are in force: "default", the id of a country tier, or a campaign's keyword.</summary>
    public static string statusOfAdsTimeConfig { get; private set; } = DefaultTiming;

    /// <summary>Applies the first tier that lists the country.</summary>
    public static void UpdateCountryTimeSettings(AdsAdditionalSettings? settings, string country)
    {
        if (country == "" || settings?.countries?.FirstOrDefault(Lists) is not { } found)
            return;

        adsConfig = Narrowed(found);
        statusOfAdsTimeConfig = found.id ?? "";

        bool Lists(CountryTier? tier) => tier?.countries?.Contains(country, StringComparer.OrdinalIgnoreCase) == true;
    }

    /// <summary>Applies every keyword that occurs in the campaign's name, so that later ones override earlier ones.</summary>
    public static void UpdateCampaignTimeSettings(AdsAdditionalSettings? settings, string campaign)
    {
        if (campaign == "")
            return;

        try
        {
            foreach (var (keyword, entries) in (settings?.campaigns ?? []).SelectMany(known => known?.TimeData ?? []))
            {
                if (campaign.Contains(keyword, StringComparison.OrdinalIgnoreCase))
                    ApplyCampaign(keyword, Json.AnyCase.Read<TimeData?[]>(entries.GetRawText()) ?? []);
            }
        }
        catch (JsonException exception)
        {
            World.Log.Error($"The times of a campaign can't be read: {exception.Message}");
        }
    }

    private static void ApplyCampaign(string keyword, TimeData?[] entries)
    {
        foreach (var entry in entries.OfType<TimeData>())
        {
            RemoteConfigText.Check(entry);
            statusOfAdsTimeConfig = keyword;

            adsConfig = Narrowed(entry) with
            {
                disabel_interstitial = entry.disabel_interstitial ?? adsConfig.disabel_interstitial,
                disabel_banner = entry.disabel_banner ?? adsConfig.disabel_banner,
            };
        }
    }

    private static VantrelAdsConfig Narrowed(IAdsTimeSettings times) => adsConfig with
    {
        after_first_start = times.after_first_start ?? adsConfig.after_first_start,
        after_start = times.after_start ?? adsConfig.after_start,
        after_rewarded = times.after_rewarded ?? adsConfig.after_rewarded,
        between_interstitial = times.between_interstitial ?? adsConfig.between_interstitial,
    };
}
