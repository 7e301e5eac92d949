namespace Engine;

/// <summary>What came back from a server. An error means that there was no answer.</summary>
public readonly record struct WebAnswer(int Status, string Body, string? Error = null);

/// <summary>The way out into the world. Tests bring their own.</summary>
public interface INetwork
{
    /// <summary>Asks a server. May answer from any thread.</summary>
    Task<WebAnswer> Get(Uri address, IReadOnlyDictionary<string, string> headers, CancellationToken cancellation);

    /// <summary>Shows a page in the player's browser.</summary>
    void Open(Uri page);
}
