/*
 * Tests how the game gets its configuration, over a real loopback connection where the transport
 * matters and with canned answers elsewhere. The game first asks /configs, which names an address,
 * and then loads the configuration from there; a good one is kept as a file for later starts.
 * Start builds a new game on the same server and folder, so calling it twice in a test is a
 * restart. Which configuration won can be told from MaxFreeSkipSeconds: 60 in Good, 120 in the
 * built-in copy.
 */
using System.Diagnostics;
using Engine;
using Game;
using Tests.Core;
using static Tests.Publisher.LoopbackServer;

namespace Tests.Publisher;

public sealed class RemoteConfigTests : IDisposable
{
    /// <summary>
    /// The lower-case name must still find MaxFreeSkipSeconds. TimeSkip reads as 1 day, 2 hours, 3
    /// minutes and 4 seconds.
    /// </summary>
    private const string Good = """{ "version": "2.0", "game_config": { "maxfreeskipseconds": 60, "TimeSkip": "1.02:03:04" } }""";

    /// <summary>
    /// Each case replaces the answer of one path: /configs spoils the first step, /file the second.
    /// Good[..40] breaks off inside the name "maxfreeskipseconds". One bad value is enough to
    /// refuse the whole configuration.
    /// </summary>
    private static readonly Dictionary<string, (string Path, Answer Answer)> Mischief = new()
    {
        ["hangs"] = ("/configs", Hang),
        ["hangs up"] = ("/configs", HangUp),
        ["answers 500"] = ("/configs", Text("{}", 500)),
        ["answers garbage"] = ("/configs", Text("<html>\0")),
        ["names no address"] = ("/configs", Text("{}")),
        ["names a file"] = ("/configs", Text("""{"url": "file:///etc/passwd"}""")),
        ["redirects in a circle"] = ("/configs", Redirect("/configs")),
        ["drips"] = ("/file", Drip),
        ["floods"] = ("/file", Flood),
        ["sends half"] = ("/file", Text(Good[..40])),
        ["sends null"] = ("/file", Text("null")),
        ["sends no section"] = ("/file", Text("""{"error": "busy"}""")),
        ["sends a key twice"] = ("/file", Text("""{"game_config": {}, "game_config": {}}""")),
        ["sends half a character"] = ("/file", Text("""{"game_config": {}, "notes": {"\ud800": 1}}""")),
        ["sends half a character beside a secret"] = ("/file", Text("""{"game_settings": {"ga_secret": "hush"}, "note": "\ud800"}""")),
        ["sends wrong types"] = ("/file", Text("""{"game_config": {"MaxFreeSkipSeconds": "soon"}}""")),
        ["sends a negative time"] = ("/file", Text("""{"game_config": {"TimeSkip": "-00:15:00"}}""")),
        ["sends a negative gap"] = ("/file", Text("""{"game_config": {}, "ad_config": {"between_interstitial_array": [5, -1]}}""")),
        ["sends a zero divisor"] = ("/file", Text("""{"game_config": {"ToolMultiplyEffectDuration": 0}}""")),
        ["sends no number"] = ("/file", Text("""{"game_config": {"ShowBannerDelay": "NaN"}}""")),
    };

    /// <summary>
    /// xUnit creates the class anew for each test case, so server and folder are shared only by the
    /// runs within one case.
    /// </summary>
    private readonly LoopbackServer _server = new();
    private readonly Internet _internet = new();
    private readonly DataFolder _files = new();

    public RemoteConfigTests()
    {
        // The answer contains the server's own address, which exists only once the server listens.
        _server.Answers["/configs"] = Text($$"""{"url": "{{_server.Address}}/file", "debug": true, "country": "Peru"}""");
        _server.Answers["/file"] = Text(Good);
    }

    /// <summary>
    /// "refuses" has no entry in Mischief; for it the test shuts the server down.
    /// </summary>
    public static TheoryData<string> Mischiefs => [.. Mischief.Keys, "refuses"];

    [Fact]
    public void A_fresh_configuration_comes_in_two_steps_and_is_kept_for_the_next_start()
    {
        using var run = Start();

        Assert.Equal(new RemoteGameConfig { MaxFreeSkipSeconds = 60, TimeSkip = new TimeSpan(1, 2, 3, 4) }, Vantrel.remoteConfig);
        Assert.Equal((true, "Peru", "2.0", "2.0"), (Vantrel.debug, Vantrel.info.country, run.Last("app_start").app_ver, run.Last("app_start").init_app_ver));
        Assert.Equal(Good, _files.ReadText(VantrelRemoteConfig.LocalName));

        // The first request still has an empty init_app_ver, although app_start already carries
        // the 2.0 that came with the configuration.
        Assert.Matches(
            $@"^GET /configs/version/{VantrelConfig.gameId}/1\.0\.0\?request_id=\d{{9}}&device_idfa=[0-]{{36}}&device_id={Vantrel.info.deviceId}"
            + @"&bundle_id=game\.lastyard&init_app_ver=&init_ts=1767268800&install_store=local ",
            _server.Requests.First());
    }

    [Fact]
    public void The_token_goes_to_the_service_only_and_secrets_into_no_log_or_file()
    {
        // The old answer must be copied to /moved before /configs is replaced, or the redirect
        // would lead to itself.
        _server.Answers["/moved"] = _server.Answers["/configs"];
        _server.Answers["/configs"] = Redirect("/moved");
        _server.Answers["/file"] = Text("""{"game_settings": {"GA_Secret": "hush", "nimbrook_key": "hush", "live_version": "7"}}""");
        using var run = Start();

        // The requests are /configs, /moved and /file. Only the first has the token: it is dropped
        // on a redirect, even to the same host.
        Assert.Equal([true, false, false], _server.Requests.Select(request => request.Contains($"Authorization: Bearer {PublisherRun.Token}")));
        Assert.Equal(("hush", "7"), (Vantrel.NimbrookKey, Vantrel.info.liveVersion));
        // The secrets work in memory, but the kept copy is written without them, whatever the case
        // of their names.
        Assert.Equal("""{"game_settings":{"live_version":"7"}}""", _files.ReadText(VantrelRemoteConfig.LocalName));
        string[] written = [EventJournal.FileName, VantrelSavedSettings.FileName, "Preferences.json"];
        Assert.DoesNotContain(written.Select(_files.ReadText).Concat(run.Logged), text => text!.Contains(PublisherRun.Token) || text.Contains("hush"));
    }

    [Theory]
    [MemberData(nameof(Mischiefs))]
    public void Whatever_the_service_does_the_game_starts_soon_by_the_last_good_configuration(string mischief)
    {
        // Leaves Good in the folder, as the last good configuration that the second start must
        // fall back on.
        Start().Dispose();

        if (Mischief.TryGetValue(mischief, out var bad))
            _server.Answers[bad.Path] = bad.Answer;
        else
            _server.Dispose();

        var watch = Stopwatch.StartNew();
        using var run = Start();

        // Start plays at the speed of real time, so this limits how long a player would wait for a
        // bad service.
        Assert.InRange(watch.Elapsed.TotalSeconds, 0, 5);
        Assert.Equal(60, Vantrel.remoteConfig.MaxFreeSkipSeconds);
        Assert.Equal(Good, _files.ReadText(VantrelRemoteConfig.LocalName));
        Assert.StartsWith("Problem with getting", Assert.Single(run.Errors));
        run.Until(() => run.Scene != "Boot");
    }

    [Fact]
    public void A_configuration_that_takes_too_long_counts_from_the_next_start_on()
    {
        // The answer comes too late for this start but is still stored. The next start meets the
        // same delay, so its 60 can only come from the file.
        _server.Answers["/file"] = Late(Text(Good));

        using (var run = Start())
        {
            run.UntilAnswered(() => _files.Exists(VantrelRemoteConfig.LocalName));
            Assert.Equal(120, Vantrel.remoteConfig.MaxFreeSkipSeconds);
        }

        using var next = Start();
        Assert.Equal(60, Vantrel.remoteConfig.MaxFreeSkipSeconds);
    }

    [Theory]
    [InlineData(null, 0)]
    [InlineData("http://service.example", 1)]
    public void Without_a_service_or_with_one_by_plain_http_nothing_is_asked_and_the_built_in_copy_counts(string? service, int errors)
    {
        // The canned service would deliver Good, so 120 shows that it was not asked. A missing
        // service is no error, one by plain http is.
        using var run = PublisherRun.New(new CannedService(Good), service).Start();

        Assert.Equal((true, 120), (Vantrel.remoteConfig.IsLocalizationEnabled, Vantrel.remoteConfig.MaxFreeSkipSeconds));
        Assert.Equal(errors, run.Errors.Count());
    }

    [Fact]
    public void A_damaged_cache_gives_way_to_the_built_in_copy()
    {
        using var run = PublisherRun.New(new OfflineNetwork(), "https://service.example", _files);
        // Written before the first frame, so that start-up finds the damaged file.
        _files.Write(VantrelRemoteConfig.LocalName, Good[..40]);
        run.Start();

        Assert.True(Vantrel.remoteConfig.IsLocalizationEnabled);
        Assert.Contains(run.Errors, error => error.StartsWith("LoadLocalGameConfig Resources exception: "));
    }

    [Fact]
    public void The_first_tier_of_the_country_counts_and_then_every_keyword_of_the_campaign()
    {
        // Null and the tier without countries are passed over. "one" and "two" both name Germany,
        // and the first wins whole: after_rewarded stays 45 and does not become 1.
        using var run = PublisherRun.Started("""
            "ad_config": { "additional_time_settings": {
              "countries": [null, { "id": "none" }, { "id": "one", "countries": ["germany"], "after_start": 60 }, { "id": "two", "countries": ["germany"], "after_rewarded": 1 }],
              "campaigns": [{ "TimeData": {
                "spring": [{ "after_start": 7, "disabel_banner": true }], "winter": 5, "SALE": [{ "after_start": 8 }], "big": "broken", "": [{ "after_start": 9 }] } }] } }
            """);
        Assert.Equal(("one", 60, 45), Timing());

        // "spring", "SALE" and "big" occur in the name, whatever their case, and apply in the
        // order of the configuration: spring sets 7 and the banner, then SALE sets 8. The empty
        // keyword must not count, although every text contains it, or 9 would win.
        VantrelRemoteConfig.UpdateCampaignTimeSettings(VantrelRemoteConfig.adsConfig.additional_time_settings, "Big_Sale_Spring");

        Assert.Equal(("SALE", 8, 45), Timing());
        Assert.True(VantrelRemoteConfig.adsConfig.disabel_banner);
        Assert.Single(run.Errors);

        static (string, int, int) Timing() =>
            (VantrelRemoteConfig.statusOfAdsTimeConfig, VantrelRemoteConfig.adsConfig.after_start, VantrelRemoteConfig.adsConfig.after_rewarded);
    }

    /// <summary>
    /// Only status 200 with a number counts; 202 gives -1 in spite of a good body.
    /// </summary>
    [Theory]
    [InlineData(200, """{"ts_int": 1800000000}""", 1800000000)]
    [InlineData(202, """{"ts_int": 1800000000}""", -1)]
    [InlineData(200, """{"ts_int": "noon"}""", -1)]
    [InlineData(200, "{}", -1)]
    public async Task The_server_tells_the_time_or_counts_as_offline(int status, string body, int expected)
    {
        _server.Answers["/info"] = Text(body, status);
        using var run = Start();

        var time = Vantrel.GetServerTime();
        // The game has to be stepped until the answer is in; the await below then only takes the
        // result.
        run.UntilAnswered(() => time.IsCompleted);

        Assert.Equal(expected, await time);
        Assert.Contains(PublisherRun.Token, _server.Requests.Last(request => request.StartsWith("GET /info")));
    }

    public void Dispose()
    {
        _server.Dispose();
        _internet.Dispose();
    }

    private GameRun Start() => PublisherRun.New(_internet, _server.Address, _files).Start();
}
