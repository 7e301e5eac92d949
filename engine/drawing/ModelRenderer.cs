using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Shows a <see cref="Engine.Model"/> where its object stands.</summary>
public sealed class ModelRenderer : Component
{
    private static readonly Matrix4x4[] NoBones = [];

    private Model? _model;
    private Material? _own;
    private ModelRenderer? _bonesFrom;
    private int[] _bonesThere = [];

    /// <summary>The shape. It can be replaced at any time; a new skeleton starts in its rest pose.</summary>
    [Authored]
    public Model? Model
    {
        get => _model;
        set
        {
            if (_model == value)
                return;

            _model = value;
            Bones = value?.Skeleton is { } skeleton ? [.. skeleton.RestPose] : NoBones;
        }
    }

    /// <summary>One material for each part of the model; the last one also serves further parts. Without any, the model wears a plain one.</summary>
    [Authored]
    public List<Material> Materials { get; set; } = [];

    [Authored]
    public bool CastsShadow { get; set; } = true;

    [Authored]
    public bool ReceivesShadow { get; set; } = true;

    /// <summary>
    /// Where each bone of the skeleton is now, in the space of this object. The animator writes them anew every frame.
    /// </summary>
    public Matrix4x4[] Bones { get; private set; } = NoBones;

    /// <summary>The first material, replaced by a copy that belongs to this renderer alone.</summary>
    public Material OwnMaterial
    {
        get
        {
            if (_own is not null && Materials.Count > 0 && Materials[0] == _own)
                return _own;

            if (Materials.Count == 0)
                Materials.Add(new Material());

            return Materials[0] = _own = Materials[0].Copy();
        }
    }

    /// <summary>Around the model as it stands; a figure's limbs may reach a little beyond.</summary>
    public Bounds WorldBounds
    {
        get
        {
            var bounds = _model?.Bounds ?? default;
            return (Bones.Length == 0 ? bounds : bounds.Grown(0.5f)).Transformed(Transform.Matrix);
        }
    }

    /// <summary>Shows all models at once that were made for the same body. Same sets of models share the joined one.</summary>
    public void Join(IReadOnlyList<Model> models) => Model = World.Drawing.Join(models);

    /// <summary>Moves with the bones of another model from now on. Bones belong together by their names.</summary>
    /// <exception cref="InvalidOperationException">The other model lacks one of the bones.</exception>
    public void ShareBones(ModelRenderer other)
    {
        var there = other.Model?.Skeleton;
        _bonesFrom = other;
        _bonesThere = [.. Model?.Skeleton?.Bones.Select(bone => there?.IndexOf(bone.Name) ?? -1) ?? []];

        if (_bonesThere.AsSpan().IndexOf(-1) is >= 0 and var lost)
            throw new InvalidOperationException($"{other} has no bone {Model!.Skeleton!.Bones[lost].Name}. Make both models from one skeleton.");
    }

    /// <summary>Another level of detail stands in for this one.</summary>
    public bool IsReplaced { get; internal set; }

    /// <summary>What throws a figure's shadow. One that borrows its bones is the coarse stand-in for another.</summary>
    internal ModelOutline? Outline => _bonesFrom is null ? _model?.Outline : _model?.RoughOutline;

    internal List<Highlight> Highlights { get; } = [];

    /// <summary>Set while objects below this one hold parts of the model.</summary>
    internal HandledModel? Handles { get; set; }

    /// <summary>The strongest overlay, and the colour in which the model shows through what hides it, if it does.</summary>
    internal (Color Color, float Overlay, Color? Hidden) Highlighting
    {
        get
        {
            var (color, overlay, hidden) = (default(Color), 0f, default(Color?));

            foreach (var highlight in Highlights)
            {
                if (highlight.ShowsHidden)
                    hidden = highlight.Color;
                else if (highlight.Overlay > overlay)
                    (color, overlay) = (highlight.Color, highlight.Overlay);
            }

            return (color, overlay, hidden);
        }
    }

    internal StillState Still { get; } = new();

    /// <summary>Set before drawing: the square of its distance from the camera.</summary>
    internal float Remoteness { get; set; }

    /// <summary>The last frame in which the model was out of sight. It need not be posed for the next one.</summary>
    internal long LeftOutInFrame { get; set; } = -1;

    protected internal override void OnEnable() => World.Drawing.Models.Add(this);

    protected internal override void OnDisable()
    {
        World.Drawing.Models.Remove(this);
        Still.Home?.Remove(this);
    }

    /// <summary>Differs from its former value once anything about the picture of this model has changed.</summary>
    internal int Stamp()
    {
        var stamp = new HashCode();

        // The version changes only if the matrix has been read since its last change, so read that first.
        stamp.Add(Transform.Matrix.M41);
        stamp.Add(Transform.Version);
        stamp.Add(RuntimeHelpers.GetHashCode(_model));
        stamp.Add(CastsShadow);
        stamp.Add(ReceivesShadow);
        stamp.AddBytes(MemoryMarshal.AsBytes(Bones.AsSpan()));

        foreach (var material in Materials)
            stamp.Add(material.Stamp);

        return stamp.ToHashCode();
    }

    internal void TakeSharedBones()
    {
        if (!_bonesFrom.IsAlive() || _bonesThere.Length != Bones.Length)
            return;

        for (var i = 0; i < Bones.Length; i++)
            Bones[i] = _bonesFrom.Bones[_bonesThere[i]];
    }
}
