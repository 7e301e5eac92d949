/*
 * Checks web requests against a fake network that picks its reply by the path, and the real
 * network class against a local listener. Requests are started on the test world and finish while
 * frames pass, so the tests call Settle, which sleeps and steps until the request is done, before
 * they look at the result.
 */
using System.Net;
using System.Text;
using Engine;

namespace Tests.Network;

public sealed class WebTests : IDisposable
{
    private readonly FakeNetwork _network = new();
    private readonly TestWorld _world;

    public WebTests() => _world = new TestWorld(new WorldOptions { Network = _network });

    [Fact]
    public void The_answer_comes_once_on_the_main_thread_and_routines_can_wait_for_it()
    {
        var main = Environment.CurrentManagedThreadId;
        var answers = new List<(int Thread, string Body)>();
        var request = _world.World.Web.Get("https://example.org/info", request => answers.Add((Environment.CurrentManagedThreadId, request.Body)));

        Assert.False(request.IsDone);
        Settle(request);
        // More frames after the answer would reveal a callback that runs twice.
        _world.Run(0.1f);

        Assert.Equal([(main, "hello")], answers);
        Assert.True(request.IsSuccess);
    }

    [Theory]
    [InlineData("https://example.org/missing", 404, "404")]
    [InlineData("https://example.org/broken", 0, "cable")]
    [InlineData("https://example.org/slow", 0, "within")]
    [InlineData("file:///etc/passwd", 0, "https")]
    [InlineData("/relative", 0, "https")]
    [InlineData("javascript:alert(1)", 0, "https")]
    public void A_failure_is_an_answer_too(string address, int status, string reason)
    {
        // The time-out of 0.05 seconds ends the wait on the slow path, which would take ten. The
        // file and script addresses would get a 200 from the fake if they reached it, so their
        // failure shows that they are turned down beforehand.
        var request = _world.World.Web.Get(address, timeOut: 0.05f);
        Settle(request);

        Assert.False(request.IsSuccess);
        Assert.Equal(status, request.Status);
        Assert.Contains(reason, request.Error);
    }

    [Fact]
    public void Only_web_pages_open()
    {
        Assert.True(_world.World.Web.Open("https://example.org/club"));
        Assert.False(_world.World.Web.Open("file:///bin/sh"));
        Assert.Equal(["https://example.org/club"], _network.Opened);
    }

    [Fact]
    public void Queries_may_hold_any_characters() =>
        Assert.Equal("https://example.org/?id=1%26x%3D2&name=%C3%BC%20%2B", Web.Address("https://example.org/", ("id", "1&x=2"), ("name", "ü +")));

    [Fact]
    public async Task The_real_network_sends_headers_and_reads_texts()
    {
        using var server = new HttpListener();
        var port = Random.Shared.Next(20000, 60000);
        server.Prefixes.Add($"http://127.0.0.1:{port}/");
        server.Start();
        // Serve runs up to its first await here, so the listener is waiting before the request
        // goes out.
        var serving = Serve(server);

        using var internet = new Internet();
        var answer = await internet.Get(
            new Uri($"http://127.0.0.1:{port}/a?b=c"), new Dictionary<string, string> { ["Authorization"] = "Bearer x" }, TestContext.Current.CancellationToken);
        // Awaiting the server brings its exceptions into the test.
        await serving;

        Assert.Equal(new WebAnswer(201, "/a?b=c Bearer x ü"), answer);

        static async Task Serve(HttpListener server)
        {
            var context = await server.GetContextAsync();
            // A status other than 200 shows that the real code is passed on.
            context.Response.StatusCode = 201;
            context.Response.ContentType = "text/plain; charset=utf-8";
            context.Response.Close(Encoding.UTF8.GetBytes($"{context.Request.RawUrl} {context.Request.Headers["Authorization"]} ü"), willBlock: true);
        }
    }

    public void Dispose() => _world.Dispose();

    private void Settle(Download request)
    {
        // The limit of 2000 frames keeps a request that does not finish from hanging the test; the
        // sleep gives background work real time to get on.
        for (var frame = 0; frame < 2000 && !request.IsDone; frame++)
        {
            Thread.Sleep(1);
            _world.Step();
        }
    }

    private sealed class FakeNetwork : INetwork
    {
        public List<string> Opened { get; } = [];

        public async Task<WebAnswer> Get(Uri address, IReadOnlyDictionary<string, string> headers, CancellationToken cancellation)
        {
            switch (address.AbsolutePath)
            {
                case "/missing":
                    return new WebAnswer(404, "");
                case "/broken":
                    throw new HttpRequestException("The cable is cut.");
                case "/slow":
                    // Cancelling makes the delay throw, so a timed-out request does not reach the
                    // answer below.
                    await Task.Delay(10000, cancellation);
                    break;
            }

            return new WebAnswer(200, "hello");
        }

        public void Open(Uri page) => Opened.Add(page.AbsoluteUri);
    }
}
