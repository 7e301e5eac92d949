using System.Numerics;

namespace Engine;

/// <summary>All still things of one stretch of the scene, merged into one mesh.</summary>
internal sealed class StillCell(Gl gl) : IDisposable
{
    private const int Shadow = 0;
    private const int Facing = 1;

    private readonly MeshBuffer _mesh = new(gl, listCount: 2);
    private readonly IndexList _surface = new();
    private readonly List<ModelRenderer> _members = [];
    private Vector3? _facedEye;
    private Frustum _facedView;
    private bool _isStale;

    public Bounds Bounds { get; private set; } = Bounds.Empty;

    /// <summary>Where things came or went since the shadow map was last brought up to date.</summary>
    public Bounds Changed { get; private set; } = Bounds.Empty;

    /// <summary>Set before drawing: nearer cells are drawn first, so that they save the work on what they hide.</summary>
    public float Distance { get; set; }

    public void Add(ModelRenderer renderer)
    {
        _members.Add(renderer);
        renderer.Still.Home = this;
        renderer.Still.Bounds = renderer.WorldBounds;
        renderer.Still.Darkens = renderer.CastsShadow && !renderer.Model!.IsGround;
        MarkChanged(renderer.Still);
    }

    public void Remove(ModelRenderer renderer)
    {
        _members.Remove(renderer);
        renderer.Still.Home = null;
        renderer.Still.HasStirred = true;
        MarkChanged(renderer.Still);
    }

    public void Update(ModelWriter writer, Drawing drawing)
    {
        if (!_isStale)
            return;

        _isStale = false;
        _mesh.Clear();
        _surface.Clear();
        Bounds = Bounds.Empty;
        Reserve();

        foreach (var renderer in _members)
        {
            Bounds = Bounds.With(renderer.Still.Bounds);
            Write(renderer, writer, drawing);
        }

        // Room for all triangles, should the eye see them all.
        _mesh[Facing].Add(_surface.Items, 0);
        _mesh.Upload();
        _facedEye = null;
    }

    /// <summary>Leaves out surfaces that are out of view or look away from the eye, most of them, before anything is reckoned for them.</summary>
    public void Face(in Frustum frustum, Vector3 eye)
    {
        // The eye may go a little before another surface can turn up.
        const float Leeway = 0.7f;

        if (_facedEye is not { } faced || Vector3.Distance(faced, eye) > Leeway || !frustum.IsParallelTo(_facedView))
        {
            _mesh.CopyFacing(_surface.Items, Facing, frustum, eye, Leeway);
            (_facedEye, _facedView) = (eye, frustum);
        }
    }

    public void Draw() => _mesh.Draw(Facing);

    public void DrawShadows() => _mesh.Draw(Shadow);

    public void ForgetChanges() => Changed = Bounds.Empty;

    public void Dispose()
    {
        foreach (var renderer in _members)
            renderer.Still.Home = null;

        _mesh.Dispose();
    }

    private void Reserve()
    {
        var (vertices, corners, darkening) = (0, 0, 0);

        foreach (var renderer in _members)
        {
            var model = renderer.Model!;
            vertices += model.Vertices.Length;
            corners += model.Indices.Length;
            darkening += renderer.Still.Darkens ? model.Indices.Length : 0;
        }

        _mesh.Reserve(vertices);
        _mesh[Shadow].Reserve(darkening);
        _surface.Reserve(corners);
    }

    private void Write(ModelRenderer renderer, ModelWriter writer, Drawing drawing)
    {
        var model = renderer.Model!;

        for (var i = 0; i < model.Parts.Count; i++)
        {
            var part = model.Parts[i];
            var first = writer.Write(_mesh, renderer, part, new Look(drawing.MaterialOf(renderer, i), default, 0, renderer.ReceivesShadow));
            var indices = model.Indices.AsSpan(part.FirstIndex, part.IndexCount);
            _surface.Add(indices, first);

            if (renderer.Still.Darkens)
                _mesh[Shadow].Add(indices, first);
        }
    }

    private void MarkChanged(StillState member)
    {
        _isStale = true;

        if (member.Darkens)
            Changed = Changed.With(member.Bounds);
    }
}
