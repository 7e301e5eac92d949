namespace Game;

/// <summary>Stands in for the two optional partners of the ad mediation: the screening service and the add-on network.</summary>
public sealed class LocalAdPartners : Component, IAdScreening, IAddOnNetwork
{
    private const float AnswerSeconds = 0.2f;

    private readonly Dictionary<AdFormat, string> _watched = [];
    private readonly HashSet<string> _blocked = [];

    public event Action<AdFormat>? Blocked;

    public event Action<AdFormat>? Analyzed;

    /// <summary>If set, the screening starts with this error, and every bid fails with it.</summary>
    public string? Error { get; set; }

    /// <summary>The add-on network's id of this game, once it was started.</summary>
    public string? AppId { get; private set; }

    /// <summary>Gives the verdict on the advert of a watched format. It holds until the next one.</summary>
    public void Judge(AdFormat format, bool isBlocked)
    {
        if (!_watched.TryGetValue(format, out var adUnit))
            return;

        _ = isBlocked ? _blocked.Add(adUnit) : _blocked.Remove(adUnit);
        (isBlocked ? Blocked : Analyzed)?.Invoke(format);
    }

    public void Start(string key, int interstitialTimeLimit, Action<string?> onStarted) => this.Later(AnswerSeconds, () => onStarted(Error));

    public void Watch(AdFormat format, string adUnit) => _watched[format] = adUnit;

    public bool IsBlocked(string adUnit) => _blocked.Contains(adUnit);

    public void Start(string appId, IReadOnlyList<string> richMediaVersions) => AppId = appId;

    public void RequestBid(AdFormat format, int width, int height, string slot, Action<object> onBid, Action<BidError> onError) =>
        this.Later(AnswerSeconds, () =>
        {
            if (Error is null)
                onBid($"{slot} {width}x{height}");
            else
                onError(new BidError("NO_FILL", Error));
        });
}
