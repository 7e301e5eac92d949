/*
 * Checks which virtual camera the view follows, how it blends, shakes and tracks targets, and how
 * points map between world and screen. Place spawns a camera in the test's own world; Cameras
 * picks the live one by priority, then by which was switched on last, and moves Pose as Step or
 * Run lets time pass. A Step before a second camera is placed lets the first take charge, so that
 * a blend starts from it.
 */
using System.Numerics;
using Engine;

namespace Tests.Drawing;

public sealed class CameraTests : IDisposable
{
    private readonly TestWorld _world = new();

    private Cameras Cameras => _world.World.Cameras;

    [Fact]
    public void The_view_glides_to_the_highest_priority_and_can_be_read_on_the_way()
    {
        var near = Place(new Vector3(0, 0, 0), priority: 10, fieldOfView: 40);
        _world.Step();
        Assert.False(Cameras.IsBlending);

        var far = Place(new Vector3(10, 0, 0), priority: 1, fieldOfView: 60);
        _world.Run(0.5f);
        Assert.Equal(0, Cameras.Pose.Position.X);

        (near.Priority, far.Priority) = (1, 10);
        Assert.True(Cameras.IsBlending);
        // A blend takes about a second. Halfway, x is near 5 between 0 and 10, and the field of
        // view near 50 between 40 and 60. The 0.6 seconds that follow carry it past its end.
        _world.Run(0.5f);
        Assert.Equal(5, Cameras.Pose.Position.X, 0.5f);
        Assert.Equal(50, Cameras.Pose.FieldOfView, 1f);

        _world.Run(0.6f);
        Assert.False(Cameras.IsBlending);
        Assert.Equal(10, Cameras.Pose.Position.X);
    }

    [Fact]
    public void Among_equals_the_one_switched_on_last_is_live()
    {
        var (first, second) = (Place(Vector3.Zero), Place(Vector3.One));
        Assert.True(Cameras.IsBlending);
        _world.Step();
        Assert.Same(second, Cameras.Live);

        // Both have priority 10, so switching first off and on again is enough to put it ahead of
        // second.
        first.Object.SetActive(false);
        first.Object.SetActive(true);
        _world.Step();
        Assert.Same(first, Cameras.Live);
    }

    [Theory]
    [InlineData(BlendClock.PhysicsStep, 0)]
    [InlineData(BlendClock.Frame, 10)]
    public void In_a_paused_game_only_the_frame_clock_blends(BlendClock clock, float expected)
    {
        Place(Vector3.Zero);
        _world.Step();
        Cameras.BlendClock = clock;
        // Scale 0 halts the physics clock, which leaves the view at 0, while frames go on and 1.1
        // seconds finish the blend.
        _world.World.Time.Scale = 0;
        Place(new Vector3(10, 0, 0));

        _world.Run(1.1f);

        Assert.Equal(expected, Cameras.Pose.Position.X);
    }

    [Fact]
    public void A_blast_jolts_the_view_for_a_moment_also_in_a_paused_game()
    {
        var rest = Place(new Vector3(0, 0, -5)).Transform.Position;
        _world.Step();

        Cameras.Shake(Vector3.Zero, seconds: 0.25f);
        _world.World.Time.Scale = 0;
        _world.Step();
        Assert.NotEqual(rest, Cameras.Pose.Position);

        // Outlasts the 0.25 second shake, after which the pose must match exactly, with no drift
        // left.
        _world.Run(0.3f);
        Assert.Equal(rest, Cameras.Pose.Position);
    }

    [Fact]
    public void World_points_are_found_on_the_screen_and_back()
    {
        // From 10 up and 10 back, looking 45 degrees down aims at the origin, hence 0.5 and 0.5.
        // The point at 20 up and 20 back lies behind the camera and gets a negative Z.
        var camera = Place(new Vector3(0, 10, -10));
        camera.Transform.LocalAngles = new Vector3(45, 0, 0);
        _world.Step();
        var right = new Vector3(2, 0, 0);

        Assert.Equal(0.5f, Cameras.ToViewport(Vector3.Zero).X, 1e-4f);
        Assert.Equal(0.5f, Cameras.ToViewport(Vector3.Zero).Y, 1e-4f);
        Assert.True(Cameras.ToViewport(right).X > 0.5f);
        Assert.True(Cameras.ToViewport(Vector3.UnitZ).Y > 0.5f);
        Assert.True(Cameras.ToViewport(new Vector3(0, 20, -20)).Z < 0);

        var screen = Cameras.ToScreen(right);
        var (origin, direction) = Cameras.ScreenRay(new Vector2(screen.X, screen.Y));
        // Follows the ray to the ground, where y is 0, at -origin.Y / direction.Y along it; x must
        // be the 2 that went in.
        Assert.Equal(right.X, (origin + (direction * (-origin.Y / direction.Y))).X, 1e-3f);
    }

    [Fact]
    public void A_camera_follows_its_target_and_looks_at_another()
    {
        var target = new SceneObject(_world.World, "target");
        _world.World.Objects.Place(target);
        var camera = Place(Vector3.Zero);
        (camera.FollowTarget, camera.FollowOffset, camera.LookTarget) = (target.Transform, new Vector3(0, 5, -5), target.Transform);

        target.Transform.Position = new Vector3(3, 0, 0);
        _world.Step();

        Assert.Equal(new Vector3(3, 5, -5), Cameras.Pose.Position);
        Assert.Equal(0.5f, Cameras.ToViewport(target.Transform.Position).Y, 1e-4f);
    }

    /// <summary>
    /// At 90 degrees the view reaches 1 unit up per unit of depth, so 1280 by 720 reaches 1.78 to
    /// the side. By its shape 600 by 1060 would reach only 0.57, but the side is held at 1.
    /// </summary>
    [Theory]
    [InlineData(1280, 720, 1280f / 720)]
    [InlineData(720, 720, 1)]
    [InlineData(600, 1060, 1)]
    public void An_upright_window_sees_as_far_to_the_sides_as_a_square_one(int width, int height, float side)
    {
        _world.World.Screen.Resize(width, height);
        Place(Vector3.Zero, fieldOfView: 90);
        _world.Step();

        Assert.Equal(1, Cameras.ToViewport(new Vector3(side, 0, 1)).X, 1e-4f);
        var (_, ray) = Cameras.ScreenRay(_world.World.Screen.Size);
        Assert.Equal(side, ray.X / ray.Z, 1e-4f);
    }

    public void Dispose() => _world.Dispose();

    /// <summary>
    /// Calls that leave out the priority tie at 10, so the later camera goes live.
    /// </summary>
    private VirtualCamera Place(Vector3 position, int priority = 10, float fieldOfView = 45)
    {
        var camera = _world.Spawn<VirtualCamera>();
        camera.Transform.Position = position;
        (camera.Priority, camera.FieldOfView) = (priority, fieldOfView);
        return camera;
    }
}
