namespace Game;

/// <summary>
/// Stands in for the host application. Nothing leaves the computer: events go into the <see cref="EventJournal"/>, so there is
/// nothing to consent to, and the player has no advertising identifier.
/// </summary>
public sealed class LocalHost : Component, IHostApplication
{
    private readonly Dictionary<string, string> _crashKeys = [];
    private EventJournal? _journal;
    private string _sessionId = "";

    /// <summary>Name, record and frame rates of each event.</summary>
    public event Action<string, string, string>? EventSent;

    /// <summary>What a real host would have done now, in words.</summary>
    public event Action<string>? Called;

    /// <summary>The answer to the consent step.</summary>
    [Authored]
    public string ConsentStatus { get; set; } = "Done";

    public IReadOnlyDictionary<string, string> CrashKeys => _crashKeys;

    public bool CheckIdfa => false;

    public string IDFA => Guid.Empty.ToString();

    public void Init(string appToken, string gameId) => _sessionId = Guid.NewGuid().ToString();

    public string GetSessionId() => _sessionId;

    public string GetInstallStore() => "local";

    public int GetApplicationStartTimestamp() => VantrelManager.CurrentTimestampInSeconds - (int)World.Time.RealNow;

    public void ShowConsentPopup() => World.Host.Send(VantrelManager.ObjectName, nameof(VantrelManager.GooleCMPCallback), ConsentStatus);

    public void DetermineAdvertisingInfo() => Called?.Invoke("advertising info");

    public void InitializeSocialNetwork() => Called?.Invoke("social network");

    public void StartNotifications() => Called?.Invoke("notifications");

    public string GetPushToken() => "";

    public void SendEvent(string eventName, string record, string fps)
    {
        (_journal ??= new EventJournal(World)).Add(eventName, record, fps);
        EventSent?.Invoke(eventName, record, fps);
    }

    public void LogLevelEnd(long level) => Called?.Invoke($"level end {level}");

    public void LogAdRevenue(string format, double revenue, string network, string adUnit) => Called?.Invoke($"revenue {format} {network} {adUnit}");

    public void SetCrashKey(string key, string value) => _crashKeys[key] = value;

    public void ShowRatePopup() => Called?.Invoke("rating");
}
