namespace Engine;

/// <summary>The model that an animator moves, with its clips laid out for the model's bones and the objects it carries.</summary>
internal sealed class Puppet
{
    private readonly ModelRenderer _renderer;
    private readonly Skeleton _skeleton;
    private readonly Fitting _fitting;
    private readonly List<BoneSocket> _sockets;

    private Puppet(Animator animator, ModelRenderer renderer, Skeleton skeleton)
    {
        _renderer = renderer;
        _skeleton = skeleton;
        _fitting = animator.World.Animation.Fit(animator.Controller!, skeleton);
        _sockets = animator.Sockets;
    }

    public bool IsCurrent => _renderer.IsAlive() && _renderer.Model?.Skeleton == _skeleton;

    /// <summary>The figure is drawn, or an object hangs on one of its bones.</summary>
    public bool IsSeen => _renderer.IsRunning && (_sockets.Count > 0 || _renderer.LeftOutInFrame != _renderer.World.Time.Frame - 1);

    public static Puppet? Find(Animator animator)
    {
        var renderer = RendererOf(animator.Object);
        return renderer is null ? null : new Puppet(animator, renderer, renderer.Model!.Skeleton!);
    }

    public void Show(LayerPlayer[] layers, ReadOnlySpan<float> values, AnimationScratch scratch)
    {
        var pose = scratch.Pose.AsSpan(0, _fitting.BoneCount);
        var over = scratch.Over.AsSpan(0, _fitting.BoneCount);
        layers[0].Show(pose, _fitting, values);

        for (var i = 1; i < layers.Length; i++)
        {
            if (layers[i].ShownWeight <= 0)
                continue;

            layers[i].Show(over, _fitting, values);
            BonePose.Blend(pose, over, _fitting.Masks[i], layers[i].ShownWeight);
        }

        if (_renderer.Handles is { } handles)
            handles.Animate(pose);
        else
            _fitting.Chain(pose, _renderer.Bones);

        foreach (var socket in _sockets)
            socket.Follow(_renderer);
    }

    /// <summary>The model with bones on an object or below it, but none that the figure carries.</summary>
    public static ModelRenderer? RendererOf(SceneObject at)
    {
        if (at.Get<BoneSocket>() is not null)
            return null;

        if (at.Get<ModelRenderer>() is { Model.Skeleton: not null } own)
            return own;

        foreach (var child in at.Transform.Children)
        {
            if (RendererOf(child.Object) is { } found)
                return found;
        }

        return null;
    }
}
