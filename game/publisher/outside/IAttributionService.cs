namespace Game;

/// <summary>The service that knows which advertising brought a player. Its answers come on the main thread.</summary>
public interface IAttributionService
{
    void AddGlobalCallbackParameter(string key, string value);

    void Start(AttributionConfig config);

    void GetDeviceId(Action<string?> answer);

    void GetAttribution(Action<Attribution?> answer);

    void SendEvent(string token, IReadOnlyDictionary<string, string> partnerParameters);

    /// <summary>For revenue that the ad mediation has reported.</summary>
    void SendAdRevenue(AdRevenue revenue);
}

public sealed record AttributionConfig(string AppToken, string ExternalDeviceId, bool IsProduction, bool WantsCostData, bool SendsInBackground);

/// <param name="Impressions">How many adverts of this kind the player has watched, if they are counted.</param>
public sealed record AdRevenue(double Revenue, string Currency, string Network, string Placement, int? Impressions);

public sealed record Attribution(string Network)
{
    public string TrackerToken { get; init; } = "";
    public string TrackerName { get; init; } = "";
    public string Campaign { get; init; } = "";
    public string AdGroup { get; init; } = "";
    public string Creative { get; init; } = "";
    public string ClickLabel { get; init; } = "";
    public string CostType { get; init; } = "";
    public double? CostAmount { get; init; }
    public string CostCurrency { get; init; } = "";

    /// <summary>An <see cref="InstallReferrerData"/> as JSON, or empty.</summary>
    public string InstallReferrer { get; init; } = "";
}
