using System.Diagnostics;
using Engine;
using Game;
using Tests.Core;

namespace Tests.Publisher;

/// <summary>Runs of the game with all of the publisher's layer, in a scene that costs next to nothing.</summary>
internal static class PublisherRun
{
    public const string Token = "0b9f6a1e-7c52-4d38-9e41-5a2c8d7f3b60";

    private const string QuietScene = "panels";

    /// <summary>Before its first frame.</summary>
    public static GameRun New(INetwork network, string? service, DataFolder? files = null) =>
        new(files, QuietScene, options: DevWorld.Options with
        {
            Network = network,
            Variable = name => name == VantrelConfig.ServiceVariable ? service : name == VantrelConfig.TokenVariable ? Token : null,
        });

    /// <summary>A run whose start-up has just finished, with a fresh configuration of these sections, or else the built-in one.</summary>
    public static GameRun Started(string? sections = null, DataFolder? files = null) => (sections is null
        ? New(new OfflineNetwork(), service: null, files)
        : New(new CannedService($$"""{{{sections}}}"""), "https://service.example", files)).Start();

    extension(GameRun run)
    {
        public IEnumerable<string> Names => run.Sent.Select(sent => sent.Name);

        public GameRun Start()
        {
            run.UntilAnswered(static () => Vantrel.initialized);
            return run;
        }

        /// <summary>Plays as fast as the time outside passes, and waits for other threads.</summary>
        public void UntilAnswered(Func<bool> condition)
        {
            var (watch, played) = (Stopwatch.StartNew(), TimeSpan.Zero);

            for (; !condition(); Thread.Sleep(1))
            {
                Assert.True(played.TotalSeconds < 120, $"Nothing has come of it. Errors: {string.Join("; ", run.Errors)}");
                var before = played;
                played = watch.Elapsed;
                run.World.Step((float)(played - before).TotalSeconds);
            }
        }

        public VantrelSendEventJson Last(string name) => run.Sent.Last(sent => sent.Name == name).Record;

        public int Count(string name) => run.Names.Count(sent => sent == name);

        /// <summary>Clicks the button of this name, or path of names, below a component.</summary>
        public void Click<TScreen>(string button) where TScreen : Component
        {
            var buttons = new List<Button>();
            run.World.Objects.Find<TScreen>()!.Object.GetAllInChildren(buttons);
            run.Click(buttons.Single(found => found.Object.Path.EndsWith($"/{button}")));
        }
    }
}

/// <summary>Answers like the publisher's service, without a connection. The player is in Germany.</summary>
internal sealed class CannedService(string config) : INetwork
{
    public bool IsDown { get; set; }

    public List<string> Opened { get; } = [];

    public Task<WebAnswer> Get(Uri address, IReadOnlyDictionary<string, string> headers, CancellationToken cancellation) =>
        Task.FromResult(address.AbsolutePath switch
        {
            _ when IsDown => new WebAnswer(503, ""),
            "/info" => new WebAnswer(200, """{"ts_int": 1800000000}"""),
            "/config" => new WebAnswer(200, config),
            _ => new WebAnswer(200, """{"url": "https://files.example/config", "country": "Germany", "country_code": "DE"}"""),
        });

    public void Open(Uri page) => Opened.Add(page.AbsoluteUri);
}
