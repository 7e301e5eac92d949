/*
 * Checks what renderers share and what they keep to themselves: materials, joined models and
 * bones. Spawn puts a renderer into the test world, with a model or with none when Join is to make
 * it, and NewModel builds tiny skeletons whose bone names are all that matters.
 */
using System.Numerics;
using Engine;

namespace Tests.Drawing;

public sealed class RendererTests : IDisposable
{
    private readonly TestWorld _world = new();

    [Fact]
    public void A_material_changes_on_all_who_wear_it_and_a_copy_of_ones_own_on_nobody_else()
    {
        var rust = new Material { BaseColor = Color.Parse("#804020") };
        var (one, other) = (Spawn(NewModel("body")), Spawn(NewModel("body")));
        one.Materials.Add(rust);
        other.Materials.Add(rust);

        // Both renderers hold the same material, so this change, made after adding it, reaches
        // both.
        rust.SetFloat("_DissolveValue", 0.5f);
        // Asking for OwnMaterial gives this renderer a copy in place of the shared one. The copy
        // keeps the 0.5 set above, while white stays off rust.
        one.OwnMaterial.SetColor("_BaseColor", Color.White);
        one.OwnMaterial.SetVector("_SpeedMainTexUVNoiseZW", new Vector4(0, 0, 0, 3));

        Assert.Equal((0.5f, 0.5f), (one.Materials[0].DissolveValue, other.Materials[0].DissolveValue));
        Assert.Equal((Color.White, rust.BaseColor), (one.Materials[0].BaseColor, other.Materials[0].BaseColor));
        Assert.Equal(3, one.Materials[0].GetVector("_SpeedMainTexUVNoiseZW").W);
        Assert.Equal(Vector4.Zero, rust.GetVector("_SpeedMainTexUVNoiseZW"));
    }

    [Fact]
    public void Parts_for_one_body_join_and_a_coarse_figure_moves_with_the_fine_one()
    {
        var (head, legs) = (NewModel("hips", "head"), NewModel("hips", "leg"));
        var fine = Spawn(null);
        fine.Join([head, legs]);
        // The bones come in another order than in the fine figure, so they have to be matched by
        // name and not by index.
        var coarse = Spawn(NewModel("leg", "hips"));

        coarse.ShareBones(fine);

        // Both parts have hips, which appear once in the joined skeleton.
        Assert.Equal(["hips", "head", "leg"], fine.Model!.Skeleton!.Bones.Select(bone => bone.Name));
        Assert.Equal(2, fine.Model.Parts.Count);
        // The leg was bone 1 in its own model and is bone 2 after joining, so the vertices must be
        // renumbered too.
        Assert.Equal(2, fine.Model.Vertices[^1].Bone);

        var again = Spawn(null);
        again.Join([head, legs]);
        // The same parts give the same model object, so a change to a joined model would show on
        // each figure that wears it.
        Assert.Same(fine.Model, again.Model);

        // A bone that the fine figure lacks is refused, and the message names it.
        var stranger = Spawn(NewModel("tail"));
        Assert.Contains("tail", Assert.Throws<InvalidOperationException>(() => stranger.ShareBones(fine)).Message);
    }

    public void Dispose() => _world.Dispose();

    private ModelRenderer Spawn(Model? model)
    {
        var holder = new SceneObject(_world.World, "figure");
        var renderer = holder.Add(new ModelRenderer { Model = model });
        _world.World.Objects.Place(holder);
        return renderer;
    }

    /// <summary>A chain of bones, with one corner on each.</summary>
    private static Model NewModel(params string[] bones)
    {
        var vertices = bones.Select((_, i) => new ModelVertex(Vector3.UnitY * i, 0, Vector3.UnitY, i)).ToArray();
        // Each bone hangs on the one before it; the first gets -1, for no parent.
        var skeleton = new Skeleton([.. bones.Select((name, i) => new Bone(name, i - 1, Vector3.UnitY, Quaternion.Identity, Vector3.One))]);
        return new Model(vertices, [0, 0, 0], skeleton);
    }
}
