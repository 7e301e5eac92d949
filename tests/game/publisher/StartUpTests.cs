/*
 * Checks how the publisher layer starts: the wait for consent, the restoring of the identity, the
 * renewal of sessions and the attribution. PublisherRun.New leaves the consent step to the test,
 * while tests that begin with PublisherRun.Started can read app_start straight away. Results are
 * read from the events the run has recorded, by name, count or last content, and from the static
 * state of Vantrel. Tests of a later start pass the same DataFolder again after the earlier run is
 * disposed.
 */
using Engine;
using Game;

namespace Tests.Publisher;

public sealed class StartUpTests
{
    [Fact]
    public void Nothing_starts_before_the_consent_step_is_done_and_only_patient_events_survive_the_wait()
    {
        using var run = PublisherRun.New(new OfflineNetwork(), service: null);
        run.Step();
        // The answer is compared with its case: this one is ignored, and the one with a capital
        // letter further down lets the start go on. The callback name has to be spelled as it is
        // here, since the host finds the method by it.
        run.World.Host.Send(VantrelManager.ObjectName, "GooleCMPCallback", "done");
        // SendEvent drops what comes before the start, whereas SendEventAfterInit keeps it and
        // sends it once the start is done.
        Vantrel.SendEvent("hasty", "");
        VantrelManager.SendEventAfterInit("patient", "");
        run.Run(seconds: 2);
        Assert.Equal((false, "Boot", 0), (Vantrel.initialized, run.Scene, run.Sent.Count));

        run.World.Host.Send(VantrelManager.ObjectName, "GooleCMPCallback", "Done");
        run.Run(seconds: 1);

        Assert.Equal(["app_start", "app_store", "fcm_token"], run.Names.Take(3));
        // The load time begins with 2 because the two seconds spent waiting for consent are part
        // of it.
        Assert.Matches(@"^05-02-2025; Load time: 2\d\d\dms$", run.Last("app_start").context);
        Assert.Equal((0, 1, "default"), (run.Count("hasty"), run.Count("patient"), run.Last("ads_timing_config").context));
        Assert.NotEqual("Boot", run.Scene);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_settings_file_restores_the_identity_only_when_the_preferences_have_lost_it(bool arePreferencesWiped)
    {
        var files = new DataFolder();
        string id;

        using (PublisherRun.Started(files: files))
        {
            id = Vantrel.info.deviceId;
            Vantrel.LevelStart(7, "");
            Vantrel.NoAds();
        }

        // Marks the source in the settings file alone, so the source reported later tells which of
        // the two stores the identity came from.
        files.Write("VantrelSettings.json", files.ReadText("VantrelSettings.json")!.Replace("\"source\":\"\"", "\"source\":\"file\""));

        if (arePreferencesWiped)
        {
            // The copy is deleted as well, so no stored preferences remain and the settings file
            // is the one place left to restore from.
            files.Delete("Preferences.json");
            files.Delete("PreferencesCopy.json");
        }

        using var run = PublisherRun.Started(files: files);
        var start = run.Last("app_start");
        Assert.Equal((id, 7, true, arePreferencesWiped ? "file" : ""), (start.device_id, start.level, Vantrel.noAds, start.source));
    }

    [Fact]
    public void Old_install_keys_move_and_a_damaged_settings_file_stops_nothing()
    {
        var files = new DataFolder();
        // The JSON is cut off after a key, so reading it fails. That must leave one logged error
        // and let the start finish.
        files.Write("VantrelSettings.json", "{\"deviceId\":");
        files.Write("Preferences.json", """{"first_game_install_version": "0.9", "first_game_install_time": "77", "vantrel_game_start_count": "4"}""");
        using var run = PublisherRun.Started(files: files);

        // Logged twice to show that one start reports its load time once. The session number is 5
        // because the old key held 4 starts.
        Vantrel.LogGameLoadTime();
        Vantrel.LogGameLoadTime();

        var store = run.World.Preferences;
        Assert.Equal(("0.9", false, 77), (store.GetText("vantrel_init_app_version"), store.Has("first_game_install_time"), run.Last("app_start").init_ts));
        Assert.Equal((1, """{"load_time": "0","session_nr": "5"}"""), (run.Count("game_start"), run.Last("game_start").context));
        Assert.StartsWith("Error loading settings from JSON: ", Assert.Single(run.Errors));
    }

    [Theory]
    [InlineData(119, false)]
    [InlineData(120, true)]
    public void Two_minutes_away_begin_a_new_session(int seconds, bool isRenewed)
    {
        using var run = PublisherRun.Started();
        var session = Vantrel.info.sessionId;

        run.World.NotifyFocus(false);
        // Moves the wall clock without stepping the game, as the time away is measured on that
        // clock. 120 seconds are the first value that renews the session, and a renewed session
        // sends app_start again.
        run.Wall.Pass(TimeSpan.FromSeconds(seconds));
        run.World.NotifyFocus(true);

        Assert.Equal((isRenewed, isRenewed ? 2 : 1), (Vantrel.info.sessionId != session, run.Count("app_start")));
    }

    [Fact]
    public void An_attribution_is_stored_and_reported_once_and_its_campaign_sets_the_times()
    {
        // Members of a JSON object without the braces around them. The campaign is in small
        // letters here and has a capital in the attribution, yet the two must match.
        const string Sections = """
            "game_settings": { "adjust_id": "app" },
            "ad_config": { "additional_time_settings": { "campaigns": [{ "TimeData": { "spring": [{ "after_start": 7 }] } }] } }
            """;
        var files = new DataFolder();
        var referred = new Attribution("Posters")
        {
            Campaign = "Spring",
            AdGroup = "North",
            InstallReferrer = """{"fb_install_referrer_publisher_platform": "unknown", "fb_install_referrer_campaign_group_name": "Group"}""",
        };

        using (var run = PublisherRun.Started(Sections, files))
        {
            run.Find<LocalAttribution>().Attribution = referred;
            run.Run(seconds: 6);

            var timing = run.Last("ads_timing_config");
            // The install referrer goes before the plain attribution: the source is fb_ with its
            // platform added, and the campaign is its group name. The ad group becomes
            // source_app_id.
            Assert.Equal(("spring", "fb_unknown", "Group", "North", "local-device"), (timing.context, timing.source, timing.campaign, timing.source_app_id, timing.external_device_id));
            Assert.StartsWith("""{"adid":"local-device","network":"Posters","adgroup":"North","campaign":"Spring",""", run.Last("conversion_data").context);
        }

        // Three later starts bring another network, a referrer that cannot be parsed, and no
        // attribution. Each must keep the stored campaign and send no second conversion_data.
        foreach (var later in new[] { new Attribution("fb_unknown"), referred with { InstallReferrer = "{" }, null })
        {
            using var run = PublisherRun.Started(Sections, files);
            run.Find<LocalAttribution>().Attribution = later;
            run.Run(seconds: 6);
            Assert.Equal((1, 0, "Group"), (run.Count("attribution_start"), run.Count("conversion_data"), VantrelManager.Identity.campaign));
        }
    }
}
