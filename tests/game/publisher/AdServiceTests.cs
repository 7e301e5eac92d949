/*
 * Runs the advert service against a local network and checks when an advert may be shown, who is
 * called back and which events are sent. Each test starts a run with fragments of the remote
 * configuration, lets time pass and then reads the sent events by name, count or last record.
 * LocalAdNetwork.Answer is static and decides how later loads and shows end, so it is set just
 * before the step it is meant for. WatchNextInterstitial waits for an advert, shows it and closes
 * it, which means that each call also begins the next gap.
 */
using System.Text.Json;
using Dev.Texts;
using Engine;
using Game;
using Tests.Core;

namespace Tests.Publisher;

public sealed class AdServiceTests
{
    private const string Timer = VantrelConfig.INT_TIMER;
    private const string Revive = VantrelConfig.REW_REVIVE;

    [Fact]
    public void The_first_interstitial_of_an_installation_waits_longer_but_no_second_time_after_a_kill_and_paused_time_does_not_count()
    {
        const string Sections = """ "ad_config": { "after_first_start": 60 } """;
        DataFolder killed;

        using (var first = PublisherRun.Started(Sections))
        {
            Assert.Equal(60, WatchNextInterstitial(first));
            // Copied while the run is still alive, so the files are those of a killed game. They
            // must already say that the first start has happened.
            killed = first.CopyFiles();
        }

        using var run = PublisherRun.Started(Sections, killed);
        // Holds the game for 40 seconds, longer than the wait of 30. If paused time counted, the
        // advert would be allowed at once and the result would be 0 instead of 30.
        run.World.Time.Hold(run.Find<LocalHost>());
        run.Run(seconds: 40);
        run.World.Time.Release(run.Find<LocalHost>());
        Assert.Equal(30, WatchNextInterstitial(run));
    }

    [Fact]
    public void A_rewarded_advert_ends_the_start_phase_and_then_the_listed_gaps_count()
    {
        using var run = PublisherRun.Started(""" "ad_config": { "between_interstitial_array": [60, 90] } """);
        run.Until(() => Vantrel.RewardedAvailable(Revive));
        var isOver = false;
        Vantrel.ShowRewarded(Revive, _ => isOver = true);
        run.Until(() => isOver);

        // The calls depend on their order, as each shows an advert and starts the next gap. 60 and
        // 90 come from the list. The 45 before them and the 35 once the list is used up are not in
        // the section, so they come from the defaults.
        Assert.Equal([45, 60, 90, 35], Enumerable.Range(0, 4).Select(_ => WatchNextInterstitial(run)));
    }

    /// <summary>
    /// The first row switches all interstitials off, and the caller hears nothing. In the others he
    /// is called back although no advert is shown: for a placement that is listed with the status
    /// ON, for a format that is disabled, which also sends int_nofill, and for a wait of 30 of
    /// which one second has passed.
    /// </summary>
    [Theory]
    [InlineData(""" "ad_config": { "after_start": 0, "disabel_interstitial": true } """, 0, 0)]
    [InlineData(""" "ad_config": { "after_start": 0 }, "ads_placements": [{ "placement": "int_timer", "status": "ON" }] """, 1, 0)]
    [InlineData(""" "ad_config": { "after_start": 0 }, "internals": { "interstitial_enabled": false } """, 1, 1)]
    [InlineData(""" "ad_config": { "after_start": 30 } """, 1, 0)]
    public void A_refused_interstitial_calls_back_at_once_unless_all_are_switched_off(string sections, int callbacks, int nofills)
    {
        using var run = PublisherRun.Started(sections);
        // Gives an advert time to load, so that in the rows with a wait of 0 the refusal comes
        // from the setting and not from a missing advert.
        run.Run(seconds: 1);
        var calls = 0;

        Assert.False(Vantrel.InterstitialAvailable(Timer));
        Assert.False(Vantrel.ShowInterstitial(Timer, () => calls++));
        Assert.Equal((callbacks, nofills), (calls, run.Count("int_nofill")));
    }

    [Fact]
    public void Failed_loads_are_retried_ever_later_until_one_succeeds()
    {
        using var run = PublisherRun.Started();
        LocalAdNetwork.Answer = AdvertAnswer.Unavailable;
        var times = new List<double>();
        // Notes the real time of each rewarded load and ignores other events. The handler receives
        // them all, hence the empty list for other names.
        run.Find<LocalHost>().EventSent += (name, _, _) => times.AddRange(name == "rew_fetch" ? [run.World.Time.RealNow] : []);

        run.UntilLater(() => times.Count == 9);
        // Nine loads give eight gaps. Each is 5 seconds longer than the one before, up to 35: the
        // seventh is 7 x 5 = 35, and the eighth stays there.
        Assert.Equal([5, 10, 15, 20, 25, 30, 35, 35], times.Zip(times.Skip(1), (before, after) => (int)Math.Round(after - before)));
        // The two formats write the same facts differently: the latency is a text for the rewarded
        // advert and a number for the interstitial, and the spaces differ. The strings are
        // compared exactly, so both forms are fixed.
        Assert.Equal("""{"error_info": "No fill", "waterfall_info_name": "Default", "waterfall_info_latency": "200" }""", run.Last("rew_not_loaded").context);
        Assert.Equal("""{"error_info":"No fill","waterfall_info_name":"Default","waterfall_info_latency":200}""", run.Last("int_not_loaded").context);
        Assert.Equal(
            """[{"network_name":"Yard hints","ad_load_state":"FailedToLoad", "latency":"200", "error_code":"NoFill", "error_message":"There is no advert."}]""",
            run.Last("waterfall_info_rew_not_loaded").context);

        // Nothing is loaded by this line itself. The next retry picks the answer up, which can
        // take as long as the gap of 35 seconds.
        LocalAdNetwork.Answer = AdvertAnswer.Granted;
        run.UntilLater(() => Vantrel.RewardedAvailable(Revive));
    }

    [Theory]
    [InlineData(AdvertAnswer.Granted, true)]
    [InlineData(AdvertAnswer.Broken, false)]
    public void A_rewarded_advert_answers_once_and_the_next_one_loads_even_if_the_caller_throws(AdvertAnswer answer, bool isEarned)
    {
        using var run = PublisherRun.Started();
        run.Until(() => Vantrel.RewardedAvailable(Revive));
        LocalAdNetwork.Answer = answer;
        var answers = new List<(string, bool)>();

        // The answer is noted before the exception, so the test can tell an answer that came once
        // from one that was repeated after the failure.
        Vantrel.ShowRewarded(Revive, earned =>
        {
            answers.Add(("first", earned));
            throw new InvalidOperationException();
        });
        // The first advert is still open, so this call is turned down with false at once. That is
        // why "on top" stands before "first" in the answers.
        Vantrel.ShowRewarded(Revive, earned => answers.Add(("on top", earned)));
        run.Run(seconds: 4);

        Assert.Equal([("on top", false), ("first", isEarned)], answers);
        // The exception must not stop the clean-up: the next advert has been loaded and the game
        // runs at full speed again.
        Assert.Equal((true, 1), (Vantrel.RewardedAvailable(Revive), run.World.Time.Scale));
    }

    [Fact]
    public void Every_step_of_an_interstitial_is_reported_with_its_placement_and_batch_mode()
    {
        using var run = PublisherRun.Started(""" "ad_config": { "after_start": 0 } """);
        run.Until(() => Vantrel.InterstitialAvailable(Timer));
        // The quotation marks in the placement would break a context that was put together without
        // escaping. Parsing the context of int_closed below would then fail.
        Vantrel.ShowInterstitial("a \"b\"");
        run.Run(seconds: 0.5f);
        run.Click<AdvertCard>("Ground");
        run.Click<AdvertCard>("Continue");

        // Each entry is name, placement and batch mode; two spaces mean an empty placement. In
        // these records just the fetch is in batch mode. Take(7) leaves out whatever is loaded
        // after the advert has closed.
        Assert.Equal(
            ["int_fetch  True", "int_loaded  False", "int_start a \"b\" False", "int_shown a \"b\" False", "int_paid a \"b\" False", "int_clicked  False", "int_closed  False"],
            run.Sent.Where(sent => sent.Name.StartsWith("int_")).Take(7).Select(sent => $"{sent.Name} {sent.Record.placement} {sent.Record.batch_mode}"));
        Assert.Equal("a \"b\"", JsonElement.Parse(run.Last("int_closed").context).GetProperty("placement").GetString());
        Assert.Equal((0.005, "Yard hints"), (run.Last("int_paid").revenue, run.Last("int_paid").ad_network));
    }

    [Fact]
    public void A_banner_that_was_asked_for_early_appears_earns_and_goes_with_the_adverts()
    {
        using var run = PublisherRun.Started();
        var revenues = new List<AdRevenue>();
        run.Find<LocalAttribution>().RevenueSent += revenues.Add;
        // Asked for right after the start, before time has passed for the banner to be set up. The
        // request must be remembered until then.
        Vantrel.ShowBanner();
        run.Run(seconds: 1);

        Assert.True(run.Find<AdvertBanner>().IsRunning);
        // The same advert is reported as 0.00025 here and with a revenue_cpm of 25 in the event
        // below, a factor of 100,000.
        Assert.Equal(new AdRevenue(0.00025, "USD", "Yard hints", "", null), Assert.Single(revenues));
        Assert.Equal(
            """{ "placement": "banner", "network": "Yard hints", "ad_unit_identifier": "yard_banner" , "network_placement":"hints_yard_banner", "creative_identifier":"hint_0", "ad_info_placement": "", "revenue_cpm": "25"}""",
            run.Last("banner_paid").context);

        Vantrel.NoAds();
        // Asking again after the adverts were bought off must do nothing. The list of events
        // therefore ends with banner_hide, even 40 seconds later.
        Vantrel.ShowBanner();
        run.Run(seconds: 40);
        Assert.False(run.Find<AdvertBanner>().IsRunning);
        Assert.Equal(["banner_start", "banner_init", "banner_shown", "banner_paid", "banner_hide"], run.Names.Where(name => name.StartsWith("banner_")));
    }

    [Fact]
    public void The_hints_of_the_banner_fit_into_a_narrow_window_in_all_languages()
    {
        using var run = PublisherRun.Started();
        run.World.Screen.Resize(600, 900);
        Vantrel.ShowBanner();
        var findings = new List<string>();

        // Eight turns of 30 seconds cover four minutes of changing hints. A hint may come round
        // again, so the findings are made distinct for the message.
        for (var turn = 0; turn < 8; turn++)
        {
            run.Run(seconds: 30);
            findings.AddRange(TextAudit.OverflowsOnScreen(run.World));
        }

        Assert.True(findings.Count == 0, string.Join('\n', findings.Distinct()));
    }

    [Fact]
    public void Adverts_that_were_bought_off_are_set_up_once_when_they_come_back()
    {
        var files = new DataFolder();

        // The purchase is kept in the files. The next run therefore loads rewarded adverts, which
        // cannot be bought off, but neither interstitials nor the banner.
        using (PublisherRun.Started(files: files))
            Vantrel.NoAds();

        using var run = PublisherRun.Started(files: files);
        run.Run(seconds: 1);
        Assert.Equal((0, 0, 1), (run.Count("int_fetch"), run.Count("banner_init"), run.Count("rew_fetch")));

        Vantrel.DisableNoAds();
        // The second call finds the adverts already set up. Without that check both counts would
        // be 2.
        Vantrel.DisableNoAds();
        run.Run(seconds: 1);
        Assert.Equal((1, 1), (run.Count("int_fetch"), run.Count("banner_init")));
    }

    [Fact]
    public void Bids_come_before_the_first_load_and_a_blocked_advert_is_replaced()
    {
        using var run = PublisherRun.Started("""
            "internals": { "appharbr_enabled": true },
            "ad_internals": { "rewarded_id": "unit", "appharbr_rewarded_watch": true, "amazon_app_id": "app", "amazon_rewarded_id": "slot" }
            """);
        run.Until(() => Vantrel.RewardedAvailable(Revive));
        // The parameter joins the slot from the section above with the size of the advert.
        Assert.Equal("slot 320x480", Assert.Single(run.Find<LocalAdNetwork>().Parameters).Value);
        // "or" belongs to the pattern after "is", so this keeps the amazon events and the two
        // named ones. The bid must have arrived before the first fetch, or the advert would be
        // loaded without it.
        Assert.Equal(["amazon_init", "appharbr_init", "amazon_rew_loaded", "rew_fetch"], run.Names.Where(name => name.StartsWith("amazon") || name is "appharbr_init" or "rew_fetch"));

        // The verdict comes after loading, so an advert that was available stops being so. A
        // second is enough for the replacement, which makes two fetches in all.
        run.Find<LocalAdPartners>().Judge(AdFormat.Rewarded, isBlocked: true);
        Assert.False(Vantrel.RewardedAvailable(Revive));
        run.Run(seconds: 1);
        run.Find<LocalAdPartners>().Judge(AdFormat.Rewarded, isBlocked: false);

        Assert.True(Vantrel.RewardedAvailable(Revive));
        Assert.Equal((2, 1, 1), (run.Count("rew_fetch"), run.Count("appharbr_rew_blocked"), run.Count("appharbr_rew_analyzed")));
    }

    /// <summary>Returns the whole seconds of game time until it was allowed.</summary>
    private static int WatchNextInterstitial(GameRun run)
    {
        // Counts game time from the call, not from the last advert. The result is taken before the
        // advert is shown, so the time on screen is not part of it.
        var start = run.World.Time.Now;
        run.UntilLater(() => Vantrel.InterstitialAvailable(Timer));
        var waited = (int)Math.Round(run.World.Time.Now - start);

        Assert.True(Vantrel.ShowInterstitial(Timer));
        run.Run(seconds: 0.5f);
        // The advert has to be closed, or it would stay open and the next call could not measure
        // its gap.
        run.Click<AdvertCard>("Close");
        return waited;
    }
}
