namespace Engine;

/// <summary>What came back from a server. An error means that there was no answer.</summary>
/// <param name="Redirect">Where the server wants to be asked instead. The network doesn't go there by itself.</param>
public readonly record struct WebAnswer(int Status, string Body, string? Error = null, Uri? Redirect = null);

/// <summary>The way out into the world. Tests bring their own.</summary>
public interface INetwork
{
    /// <summary>Asks a server. May answer from any thread.</summary>
    Task<WebAnswer> Get(Uri address, IReadOnlyDictionary<string, string> headers, CancellationToken cancellation);

    /// <summary>Shows a page in the player's browser.</summary>
    void Open(Uri page);
}
