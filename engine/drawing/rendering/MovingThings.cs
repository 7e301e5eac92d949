/*
 * Turns a frame's models, particles, lines, trails, lamps and soft shadows into triangles in one
 * shared MeshBuffer, split into the lists of Pass. Clear comes first, then Models has to be
 * filled, then Write runs. Write takes models from near to far and puts their opaque parts
 * straight into the lists, while see-through things only enter _clear with a sorting key. Once
 * _clear is sorted, WriteClear makes triangles of its entries, so Pass.Clear is filled from back
 * to front. Averted triangles are dropped last, when the lists are complete.
 */
using System.Numerics;

namespace Engine;

/// <summary>Writes everything that moves, shines or is see-through into one buffer, anew every frame.</summary>
internal sealed class MovingThings(Gl gl, Drawing drawing, ModelWriter writer) : IDisposable
{
    /// <summary>
    /// The lowest Order is written first, which is why distances go in negated and flat things get
    /// keys near -10000.
    /// </summary>
    private readonly List<(float Order, Component Thing)> _clear = [];

    public MeshBuffer Mesh { get; } = new(gl, Pass.Count);

    public List<ModelRenderer> Models { get; } = [];

    /// <summary>In which figures show through the scenery before them.</summary>
    public Color HiddenColor { get; private set; }

    /// <summary>
    /// Write only appends to Mesh, so without this call a frame would pile up on the one before.
    /// HiddenColor keeps its last value.
    /// </summary>
    public void Clear()
    {
        Models.Clear();
        Mesh.Clear();
    }

    /// <summary>Puts a triangle without any area into every pass.</summary>
    public void Rehearse()
    {
        var corner = Mesh.VertexCount;
        // The vertex array is reused, so this slot may still hold an old corner until it is
        // zeroed.
        Mesh.TakeVertices(1).Clear();

        // MeshBuffer.Draw returns early on an empty list; with one triangle in it, each pass leads
        // to a real draw call.
        for (var pass = 0; pass < Pass.Count; pass++)
            Mesh[pass].AddTriangle(corner, corner, corner);
    }

    public void Write(World world, in Frustum frustum, ShadowMap? shadows)
    {
        _clear.Clear();

        if (drawing.ShowsSky)
            SkyWriter.Write(Mesh, drawing.Light, world.Cameras.Pose, world.Screen.Aspect);

        // In a crowd, those in front save the work on those behind.
        var eye = world.Cameras.Pose.Position;

        foreach (var renderer in Models)
            renderer.Remoteness = Vector3.DistanceSquared(renderer.Transform.Position, eye);

        Models.Sort(static (one, other) => one.Remoteness.CompareTo(other.Remoteness));

        foreach (var renderer in Models)
            Write(renderer, frustum, shadows);

        foreach (var system in world.Particles.Systems)
            Sort(system, system.Particles.Length > 0 && system.Transform is not UiRect, world.Cameras.Pose);

        foreach (var line in drawing.Lines)
            Sort(line, true, world.Cameras.Pose);

        // RibbonWriter reads the second point of a trail and divides by Count - 1, so a way needs
        // at least two points.
        foreach (var trail in drawing.Trails)
            Sort(trail, trail.Way.Count > 1, world.Cameras.Pose);

        foreach (var lamp in drawing.Lamps)
            Sort(lamp, lamp.Intensity > 0, world.Cameras.Pose);

        // The key is that of height 0: a mark at height 0.1 gets -9999.9 and is therefore written
        // after these.
        foreach (var shadow in drawing.SoftShadows)
            _clear.Add((OrderOnGround(0), shadow));

        _clear.Sort(static (one, other) => one.Order.CompareTo(other.Order));

        foreach (var (_, thing) in _clear)
            WriteClear(thing, frustum, world.Cameras.Pose);

        // PERF: the driver would light their corners before it drops them.
        Mesh.DropAverted(Pass.Solid, new Vector4(eye, 1));
        Mesh.DropAverted(Pass.Hidden, new Vector4(eye, 1));

        // With w = 0 the viewer is a direction instead of a place, so each triangle is tested
        // against the same one.
        if (shadows is not null)
            Mesh.DropAverted(Pass.Shadow, new Vector4(shadows.Space.Upwards, 0));
    }

    public void Dispose() => Mesh.Dispose();

    private void Write(ModelRenderer renderer, in Frustum frustum, ShadowMap? shadows)
    {
        var bounds = renderer.WorldBounds;
        var isVisible = frustum.Sees(bounds);
        var model = renderer.Model!;

        if (model.IsMark)
        {
            if (isVisible)
                _clear.Add((OrderOnGround(bounds.Min.Y), renderer));

            return;
        }

        // A model out of view is still written if its shadow matters. Without a shadow map the
        // comparison with true yields false.
        var darkens = renderer.CastsShadow && !model.IsGround && shadows?.Matters(bounds, frustum) == true;

        if (!isVisible && !darkens)
        {
            renderer.LeftOutInFrame = renderer.World.Time.Frame;
            return;
        }

        // The writer widens this with each corner it writes, so it has to start empty for the
        // shadow's bounds to cover this model alone.
        writer.Written = Bounds.Empty;
        var isClear = false;

        if (darkens && renderer.Outline is { } outline && ThrowsShadow(drawing.MaterialOf(renderer, 0)))
        {
            Mesh[Pass.Shadow].Add(outline.Indices, writer.Write(Mesh, renderer, outline));
            shadows!.Enter(writer.Written);
            // The outline stands in for the parts in the shadow pass. Left true, this would add
            // them there too and enter the shadow twice.
            darkens = false;
        }

        for (var i = 0; i < model.Parts.Count; i++)
        {
            var material = drawing.MaterialOf(renderer, i);
            // Glass and light parts are only noted here; the renderer goes into _clear once for
            // all of them and WriteClear writes them later.
            isClear |= material.Kind is MaterialKind.Glass or MaterialKind.Light;

            if (isVisible || darkens)
                Write(renderer, model.Parts[i], material, isVisible, darkens);
        }

        Sort(renderer, isVisible && isClear, renderer.World.Cameras.Pose);

        // Nothing is written if each part is glass or light, and empty bounds mark no place in the
        // shadow map.
        if (darkens && !writer.Written.IsEmpty)
            shadows!.Enter(writer.Written);
    }

    private void Write(ModelRenderer renderer, in ModelPart part, Material material, bool isVisible, bool darkens)
    {
        if (material.Kind is MaterialKind.Glass or MaterialKind.Light)
            return;

        var (overlay, overlaid, hidden) = renderer.Highlighting;
        // There is one colour for the whole pass: the last renderer written that has one decides.
        HiddenColor = hidden ?? HiddenColor;
        // The result is an offset for indices that count from the model's first vertex. If a part
        // starts at vertex 100 and lands at 250, it is 150, and index 103 becomes 253.
        var first = writer.Write(Mesh, renderer, part, new Look(material, overlay, overlaid, renderer.ReceivesShadow));
        var indices = renderer.Model!.Indices.AsSpan(part.FirstIndex, part.IndexCount);

        if (darkens && ThrowsShadow(material))
            Mesh[Pass.Shadow].Add(indices, first);

        // Both passes may point at the same corners, which are written once.
        if (isVisible)
            Mesh[PassOf(material, hidden is not null)].Add(indices, first);
    }

    private static bool ThrowsShadow(Material material) => material.Kind == MaterialKind.Solid && material.DissolveValue < 0.5f;

    /// <summary>
    /// The first match wins: a dissolving figure goes to Dissolving even if it should show through
    /// scenery.
    /// </summary>
    private static int PassOf(Material material, bool showsHidden) =>
        material.Kind == MaterialKind.Ghost ? Pass.Ghost :
        material.DissolveValue > 0 ? Pass.Dissolving :
        showsHidden ? Pass.Hidden :
        Pass.Solid;

    private void Sort(Component thing, bool isVisible, in CameraPose camera)
    {
        // Something 20 away gets -20 and comes before something 5 away with -5.
        if (isVisible)
            _clear.Add((-Vector3.Distance(thing.Transform.Position, camera.Position), thing));
    }

    /// <summary>Flat things come before all others, the higher ones last.</summary>
    private static float OrderOnGround(float height) => -10000 + height;

    private void WriteClear(Component thing, in Frustum frustum, in CameraPose camera)
    {
        switch (thing)
        {
            case ModelRenderer renderer:
                WriteClear(renderer);
                break;
            case ParticleSystem system:
                ParticleWriter.Write(Mesh, system, frustum, camera);
                break;
            case Lamp lamp:
                GlowWriter.Write(Mesh, lamp, camera);
                break;
            case SoftShadow shadow:
                GlowWriter.Write(Mesh, shadow, frustum);
                break;
            case LineRenderer line:
                RibbonWriter.Write(Mesh, line, camera);
                break;
            case Trail trail:
                RibbonWriter.Write(Mesh, trail, camera);
                break;
        }
    }

    private void WriteClear(ModelRenderer renderer)
    {
        var model = renderer.Model!;

        for (var i = 0; i < model.Parts.Count; i++)
        {
            var part = model.Parts[i];
            var material = drawing.MaterialOf(renderer, i);

            // The pattern covers both kinds, so the negation applies to IsMark alone: a mark has
            // all its parts written here, as the first pass over the models skips it.
            if (!model.IsMark && material.Kind is MaterialKind.Solid or MaterialKind.Ghost)
                continue;

            var (overlay, overlaid, _) = renderer.Highlighting;
            var first = writer.Write(Mesh, renderer, part, new Look(material, overlay, overlaid, renderer.ReceivesShadow));
            Mesh[Pass.Clear].Add(model.Indices.AsSpan(part.FirstIndex, part.IndexCount), first);
        }
    }
}
