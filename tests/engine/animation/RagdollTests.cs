/*
 * Takes a figure from animation to physics and back. Limbs are child objects named after bones,
 * each with a body and a collider; while the bodies are kinematic they go with the pose, and once
 * released they lead the bones. The test switches the animator off, frees the limbs, lets them
 * fall and switches the animator on again.
 */
using System.Numerics;
using Engine;

namespace Tests.Animation;

public sealed class RagdollTests
{
    /// <summary>
    /// The arm is held at 90 degrees throughout "swing", so the pose is the same at whatever time
    /// it is compared.
    /// </summary>
    private const string Swinger = """{ "clips": ["moves"], "layers": { "body": { "states": { "Swing": { "clip": "swing" } } } } }""";

    [Fact]
    public void Without_its_animator_a_figure_falls_out_of_the_pose_in_which_it_stood()
    {
        using var stage = new Stage(Swinger);
        var animator = stage.AddFigure();
        // Away from the origin, a mix-up of world and figure space would show in the matrices.
        animator.Transform.Position = new Vector3(5, 0, 0);
        var bones = animator.Get<ModelRenderer>()!.Bones;
        var hips = AddLimb(animator, "hips");
        var arm = AddLimb(animator, "arm", hips);
        PutGround(stage.World.World);
        stage.World.Step();
        // A copy, because the bones are read again after they have moved.
        var standing = bones.ToArray();

        animator.Enabled = false;
        stage.World.Step();
        Assert.All(bones.Zip(standing), pair => Near(pair.First, pair.Second));

        foreach (var body in new[] { hips, arm })
        {
            (body.IsKinematic, body.UsesGravity) = (false, true);
            // Colliders stay off until the fall.
            body.Get<Collider>()!.Enabled = true;
            body.AddForce(new Vector3(60, 0, 0));
        }

        stage.World.Run(3);
        Assert.True(hips.Position.Y < 0.5f, $"the hips hang at {hips.Position}");
        // Bone 1 is the arm; its matrix is relative to the figure, and the figure's own matrix
        // brings it into the world.
        Near(arm.Transform.Matrix, bones[1] * animator.Transform.Matrix);

        animator.Enabled = true;
        stage.World.Step();
        Assert.All(bones.Zip(standing), pair => Near(pair.First, pair.Second));
        Assert.Empty(stage.World.Logged);
    }

    private static Body AddLimb(Animator figure, string bone, Body? above = null)
    {
        var limb = new SceneObject(figure.World, bone);
        limb.Add(new CapsuleCollider { Radius = 0.15f, Height = 0.8f, Center = new Vector3(0, 0.4f, 0), Enabled = false });
        var body = limb.Add(new Body { IsUpright = false, IsKinematic = true });
        limb.Add<Limb>();

        // The hips have nothing above them and so get no joint.
        if (above is not null)
            limb.Add(new Joint { ConnectedTo = above });

        limb.Transform.SetParent(above?.Transform ?? figure.Transform);
        return body;
    }

    private static void PutGround(World world)
    {
        var ground = new SceneObject(world, "ground");
        // A box 1 high with its centre at -0.5 has its top at height 0.
        ground.Add(new BoxCollider { Size = new Vector3(50, 1, 50), Center = new Vector3(0, -0.5f, 0) });
        world.Objects.Place(ground);
    }

    private static void Near(Matrix4x4 expected, Matrix4x4 actual)
    {
        for (var row = 0; row < 4; row++)
            Assert.True(Vector4.Distance(Row(expected, row), Row(actual, row)) < 0.001f, $"{actual} is not {expected}");
    }

    private static Vector4 Row(Matrix4x4 matrix, int row) => new(matrix[row, 0], matrix[row, 1], matrix[row, 2], matrix[row, 3]);
}
