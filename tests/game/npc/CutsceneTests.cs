/*
 * Checks when films play, what they hide, and how they tie in with saving and scene changes. The
 * tests run a game up to a film, and catch its start, its end or its cover by events or by
 * waiting. Where progress must outlive a game, the next one is started on the same files.
 */
using Engine;
using Game.Core;
using Game.Entity;
using Game.Events;
using Game.NPCs;
using Game.UI;
using SaveLoadSystem;
using Tests.Core;
using static Tests.Raids.RaidTrip;

namespace Tests.People;

public sealed class CutsceneTests
{
    [Fact]
    public void The_accident_plays_at_every_arrival_until_its_monologue_has_been_read()
    {
        var files = new DataFolder();

        using (var first = AtHome(files))
        {
            first.Get<RaidProgressHandler>().LoadNextRaid();
            first.Arrive(Depot);
            // The game ends as the monologue appears, so it has not been read and the film has to
            // play again.
            first.Until(() => first.Find<DialogueNPCCanvas>().IsRunning);
        }

        using (var second = Restart(files))
        {
            var survivors = second.Find<ResqueController>().Object.Find("Waiting")!;
            second.Until(() => second.Film is not null);
            Assert.False(second.IsInputOn || survivors.IsActive);

            second.Until(() => second.Find<DialogueNPCCanvas>().IsRunning);
            Assert.True(survivors.IsActive);
            Assert.Null(second.Film);

            // Input comes back when the monologue is over, and from then on the accident counts as
            // seen.
            second.Until(() => second.IsInputOn);
            Assert.Empty(second.Errors);
        }

        using var third = Restart(files);
        // A second gives the film time to start, so that its absence means something.
        third.Run(seconds: 1);
        Assert.Null(third.Film);
        Assert.True(third.IsInputOn);
    }

    [Fact]
    public void A_film_hides_what_its_preset_lists_for_exactly_its_length()
    {
        using var run = AtHome();
        run.Run(seconds: 1);
        var (character, camera) = (run.Get<CharacterController>(), run.World.Cameras.Live);
        var (starts, ends) = (GameRun.Hear<CutsceneEvents.OnCutsceneStart>(), GameRun.Hear<CutsceneEvents.OnCutsceneComplete>());
        var calls = new List<string>();

        var film = run.Get<CutsceneManager>().Initialize(CutsceneType.ExpeditionStart, () => calls.Add("end"), isMusicMuted: true)!
            .BeforeCompleteDelayedEvent(() => calls.Add("just before"), 0.25f)
            .BeforeCompleteDelayedEvent(() => calls.Add("at once"), 100);

        // This stops 0.1 seconds before the end: the mark at 0.25 has passed, but the film is
        // still on.
        run.Run((float)film.Get<Timeline>()!.Duration - 0.1f);
        Assert.Equal(["at once", "just before"], calls);
        Assert.Equal((false, 1, 0), (character.IsRunning, starts.Count, ends.Count));
        Assert.False(run.World.Cameras.Live!.ShowsWorldCanvases);

        run.Run(seconds: 0.2f);
        Assert.Equal("end", calls[^1]);
        Assert.Equal((true, CutsceneType.ExpeditionStart), (character.IsRunning, ends.Single().CutsceneType));
        // The camera from before the film is live again, and without a blend.
        Assert.Equal((camera, false), (run.World.Cameras.Live, run.World.Cameras.IsBlending));
        Assert.Null(run.Film);
        Assert.Empty(run.Errors);
    }

    [Fact]
    public void A_departure_without_its_film_warns_and_goes_on()
    {
        using var run = AtHome();
        run.JumpIntoRaid();
        var departure = run.Find<CutsceneManager>().Object.Add<ExpeditionStartCutsceneController>();
        // The component is added by hand while the game runs, so its services have to be injected
        // by hand too, before Initialize.
        run.World.Objects.Current.Services.Inject(departure);
        var isComplete = false;

        // The callback has to come even though there is no film to play, or the departure would
        // never go on.
        departure.Initialize(departure.Transform, () => isComplete = true);
        run.Until(() => isComplete);
        Assert.Contains("Cutscene - ExpeditionStart search failed!", run.Logged);
    }

    [Fact]
    public void The_leaving_film_covers_the_screen_before_the_scene_changes_and_only_then_ends_the_task()
    {
        using var run = GameRun.InFirstLevel(task: 44);
        var covers = GameRun.Hear<UIEvents.OnImmediatelyFadeIn>();
        // The level is kept so that the change of scene can be told by comparing references.
        var level = run.World.Objects.Current;
        run.Find<SohaSceneLoader>().CityLevelSceneLoad();

        run.Until(() => covers.Count > 0);
        Assert.IsType<LeaveHelicopterCutscene>(run.Film);
        // With the screen just covered, the task must still be the old one; it moves on to 45 with
        // the new scene.
        Assert.Equal(44, run.Saved.Task.TaskIndex);

        run.Run(seconds: 0.5f);
        Assert.Equal(45, run.Saved.Task.SceneTransitionTaskIndex);
        Assert.NotSame(level, run.World.Objects.Current);
        Assert.Empty(run.Errors);
    }

    [Fact]
    public void A_game_that_is_killed_as_the_player_leaves_has_saved_all_of_it_or_nothing()
    {
        using var run = GameRun.InFirstLevel(task: 44);
        DataFolder? disk = null;
        // Copying the files inside the event freezes what a game killed at that moment would leave
        // on disk.
        EventHolder<NPCEvents.Soha.OnLeave>.AddListener(_ => disk = run.CopyFiles());
        run.Find<SohaSceneLoader>().CityLevelSceneLoad();
        run.Until(() => disk is not null);

        var saved = RecordReader.ReadAll<SaveData>(disk!.ReadBytes("/Save.dat")!);
        // Task 44 in the copy means that nothing of the departure has been stored yet, so the
        // player would simply leave again.
        Assert.Equal(44, saved.Task.TaskIndex);
    }
}
