using System.Text.Json;
using VantrelSpace;

namespace Game;

/// <summary>The publisher's configuration as it is sent. The names are the service's; a member that is not sent keeps the value here.</summary>
public sealed record VantrelRemoteJSONConfig
{
    public RemoteGameConfig? game_config { get; init; }
    public VantrelGameSettings? game_settings { get; init; }
    public VantrelGameInternals? internals { get; init; }
    public VantrelAdsConfig? ad_config { get; init; }
    public VantrelAdsInternals? ad_internals { get; init; }
    public IReadOnlyList<VantrelAdsPlacments?>? ads_placements { get; init; }
    public IReadOnlyList<LocalizationData?>? localization { get; init; }
    public string? version { get; init; }

    // These three count only in a cached or built-in configuration. A fresh one takes them from the first answer.
    public bool debug { get; init; }
    public bool mediation_debugger { get; init; }
    public string? gdpr { get; init; }
}

/// <summary>The first of the service's two answers. <see cref="url"/> is where the configuration lies.</summary>
public sealed record RemoteConfigResponse
{
    public string? version { get; init; }
    public bool debug { get; init; }
    public bool mediation_debugger { get; init; }
    public bool gdpr { get; init; }
    public string? country { get; init; }
    public string? country_code { get; init; }
    public string? url { get; init; }
}

public sealed record VantrelGameSettings
{
    public string? facebook_id { get; init; } = "";
    public string? facebook_name { get; init; } = "";
    public string? facebook_client_token { get; init; } = "";
    public string? ga_key { get; init; } = "";
    public string? ga_secret { get; init; } = "";
    public string? admob_id { get; init; } = "";

    /// <summary>The attribution service's token for this game. Without one, that service is not started.</summary>
    public string? adjust_id { get; init; } = "";
    public string? adjust_level_end_token { get; init; } = "";
    public int adjust_level_end { get; init; } = -1;
    public IReadOnlyList<string?>? adjust_level_end_tokens { get; init; }

    /// <summary>The one level whose end the host application's analytics hear of.</summary>
    public int firebase_level_end { get; init; } = -1;
    public IReadOnlyList<string?>? adjust_iap_tokens { get; init; } = [];
    public int notification_level_show { get; init; }
    public string? live_version { get; init; } = "";
    public string? nimbrook_schema { get; init; } = "";
    public string? nimbrook_host { get; init; } = "";
    public string? nimbrook_port { get; init; } = "";
    public string? nimbrook_key { get; init; } = "";
}

public sealed record VantrelGameInternals
{
    public bool gdpr_enabled { get; init; }
    public bool offline_time_enabled { get; init; }
    public bool banner_enabled { get; init; } = true;
    public bool interstitial_enabled { get; init; } = true;
    public bool rewarded_enabled { get; init; } = true;
    public bool notification_enabled { get; init; } = true;

    /// <summary>Revenue also goes to the host application's analytics.</summary>
    public bool firebase_ads_events_enabled { get; init; } = true;

    /// <summary>The banner's switch is that of <see cref="VantrelAdsInternals"/>.</summary>
    public bool use_banner_version_settings { get; init; }
    public bool s2s_adjust_iap_events { get; init; } = true;

    /// <summary>Adverts are screened for their quality.</summary>
    public bool appharbr_enabled { get; init; }
    public bool events_disable_all { get; init; }

    /// <summary>Drops the game's own events, but not those of the publisher's layer.</summary>
    public bool events_disable_custom { get; init; }

    /// <summary>The screening's switch is that of <see cref="VantrelAdsInternals"/>.</summary>
    public bool use_appharbr_version_settings { get; init; }
}

/// <summary>Seconds of game time that have to pass before an interstitial.</summary>
public sealed record VantrelAdsConfig
{
    public int after_start { get; init; } = 30;
    public int between_interstitial { get; init; } = 35;

    /// <summary>The gaps after the first, the second and further interstitials of a run.</summary>
    public IReadOnlyList<int>? between_interstitial_array { get; init; }
    public int after_rewarded { get; init; } = 45;

    /// <summary>If above 0, it replaces <see cref="after_start"/> until the player has seen an advert.</summary>
    public int after_first_start { get; init; }
    public AdsAdditionalSettings? additional_time_settings { get; init; }
    public bool test_ads { get; init; }
    public bool disabel_interstitial { get; init; }
    public bool disabel_banner { get; init; }
}

public sealed record AdsAdditionalSettings(IReadOnlyList<CountryTier?>? countries, IReadOnlyList<Campaign?>? campaigns);

/// <summary>Times that replace those of <see cref="VantrelAdsConfig"/> where they are present.</summary>
public interface IAdsTimeSettings
{
    int? after_first_start { get; }
    int? after_start { get; }
    int? after_rewarded { get; }
    int? between_interstitial { get; }
}

public sealed record CountryTier(
    string? id, IReadOnlyList<string?>? countries, int? after_first_start, int? after_start, int? after_rewarded, int? between_interstitial)
    : IAdsTimeSettings;

/// <param name="TimeData">Lists of <see cref="Game.TimeData"/> by keyword, which are read only when their keyword matches.</param>
public sealed record Campaign(OrderedDictionary<string, JsonElement>? TimeData);

public sealed record TimeData(
    int? after_first_start, int? after_start, int? after_rewarded, int? between_interstitial, bool? disabel_interstitial, bool? disabel_banner)
    : IAdsTimeSettings;

/// <summary>The ad units, the add-on network's slots, and what the screening watches.</summary>
public sealed record VantrelAdsInternals
{
    public string? amazon_app_id { get; init; } = "";
    public string? amazon_banner_id { get; init; } = "";
    public string? amazon_banner_tablet_id { get; init; } = "";
    public string? amazon_interstital_id { get; init; } = "";
    public string? amazon_rewarded_id { get; init; } = "";
    public int appharbr_inter_ad_time_limit { get; init; } = 30;
    public string? banner_id { get; init; } = "";
    public string? interstitial_id { get; init; } = "";
    public string? rewarded_id { get; init; } = "";
    public bool appharbr_enabled { get; init; }
    public bool appharbr_interstitial_watch { get; init; }
    public bool appharbr_rewarded_watch { get; init; }
    public bool appharbr_banner_watch { get; init; }
    public bool banner_enabled { get; init; } = true;
}

/// <param name="status">Anything but "on", in lower case, switches the placement off.</param>
public sealed record VantrelAdsPlacments(string? placement, string? status, string? type);

public enum remotePlacmentStatus
{
    on,
    off,
}
