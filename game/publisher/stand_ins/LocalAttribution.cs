/*
 * Answers attribution requests from memory: settable properties hold the answers, and what the
 * game sends is raised as an event or kept for reading. Both getters answer through Later, so a
 * caller must cope with a reply that comes after the call has returned.
 */
namespace Game;

/// <summary>Stands in for the attribution service. Unless a test says otherwise, the player has come without advertising.</summary>
public sealed class LocalAttribution : Component, IAttributionService
{
    private const float AnswerSeconds = 0.3f;

    private readonly Dictionary<string, string> _parameters = [];

    public event Action<string, IReadOnlyDictionary<string, string>>? EventSent;

    public event Action<AdRevenue>? RevenueSent;

    public string? DeviceId { get; set; } = "local-device";

    public Attribution? Attribution { get; set; } = new("Organic") { TrackerName = "Organic" };

    /// <summary>Nothing until the service was started.</summary>
    public AttributionConfig? Config { get; private set; }

    public IReadOnlyDictionary<string, string> Parameters => _parameters;

    /// <summary>
    /// A repeated key replaces its earlier value.
    /// </summary>
    public void AddGlobalCallbackParameter(string key, string value) => _parameters[key] = value;

    public void Start(AttributionConfig config) => Config = config;

    /// <summary>
    /// DeviceId is read when the delay ends, so a value set within those 0.3 seconds is the one
    /// answered.
    /// </summary>
    public void GetDeviceId(Action<string?> answer) => this.Later(AnswerSeconds, () => answer(DeviceId));

    public void GetAttribution(Action<Attribution?> answer) => this.Later(AnswerSeconds, () => answer(Attribution));

    /// <summary>
    /// Nothing is stored, so only those subscribed at this moment learn of the event.
    /// </summary>
    public void SendEvent(string token, IReadOnlyDictionary<string, string> partnerParameters) => EventSent?.Invoke(token, partnerParameters);

    public void SendAdRevenue(AdRevenue revenue) => RevenueSent?.Invoke(revenue);
}
