using System.Text;

namespace Engine;

/// <summary>Asks servers and opens pages, at absolute http and https addresses only.</summary>
public sealed class Web(World world)
{
    private const int MostRedirects = 5;

    private static readonly IReadOnlyDictionary<string, string> NoHeaders = new Dictionary<string, string>();

    /// <summary>Adds a query to an address. Its values may hold any characters.</summary>
    public static string Address(string page, params ReadOnlySpan<(string Key, string Value)> query)
    {
        var address = new StringBuilder(page);
        var separator = page.Contains('?') ? '&' : '?';

        foreach (var (key, value) in query)
        {
            address.Append(separator).Append(Uri.EscapeDataString(key)).Append('=').Append(Uri.EscapeDataString(value));
            separator = '&';
        }

        return address.ToString();
    }

    /// <summary>
    /// Sends a GET request, by https to anywhere and by plain http to this computer only. Frames go on meanwhile. A redirect is
    /// followed by the same rule, and without the headers.
    /// </summary>
    /// <param name="done">Called once, whatever happens.</param>
    /// <param name="timeOut">Real seconds until the request fails; 0 waits for as long as it takes.</param>
    public Download Get(
        string address, Action<Download>? done = null, IReadOnlyDictionary<string, string>? headers = null, float timeOut = 0)
    {
        var request = new Download(address);
        _ = Task.Run(async () =>
        {
            var answer = await Ask(address, headers ?? NoHeaders, timeOut).ConfigureAwait(false);
            world.MainThread.Post(() =>
            {
                request.Finish(answer);
                done?.Invoke(request);
            });
        });

        return request;
    }

    /// <summary>Shows a page in the player's browser. Returns whether that worked; if not, the reason is logged.</summary>
    public bool Open(string page)
    {
        try
        {
            world.Options.Network.Open(Check(page));
            return true;
        }
        catch (Exception exception)
        {
            world.Log.Error(exception, $"Can't open {page}");
            return false;
        }
    }

    private async Task<WebAnswer> Ask(string address, IReadOnlyDictionary<string, string> headers, float timeOut)
    {
        using var limit = new CancellationTokenSource(timeOut > 0 ? TimeSpan.FromSeconds(timeOut) : Timeout.InfiniteTimeSpan);

        try
        {
            for (var redirects = 0; redirects <= MostRedirects; redirects++)
            {
                var target = Check(address);

                if (target.Scheme == Uri.UriSchemeHttp && !target.IsLoopback)
                    return new WebAnswer(0, "", $"{target.Host} is not this computer, so it has to be asked by https.");

                var answer = await world.Options.Network.Get(target, headers, limit.Token).WaitAsync(limit.Token).ConfigureAwait(false);

                if (answer.Redirect is null)
                    return answer;

                (address, headers) = (new Uri(target, answer.Redirect).AbsoluteUri, NoHeaders);
            }

            return new WebAnswer(0, "", $"There were more than {MostRedirects} redirects.");
        }
        catch (OperationCanceledException)
        {
            return new WebAnswer(0, "", $"There was no answer within {timeOut} seconds.");
        }
        catch (Exception exception)
        {
            return new WebAnswer(0, "", exception.Message);
        }
    }

    private static Uri Check(string address) =>
        Uri.TryCreate(address, UriKind.Absolute, out var uri) && (uri.Scheme == Uri.UriSchemeHttp || uri.Scheme == Uri.UriSchemeHttps)
            ? uri
            : throw new ArgumentException($"\"{address}\" is no address of a web page. It has to begin with https://.");
}
