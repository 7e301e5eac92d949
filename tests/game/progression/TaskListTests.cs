/*
 * Plays the task list in a TaskYard, a level without places, where the tests raise the events that
 * level objects would raise. Giving resources or raising an event changes the saved task at once,
 * while the card follows later, so a test calls Settle before it reads the text of a new task.
 * Tests about a restart hand the files of one yard to the next. Disposing a yard also asserts that
 * the run has logged no errors, which makes that a check of each test here.
 */
using System.Numerics;
using Engine;
using Game;
using Game.Config;
using Game.Core;
using Game.Data;
using Game.Entity;
using Game.Events;
using Game.UI;
using Tests.Core;

namespace Tests.Progression;

public sealed class TaskListTests
{
    [Fact]
    public void A_completed_task_is_saved_reported_and_replaced_on_the_card()
    {
        using var yard = new TaskYard(task: 0);
        TaskYard.Answer<TaskEvents.Progression.OnProgressCheck>(check => Array.ForEach([1, 2], _ => check.ProgressCallback.AddProgress()));
        // The 50 iron would fill the target of 12 several times over if the kind of resource did
        // not matter. The card shows 4, so just the wood has counted.
        yard.Give("iron", 50);
        yard.Give("wood", 4);
        yard.Settle();
        Assert.Equal("Gather wood | 4/12", yard.Card);

        // 4 + 100 goes far beyond 12. The surplus is dropped: the next task is saved with progress
        // 0. The save has moved on before Settle, while the card still shows the old task.
        yard.Give("wood", 100);
        Assert.Equal((1, 0), (yard.Run.Saved.Task.TaskIndex, yard.Run.Saved.Task.TaskProgress));
        // Levels are reported as task index plus one, so task 0 is level 1. The stage behind the
        // comma is cut off before comparing.
        Assert.Equal(["level_start, level 1", "level_complete, level 1", "level_start, level 2"], yard.Run.Events.Where(e => e.StartsWith("level_")).Select(e => e.Split(", stage")[0]));
        Assert.StartsWith("Gather wood", yard.Card);

        yard.Settle();
        Assert.Equal("Free your motorbike | 0/2", yard.Card);
    }

    [Fact]
    public void What_was_gathered_outlasts_a_won_wave_a_lost_one_and_a_restart()
    {
        var files = new DataFolder();

        using (var yard = new TaskYard(task: 0, files))
        {
            yard.Give("wood", 5);
            // A defence task with a target of 2 covers the list task on the card. The saved
            // progress must stay at the 5 wood, because the wave count belongs to the defence task
            // and not to the list.
            GameRun.Raise(new TaskEvents.Progression.OnDefenceTaskInit(2));
            GameRun.Raise(new WaveEvents.OnWaveProgressUpdate());
            yard.Settle();
            Assert.Equal(("Fight off the attack | 1/2", 5), (yard.Card, yard.Run.Saved.Task.TaskProgress));

            GameRun.Raise(new WaveEvents.OnWaveProgressUpdate());
            yard.Settle();
            Assert.Equal("Gather wood | 5/12", yard.Card);

            // The target of 9 is out of reach here, so this defence task ends through
            // DefenceTaskFailed instead of by its count. The single wood afterwards makes 5 + 1 =
            // 6, which shows that gathering counts for the list task again.
            GameRun.Raise(new TaskEvents.Progression.OnDefenceTaskInit(9));
            yard.Settle();
            yard.Tasks.DefenceTaskFailed();
            yard.Give("wood", 1);
            yard.Settle();
            Assert.Equal("Gather wood | 6/12", yard.Card);
        }

        // The first yard is disposed by now, and this one reads the files it left. The constructor
        // sets the task index itself, so what is proved here is that the progress of 6 was kept.
        using var again = new TaskYard(task: 0, files);
        again.Settle();
        Assert.Equal("Gather wood | 6/12", again.Card);
    }

    [Fact]
    public void A_game_that_is_killed_as_a_task_ends_never_hangs_at_the_full_count()
    {
        DataFolder? disk = null;

        using (var yard = new TaskYard(task: 0))
        {
            // Copies the files in the middle of the completion, as a killed game would leave them.
            // The ??= keeps the first copy if another completion follows.
            TaskYard.Answer<TaskEvents.Progression.OnComplete>(_ => disk ??= yard.Run.CopyFiles());
            yard.Give("wood", 12);
        }

        Assert.NotNull(disk);
        using var again = new TaskYard(task: 0, disk);
        again.Settle();
        // The yard sets the task back to 0 whatever the copy holds, so a leftover progress of 12
        // would show as 12/12, a task that no further wood could end.
        Assert.Equal("Gather wood | 0/12", again.Card);
    }

    /// <summary>
    /// The words of each case pick the steps below by StartsWith and Contains, so "a lost wave
    /// behind a screen" takes both the wave and the screen branch, and "nothing" takes neither.
    /// Renaming a case can therefore change what it does.
    /// </summary>
    [Theory]
    [InlineData("nothing")]
    [InlineData("a lost wave")]
    [InlineData("a lost wave behind a screen")]
    [InlineData("a screen from the start")]
    [InlineData("a screen during the completion")]
    [InlineData("a screen during the slide")]
    public void A_task_checks_the_world_exactly_once_whatever_comes_between(string between)
    {
        using var yard = new TaskYard(task: 0);
        var hud = yard.Run.Find<InGameUIController>();
        // Each check adds exactly one, which turns the card into a counter of checks: 0/2 would
        // mean that the check was lost, and a second one would fill the target of 2.
        TaskYard.Answer<TaskEvents.Progression.OnProgressCheck>(check => check.ProgressCallback.AddProgress());
        yard.Settle();

        if (between == "a screen from the start")
            hud.Deactivate();

        yard.Give("wood", 12);

        // One crate falls before the card has shown the task. The check finds it, too.
        GameRun.Raise(new TaskEvents.Task.OnObjectDestroyed(yard.Id("crates")));
        // Settle allows 1.5 seconds for the whole change. 0.7 stops it halfway, during the slide,
        // and 0.1 right after the completion.
        yard.Run.Run(between == "a screen during the slide" ? 0.7f : 0.1f);

        if (between.StartsWith("a lost wave"))
        {
            GameRun.Raise(new TaskEvents.Progression.OnDefenceTaskInit(9));
            yard.Settle();
        }

        if (between.Contains("screen"))
            hud.Deactivate();

        if (between.StartsWith("a lost wave"))
            yard.Tasks.DefenceTaskFailed();

        yard.Settle();
        // Runs in all cases, including those in which the HUD was never hidden, so activating it
        // once more must not cause another check either.
        hud.Activate();
        yard.Settle();
        Assert.Equal("Free your motorbike | 1/2", yard.Card);
        // A slide that was cut off by a screen must not leave the card beside its place.
        Assert.Equal(Vector2.Zero, ((UiRect)hud.Object.Find("Task/Slide")!.Transform).AnchoredPosition);
    }

    [Fact]
    public void A_task_switches_objects_at_its_start_and_end_and_can_show_its_target_by_itself()
    {
        // The yard starts one task before make_plastic. The first forced completion below
        // therefore starts make_plastic, and the second one completes it.
        using var yard = new TaskYard(task: 14);
        var (task, id) = (yard.Asset<BaseTask>("make_plastic"), yard.Id("crafting_station"));
        // The request for the crates follows the one for the station and asks for the opposite. A
        // barrier that listened to any id would be switched on again by it.
        TaskYard.Author(task, "activationOnStart", new List<TaskActivationRequest> { new(id, IsActivate: false), new(yard.Id("crates"), IsActivate: true) });
        TaskYard.Author(task, "activationOnComplete", new List<TaskActivationRequest> { new(id, IsActivate: true) });
        TaskYard.Author(task, "<IsTaskForcedObserved>k__BackingField", true);
        var barrier = new SceneObject(yard.Run.World, "Barrier");
        TaskYard.Author(barrier.Add<TaskActivator>(), "_taskID", id);
        yard.Run.World.Objects.Place(barrier);
        var looks = GameRun.Hear<TaskEvents.Observe.OnCameraTargetRequest>();

        GameRun.Raise(new TaskEvents.Progression.OnCompleteImmediately());
        yard.Settle();
        Assert.Equal((false, id), (barrier.IsActive, Assert.Single(looks).TaskID));

        // No Settle follows, because the objects are switched in the completion itself and not
        // when the card changes.
        GameRun.Raise(new TaskEvents.Progression.OnCompleteImmediately());
        Assert.True(barrier.IsActive);
    }

    [Fact]
    public void Tasks_about_companions_are_skipped_while_those_are_switched_off()
    {
        using var yard = new TaskYard(task: 11);
        // The copy made by "with" changes this one switch and keeps the other settings. It has to
        // be in place before the completion, which is when the next task is chosen.
        VantrelManager.remoteConfig = Vantrel.remoteConfig with { IsNPCAvailable = false };
        GameRun.Raise(new TaskEvents.Progression.OnCompleteImmediately());
        // Task 11 ends, 12 is passed over and 13 is saved. The skipped task keeps its index, so
        // positions in the list do not shift.
        Assert.Equal(("strengthen_turret", 13), (yard.Current, yard.Run.Saved.Task.TaskIndex));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(15)]
    public void The_last_task_stays_for_good_even_if_more_were_saved_as_done(int beyond)
    {
        // Overrides the index that the constructor has set, and does so before the list is
        // initialized. With 15 beyond, the saved index lies outside the list; the last task is
        // shown and the saved number is left as it is.
        using var yard = new TaskYard(task: 0, prepare: yard => yard.Run.Saved.Task.TaskIndex = yard.Tasks.Tasks.Count - 1 + beyond);
        var saved = yard.Run.Saved.Task.TaskIndex;
        var reminders = GameRun.Hear<TaskEvents.OnTaskPressNotify>();
        GameRun.Raise(new TaskEvents.Progression.OnCompleteImmediately());
        yard.Run.Run(GameConfig.Instance.Task.Notify.NotifyEverySeconds + 1);

        Assert.Equal(("More to come", saved), (yard.Card, yard.Run.Saved.Task.TaskIndex));
        Assert.Empty(reminders);
    }

    [Fact]
    public void The_reminder_comes_only_after_a_while_without_progress()
    {
        using var yard = new TaskYard(task: 15);
        var reminders = GameRun.Hear<TaskEvents.OnTaskPressNotify>();
        var pause = GameConfig.Instance.Task.Notify.NotifyEverySeconds;

        yard.Run.Run(pause - 1);
        // Progress starts the wait afresh. With a pause of 30 this makes 29 seconds, progress, and
        // 29 more without a reminder; the 2 seconds after that bring it to 31 since the progress.
        GameRun.Raise(new TaskEvents.Task.OnCraftResourcesCollected(yard.Asset<ResourceData>("plastic"), 1));
        yard.Run.Run(pause - 1);
        Assert.Empty(reminders);
        yard.Run.Run(2);
        Assert.Single(reminders);
    }

    [Theory]
    [InlineData(0, "take_special_box")]
    [InlineData(2, "free_doctor")]
    public void A_raid_has_a_list_of_its_own_and_forgets_it_on_leaving(int shelterLevel, string first)
    {
        // The list is chosen while the level starts, so the raid switch, its container and the
        // shelter level must be set in prepare.
        using var yard = new TaskYard(task: 22, prepare: yard =>
        {
            yard.Run.Saved.Shelter.Level = shelterLevel;
            TaskYard.Author(yard.Tasks, "isRaid", true);
            TaskYard.Author(yard.Tasks, "_taskContainer", yard.Asset<TaskContainer>("depot_tasks"));
        });
        Assert.Equal(first, yard.Current);

        // The yard holds nothing to gather, so that task ends as soon as it is shown.
        GameRun.Raise(new TaskEvents.Task.OnResourcePickedUp(yard.Id("special_box")));
        yard.Run.Until(() => yard.Current == "free_doctor");
        GameRun.Raise(new NPCEvents.Doctor.Release());
        yard.Settle();
        // The index is 3 in both cases, although at shelter level 2 the raid begins with
        // free_doctor. Tasks that are left out still count as positions.
        Assert.Equal(("Rescue the two at the flag", 3), (yard.Card, yard.Run.Saved.Task.RaidTaskIndex));

        yard.Run.Get<RaidProgressHandler>().FinishCurrentRaid();
        // Leaving resets the raid's index alone. The main list stays at 22, and the raid's tasks
        // are not reported as levels.
        Assert.Equal((22, 0), (yard.Run.Saved.Task.TaskIndex, yard.Run.Saved.Task.RaidTaskIndex));
        Assert.DoesNotContain(yard.Run.Events, e => e.StartsWith("level_"));
    }
}
