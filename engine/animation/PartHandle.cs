using System.Numerics;

namespace Engine;

/// <summary>
/// Lets an object move a part of the model above it: a turret's barrel, the wing of a gate, a wheel. The object is put on
/// the part's joint; from then on the part follows it, together with what an animator adds, such as a recoil. Things hung
/// below the object, like a muzzle's light, come along.
/// </summary>
public sealed class PartHandle : Component
{
    private ModelRenderer? _renderer;

    /// <summary>The part's name in the model.</summary>
    [Authored]
    public string Part { get; set; } = "";

    protected internal override void OnCreate()
    {
        var renderer = Object.GetInParents<ModelRenderer>(includeInactive: true);
        var skeleton = renderer?.Model?.Skeleton;
        var part = skeleton?.IndexOf(Part) ?? -1;

        if (part < 0)
        {
            World.Log.Error($"{this}: the model above this object has no part called \"{Part}\".");
            return;
        }

        _renderer = renderer;
        var joint = skeleton!.RestPose[part] * renderer!.Transform.Matrix;
        Matrix4x4.Decompose(joint, out _, out var rotation, out var position);
        Transform.SetPose(position, rotation);
    }

    protected internal override void OnEnable()
    {
        if (_renderer is null)
            return;

        _renderer.Handles ??= new HandledModel(_renderer);
        _renderer.Handles.Add(this);
        World.Animation.Handled.Add(_renderer);
    }

    protected internal override void OnDisable() => _renderer?.Handles?.Remove(this);
}
