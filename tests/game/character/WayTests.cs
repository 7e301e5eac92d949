/*
 * Checks the arrows that lead the character to a goal, by raising way-point events and looking at
 * the scene after some game time. The constructor puts the goal six units ahead of him, and the
 * tests move or destroy it. Arrows is gathered afresh from the pointer controller's children on
 * each read, so it shows the present moment. Two tests pass the events by and call the path code
 * directly.
 */
using System.Numerics;
using Engine;
using Game;
using Game.Entity;
using Game.Events;
using Tests.Core;

namespace Tests.Character;

public sealed class WayTests : IDisposable
{
    private readonly GameRun _run = GameRun.InFirstLevel(task: 0);
    private readonly Transform _goal;

    public WayTests()
    {
        _goal = new SceneObject(_run.World, "Goal").Transform;
        _goal.Position = _run.Get<CharacterController>().GetPosition() + new Vector3(0, 0, 6);
        _run.World.Objects.Place(_goal.Object);
    }

    private List<WayPoint> Arrows
    {
        get
        {
            var arrows = new List<WayPoint>();
            _run.Find<WayPointerController>().Object.GetAllInChildren(arrows);
            return arrows;
        }
    }

    /// <summary>
    /// An arrow counts once its scale is above one half, so one that is in the scene but still
    /// small is left out.
    /// </summary>
    private float Shown => Arrows.Count(arrow => arrow.Transform.LocalScale.X > 0.5f);

    /// <summary>
    /// A leg is cut into equal steps no longer than the gap: 10 / 3 takes four steps, so they are
    /// 2.5 long. Legs of 2 and 3 stay whole, and two equal corners leave one point.
    /// </summary>
    [Theory]
    [InlineData("0 10", 3, "0 2.5 5 7.5 10")]
    [InlineData("0 2 5", 3, "0 2 5")]
    [InlineData("4 4", 3, "4")]
    public void Points_are_spread_evenly_between_the_corners(string corners, float gap, string expected)
    {
        var path = new List<Vector3>();
        PointsWayPointerView.CreateFixedDistancePath([.. corners.Split(' ').Select(x => new Vector3(int.Parse(x), 0, 0))], gap, path);
        Assert.Equal(expected, FormattableString.Invariant($"{string.Join(' ', path.Select(point => FormattableString.Invariant($"{point.X}")))}"));
    }

    [Fact]
    public void Arrows_run_to_the_goal_again_and_again_until_it_is_reached_or_gone()
    {
        GameRun.Raise(new TaskEvents.WayPoint.OnStartLoop(_goal));
        GameRun.Raise(new TaskEvents.WayPoint.OnStartLoop(_goal));
        _run.Run(0.45f);
        // With the goal 6 away, this is the distance from the start. The arrows stand 1.5 apart
        // with none at either end, and the second start hasn't doubled them.
        Assert.Equal([1.5f, 3, 4.5f], Arrows.Select(arrow => 6 - (_goal.Position.Z - arrow.Transform.Position.Z)), (one, other) => Math.Abs(one - other) < 0.01f);
        Assert.Equal(3, Shown);

        // The goal moves on.
        _goal.Position += new Vector3(0, 0, 3);
        _run.Run(1.2f);
        // The way is now 9 long, which leaves 9 / 1.5 - 1 = 5 places between its ends.
        Assert.Equal(5, Arrows.Count);

        GameRun.Raise(new TaskEvents.WayPoint.OnStopLoop());
        Assert.Empty(Arrows);

        GameRun.Raise(new TaskEvents.WayPoint.OnStartLoop(_goal));
        _run.Run(0.2f);
        // No stop is raised, so the loop has to end by itself when its goal is gone.
        _goal.Object.DestroyNow();
        _run.Run(2);
        Assert.Empty(Arrows);
    }

    [Fact]
    public void No_arrow_leads_round_something_solid_that_he_stands_beside()
    {
        var barriers = new List<WayBarrier>();
        _run.World.Objects.FindAll(barriers);
        var wreck = barriers.Single(barrier => (barrier.Transform.Position - new Vector3(17, 0, 3)).Length() < 1).Transform.Position;
        _run.Get<CharacterController>().Transform.Position = wreck + new Vector3(-1, 0, -2.2f);
        _goal.Position = wreck + new Vector3(15, 0, 0);
        _run.Run(0.2f);
        GameRun.Raise(new TaskEvents.WayPoint.OnStartLoop(_goal));
        _run.Run(0.5f);
        Assert.Empty(Arrows);
    }

    [Fact]
    public void A_way_that_leads_nowhere_has_no_arrows_and_says_why()
    {
        _run.Find<PointsWayPointerView>().Model.CallPathCompletedEvent([_goal.Position]);
        Assert.Empty(Arrows);
        Assert.Equal("A path must contain at least two points!", _run.Logged.Last());
    }

    [Fact]
    public void Arrows_wait_for_obstacles_that_have_just_changed()
    {
        var area = new Bounds(_goal.Position, _goal.Position + Vector3.One);
        AIHandler.Rescan(area);
        AIHandler.Rescan(area);
        GameRun.Raise(new TaskEvents.WayPoint.OnStartLoop(_goal));
        // The rescans hold the arrows back past 0.15 seconds, but not past 0.45.
        _run.Run(0.15f);
        Assert.Empty(Arrows);

        _run.Run(0.3f);
        Assert.NotEmpty(Arrows);
    }

    [Fact]
    public void Nothing_points_the_way_during_a_cutscene()
    {
        var asked = GameRun.Hear<TaskEvents.WayPoint.OnLoopActivated>();
        GameRun.Raise(new TaskEvents.WayPoint.OnStartLoop(_goal));
        GameRun.Raise(new TaskEvents.WayPoint.OnStopAndDeactivateLoop());
        GameRun.Raise(new TaskEvents.WayPoint.OnStartLoop(_goal));
        _run.Run(0.5f);
        Assert.Empty(Arrows);

        GameRun.Raise(new TaskEvents.WayPoint.OnActivateLoop());
        Assert.Single(asked);
        // The start raised during the cutscene brought no arrows, so a new one follows the
        // activation.
        GameRun.Raise(new TaskEvents.WayPoint.OnStartLoop(_goal));
        _run.Run(0.5f);
        Assert.NotEmpty(Arrows);
    }

    public void Dispose() => _run.Dispose();
}
