/*
 * Exercises what the publisher's layer reports about a game: journal lines, switched-off events,
 * level tokens, batched exceptions, pings and offline time. A test starts a run through
 * PublisherRun, calls Vantrel or HobrineHandler as the game would, lets game time pass with Run,
 * and reads the outcome from run.Sent, the log or the files. Where something must outlive a run, a
 * second run starts on the same DataFolder after the first is disposed.
 */
using System.Text.Json;
using Engine;
using Game;

namespace Tests.Publisher;

public sealed class AnalyticsTests
{
    [Fact]
    public void An_event_is_one_line_of_the_journal_with_the_whole_record_in_order()
    {
        using var run = PublisherRun.Started();
        Vantrel.LevelStart(3, "");
        Vantrel.StageStart(3, 2, "");
        Vantrel.SoftIncome(5, 9, "the \"old\" well");

        // The journal ends with a line break, so the last piece of the split is empty and [^2] is
        // the newest event.
        var line = JsonElement.Parse(run.Files.ReadText(EventJournal.FileName)!.Split('\n')[^2]);
        Assert.Equal("soft_income", line.GetProperty("event").GetString());
        // Names are joined in the order they were written, so a member that is added, renamed or
        // moved fails here.
        Assert.Equal(
            "level stage context app_ver device device_id device_idfa device_os source campaign creative tracker external_device_id source_app_id "
            + "placement ad_network network_placement_id init_app_ver init_ts bundle_id play_time revenue install_store batch_mode",
            string.Join(' ', line.GetProperty("record").EnumerateObject().Select(member => member.Name)));
        Assert.Equal("""soft_income, level 3, stage 2: {"amount":5,"total":9,"place":"the \"old\" well"}""", run.Events.Last());
        Assert.DoesNotContain(run.Logged, text => text.Contains("soft_income"));
    }

    [Fact]
    public void The_journal_stays_under_its_limit_in_whole_lines_and_long_contexts_are_cut()
    {
        var files = new DataFolder();
        // An unfinished line without a line break, as an interrupted write leaves it. Starting on
        // it must still give a journal in which each line parses.
        files.Write(EventJournal.FileName, "{\"event\":\"cut off by a power fail");
        using var run = PublisherRun.Started(files: files);

        // 450 contexts of at least 10,000 'ü', at two bytes or more each in UTF-8, make over 9 MB.
        // The limit of 2,000,000 bytes is therefore reached several times, and old lines have to
        // go.
        for (var i = 0; i < 450; i++)
        {
            // Even rounds send 10,000 characters, which just fit; odd rounds send 10,001 and are
            // cut. The last two rounds, 448 and 449, thus end in nothing and in the marker.
            Vantrel.SendEvent("long", new string('ü', 10_000 + (i % 2)));
            Assert.InRange(files.ReadBytes(EventJournal.FileName)!.Length, 1, 2_000_000);

            // The first round shows that the broken line did no harm, the last that trimming
            // removed whole lines only.
            if (i is 0 or 449)
                Assert.All(files.ReadText(EventJournal.FileName)!.TrimEnd().Split('\n'), line => JsonElement.Parse(line).GetProperty("record"));
        }

        Assert.Equal(["", " [Max context length 10000 chars reached]"], run.Sent.TakeLast(2).Select(sent => sent.Record.context[10_000..]));

        // The version is part of the record, so a single event now exceeds the whole limit. The
        // file must stay below it and still not be empty.
        VantrelManager.Identity.appVersion = new string('9', 3_000_000);
        Vantrel.SendEvent("huge", "");
        Assert.InRange(files.ReadBytes(EventJournal.FileName)!.Length, 1, 2_000_000);
    }

    [Theory]
    [InlineData("events_disable_all", "")]
    [InlineData("events_disable_custom", "app_start level_start")]
    public void The_publisher_can_switch_events_off(string flag, string left)
    {
        using var run = PublisherRun.Started($$""" "internals": { "{{flag}}": true } """);
        HobrineHandler.DeadEvent();
        HobrineHandler.StartTaskEvent(1);

        // Intersect keeps the order of sending and drops repeats. Only character_death disappears
        // with the custom events.
        Assert.Equal(left, string.Join(' ', run.Names.Intersect(["app_start", "character_death", "level_start"])));
    }

    [Fact]
    public void A_completed_level_sends_the_first_token_agreed_for_it_and_logs_none()
    {
        // For level 5 the first usable entry wins, and blanks around the number do not matter.
        // Level 4 sends nothing, because its first entry has an empty token and "4:late" comes
        // second; "6" and "6:a:b" are not of the form level:token.
        using var run = PublisherRun.Started("""
            "game_config": { "OfferwallProgressionData": ["x:bad", null, "5:wall5", "5:late"] },
            "game_settings": { "firebase_level_end": 5, "adjust_level_end_tokens": ["4:", "4:late", " 5 :end5", "6", "6:a:b"] }
            """);
        // Both listeners write to one list, so the order between them is tested too. A token
        // without a level parameter ends in a bare blank, as "wall5 " does.
        var heard = new List<string>();
        run.Find<LocalAttribution>().EventSent += (token, parameters) => heard.Add($"{token} {parameters.GetValueOrDefault("level")}");
        run.Find<LocalHost>().Called += heard.Add;

        for (var level = 4; level <= 6; level++)
            HobrineHandler.CompleteTaskEvent(level);

        Assert.Equal(["end5 5", "level end 5", "wall5 "], heard);
        Assert.DoesNotContain(run.Logged, text => text.Contains("wall5"));
    }

    [Fact]
    public void Exceptions_go_in_batches_without_repeats_and_cut_to_size()
    {
        using var run = PublisherRun.Started();
        run.Run(seconds: 6);
        run.World.Log.Error("No exception.");
        run.World.Log.Guard("first", static _ => throw new InvalidOperationException());

        // The same exception three times must end up as one entry.
        for (var i = 0; i < 3; i++)
            Vantrel.LogException("again", "here");

        run.Run(seconds: 6);
        Assert.Single(Batched());

        Vantrel.LogException(new string('x', 9500), "trace");
        // "again" and "here" give (5, 4). The long one is cut from 9500 so that text and scene
        // name share 9000 characters, which leaves none for the trace.
        Assert.Equal([(5, 4), (9000 - run.Scene.Length, 0)], Batched().Skip(1).Select(logged => (logged.exception.Length, logged.stackTrace.Length)));

        IEnumerable<LoggedException> Batched() =>
            run.Sent.Where(sent => sent.Name.EndsWith("_exception")).Select(sent => Json.Members.Read<LoggedException>(sent.Record.context)!);
    }

    [Fact]
    public void Pings_carry_a_frame_rate_for_each_second_and_come_early_when_a_level_starts()
    {
        var files = new DataFolder();

        using (var run = PublisherRun.Started(files: files))
        {
            // Pings fall at 20 and 40 seconds. The level start brings one early at 47, still with
            // level 0 and the 7 rates gathered since, and the next follows 20 seconds after that,
            // at 67.
            run.Run(seconds: 46.5f);
            Vantrel.LevelStart(4, "");
            run.Run(seconds: 21);

            var pings = run.Sent.Where(sent => sent.Name == "ping").Select(sent => (sent.Record, Rates: Json.Members.Read<int[]>(sent.Fps)!)).ToList();
            Assert.Equal([(0, 20, 19), (0, 40, 20), (0, 47, 7), (4, 67, 19)], pings.Select(ping => (ping.Record.level, ping.Record.play_time, ping.Rates.Length)));
            Assert.All(pings.SelectMany(ping => ping.Rates), rate => Assert.InRange(rate, 59, 60));
            // Two seconds beyond the last ping: the next start must know of 69 seconds, not 67.
            run.Run(seconds: 2);
        }

        using var next = PublisherRun.Started(files: files);
        Assert.Equal(69, next.Last("app_start").play_time);
    }

    [Theory]
    [InlineData(25, 0, 20, 24)]
    [InlineData(0, 12.5f, 12, 12)]
    [InlineData(5, 0, null, null)]
    public void Time_without_the_service_is_reported_when_it_is_back(int secondsDown, float stored, int? least, int? most)
    {
        var service = new CannedService("""{ "internals": { "offline_time_enabled": true } }""");
        using var run = PublisherRun.New(service, "https://service.example").Start();
        run.World.Preferences.SetFloat("vantrel_offlineTime", stored);

        service.IsDown = true;
        Pass(secondsDown);
        service.IsDown = false;
        Pass(5);

        // The stored time is back at zero in each case, also when five seconds were too short for
        // a report. A stored 12.5 is reported as a whole 12.
        Assert.Equal((least is null ? 0 : 1, 0), (run.Count("offline_time"), run.World.Preferences.GetFloat("vantrel_offlineTime")));

        if (least is not null)
            Assert.InRange(int.Parse(run.Last("offline_time").context), least.Value, most!.Value);

        // The answers come from another thread, which needs a moment of real time.
        void Pass(int seconds)
        {
            // Ten steps per second with 3 ms of sleep each: 25 seconds of game cost at least 0.75
            // real ones.
            for (var tenth = 0; tenth < seconds * 10; tenth++, Thread.Sleep(3))
                run.Run(seconds: 0.1f);
        }
    }
}
