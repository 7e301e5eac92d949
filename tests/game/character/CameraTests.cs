/*
 * Raises the game's camera events and checks which virtual camera is live and what pose the view
 * has after some frames. The constructor puts a sight into the level and lets the game run for a
 * second, so that each test begins with a calm view. Locks are tested by raising requests while
 * they hold, and flights by stepping frame by frame and measuring the longest jump.
 */
using System.Numerics;
using Engine;
using Game.Config;
using Game.Core;
using Game.Events;
using Tests.Core;

namespace Tests.Character;

public sealed class CameraTests : IDisposable
{
    private readonly GameRun _run = GameRun.InFirstLevel();
    private readonly Transform _sight;

    public CameraTests()
    {
        _sight = new SceneObject(_run.World, "Sight").Transform;
        _sight.Position = new Vector3(20, 0, 15);
        _run.World.Objects.Place(_sight.Object);
        // Lets the camera settle, since several tests take the view from here as their baseline.
        _run.Run(1);
    }

    private CameraContainer Cameras => _run.Get<CameraContainer>();

    private CameraPose View => _run.World.Cameras.Pose;

    /// <summary>
    /// The live camera is a VirtualCamera and the argument a CameraController, so they are compared
    /// by the object that both sit on.
    /// </summary>
    private bool IsLive(Game.Entity.CameraController camera) => _run.World.Cameras.Live?.Object == camera.Object;

    [Fact]
    public void Fights_lower_the_view_and_locks_hold_it()
    {
        var high = View.Position.Y;
        GameRun.Raise(new CameraEvents.OnAttackCamera());
        GameRun.Raise(new CameraEvents.OnAttackCameraLock());
        // Comes while the attack lock holds, so it must not lift the view again.
        GameRun.Raise(new CameraEvents.OnFollowingCamera());
        _run.Run(1);
        Assert.True(View.Position.Y < high - 1);

        GameRun.Raise(new CameraEvents.OnAttackCameraUnlock());
        GameRun.Raise(new CameraEvents.OnCameraLock());
        GameRun.Raise(new CameraEvents.OnFollowingCamera());
        _run.Step();
        Assert.True(IsLive(Cameras.AttackCamera));

        // The follow request made under the lock was kept, and unlocking carries it out; the
        // attack request after the new lock has no effect yet.
        GameRun.Raise(new CameraEvents.OnCameraUnlock());
        GameRun.Raise(new CameraEvents.OnCameraLock());
        GameRun.Raise(new CameraEvents.OnAttackCamera());
        _run.Step();
        Assert.True(IsLive(Cameras.FollowingCamera));
        Assert.True(_run.Get<CameraSMController>().IsCameraFree);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void After_a_talk_the_camera_follows_the_player_unless_he_is_still_fighting(bool isFighting)
    {
        GameRun.Raise(new CameraEvents.OnAttackCamera());
        GameRun.Raise(new CameraEvents.OnCameraLock());

        if (!isFighting)
            GameRun.Raise(new CameraEvents.OnFollowingCamera());

        GameRun.Raise(new CameraEvents.OnCameraUnlock());

        Assert.Equal(!isFighting, _run.Get<CameraSMController>().IsCameraFree);
    }

    [Fact]
    public void A_flight_to_a_sight_and_back_begins_and_ends_without_a_jump()
    {
        var arrived = GameRun.Hear<CameraEvents.OnTaskTargetObserving>();
        var back = GameRun.Hear<TaskEvents.Observe.OnTaskObserveComplete>();
        var start = View;
        GameRun.Raise(new TaskEvents.Observe.OnTaskObserveStart());
        GameRun.Raise(new TaskEvents.Observe.OnCameraTargetFocus(_sight));

        // 29 metres a second, and half as much again in the middle.
        var longestStep = Fly(() => arrived.Count == 1);
        // The lower bound proves that the view moved at all. At 60 frames a second, one and a half
        // times 29 metres a second would be 0.725 metres a frame, just under the upper bound.
        Assert.InRange(longestStep, 0.1f, 0.75f);
        var offset = Cameras.FollowingCamera.Get<VirtualCamera>()!.FollowOffset;
        Assert.Equal(_sight.Position + offset, View.Position, Near);
        Assert.False(_run.Get<CameraSMController>().IsCameraFree);

        Assert.InRange(Fly(() => back.Count == 1), 0.1f, 0.75f);
        Assert.Equal(start.Position, View.Position, Near);
        // Any blend left after the event may move the view by at most a centimetre a frame.
        Assert.InRange(Fly(() => !_run.World.Cameras.IsBlending), 0, 0.01f);
        Assert.True(_run.Get<CameraSMController>().IsCameraFree);
    }

    [Fact]
    public void An_interrupted_flight_does_not_change_how_the_next_one_looks()
    {
        var wide = Cameras.FollowingCamera.Get<VirtualCamera>()!;
        GameRun.Raise(new CameraEvents.OnTutorialObserve());
        wide.Transform.LocalAngles = new Vector3(20, 40, 0);
        _run.Step();

        // Each flight is cut off by the next after 0.3 seconds, so a flight that took its final
        // angles from the half-finished view would end up turned.
        for (var i = 0; i < 3; i++)
        {
            GameRun.Raise(new CameraEvents.OnCameraTutorialFocus(_sight, IsReversed: false));
            _run.Run(0.3f);
        }

        _run.Run(3);
        Assert.Equal(55, Angles.FromRotation(View.Rotation).X, 0.01);
        // Compared as a difference of angles, because 359.99 degrees is as good as 0.
        Assert.Equal(0, Angles.Difference(0, Angles.FromRotation(View.Rotation).Y), 0.01);
    }

    [Fact]
    public void Build_sites_lend_their_eyes_one_after_the_other()
    {
        var sites = new[] { AddSite(), AddSite() };
        GameRun.Raise(new CameraEvents.OnUpgradeCameraSet(sites[0]));
        GameRun.Raise(new CameraEvents.OnUpgradeCameraSet(sites[1]));
        _run.Step();
        Assert.Same(sites[1], _run.World.Cameras.Live);

        // Ending the build must return to the following camera, not to the first site.
        GameRun.Raise(new TurretEvents.OnUpgradeProcessComplete());
        _run.Step();
        Assert.True(IsLive(Cameras.FollowingCamera));
    }

    [Fact]
    public void A_temporary_look_closer_is_taken_back()
    {
        var usual = View.FieldOfView;
        GameRun.Raise(new CameraEvents.OnFOVIn(30, IsTemporary: true, Duration: 1));
        var transition = GameConfig.Instance.Camera.General.FOVTransitionDuration;
        _run.Run(transition + 0.1f);
        Assert.Equal(30, View.FieldOfView, 0.01);

        _run.Run(transition + 1.1f);
        // The look began two transitions and 1.2 seconds ago: one transition in, one second held,
        // one transition out, and 0.2 to spare.
        Assert.Equal(usual, View.FieldOfView, 0.01);
    }

    [Fact]
    public void Only_blasts_in_sight_shake_the_view_and_not_for_long()
    {
        var calm = View.Position;
        _run.World.Cameras.Shake(_sight.Position + new Vector3(100, 0, 0));
        _run.Step();
        Assert.Equal(calm, View.Position);

        _run.World.Cameras.Shake(_run.Get<Game.Entity.CharacterController>().GetPosition());
        _run.Run(0.1f);
        Assert.InRange(Vector3.Distance(calm, View.Position), 0.0001f, 0.15f);
        _run.Run(0.2f);
        Assert.Equal(calm, View.Position);
    }

    public void Dispose() => _run.Dispose();

    private static bool Near(Vector3 one, Vector3 other) => Vector3.Distance(one, other) < 0.01f;

    /// <summary>The longest way that the view goes in a frame until something happens.</summary>
    private float Fly(Func<bool> isOver)
    {
        var longest = 0f;

        // The condition has to come true at some point, as nothing else ends the loop. If it holds
        // already, no frame runs and the result is 0, which fails a caller's lower bound of 0.1.
        while (!isOver())
        {
            var before = View.Position;
            _run.Step();
            longest = Math.Max(longest, Vector3.Distance(before, View.Position));
        }

        return longest;
    }

    private VirtualCamera AddSite()
    {
        var site = new SceneObject(_run.World, "Site").Add(new VirtualCamera { Priority = 1 });
        _run.World.Objects.Place(site.Object);
        return site;
    }
}
