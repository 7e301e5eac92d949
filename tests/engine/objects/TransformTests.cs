/*
 * Checks the geometry of transforms: angles, poses below parents, the order of children, and the
 * vector and rotation helpers. Forward is +Z, right is +X, and a positive yaw turns forward to the
 * right. Make builds objects without placing them, and Near compares vectors within a thousandth,
 * since the results carry rounding errors.
 */
using System.Numerics;
using Engine;

namespace Tests.Objects;

public sealed class TransformTests : IDisposable
{
    private readonly TestWorld _world = new();

    [Fact]
    public void Yaw_turns_forward_into_right()
    {
        var turned = Make(angles: new Vector3(0, 90, 0));

        Near(Vector3.UnitX, turned.Forward);
        Near(-Vector3.UnitZ, turned.Right);
        // Angles read back lie from 0 up to 360, so -90 becomes 270.
        Near(new Vector3(0, 270, 0), Make(angles: new Vector3(0, -90, 0)).LocalAngles);
    }

    [Theory]
    [InlineData(0, 0, 0)]
    [InlineData(30, 200, 10)]
    [InlineData(-80, 359, 180)]
    [InlineData(90, 45, 30)]
    [InlineData(135, 10, 0)]
    public void Angles_read_back_give_the_same_rotation(float pitch, float yaw, float roll)
    {
        var rotation = Angles.ToRotation(new Vector3(pitch, yaw, roll));
        var read = Angles.FromRotation(rotation);

        // A quaternion and its negative are the same rotation, so the size of the dot product must
        // be about 1. The angles themselves are not compared: at a pitch of 90, yaw and roll turn
        // about the same axis and many pairs fit.
        Assert.InRange(MathF.Abs(Quaternion.Dot(rotation, Angles.ToRotation(read))), 0.99999f, 1.00001f);
        Assert.All([read.X, read.Y, read.Z], angle => Assert.InRange(angle, 0, 359.9999f));
    }

    [Fact]
    public void Changing_the_pitch_leaves_yaw_and_roll_alone()
    {
        var aimed = Make(angles: new Vector3(0, 40, 5));

        // The loop ends at 315 and passes 90 and 270, where yaw and roll could not be told apart
        // if they were worked out from the rotation.
        for (var pitch = 0f; pitch < 360; pitch += 45)
            aimed.LocalAngles = aimed.LocalAngles with { X = pitch };

        Near(new Vector3(315, 40, 5), aimed.LocalAngles);
    }

    [Fact]
    public void World_and_local_poses_agree_below_turned_and_scaled_parents()
    {
        var parent = Make(new Vector3(10, 0, 0), new Vector3(0, 90, 0), scale: 2);
        var child = Make();
        child.SetParent(parent, keepWorldPose: false);
        child.LocalPosition = new Vector3(0, 1, 3);

        // Scaled by 2 the point is (0, 2, 6), the yaw of 90 turns it to (6, 2, 0), and the
        // parent's position adds 10.
        Near(new Vector3(16, 2, 0), child.Position);
        Near(Vector3.UnitX, child.Forward);
        Near(new Vector3(0, 1, 3), parent.PointFromWorld(child.Position));

        child.Position = new Vector3(10, 0, -4);
        // The offset (0, 0, -4) lies along the parent's right, and halving it for the scale gives
        // 2.
        Near(new Vector3(2, 0, 0), child.LocalPosition);

        parent.LocalAngles = Vector3.Zero;
        Near(new Vector3(14, 0, 0), child.Position);
    }

    [Fact]
    public void A_new_parent_keeps_the_world_pose_unless_told_otherwise()
    {
        var parent = Make(new Vector3(5, 0, 5), new Vector3(0, 45, 0), scale: 4);
        var child = Make(new Vector3(1, 2, 3), new Vector3(0, 10, 0));

        child.SetParent(parent);
        Near(new Vector3(1, 2, 3), child.Position);
        Near(new Vector3(0, 10, 0), child.WorldAngles);
        Near(Vector3.One, child.WorldScale);

        child.SetParent(null);
        Near(new Vector3(1, 2, 3), child.LocalPosition);

        child.SetParent(parent, keepWorldPose: false);
        Near(Vector3.Zero, child.LocalPosition);
        Near(parent.Forward, child.Forward);
        Assert.Throws<InvalidOperationException>(() => parent.SetParent(child));
    }

    [Fact]
    public void A_flattened_object_still_takes_children_and_points()
    {
        var flat = Make();
        flat.LocalScale = new Vector3(0, 1, 0);
        var child = Make(new Vector3(1, 2, 3));

        child.SetParent(flat);

        // A scale of 0 cannot be divided out, so those axes give 0 and not infinity.
        Assert.Equal(new Vector3(0, 2, 0), child.LocalPosition);
        Assert.True(float.IsFinite(flat.PointFromWorld(Vector3.One).X));
    }

    [Fact]
    public void Children_are_ordered_and_can_move_to_the_top()
    {
        var parent = Make();
        var (a, b, c) = (Make(), Make(), Make());
        Array.ForEach([a, b, c], child => child.SetParent(parent));

        a.MoveToTop();
        Assert.Equal([b, c, a], parent.Children);
        a.SiblingIndex = 1;
        Assert.Equal([b, a, c], parent.Children);
    }

    [Fact]
    public void Short_vectors_have_no_direction_and_blends_take_the_shorter_way()
    {
        Assert.Equal(Vector3.Zero, new Vector3(0.00001f, 0, 0).Direction());
        Assert.True(Vector3.Zero.IsNear(new Vector3(0.000009f, 0, 0)));
        Assert.Equal(Quaternion.Identity, Maths.LookRotation(Vector3.Zero));
        Near(new Vector3(1, -1, 0) / MathF.Sqrt(2), Vector3.Transform(Vector3.UnitZ, Maths.LookRotation(new Vector3(3, -3, 0))));

        // From 350 to 30 the short way is 40 degrees, and half of it leads to 370, which is 10.
        // Below, 30 of the 100 degrees to 90 lead to 20.
        var half = Maths.Blend(Angles.Yaw(350), Angles.Yaw(30), 0.5f);
        Near(new Vector3(0, 10, 0), Angles.FromRotation(half));
        Near(new Vector3(0, 20, 0), Angles.FromRotation(Maths.RotateTowards(Angles.Yaw(350), Angles.Yaw(90), 30)));
        // Halves go to the even neighbour: 0.5 to 0, but 1.5 and 2.5 both to 2.
        Assert.Equal([0, 2, 2, -2], new[] { 0.5f, 1.5f, 2.5f, -1.5f }.Select(Maths.Round));
    }

    public void Dispose() => _world.Dispose();

    private static void Near(Vector3 expected, Vector3 actual) =>
        Assert.True(Vector3.Distance(expected, actual) < 0.001f, $"expected {expected}, was {actual}");

    private Transform Make(Vector3 position = default, Vector3 angles = default, float scale = 1)
    {
        var made = new SceneObject(_world.World).Transform;
        made.LocalPosition = position;
        made.LocalAngles = angles;
        made.LocalScale = new Vector3(scale);
        return made;
    }
}
