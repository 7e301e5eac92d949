/*
 * Leads the player through the tutorial groups by raising events, breaking things and pressing the
 * screen, and checks the hint, the step, the save and whether he can walk. Begin puts a run into a
 * chosen group by hand, while runs with hasTutorial let the level decide by itself what to take
 * up. CanWalk is no mere question: it lets time pass and drags the stick, so it can move the
 * character and advance the tutorial. Where both are compared at once, Hint is therefore read
 * first.
 */
using System.Numerics;
using Engine;
using Game;
using Game.Core;
using Game.Data;
using Game.Entity;
using Game.Events;
using Game.UI;
using SaveLoadSystem;
using Tests.Core;

namespace Tests.Progression;

public sealed class TutorialTests
{
    [Fact]
    public void The_welcome_leads_from_the_first_drag_to_a_press_on_the_card()
    {
        using var run = GameRun.InFirstLevel(task: 0, hasTutorial: true);
        var card = run.Find<TaskPanelController>();
        Assert.Equal((true, false), (TutorialSaveHandler.IsWelcomeTutorial, card.Object.IsActive));

        // This call is also the first drag that the welcome waits for, so the hint about the tree
        // can be expected after it.
        Assert.True(CanWalk(run));
        Assert.StartsWith("Stand beside a tree.", Hint(run));

        GuidanceTests.Break(run, "tree 103");
        run.Run(3);
        // With the tree down he is held without a hint, and the press on the card is what remains
        // to be done.
        Assert.Equal(("", false), (Hint(run), CanWalk(run)));

        var flights = GameRun.Hear<CameraEvents.OnCameraTutorialFocus>();
        // PlaceOf gives no place for something that cannot be pressed, and the test then fails
        // here. The step between press and release lets the game see the finger down for a frame.
        run.Finger.Press(UserInterface.PlaceOf((UiRect)card.Transform, new Vector2(0.5f))!.Value);
        run.Step();
        run.Finger.Release();
        run.Step();
        // The welcome is over as soon as the card is pressed, but he stays held until the camera
        // has returned from its flight.
        Assert.Equal((1, false, false), (flights.Count, TutorialSaveHandler.IsWelcomeTutorial, CanWalk(run)));

        run.Until(() => run.Get<CameraSMController>().IsCameraFree);
        Assert.True(CanWalk(run));
        Assert.Empty(run.Errors);
    }

    [Fact]
    public void No_wave_can_be_started_until_the_first_turret_stands_and_then_the_horn_must_be_sounded()
    {
        using var run = Begin(TutorialType.Turret, task: 4);
        // The full name is needed because System has an Activator, too.
        var tile = run.Find<Game.Entity.Activator>().Object;
        GuidanceTests.Break(run, "crate 115");
        GuidanceTests.Break(run, "crate 116");
        run.Run(3);
        Assert.False(tile.IsActive);

        // Takes the place of building the turret. The crates alone have not brought up the tile;
        // after this event the spot at 0, 9 holds him and asks for the horn.
        GameRun.Raise(new TaskEvents.Task.OnTurretClaimed(run.World.Assets.Get<TurretBuildData>("site_1")));
        GuidanceTests.Put(run, 0, 9);
        Assert.Equal(("Ready? Sound the horn!", false), (Hint(run), CanWalk(run)));

        // Pushed off the tile, he has no button to press.
        GuidanceTests.Put(run, 0, 6);
        Assert.Equal(("", true), (Hint(run), CanWalk(run)));

        GuidanceTests.Put(run, 0, 9);
        GameRun.Raise(new UIEvents.OnStartButton());
        Assert.IsType<UpgradeToolTutorial>(run.Get<TutorialHandler>().CurrentStep);
        Assert.False(CanWalk(run), "The camera is showing the motorbike.");
    }

    [Fact]
    public void The_workshop_holds_only_a_player_who_can_pay_and_a_new_group_sets_him_free()
    {
        using var run = Begin(TutorialType.Turret);
        // Achieves the first two steps of the group, the turret and the horn, without playing
        // them, so that the upgrade of the tool is the current step.
        GameRun.Raise(new TutorialEvents.OnTutorialAchieved());
        GameRun.Raise(new TutorialEvents.OnTutorialAchieved());
        // He has nothing to pay with yet. Holding him at the workshop now would leave him no way
        // to gather what is missing.
        GameRun.Raise(new UpgradeToolEvents.OnUpgradeEnter());
        Assert.True(CanWalk(run));

        // Gives exactly the price of the hatchet, so the same event now holds him.
        run.Give(run.World.Assets.Get<ToolData>("hatchet").Resources);
        GameRun.Raise(new UpgradeToolEvents.OnUpgradeEnter());
        Assert.False(CanWalk(run));

        // What the old step waited for must not advance the new group.
        GuidanceTests.Break(run, "rubble 120");
        GameRun.Raise(new UpgradeToolEvents.OnClaimUpgrade());
        Assert.True(CanWalk(run));
        // The new group has replaced the old one in the save and is still open, although the claim
        // that the old step waited for has come.
        Assert.Equal((TutorialType.OpenGate, false), (run.Saved.Tutorial.TutorialType, run.Saved.Tutorial.IsCompleted));
    }

    [Fact]
    public void The_gate_holds_the_player_until_he_has_seen_where_to_find_what_is_missing()
    {
        using var run = Begin(TutorialType.OpenGate, task: 7);
        var targets = new List<TaskObserver>();
        run.World.Objects.FindAll(targets);
        // Single fails the test if the level has no such target or several. Put takes the position
        // on the ground, X and Z.
        var zone = targets.Single(target => target.TaskID.Name == "north_gate").Transform.Position;
        GuidanceTests.Break(run, "rubble 119");
        GuidanceTests.Break(run, "rubble 120");
        GuidanceTests.Put(run, zone.X, zone.Z);
        run.Run(1);
        Assert.Equal(("Tap what is missing to see where to find it.", false), (Hint(run), CanWalk(run)));

        run.Click(run.World.Objects.Find<RepairSearchButton>()!);
        // The group is saved as completed on the click, before the camera has flown. A game that
        // ends during the flight does not repeat it.
        Assert.True(run.Saved.Tutorial.IsCompleted);
        run.Until(() => run.Get<CameraSMController>().IsCameraFree);
        Assert.Equal(("", true), (Hint(run), CanWalk(run)));
    }

    [Fact]
    public void A_repair_can_start_a_group()
    {
        using var run = GameRun.InFirstLevel(task: 7);
        var (gate, starter) = (run.World.Objects.Find<ProgressionRepairableView>()!, new RepairableTutorialActivator());
        // The run was started without a tutorial, so the handler has to be switched on by hand
        // before the repair can start a group.
        run.Get<TutorialHandler>().Enabled = true;
        // Both fields are filled before the starter joins the gate, so that it already knows its
        // group and its repairable there.
        TaskYard.Author(starter, "_tutorialType", TutorialType.Turret);
        TaskYard.Author(starter, "_repairable", gate.Get<RepairableController>()!);
        gate.Object.Add(starter);

        gate.Model.CallRepairEvent();
        run.Until(() => run.Get<TutorialHandler>().CurrentStep is FirstTurretBuildingTutorial);

        Assert.Equal((TutorialType.Turret, false), (run.Saved.Tutorial.TutorialType, run.Saved.Tutorial.IsCompleted));
    }

    [Fact]
    public void Steps_that_only_wait_are_achieved_by_their_own_event_and_hear_nothing_once_complete()
    {
        using var run = GameRun.InBareYard();
        var achieved = GameRun.Hear<TutorialEvents.OnTutorialAchieved>();

        (BaseTutorial Step, Action Deed)[] steps =
        [
            (new StartVaweTutorial(), () => GameRun.Raise(new UIEvents.OnStartButtonActivate(run.Get<CharacterController>().Transform))),
            (new UpgradeWeaponTutorial(), () => GameRun.Raise(new UpgradeWeaponEvents.OnClaimUpgrade())),
            (new TurretBuildingTutorial(), () => GameRun.Raise(new TaskEvents.Task.OnTurretClaimed(run.World.Assets.Get<TurretBuildData>("site_2")))),
        ];

        // Each step runs without the handler. Starting it must achieve nothing, its deed achieves
        // it once, and the deed after Complete must go unheard, or the count would be two. The
        // list is shared, hence the Clear.
        foreach (var (step, deed) in steps)
        {
            achieved.Clear();
            step.Start();
            Assert.Empty(achieved);
            deed();
            step.Complete();
            deed();
            Assert.Single(achieved);
        }
    }

    [Theory]
    [InlineData(0, true)]
    [InlineData(1, false)]
    public void A_group_is_taken_up_after_a_restart_only_from_its_first_step(int stepsDone, bool isTakenUp)
    {
        var files = new DataFolder();

        using (Begin(TutorialType.Turret, files: files))
        {
            // With no step done the saved group is taken up again; after one step it is not, since
            // resuming it would start from the beginning.
            for (var i = 0; i < stepsDone; i++)
                GameRun.Raise(new TutorialEvents.OnTutorialAchieved());
        }

        using var again = GameRun.InFirstLevel(files, hasTutorial: true);
        Assert.Equal(isTakenUp, again.Get<TutorialHandler>().CurrentStep is not null);
        // The card is shown in both cases. It is the welcome that hides it.
        Assert.True(again.Find<TaskPanelController>().Object.IsActive);
    }

    [Fact]
    public void A_game_that_ended_while_the_first_turret_was_being_claimed_goes_on_with_the_horn()
    {
        var files = new DataFolder();

        // Saves a finished turret without raising the event that would achieve the step, which is
        // the state between the two. It must happen before the run is disposed, because the
        // handler is static and works on the current run.
        using (Begin(TutorialType.Turret, task: 3, files))
            TurretSaveHandler.Add(new TurretSaveUnit(1, TurretProgressType.Complete, 0, []));

        using var again = GameRun.InFirstLevel(files, hasTutorial: true);
        again.Run(1);

        Assert.IsType<FirstStartVaweTutorial>(again.Get<TutorialHandler>().CurrentStep);
    }

    /// <summary>
    /// Starts a level without its own tutorial, switches the handler on, saves the group and then
    /// announces it, so the save already names the group when the listeners hear of it. The caller
    /// owns the run and disposes it.
    /// </summary>
    private static GameRun Begin(TutorialType group, int task = 2, DataFolder? files = null)
    {
        var run = GameRun.InFirstLevel(files, task: task);
        run.Get<TutorialHandler>().Enabled = true;
        TutorialSaveHandler.SetTutorial(new TutorialData(group));
        GameRun.Raise(new TutorialEvents.OnTutorialSet(group));
        run.Run(0.2f);
        return run;
    }

    /// <summary>
    /// Labels that are not running are left out, so an empty text means that no hint is shown.
    /// </summary>
    private static string Hint(GameRun run) => TaskYard.Read(run.Find<TutorialHint>().Object);

    /// <summary>Drags the stick for a moment, low on the left where nothing is to be pressed.</summary>
    private static bool CanWalk(GameRun run)
    {
        // Drags 60 to the right for 0.15 seconds and compares the positions. Whatever moves him in
        // the 0.3 seconds before does not count, and shifts up to 0.05 are not taken for walking.
        var character = run.Get<CharacterController>();
        run.Run(0.3f);
        var before = character.GetPosition();
        run.Finger.Press(new Vector2(200, 360));
        run.Step();
        run.Finger.MoveTo(260, 360);
        run.Run(0.15f);
        run.Finger.Release();
        run.Step();
        return Vector3.Distance(before, character.GetPosition()) > 0.05f;
    }
}
