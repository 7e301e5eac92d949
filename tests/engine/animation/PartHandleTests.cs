/*
 * Checks the two-way bond between part handles and a turret's skeleton. Handles are child objects
 * that first take their places from the bones of the same name; turning a handle then turns the
 * bone. The animator's recoil is added on top of that aim, and the handle itself doesn't feel it.
 */
using System.Numerics;
using Engine;

namespace Tests.Animation;

public sealed class PartHandleTests : IDisposable
{
    private readonly TestWorld _world = new();

    [Fact]
    public void Objects_aim_a_turret_and_its_animator_adds_the_recoil()
    {
        var turret = new SceneObject(_world.World, "Turret");
        turret.Transform.Position = new Vector3(4, 0, 0);
        var renderer = turret.Add(new ModelRenderer { Model = _world.World.Assets.Get<Model>("turrets/machine_gun") });

        var animator = turret.Add(new Animator { Controller = _world.World.Assets.Get<AnimatorController>("gun_turret") });
        var head = AddHandle("head", turret);
        // The barrel hangs on the head, so a turn of the head carries it along.
        var barrel = AddHandle("barrel", head);
        _world.World.Objects.Place(turret);
        // The joint is read before the first step, to show that stepping leaves the bone where the
        // handle was placed.
        var (part, joint) = (renderer.Model!.Skeleton!.IndexOf("barrel"), barrel.Transform.Position);
        _world.Step();
        Near(joint, PartInWorld());

        // A quarter turn to the right, and the barrel a little up.
        head.Transform.LocalAngles = new Vector3(0, 90, 0);
        barrel.Transform.LocalAngles = new Vector3(-30, 0, 0);
        _world.Step();
        Near(barrel.Transform.Position, PartInWorld());
        // The bone's matrix is relative to the turret, which is moved but not turned, so
        // directions need no conversion.
        Near(barrel.Transform.Forward, Vector3.TransformNormal(Vector3.UnitZ, renderer.Bones[part]));

        animator.Trigger("Attack");
        _world.Run(0.05f);
        // Measured along the barrel's own forward, the recoil is 0.12 backwards.
        Assert.Equal(-0.12f, Vector3.Dot(PartInWorld() - barrel.Transform.Position, barrel.Transform.Forward), 0.05f);

        Vector3 PartInWorld() => turret.Transform.PointToWorld(renderer.Bones[part].Translation);
    }

    public void Dispose() => _world.Dispose();

    private SceneObject AddHandle(string part, SceneObject parent)
    {
        var handle = new SceneObject(_world.World, part);
        handle.Add(new PartHandle { Part = part });
        handle.Transform.SetParent(parent.Transform);
        return handle;
    }

    private static void Near(Vector3 expected, Vector3 actual) => Assert.True(Vector3.Distance(expected, actual) < 0.01f, $"{expected} is not {actual}.");
}
