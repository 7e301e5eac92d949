/*
 * Serves raw HTTP to the tests of the remote configuration. Accept takes connections in the
 * background and hands each to Serve, which reads the request up to the empty line, records it and
 * lets the matching entry of Answers write the response. Put entries into Answers before the game
 * asks for their paths; Dispose ends waiting answers through the shared token.
 */
using System.Collections.Concurrent;
using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Tests.Publisher;

/// <summary>A real HTTP server on the loopback address, which answers as well or as badly as a test wants.</summary>
internal sealed class LoopbackServer : IDisposable
{
    private readonly TcpListener _listener = new(IPAddress.Loopback, 0);
    private readonly CancellationTokenSource _end = new();

    public LoopbackServer()
    {
        // Port 0 lets the system pick a free port, which is known only after Start; the address
        // must be read afterwards.
        _listener.Start();
        Address = $"http://{_listener.LocalEndpoint}";
        _ = Task.Run(Accept);
    }

    /// <summary>
    /// Writes the complete response, status line included. The connection closes when its task
    /// ends, so HangUp closes without a byte.
    /// </summary>
    public delegate Task Answer(Stream connection, CancellationToken end);

    public string Address { get; }

    /// <summary>By the beginning of the path.</summary>
    public Dictionary<string, Answer> Answers { get; } = [];

    /// <summary>The first line and the headers of each request.</summary>
    public ConcurrentQueue<string> Requests { get; } = [];

    public static Answer Hang => static (_, end) => Task.Delay(Timeout.Infinite, end);

    public static Answer HangUp => static (_, _) => Task.CompletedTask;

    /// <summary>
    /// At one byte every 50 ms the 100 MB would take some 60 days, so the client has to give up.
    /// </summary>
    public static Answer Drip => Endless(chunk: 1, pauseMilliseconds: 50);

    /// <summary>100 MB, without saying so beforehand.</summary>
    public static Answer Flood => Endless(chunk: 1 << 20, pauseMilliseconds: 0);

    /// <summary>
    /// The length counts bytes, not characters. Extra headers must bring their own \r\n, as the
    /// empty line follows directly.
    /// </summary>
    public static Answer Text(string body, int status = 200, string headers = "") => (connection, end) => connection.WriteAsync(
        Encoding.UTF8.GetBytes($"HTTP/1.1 {status} X\r\nConnection: close\r\nContent-Length: {Encoding.UTF8.GetByteCount(body)}\r\n{headers}\r\n{body}"),
        end).AsTask();

    /// <summary>After longer than a player waits.</summary>
    public static Answer Late(Answer answer) => async (connection, end) =>
    {
        await Task.Delay(1800, end);
        await answer(connection, end);
    };

    public static Answer Redirect(string to) => Text("", 302, $"Location: {to}\r\n");

    /// <summary>
    /// Can be called twice, since the token source is cancelled but not disposed.
    /// </summary>
    public void Dispose()
    {
        _end.Cancel();
        _listener.Dispose();
    }

    private static Answer Endless(int chunk, int pauseMilliseconds) => async (connection, end) =>
    {
        await connection.WriteAsync("HTTP/1.1 200 OK\r\nConnection: close\r\n\r\n"u8.ToArray(), end);
        var blanks = Encoding.ASCII.GetBytes(new string(' ', chunk));

        for (var sent = 0; sent < 100 << 20; sent += chunk)
        {
            await connection.WriteAsync(blanks, end);
            await Task.Delay(pauseMilliseconds, end);
        }
    };

    private async Task Accept()
    {
        // Serve is not awaited, so a hanging answer does not hold up the next request.
        while (true)
            _ = Serve(await _listener.AcceptTcpClientAsync(_end.Token));
    }

    private async Task Serve(TcpClient client)
    {
        using var connection = client.GetStream();
        using var reader = new StreamReader(connection);
        var request = "";

        while (await reader.ReadLineAsync(_end.Token) is { Length: > 0 } line)
            request += $"{line}\n";

        Requests.Enqueue(request);
        // Exactly one key must fit: with both "/config" and "/configs" entered, a request for the
        // latter would fail.
        await Answers.Single(answer => request.StartsWith($"GET {answer.Key}")).Value(connection, _end.Token);
    }
}
