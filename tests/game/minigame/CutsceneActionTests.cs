/*
 * Plays a small scene of its own to check the actions that a cutscene starts and the tools that
 * turn an object into a bare double. The constructor writes the scene into an extra content
 * folder, loads it and takes one step, so each test begins with the objects at their starting
 * poses.
 */
using System.Numerics;
using Engine;
using Game.MiniGame;
using Tests.Content;

namespace Tests.MiniGame;

public sealed class CutsceneActionTests : IDisposable
{
    /// <summary>
    /// Objects refer to each other by name, also to ones that come later in the list. The bike is
    /// twice its size, so the seat at 0.5 is 1 above the path, and its follower stays off until
    /// "Drive" enables it.
    /// </summary>
    private const string Stage = """
        [
          { "name": "North", "Spline": { "points": [[0, 0, 0], [0, 0, 50]] } },
          { "name": "East", "Spline": { "points": [[10, 0, 0], [60, 0, 0]] } },
          {
            "name": "Bike", "scale": 2, "SplineFollower": { "path": "North", "speed": 5, "isFollowing": true, "enabled": false },
            "children": [{ "name": "Seat", "at": [0, 0.5, 0] }],
          },
          {
            "name": "Rider", "at": [7, 0, 7], "turn": 45, "Animator": { "controller": "rider" }, "ModelRenderer": { "model": "figures/companion" },
            "CutsceneAnimator": { "cutsceneTime": 2, "onStartActions": ["Mount", "Drive"], "onEndActions": ["Turn off"] },
          },
          { "name": "Mount", "ChangeParent_CSAction": { "objectToChange": "Rider", "setToParent": "Seat" } },
          { "name": "Drive", "SplineFollowerControll_CSAction": { "splineFollower": "Bike", "isEnable": true } },
          { "name": "Turn off", "SplineFollowerChanged_CSAction": { "splineFollower": "Bike", "targetSpline": "East" } },
          {
            "name": "Double", "at": [-5, 0, 0], "turn": 90, "CopyTransformFrom": { "target": "Bike" }, "PrefabScriptRemover": {}, "SphereCollider": {},
            "children": [{ "active": false, "Spinning": {} }],
          },
        ]
        """;

    private readonly ContentFolder _content = new ContentFolder().With("scenes/Stage.json", Stage);
    private readonly TestWorld _world;

    public CutsceneActionTests()
    {
        _world = new TestWorld(DevWorld.Options with { ExtraContentFolder = _content.Path });
        _world.World.Scenes.Load("Stage");
        _world.Step();
    }

    [Fact]
    public void A_ride_seats_its_rider_at_once_and_changes_to_the_start_of_another_path_after_its_time()
    {
        var ride = _world.World.Objects.Find<CutsceneAnimator>()!;

        ride.Animate();
        _world.Run(1);
        // One second at speed 5 brings the rider to 5 along North, at the seat's height of 1. His
        // own place and turn have to be gone.
        Assert.Equal(0, Vector3.Distance(new Vector3(0, 1, 5), ride.Transform.Position), 0.2f);
        Assert.Equal(1, ride.Transform.Forward.Z, 0.01f);

        _world.Run(2);
        // The ride ends after 2 seconds and the bike changes to the start of East, at 10. The
        // third second adds 5, which makes 15.
        Assert.Equal(0, Vector3.Distance(new Vector3(15, 1, 0), ride.Transform.Position), 0.3f);
    }

    [Fact]
    public void A_double_takes_the_pose_of_its_target_and_keeps_only_the_components_of_the_engine()
    {
        var remover = _world.World.Objects.Find<PrefabScriptRemover>()!;
        var left = new List<Component>();

        // Copying has to come first, because Remove takes CopyTransformFrom away as well.
        remover.Get<CopyTransformFrom>()!.Copy();
        remover.Remove();

        Assert.Equal((Vector3.Zero, Vector3.UnitZ, new Vector3(2)), (remover.Transform.Position, remover.Transform.Forward, remover.Transform.LocalScale));
        remover.Object.GetAllInChildren(left, includeInactive: true);
        // The inactive child is searched too, so its Spinning must be gone. The remover itself
        // stays.
        Assert.Equal([typeof(PrefabScriptRemover), typeof(SphereCollider)], left.Select(one => one.GetType()));
    }

    /// <summary>
    /// The world is closed before the folder that its scene came from.
    /// </summary>
    public void Dispose()
    {
        _world.Dispose();
        _content.Dispose();
    }
}
