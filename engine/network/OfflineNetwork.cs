namespace Engine;

/// <summary>No connection: every request fails, and no page opens.</summary>
public sealed class OfflineNetwork : INetwork
{
    public Task<WebAnswer> Get(Uri address, IReadOnlyDictionary<string, string> headers, CancellationToken cancellation) =>
        Task.FromResult(new WebAnswer(0, "", "There is no connection."));

    public void Open(Uri page) { }
}
