using System.Diagnostics;

namespace Engine;

/// <summary>The real network.</summary>
public sealed class Internet : INetwork, IDisposable
{
    private readonly HttpClient _client = new()
    {
        Timeout = Timeout.InfiniteTimeSpan,
        MaxResponseContentBufferSize = 16 << 20,
    };

    public async Task<WebAnswer> Get(Uri address, IReadOnlyDictionary<string, string> headers, CancellationToken cancellation)
    {
        using var question = new HttpRequestMessage(HttpMethod.Get, address);

        foreach (var (name, value) in headers)
            question.Headers.TryAddWithoutValidation(name, value);

        using var answer = await _client.SendAsync(question, cancellation).ConfigureAwait(false);
        return new WebAnswer((int)answer.StatusCode, await answer.Content.ReadAsStringAsync(cancellation).ConfigureAwait(false));
    }

    public void Open(Uri page) => Process.Start(new ProcessStartInfo(page.AbsoluteUri) { UseShellExecute = true })?.Dispose();

    public void Dispose() => _client.Dispose();
}
