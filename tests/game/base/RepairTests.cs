/*
 * Pays for and applies gate repairs through the real panel, across restarts, and checks tasks,
 * physics and screen layout. Each test calls Start first, and calling it again quits the game and
 * reopens it on the same files, so payments carry over. StandAt brings the survivor to a gate's
 * mark, Press clicks a button in one resource window, and Apply finishes a repair once its
 * resources are paid. The helpers all read the current _run, so none works before Start.
 */
using System.Numerics;
using Engine;
using Game;
using Game.Core;
using Game.Data;
using Game.Entity;
using Game.Events;
using Game.UI;
using Tests.Core;

namespace Tests.Base;

/// <summary>The two gates of the first level, mended by the finger.</summary>
public sealed class RepairTests : IDisposable
{
    /// <summary>
    /// Each mark lies 1.4 units inside its gate: 15 - 1.4 = 13.6 in the north, -13 + 1.4 = -11.6 in
    /// the south.
    /// </summary>
    private static readonly Vector3 NorthMark = new(0, 0, 13.6f);
    private static readonly Vector3 SouthMark = new(0, 0, -11.6f);
    private static readonly Vector3 Away = new(-4, 0, -5);

    /// <summary>
    /// Null until the first Start, which uses that to tell a first launch from a restart.
    /// </summary>
    private GameRun _run = null!;

    private int Task => _run.Get<TaskController>().CurrentTaskIndex;

    private int NorthWood => PriceOf("north_gate", "wood");

    private int NorthPlastic => PriceOf("north_gate", "plastic");

    private int SouthIron => PriceOf("south_gate", "iron");

    private int SouthWood => PriceOf("south_gate", "wood");

    private ApplyFixPanelButton Apply => _run.Find<ApplyFixPanelButton>();

    private bool IsPanelOpen => _run.Find<FixPanelController>().IsRunning;

    [Fact]
    public void The_north_gate_is_paid_resource_by_resource_over_a_restart_and_then_opens()
    {
        Start(task: 7);
        var searches = GameRun.Hear<LootableEvents.OnLootableSearch>();
        _run.Give("wood", 12);
        StandAt(NorthMark);
        Press<FixButton>(0);
        // The wallet is emptied at once, while the counter still shows 0 and climbs to 12 as the
        // payment is shown.
        Assert.Equal((0, $"0/{NorthWood}"), (_run.Wallet("wood"), Counter(0)));
        _run.Run(0.8f);
        Assert.Equal($"12/{NorthWood}", Counter(0));

        // There is no plastic to pay with, so the same press starts a search for it.
        Press<FixButton>(1);
        Assert.Equal("plastic", Assert.Single(searches).Resource.Name);

        Start(task: 7);
        StandAt(NorthMark);
        _run.Give("wood", NorthWood);
        _run.Give("plastic", NorthPlastic);
        Press<FixButton>(0);
        _run.Run(0.8f);
        // Twelve wood were paid before the restart, so a full price given now leaves exactly 12
        // over. Apply stays off because the plastic is still owed.
        Assert.Equal((12, $"{NorthWood}/{NorthWood}", false), (_run.Wallet("wood"), Counter(0), Apply.IsRunning));

        Press<FixButton>(1);
        _run.Run(1.5f);
        // Full payment alone doesn't open the gate; it stays shut until Apply is clicked.
        Assert.True(IsShut(15));

        _run.Click(Apply);
        _run.Run(4);
        Assert.Equal((8, false, false, true), (Task, IsPanelOpen, IsShut(15), IsShut(-13)));
        Assert.Single(All<RepairableController>());

        // Another restart shows that the opened gate was saved, not just opened in the running
        // scene.
        Start(task: 7);
        Assert.Equal((false, true), (IsShut(15), IsShut(-13)));
    }

    [Fact]
    public void The_south_gate_does_the_task_for_its_iron_and_the_one_for_its_repair()
    {
        Start(task: 18);
        StandAt(SouthMark);
        // At task 18 the south gate offers no panel, even with the survivor on its mark.
        Assert.False(IsPanelOpen);

        Start(task: 19);
        _run.Give("iron", 10);
        StandAt(SouthMark);
        Press<FixButton>(1);

        // The game is quit straight after the press, with no frame in between, so the 10 iron must
        // have been saved by the press itself.
        Start(task: 19);
        _run.Give("iron", SouthIron - 10);
        _run.Give("wood", SouthWood);
        StandAt(SouthMark);
        Assert.Equal((19, $"10/{SouthIron}"), (Task, Counter(1)));

        Press<FixButton>(1);
        // The last iron completes task 19 while the wood is still unpaid; task 20 then waits for
        // the applied repair.
        _run.Until(() => Task == 20);
        Press<FixButton>(0);
        _run.Run(1.5f);
        _run.Click(Apply);

        _run.Until(() => Task == 21);
        Assert.Equal((false, true), (IsShut(-13), IsShut(15)));
    }

    [Fact]
    public void A_gate_that_was_paid_but_not_applied_is_mended_at_the_next_start_for_its_task_and_without_a_ride()
    {
        Start(task: 7);
        MotoSaveHandler.SaveProgress();
        PayNorthGate();
        _run.Until(() => Apply.IsRunning);
        Assert.Equal(($"{NorthWood}/{NorthWood}", $"{NorthPlastic}/{NorthPlastic}"), (Counter(0), Counter(1)));

        // Leaving the mark and coming back must not lose the finished payment.
        StandAt(Away);
        StandAt(NorthMark);
        Assert.True(Apply.IsRunning);

        Start(task: 7);
        var (motorbike, survivor) = (_run.Get<MotorbikeController>(), _run.Get<CharacterController>());
        var place = survivor.GetPosition();
        // Nobody clicks Apply in this run: the start itself repairs the paid gate and moves the
        // task on.
        _run.Until(() => Task == 8);
        Assert.Equal((2, false), (MotoSaveHandler.ProgressIndex, IsShut(15)));

        _run.Run(1);
        // The motorbike stays within 0.3 of the origin and the survivor hasn't moved, so the
        // progress advanced without a ride being played.
        Assert.Equal(0, motorbike.GetPosition().Length(), 0.3f);
        Assert.Equal(place, survivor.GetPosition());
    }

    [Fact]
    public void The_payment_for_one_gate_never_mends_the_other()
    {
        Start(task: 19);
        PayNorthGate();
        _run.Give("wood", 5);
        StandAt(SouthMark);
        // The wood paid in the north must not show up in the south gate's counter, nor switch its
        // Apply on.
        Assert.Equal((false, $"0/{SouthWood}"), (Apply.IsRunning, Counter(0)));

        // The event is raised with no Apply click behind it, so it must not mark either gate as
        // repaired, not even the paid one.
        GameRun.Raise(new FixableEvents.OnFixCompleted());
        Assert.DoesNotContain(All<RepairableController>(), gate => gate.IsRepaired);
    }

    /// <summary>The camera looks ahead of the player, so his place on the screen depends on the way he came.</summary>
    [Theory]
    [InlineData(960)]
    [InlineData(1280)]
    [InlineData(1680)]
    public void The_panel_stays_on_the_screen_below_the_HUD_and_off_the_survivor_whichever_way_he_faces(int width)
    {
        Start(task: 19);
        _run.World.Screen.Resize(width, 720);
        var screen = _run.World.Screen.Size;
        PayNorthGate();
        var (character, panel) = (_run.Get<CharacterController>(), (UiRect)_run.Find<FixPanelController>().Transform);

        foreach (var mark in new[] { NorthMark, SouthMark })
        {
            foreach (var way in new[] { Vector3.UnitX, Vector3.UnitZ, -Vector3.UnitX, -Vector3.UnitZ })
            {
                // The position is reset each frame while the input keeps walking, so for 30 frames
                // he faces this way, and the camera follows, without his leaving the mark.
                for (var frame = 0; frame < 30; frame++, _run.Step())
                {
                    character.Transform.Position = mark;
                    character.CharacterInput(way, 1);
                }

                character.CharacterInputOver();
                StandAt(mark);
                var (low, high) = (UserInterface.PlaceOf(panel, Vector2.Zero)!.Value, UserInterface.PlaceOf(panel, Vector2.One)!.Value);
                var survivor = _run.World.Cameras.ToViewport(mark).X * screen.X;

                // The lower bound keeps the panel 30 units right of the survivor. The upper one
                // keeps its right edge 16 inside the screen: for a panel 400 wide on a 1280
                // screen, the left edge may be at most 864.
                Assert.InRange(low.X, survivor + 30, screen.X - 16 - panel.Width);
                // The bottom edge stays at least 40 up, and the top edge at least 112 below the
                // top of the screen, so at most 608 of 720.
                Assert.InRange(high.Y, 40 + panel.Height, screen.Y - 112);
            }
        }
    }

    [Fact]
    public void The_tutorial_points_at_the_next_button_unless_it_ends_first_and_an_open_panel_leaves_no_garbage()
    {
        Start(task: 7);
        StandAt(NorthMark);
        Assert.Equal(0, Garbage.Of(_run.Step));

        var hand = _run.Find<FixCanvasController>().Object.GetInChildren<HandTutorial>(includeInactive: true)!;
        var focuses = GameRun.Hear<CameraEvents.OnCameraTutorialFocus>();
        var lesson = new TutorialEvents.OnRepairTutorialStart(_run.World.Assets.Get<RepairableData>("north_gate"));

        GameRun.Raise(lesson);
        Assert.Equal(15, Assert.Single(focuses).Target.Position.Z);
        // The lesson ends before its hand has appeared, and a second later the hand must still be
        // hidden.
        GameRun.Raise(new TutorialEvents.OnRepairTutorialComplete());
        _run.Run(1);
        Assert.False(hand.IsRunning);

        GameRun.Raise(lesson);
        _run.Give("wood", NorthWood);
        // Wood is now affordable but plastic is not, so the hand picks the second window's search
        // button, the thing still missing.
        AssertHandOn(All<RepairSearchButton>()[1]);

        _run.Give("plastic", NorthPlastic);
        AssertHandOn(All<FixButton>()[0]);
        Press<FixButton>(0);
        Press<FixButton>(1);
        // With both resources paid, only Apply is left to point at.
        AssertHandOn(Apply);

        void AssertHandOn(Component button)
        {
            _run.Run(1.5f);
            Assert.True(hand.IsRunning);
            // The hand's world position is brought into the button's own space, so the check holds
            // wherever the panel lies.
            Assert.True(((UiRect)button.Transform).Area.Contains(button.Transform.PointFromWorld(hand.Transform.Position).AsVector2()));
        }
    }

    public void Dispose()
    {
        // Start calls this too, so a run that is quit halfway through a test is also checked for
        // logged errors.
        Assert.Empty(_run.Errors);
        _run.Dispose();
    }

    /// <summary>Starts the game, or quits it and starts it again. The rubble before the north gate is gone.</summary>
    private void Start(int task)
    {
        if (_run is not null)
            Dispose();

        // The files are taken from the run that was just disposed; on the first call there is none
        // and the game starts without earlier files.
        _run = GameRun.InFirstLevel(_run?.Files, task: task);

        foreach (var rubble in All<LootableController>().Where(lootable => lootable.GetID() is 119 or 120))
            rubble.Object.Destroy();

        _run.Run(1);
    }

    /// <summary>
    /// Presses the wood and then the plastic button but returns without waiting after the second,
    /// so callers that need Apply must let time pass. It never clicks Apply.
    /// </summary>
    private void PayNorthGate()
    {
        _run.Give("wood", NorthWood);
        _run.Give("plastic", NorthPlastic);
        StandAt(NorthMark);
        Press<FixButton>(0);
        _run.Run(0.2f);
        Press<FixButton>(1);
    }

    /// <summary>
    /// Prices come from the game data, so the expected numbers follow a change there. Single throws
    /// if the gate lacks the resource or lists it twice.
    /// </summary>
    private int PriceOf(string gate, string resource) =>
        _run.World.Assets.Get<RepairableData>(gate).Resources.Single(price => price.Data.Name == resource).Capacity;

    private void StandAt(Vector3 place)
    {
        _run.Get<CharacterController>().Transform.Position = place;
        _run.Run(2);
    }

    private void Press<T>(int window) where T : Component => _run.Click(Window(window).GetInChildren<T>()!);

    private string Counter(int window) => Window(window).GetInChildren<Label>()!.Text;

    /// <summary>
    /// Windows are indexed in the order the world finds them: 0 is wood at both gates, 1 is plastic
    /// in the north and iron in the south. The index throws while no such window exists.
    /// </summary>
    private SceneObject Window(int index) => All<RequestWindowController>()[index].Object;

    /// <summary>
    /// Probes a small sphere at height 1 in the middle of the passage for the Fence layer; the
    /// callers pass 15 for the north gate and -13 for the south.
    /// </summary>
    private bool IsShut(float z) => _run.World.Physics.Touches(new Vector3(0, 1, z), 0.3f, _run.World.Layers.Mask("Fence"));

    private List<T> All<T>() where T : class
    {
        var found = new List<T>();
        _run.World.Objects.FindAll(found);
        return found;
    }
}
