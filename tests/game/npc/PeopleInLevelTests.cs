/*
 * Plays the tasks of the first level in which a companion or the pilot takes part. Each test opens
 * the level at a chosen task through At, does what the player would do, and waits with AwaitTask
 * for the task index to move on. Where a task needs earlier progress, a first world or run writes
 * it into a DataFolder and is disposed before the level opens on the same folder. AssertRunsToPost
 * follows a freed companion until he is idle.
 */
using System.Numerics;
using Engine;
using Game;
using Game.Components;
using Game.Core;
using Game.Entity;
using Game.NPCs;
using Game.UI;
using Tests.Core;

namespace Tests.People;

/// <summary>The tasks of the first level that are about people.</summary>
public sealed class PeopleInLevelTests
{
    [Theory]
    [InlineData(12, "wreck 121")]
    [InlineData(25, "boiler 122")]
    public void A_companion_appears_with_his_task_and_finds_his_way_into_the_yard(int task, string blocker)
    {
        // Starts one task early, so that the companion is still absent and his appearance can be
        // seen as the result of completing that task.
        using var camp = At(task - 1);
        // The model is fetched through a function because the companion isn't running yet; it is
        // first asked for after his rescue.
        var (person, model) = task == 12 ? ((Component)camp.Rowan, (Func<NPCModel>)(() => camp.Rowan.Model)) : (camp.Skyler, () => camp.Skyler.Model);
        Assert.False(person.IsRunning);
        Clear(camp, blocker);

        GameRun.Raise(new Game.Events.TaskEvents.Progression.OnCompleteImmediately());
        AwaitTask(camp, task);
        camp.Visit(person);
        camp.Tap<RescueButton>(person);
        camp.Run.Until(() => model().CurrentState == NPCState.Move);

        AssertRunsToPost(camp, model(), person.Transform);
        // The next task comes only after he has reached his post, so for Rowan the index goes from
        // 12 to 13.
        AwaitTask(camp, task + 1);
    }

    [Fact]
    public void Rowan_is_trained_for_his_task()
    {
        var files = new DataFolder();

        using (var earlier = new TestWorld(DevWorld.Options with { Data = files }))
            new NPCSaveHandler(earlier.World).SaveAsRescued(1);

        using var camp = At(30, files);
        // The price of level 2 is given in full, so the tap on the upgrade button can start the
        // training at once.
        camp.Run.Give(camp.TrainingPrice(2));
        camp.Visit(camp.Rowan);

        camp.Tap<UpgradeButton>(camp.Run.Get<UpgradeNPCCanvas>());
        camp.Run.Run(0.2f);
        camp.SkipTraining();
        camp.Run.Run(0.2f);
        camp.Tap<GeneralButton>(camp.Rowan);

        AwaitTask(camp, 31);
    }

    [Fact]
    public void Soha_steps_out_when_her_tent_is_found_and_runs_through_the_mended_gate()
    {
        var files = new DataFolder();

        // The static handler writes for the game that is running, so a run on these files has to
        // be open during the call.
        using (GameRun.InFirstLevel(files))
            RepairableSaveHandler.UpdateProgression(2, []);

        using var camp = At(33, files);
        Assert.False(camp.Soha.IsRunning);

        camp.GoTo(new Vector3(-30, 0, -36));
        // Her talk starts without a button. It is heard until her id, 3, is among the saved
        // companions.
        Assert.Equal(camp.TalkOf("soha"), camp.Listen(() => camp.Saves.IsContains(3)));

        AssertRunsToPost(camp, camp.Soha.Model, camp.Soha.Transform);
        AwaitTask(camp, 35);
        Assert.True(camp.IsPlayerFree);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void The_pilot_is_in_the_wardrobe_for_her_task_whatever_was_stored_and_in_the_helicopter_after_the_signal_fire(int wasRescued)
    {
        var files = new DataFolder();

        // The case with 1 stores her as already rescued. She must be in the wardrobe all the same,
        // as the task needs her there.
        using (var earlier = new TestWorld(DevWorld.Options with { Data = files }))
            earlier.World.Preferences.SetInt("SohaWardrobeKey", wasRescued);

        using var camp = At(42, files);
        var pilot = camp.Run.Find<SohaWardrobeController>();
        camp.Visit(pilot);
        camp.Tap<RescueButton>(pilot);

        AwaitTask(camp, 43);
        Assert.True(pilot.Object.Find("Body")!.IsActive);

        camp.StepAside();
        GameRun.Raise(new Game.Events.TaskEvents.Task.OnHelicopterLanded());
        AwaitTask(camp, 44);
        camp.Visit(pilot);
        // After the landing the visit to the wardrobe finds neither her body nor the offer to
        // leave; the helicopter has taken over that offer.
        Assert.Equal((false, false), (pilot.Object.Find("Body")!.IsActive, camp.Shows<LeaveNPCCanvas>(pilot)));
        Assert.True(LeaveHelicopter.IsLeaveActivated());
    }

    /// <summary>The level at a task, without the guards who would chase the player away.</summary>
    private static Camp At(int task, DataFolder? files = null)
    {
        var camp = new Camp(GameRun.InFirstLevel(files, task: task));
        camp.Run.Run(1);
        var guards = new List<ZombieController>();
        camp.World.Objects.FindAll(guards);
        // The guards are switched off after a first second of play, when the level has had time to
        // set them up.
        guards.ForEach(guard => guard.Object.SetActive(false));
        camp.Run.Run(2);
        return camp;
    }

    private static void AwaitTask(Camp camp, int task)
    {
        // The index changes first and the camera may then travel to the new goal, so the wait ends
        // only when the camera is free again and the player can act.
        camp.Run.Until(() => camp.Run.Get<TaskController>().CurrentTaskIndex == task);
        camp.Run.Run(2);
        camp.Run.Until(() => camp.Run.Get<CameraSMController>().IsCameraFree);
    }

    private static void Clear(Camp camp, string lootable)
    {
        var all = new List<LootableController>();
        camp.World.Objects.FindAll(all);
        // Single makes the test fail if the name is missing or used twice, so a renamed wreck
        // can't pass unnoticed.
        var blocker = all.Single(one => one.Object.Name == lootable);
        AIHandler.Rescan(Bounds.Around(blocker.Transform.Position, new Vector3(8)));
        blocker.Object.SetActive(false);
    }

    /// <summary>Without a jump: a companion who finds no way is put there.</summary>
    private static void AssertRunsToPost(Camp camp, NPCModel model, Transform body)
    {
        var last = body.Position;

        camp.Run.Until(() =>
        {
            // Checked whenever Until asks its condition. Being moved to the post in one go would
            // give a distance far above 0.3.
            Assert.InRange(Vector3.Distance(last, body.Position), 0, 0.3f);
            last = body.Position;
            return model.CurrentState == NPCState.Idle;
        });
    }
}
