namespace Game;

/// <summary>A further ad network, whose bids are handed to the mediation before it loads.</summary>
public interface IAddOnNetwork
{
    /// <summary>Starts it as a partner of the mediation, with a custom policy for rich media.</summary>
    void Start(string appId, IReadOnlyList<string> richMediaVersions);

    /// <summary>Asks for a banner's or a video's bid. One of the two callbacks answers.</summary>
    void RequestBid(AdFormat format, int width, int height, string slot, Action<object> onBid, Action<BidError> onError);
}

public sealed record BidError(string Code, string Message);
