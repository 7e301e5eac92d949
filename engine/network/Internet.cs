/*
 * Sends GET requests through one of two HTTP clients, chosen by whether the address is loopback,
 * and has the operating system open pages. Each client is built at its first request and shared by
 * later ones. Dispose ends only clients that were built, since reading Value would create the
 * others.
 */
using System.Diagnostics;

namespace Engine;

/// <summary>The real network. It costs nothing until the first request.</summary>
public sealed class Internet : INetwork, IDisposable
{
    /// <summary>
    /// 16 × 1,048,576 = 16,777,216 bytes; a longer body makes SendAsync throw.
    /// </summary>
    private const int LargestAnswer = 16 << 20;

    // A request to this computer may be plain text, so it must not take the way through a proxy.
    private readonly Lazy<HttpClient> _local = new(() => NewClient(usesProxy: false));
    private readonly Lazy<HttpClient> _remote = new(() => NewClient(usesProxy: true));

    public async Task<WebAnswer> Get(Uri address, IReadOnlyDictionary<string, string> headers, CancellationToken cancellation)
    {
        using var question = new HttpRequestMessage(HttpMethod.Get, address);

        foreach (var (name, value) in headers)
            question.Headers.TryAddWithoutValidation(name, value);

        using var answer = await (address.IsLoopback ? _local : _remote).Value.SendAsync(question, cancellation).ConfigureAwait(false);
        var status = (int)answer.StatusCode;
        var body = await answer.Content.ReadAsStringAsync(cancellation).ConfigureAwait(false);
        // A 304 without a Location header leaves Redirect null, so Web.Ask returns it as the final
        // answer.
        return new WebAnswer(status, body, Redirect: status is >= 300 and < 400 ? answer.Headers.Location : null);
    }

    public void Open(Uri page) => Process.Start(new ProcessStartInfo(page.AbsoluteUri) { UseShellExecute = true })?.Dispose();

    public void Dispose()
    {
        foreach (var client in new[] { _local, _remote }.Where(client => client.IsValueCreated))
            client.Value.Dispose();
    }

    private static HttpClient NewClient(bool usesProxy) => new(new SocketsHttpHandler { AllowAutoRedirect = false, UseCookies = false, UseProxy = usesProxy })
    {
        // The caller's token sets the limit; HttpClient's default of 100 seconds would cut off
        // longer waits.
        Timeout = Timeout.InfiniteTimeSpan,
        MaxResponseContentBufferSize = LargestAnswer,
    };
}
