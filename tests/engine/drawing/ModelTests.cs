/*
 * Checks how models are loaded, joined, shared between renderers, recoloured and swapped for
 * coarser ones by distance. Each test drives a TestWorld of its own, since xUnit builds a new
 * instance of the class per test and disposes it afterwards. Where no real figure is needed, Part
 * makes a tiny model with one vertex per bone, so that bone names and indices alone tell what the
 * engine did.
 */
using System.Numerics;
using Engine;

namespace Tests.Drawing;

public sealed class ModelTests : IDisposable
{
    private readonly TestWorld _world = new();

    [Fact]
    public void Model_files_come_mirrored_into_a_left_handed_world()
    {
        var survivor = _world.World.Assets.Get<Model>("figures/survivor");
        var skeleton = survivor.Skeleton!;

        // Feet on the ground, nearly two metres tall.
        Assert.InRange(survivor.Bounds.Size.Y, 1.7f, 2.2f);
        Assert.Equal(0, survivor.Bounds.Min.Y, 0.05f);

        for (var i = 0; i < skeleton.Bones.Count; i++)
        {
            var bone = skeleton.Bones[i];
            // A parent stands before its children, so poses can be worked out in one forward pass.
            // A root passes too, with -1 as in Part.
            Assert.True(bone.Parent < i);

            // The right side is positive X here. Without mirroring, left and right would change
            // places.
            if (bone.Name.Contains("right"))
                Assert.True(skeleton.RestPose[i].Translation.X > 0, $"{bone.Name} is on the left");
        }
    }

    [Fact]
    public void A_damaged_model_is_named()
    {
        var folder = Directory.CreateTempSubdirectory();

        try
        {
            Directory.CreateDirectory(Path.Combine(folder.FullName, "models"));
            File.WriteAllText(Path.Combine(folder.FullName, "models", "broken.glb"), "glTF, but not really");
            // Disposed at the end of the try block, before the finally block deletes the folder it
            // was given.
            using var world = new World(new WorldOptions { ContentFolder = folder.FullName });

            var problem = Assert.Throws<ContentException>(() => world.Assets.Get<Model>("broken"));
            Assert.Contains("broken.glb", problem.Message);
        }
        finally
        {
            folder.Delete(recursive: true);
        }
    }

    [Fact]
    public void Parts_made_for_one_body_are_worn_as_a_whole()
    {
        var (body, hat) = (Part("hips", "head"), Part("head", "feather"));
        var (one, other) = (_world.Spawn<ModelRenderer>(), _world.Spawn<ModelRenderer>());

        one.Join([body, hat]);
        other.Join([body, hat]);

        // Equal parts yield one model object, which both renderers share.
        Assert.Same(one.Model, other.Model);
        Assert.Equal(["hips", "head", "feather"], one.Model!.Skeleton!.Bones.Select(bone => bone.Name));
        // Both parts have a head, which the joined skeleton holds once. The body keeps bones 0 and
        // 1, while the hat's 0 and 1 become 1 and 2.
        Assert.Equal([0, 1, 1, 2], one.Model.Vertices.Select(vertex => vertex.Bone));
        Assert.Equal(2, one.Model.Parts.Count);
    }

    [Fact]
    public void A_coarse_model_can_only_follow_bones_that_are_there()
    {
        var (fine, coarse) = (_world.Spawn<ModelRenderer>(), _world.Spawn<ModelRenderer>());
        (fine.Model, coarse.Model) = (Part("hips", "head"), Part("hips"));
        // This works although head has no counterpart in the coarse model: only the bones of the
        // follower must be found.
        coarse.ShareBones(fine);

        coarse.Model = Part("tail");
        var problem = Assert.Throws<InvalidOperationException>(() => coarse.ShareBones(fine));
        Assert.Contains("tail", problem.Message);
    }

    [Fact]
    public void An_own_material_leaves_the_shared_one_alone()
    {
        var shared = new Material { BaseColor = Color.White };
        var (one, other) = (_world.Spawn<ModelRenderer>(), _world.Spawn<ModelRenderer>());
        one.Materials.Add(shared);
        other.Materials.Add(shared);

        // Set before OwnMaterial is first read, so the own material has to carry 0.25 over from
        // the shared one.
        shared.SetFloat("_DissolveValue", 0.25f);
        one.OwnMaterial.SetColor("_BaseColor", Color.Black);
        one.OwnMaterial.SetVector("_Speed", new Vector4(0, 0, 0, 3));

        Assert.Equal((Color.Black, 0.25f), (one.Materials[0].BaseColor, one.Materials[0].DissolveValue));
        Assert.Equal(3, one.Materials[0].GetVector("_Speed").W);
        Assert.Equal((Color.White, 0), (other.Materials[0].BaseColor, other.Materials[0].GetVector("_Speed").W));
    }

    [Theory]
    [InlineData(Quality.Low, 7, false)]
    [InlineData(Quality.Medium, 7, true)]
    [InlineData(Quality.Medium, 15, false)]
    [InlineData(Quality.High, 15, true)]
    public void The_quality_decides_how_far_a_figure_stays_fine(Quality quality, float distance, bool isFine)
    {
        var world = _world.World;
        var figure = new SceneObject(world, "Figure");
        var (fine, coarse) = (figure.Add<ModelRenderer>(), figure.Add<ModelRenderer>());
        // Quality shifts the limit of 10: at 7 Low is already coarse, Medium changes somewhere
        // between 7 and 15, and High is still fine at 15. The last level has no limit.
        figure.Add(new DetailGroup { Levels = [new() { UpTo = 10, Renderers = [fine] }, new() { Renderers = [coarse] }] });
        world.Objects.Place(figure);
        _world.Step();

        world.Drawing.Quality = quality;
        figure.Transform.Position = world.Cameras.Pose.Position + new Vector3(0, 0, distance);
        _world.Step();

        // IsReplaced is true for the renderer that gives way to the other, so exactly one of the
        // two has it.
        Assert.Equal((!isFine, isFine), (fine.IsReplaced, coarse.IsReplaced));
    }

    public void Dispose() => _world.Dispose();

    /// <summary>
    /// The bones form a chain, each the child of the one before: "hips", "head" get the parents -1
    /// and 0. Vertex i hangs on bone i.
    /// </summary>
    private static Model Part(params string[] bones) => new(
        [.. bones.Select((_, i) => new ModelVertex(Vector3.Zero, 0, Vector3.UnitY, i))],
        [],
        new Skeleton([.. bones.Select((name, i) => new Bone(name, i - 1, Vector3.UnitY, Quaternion.Identity, Vector3.One))]));
}
