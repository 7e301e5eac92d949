/*
 * Sends a follower along a bent spline and checks its pace, its direction and the stops on its
 * way. The route and the follower come from a scene text, which the constructor opens, starts and
 * steps once before it looks up the follower. Triggers on the spline call Stop on the Bike, which
 * counts the call and switches the following off, so a test has to switch it on again to go
 * further.
 */
using System.Numerics;
using Engine;
using Tests.Content;

namespace Tests.Animation;

public sealed class SplineTests : IDisposable
{
    private const string Route = """
        [
          {
            "name": "Route",
            "at": [0, 0, 0],
            "Spline": {
              "points": [[0, 0, 0], [0, 0, 10], [10, 0, 10], [10, 0, 20]],
              "triggerGroups": [
                { "triggers": [{ "at": 0.4, "actions": [{ "on": "Bike", "do": "Stop" }] }, { "at": 0.8, "actions": [{ "on": "Bike", "do": "Stop" }] }] },
              ],
            },
          },
          { "name": "Bike", "SplineFollower": { "path": "Route", "speed": 6 }, "Bike": {} },
        ]
        """;

    private readonly ContentFolder _content = new ContentFolder().With("scenes.json", """{ "scenes": ["Road"] }""").With("scenes/Road.json", Route);
    private readonly TestWorld _world;
    private readonly SplineFollower _follower;

    public SplineTests()
    {
        _world = _content.Open();
        _world.World.Scenes.Start();
        _world.Step();
        _follower = _world.World.Objects.Current.Roots.Single(root => root.Name == "Bike").Get<SplineFollower>()!;
    }

    [Fact]
    public void A_follower_keeps_its_pace_through_bends_and_looks_ahead()
    {
        _follower.IsFollowing = true;
        var last = _follower.Transform.Position;
        _world.Step();

        for (var frame = 0; frame < 120; frame++)
        {
            last = _follower.Transform.Position;
            // Set anew in each frame, so that a stop on the way can't end the measurement.
            _follower.IsFollowing = true;
            _world.Step();
            var step = _follower.Transform.Position - last;
            // Speed 6 at 60 frames a second makes 0.1 a frame, in bends as well as on the
            // straight.
            Assert.Equal(0.1f, step.Length(), 0.01f);
            // A dot product of 0.98 allows about 11 degrees between the way and the view.
            Assert.True(Vector3.Dot(step.Direction(), _follower.Transform.Forward) > 0.98f);
        }
    }

    [Fact]
    public void It_halts_at_each_stop_and_passes_none_when_it_is_placed()
    {
        _follower.IsFollowing = true;
        // Ten seconds at speed 6 would cover far more than the route, so only the stop can hold it
        // at 0.4.
        _world.Run(10);
        Assert.Equal(0.4f, _follower.Fraction, 0.01f);

        var stops = _follower.Path!.TriggerGroups[0].Triggers;
        // Lands at 0.825, just past the second stop. Being placed there must not set it off, so
        // the count below stays at the one from 0.4.
        _follower.Fraction = stops[1].At + 0.025f;
        _follower.IsFollowing = true;
        _world.Run(10);

        Assert.Equal(1, _follower.Fraction);
        Assert.Equal(new Vector3(10, 0, 20), _follower.Transform.Position);
        Assert.Equal(1, _follower.Get<Bike>()!.Stops);
    }

    public void Dispose()
    {
        _world.Dispose();
        _content.Dispose();
    }

    public sealed class Bike : Component
    {
        public int Stops { get; private set; }

        public void Stop()
        {
            Stops++;
            Get<SplineFollower>()!.IsFollowing = false;
        }
    }
}
