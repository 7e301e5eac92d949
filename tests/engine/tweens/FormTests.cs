/*
 * Runs tweens that move, turn or scale a box in a test world and samples its pose at chosen times.
 * Most tests use a linear ease, so the expected pose at a given time follows by simple proportion.
 * End poses are often compared exactly and poses on the way with a tolerance. The last test uses
 * physics bodies, whose tweens act in physics steps instead of setting the position directly.
 */
using System.Numerics;
using Engine;

namespace Tests.Tweens;

/// <summary>Punches, shakes, jumps, paths, chases and turns.</summary>
public sealed class FormTests : IDisposable
{
    private readonly TestWorld _world = new();
    private readonly Transform _box;

    public FormTests()
    {
        var box = new SceneObject(_world.World, "box");
        _world.World.Objects.Place(box);
        _box = box.Transform;
        // Fractions without an exact binary form: a tween that added and subtracted offsets could
        // miss them by a rounding error, and the exact comparisons would show it.
        _box.LocalPosition = new Vector3(1.1f, 2.2f, 3.3f);
        _box.LocalAngles = new Vector3(10, 20, 30);
    }

    [Fact]
    public void Punches_and_shakes_move_and_end_exactly_where_they_began()
    {
        var (position, angles, scale) = (_box.LocalPosition, _box.LocalAngles, _box.LocalScale);
        var farthest = Vector3.Zero;
        // Keeps the largest offset per axis over all updates, since a sample at a single time
        // could miss the peak of the punch.
        _box.PunchPosition(new Vector3(0, 1, 0), 0.5f).OnUpdate(() =>
            farthest = Vector3.Max(farthest, Vector3.Abs(_box.LocalPosition - position)));
        _box.ShakeRotation(new Vector3(0, 0, 20), 0.5f);
        _box.PunchScale(new Vector3(0.5f), 0.25f);

        _world.Run(0.1f);
        Assert.NotEqual(angles.Z, _box.LocalAngles.Z);
        // The shake has strength about Z only, so the other two angles must not change at all.
        Assert.Equal([angles.X, angles.Y], [_box.LocalAngles.X, _box.LocalAngles.Y]);
        _world.Run(0.5f);
        Assert.Equal((position, angles, scale), (_box.LocalPosition, _box.LocalAngles, _box.LocalScale));
        // The punch must reach at least half of its strength of 1 and never exceed it.
        Assert.InRange(farthest.Y, 0.5f, 1);
        Assert.Equal(0, farthest.X);
    }

    [Fact]
    public void Stopping_an_endless_shake_gives_the_rest_pose_back()
    {
        var rest = _box.LocalAngles;
        var shaking = _world.World.Tweens.Sequence()
            .Append(_box.PunchRotation(_box.Right * 8, 0.3f))
            .Append(_box.PunchRotation(_box.Forward * -8, 0.3f))
            .After(0.2f)
            .Loops(-1);
        _world.Run(1.25f);
        // Makes sure that the sequence is stopped in the middle of a punch; at rest, the check
        // below would prove nothing.
        Assert.NotEqual(rest, _box.LocalAngles);

        // An endless sequence has no last pass to jump to, so completing it must restore the
        // angles from before.
        shaking.Complete();
        Assert.Equal(rest, _box.LocalAngles);
    }

    [Fact]
    public void A_jump_hops_and_lands_on_the_point()
    {
        _box.LocalPosition = Vector3.Zero;
        var heights = new List<float>();
        // Two hops of height 2 share one second and 4 units of way. Each takes 0.5 s: the first
        // peaks at x 1 after 0.25 s and touches the ground at x 2 after 0.5 s.
        _box.TweenJump(new Vector3(4, 0, 0), 2, 2, 1).Ease(Ease.Linear).OnUpdate(() => heights.Add(_box.Position.Y));

        _world.Run(0.25f);
        Assert.Equal(new Vector3(1, 2, 0), _box.Position, Near);
        _world.Run(0.25f);
        Assert.Equal(new Vector3(2, 0, 0), _box.Position, Near);
        _world.Run(0.5f);
        Assert.Equal(new Vector3(4, 0, 0), _box.Position);
        Assert.Equal(2, heights.Max(), 2);
    }

    [Fact]
    public void A_path_passes_all_points_evenly_and_faces_ahead_about_the_free_axes()
    {
        _box.LocalPosition = new Vector3(0, 1, 0);
        _box.LocalAngles = Vector3.Zero;
        // The points lie at height 5, but the path locks Y, so the box must stay at its own height
        // of 1. Distances are therefore measured to the points moved to Y 1.
        Vector3[] points = [new(0, 5, 4), new(4, 5, 4), new(4, 5, 0)];
        var steps = new List<float>();
        var nearest = new float[points.Length];
        Array.Fill(nearest, float.MaxValue);
        var last = _box.Position;

        _box.TweenPath(points, 2, new PathStyle { LookAhead = 0.05f, LockPosition = Axes.Y, LockRotation = Axes.X | Axes.Z })
            .Ease(Ease.Linear)
            .OnUpdate(() =>
            {
                // Way covered since the last update. The ratio of longest to shortest step, at
                // most 1.2, shows that speed stays even through the bends.
                steps.Add(Vector3.Distance(last, _box.Position));
                last = _box.Position;

                for (var i = 0; i < points.Length; i++)
                    nearest[i] = MathF.Min(nearest[i], Vector3.Distance(points[i] with { Y = 1 }, _box.Position));
            });

        _world.Run(0.5f);
        Assert.Equal((0, 0), (_box.LocalAngles.X, _box.LocalAngles.Z));
        _world.Run(1.5f);
        Assert.Equal(new Vector3(4, 1, 0), _box.Position);
        // An update rarely falls exactly on a point, so passing within 0.12 counts.
        Assert.All(nearest, distance => Assert.InRange(distance, 0, 0.12f));
        Assert.InRange(steps.Max() / steps.Min(), 1, 1.2f);
        // The last stretch leads from z 4 to z 0, against the forward direction at yaw 0, hence
        // about 180 degrees. The tolerance allows for the curve.
        Assert.Equal(180, _box.LocalAngles.Y, 5f);
    }

    [Fact]
    public void A_chase_follows_its_goal_at_constant_speed_until_it_is_within_reach()
    {
        _box.LocalPosition = Vector3.Zero;
        var goal = new Vector3(10, 0, 0);
        var caught = false;
        _box.TweenChase(() => goal, 10, 0.5f).OnDone(() => caught = true);

        _world.Run(0.5f);
        Assert.Equal(5, _box.LocalPosition.X, 2);

        goal = new Vector3(5, 5, 0);
        // The goal is now 5 units away and the reach is 0.5, so 4.5 units remain, which take 0.45
        // s at speed 10: not yet caught after 0.4 s, caught after 0.5 s.
        _world.Run(0.4f);
        Assert.False(caught);
        _world.Run(0.1f);
        Assert.True(caught);
        Assert.InRange(Vector3.Distance(goal, _box.LocalPosition), 0, 0.5f);
    }

    /// <summary>
    /// Each turn starts at yaw 0, and angles read back within one circle. Shortest goes to 350
    /// backwards through 355; Full makes two whole turns, so half way is 360, read as 0; adding -90
    /// passes 315 and ends at 270.
    /// </summary>
    [Theory]
    [InlineData(Turning.Shortest, 350, 355, 350)]
    [InlineData(Turning.Full, 720, 0, 0)]
    [InlineData(Turning.AddLocal, 90, 45, 90)]
    [InlineData(Turning.AddWorld, -90, 315, 270)]
    public void Turns_go_the_way_they_are_told(Turning turning, float yaw, float halfWay, float atTheEnd)
    {
        _box.LocalAngles = Vector3.Zero;
        _box.TweenAngles(new Vector3(0, yaw, 0), 1, turning).Ease(Ease.Linear);

        _world.Run(0.5f);
        Assert.Equal(halfWay, _box.LocalAngles.Y, 0.01f);
        _world.Run(0.5f);
        Assert.Equal(atTheEnd, _box.LocalAngles.Y, 0.01f);
    }

    [Fact]
    public void An_endless_spin_goes_on_from_where_each_turn_ended()
    {
        _box.LocalAngles = Vector3.Zero;
        _box.TweenLocalAngles(new Vector3(0, 90, 0), 1, Turning.AddLocal).Ease(Ease.Linear).Loops(-1, LoopKind.Incremental);

        _world.Run(2.5f);
        // Two and a half turns of 90 degrees make 225. If each pass began again at 0, the result
        // would be 45.
        Assert.Equal(225, _box.LocalAngles.Y, 0.01f);
    }

    [Fact]
    public void A_look_turns_to_face_the_point()
    {
        _box.TweenLookAt(_box.Position + new Vector3(-3, 0, 0), 0.25f);
        _world.Run(0.25f);

        Assert.Equal(new Vector3(-1, 0, 0), _box.Forward, Near);
    }

    [Fact]
    public void A_body_is_moved_by_requests_in_physics_steps_so_that_a_wall_can_stop_it()
    {
        // The bodies travel in separate lanes, z 0 and z 10, and the wall stands only in the
        // second.
        var free = MakeBody(new Vector3(0, 0, 0));
        var stopped = MakeBody(new Vector3(0, 0, 10));
        var wall = new SceneObject(_world.World, "wall");
        wall.Add<BoxCollider>().Size = new Vector3(1, 4, 4);
        wall.Transform.Position = new Vector3(3, 0, 10);
        _world.World.Objects.Place(wall);

        free.TweenMove(new Vector3(6, 0, 0), 1);
        stopped.TweenMove(new Vector3(6, 0, 10), 1);
        // Starting the tween must not move the body; that is left to the physics steps.
        Assert.Equal(0, free.Position.X);

        _world.Run(1.1f);
        Assert.Equal(6, free.Position.X, 0.01f);
        // The wall is 1 thick around x 3, so its near face is at 2.5. A body that ignored it would
        // end at 6.
        Assert.InRange(stopped.Position.X, 1, 2.6f);
    }

    public void Dispose() => _world.Dispose();

    private Body MakeBody(Vector3 position)
    {
        var made = new SceneObject(_world.World, "body");
        made.Add<SphereCollider>();
        made.Transform.Position = position;
        var body = made.Add<Body>();
        _world.World.Objects.Place(made);
        return body;
    }

    private static bool Near(Vector3 one, Vector3 other) => Vector3.Distance(one, other) < 0.01f;
}
