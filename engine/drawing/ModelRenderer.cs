using System.Numerics;

namespace Engine;

/// <summary>Shows a <see cref="Engine.Model"/> where its object stands.</summary>
public sealed class ModelRenderer : Component
{
    private static readonly Matrix4x4[] NoBones = [];

    private Model? _model;
    private Matrix4x4[] _bones = NoBones;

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

            if (value?.Skeleton is not { } skeleton)
                _bones = NoBones;
            else
                _bones = [.. skeleton.RestPose];
        }
    }

    /// <summary>One for each part of the model; the last one also serves further parts. Without any, a plain one is worn.</summary>
    [Authored]
    public List<Material> Materials { get; set; } = [];

    [Authored]
    public bool CastsShadow { get; set; } = true;

    [Authored]
    public bool ReceivesShadow { get; set; } = true;

    /// <summary>
    /// Where each bone of the skeleton is now, in the space of this object. Whoever animates writes them anew every frame.
    /// </summary>
    public Matrix4x4[] Bones => _bones;

    /// <summary>The first material, replaced by a copy that belongs to this renderer alone.</summary>
    public Material OwnMaterial
    {
        get
        {
            if (_own is null || Materials.Count == 0 || Materials[0] != _own)
            {
                _own = Materials.Count == 0 ? new Material() : Materials[0].Copy();

                if (Materials.Count == 0)
                    Materials.Add(_own);
                else
                    Materials[0] = _own;
            }

            return _own;
        }
    }

    private Material? _own;

    internal List<Highlight> Highlights { get; } = [];

    protected internal override void OnEnable() => World.Drawing.Add(this);

    protected internal override void OnDisable() => World.Drawing.Remove(this);
}
