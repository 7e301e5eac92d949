/*
 * Checks bodies that tumble freely: how they fall, settle, repeat a fall exactly, notice changed
 * obstacles and hang together by a joint. The constructor lays a ground whose top is at height 0,
 * and Loose drops bodies that have gravity and may tip over. Tests let seconds pass and compare
 * where things come to rest.
 */
using System.Numerics;
using Engine;

namespace Tests.Physics;

public sealed class TumbleTests : IDisposable
{
    private readonly PhysicsLab _lab = new();

    public TumbleTests() => _lab.Box(new Vector3(0, -0.5f, 0), new Vector3(50, 1, 50), name: "ground");

    [Fact]
    public void Debris_falls_on_the_ground_and_comes_to_rest()
    {
        var crate = Loose(_lab, new BoxCollider(), new Vector3(0, 3, 0), new Vector3(30, 0, 20));
        var wall = _lab.Box(new Vector3(2, 1, 0), new Vector3(0.4f, 2, 5));
        crate.Velocity = new Vector3(3, 0, 0);

        _lab.Run(4);

        Assert.Equal(0.5f, crate.Position.Y, 0.02f);
        // The wall's face at 1.8 less half a crate leaves 1.3.
        Assert.True(crate.Position.X is > 0.5f and < 1.35f, $"{crate.Position}");
        Assert.True(crate.Velocity.Length() < 0.05f);

        wall.Object.DestroyNow();
        crate.AddForce(new Vector3(300, 0, 0));
        _lab.Run(2);
        // A crate that has come to rest must still answer to a force.
        Assert.True(crate.Position.X > 2, $"{crate.Position}");

        crate.IsKinematic = true;
        crate.Push(new Vector3(0, 9, 0));
        var rest = crate.Position;
        _lab.Run(0.2f);
        Assert.Equal(rest, crate.Position);
    }

    [Fact]
    public void A_heap_falls_the_same_way_each_time()
    {
        var first = Heap(_lab);
        // The second lab needs its own ground, since the constructor only serves _lab.
        using var other = new PhysicsLab();
        other.Box(new Vector3(0, -0.5f, 0), new Vector3(50, 1, 50), name: "ground");

        // Exact equality: the same setup in the same order must give the same result to the last
        // bit.
        Assert.Equal(first, Heap(other));

        static Vector3[] Heap(PhysicsLab lab)
        {
            // ToArray puts up the crates before time runs. Left lazy, they would only appear when
            // their positions are read.
            var crates = Enumerable.Range(0, 25).Select(i => Loose(lab, new BoxCollider(), new Vector3(i % 3 * 0.4f, 1 + i, i % 2 * 0.3f), new Vector3(i * 20))).ToArray();
            lab.Run(4);
            return [.. crates.Select(crate => crate.Position)];
        }
    }

    [Fact]
    public void Obstacles_count_as_they_are_now_and_not_as_they_once_were()
    {
        var platform = _lab.Box(new Vector3(5, 0, 0), Vector3.One);
        var post = Loose(_lab, new BoxCollider(), new Vector3(0, 3, 0), Vector3.Zero);
        post.IsKinematic = true;
        var crate = Loose(_lab, new BoxCollider(), new Vector3(5, 4, 0), Vector3.Zero);
        // Lets the engine take in the old size and the kinematic post before both change.
        _lab.Run(0.1f);

        platform.Size = new Vector3(3);
        post.IsKinematic = false;
        _lab.Run(3);

        // The platform's top rises from 0.5 to 1.5, and half a crate comes on top.
        Assert.Equal(2, crate.Position.Y, 0.02f);
        Assert.True(Vector3.Distance(new Vector3(0, 0.5f, 0), post.Position) < 0.02f, $"{post.Position}");
    }

    [Fact]
    public void A_joint_keeps_limb_and_trunk_together()
    {
        var trunk = Loose(_lab, new CapsuleCollider { Radius = 0.2f, Height = 0.8f }, new Vector3(0, 2, 0), Vector3.Zero);
        // The centre lies half the height below the origin, so the arm's position is its upper
        // end, the shoulder.
        var arm = Loose(
            _lab, new CapsuleCollider { Radius = 0.1f, Height = 0.6f, Center = new Vector3(0, -0.3f, 0) }, new Vector3(0.3f, 2.3f, 0), Vector3.Zero);
        arm.Transform.SetParent(trunk.Transform);
        arm.Object.Add(new Joint { ConnectedTo = trunk });
        var shoulder = trunk.Transform.PointFromWorld(arm.Position);

        trunk.Velocity = new Vector3(4, 1, 2);
        trunk.AngularVelocity = new Vector3(0, 0, 5);

        for (var i = 0; i < 300; i++)
        {
            // Frames needn't coincide with steps, so the joint has to hold in the shown poses too.
            _lab.Step(1 / 144f);
            var slip = Vector3.Distance(trunk.Transform.PointToWorld(shoulder), arm.Transform.Position);
            Assert.True(slip < 0.05f, $"the arm came off by {slip} in frame {i}");
        }

        Assert.True(trunk.Position.Y is > 0.1f and < 0.6f, $"{trunk.Position}");
    }

    public void Dispose() => _lab.Dispose();

    private static Body Loose(PhysicsLab lab, Collider collider, Vector3 at, Vector3 angles)
    {
        // The angles are set before the Body is added, so it starts out turned.
        lab.Put(collider, at).Transform.LocalAngles = angles;
        return collider.Object.Add(new Body { IsUpright = false, UsesGravity = true });
    }
}
