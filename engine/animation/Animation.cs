namespace Engine;

/// <summary>Advances animators and timelines; after the tweens, spline followers; and at the end of the frame, model parts that objects move.</summary>
public sealed class Animation
{
    private readonly Dictionary<AnimatorController, Dictionary<Skeleton, Fitting>> _fittings = [];
    private readonly Dictionary<Animator, LooseFigure> _loose = [];
    private readonly AnimationScratch _scratch = new();
    private readonly List<Animator> _newcomers = [];
    private readonly HookList _animators;
    private readonly HookList _timelines;
    private readonly HookList _followers;

    internal Animation(World world)
    {
        _animators = new HookList(world.Log, animator => ((Animator)animator).Advance(_scratch));
        _timelines = new HookList(world.Log, static timeline => ((Timeline)timeline).Advance());
        _followers = new HookList(world.Log, static follower => ((SplineFollower)follower).Advance());
        world.Assets.AddSharedKind("moves", [".glb"], ClipReader.Read);
        world.Assets.AddKind("animators", [".json"], file => ControllerReader.Read(file, world.Assets.Get<ClipSet>));
    }

    /// <summary>Models with parts that a <see cref="PartHandle"/> moves.</summary>
    internal HashSet<ModelRenderer> Handled { get; } = [];

    internal void Add(Animator animator)
    {
        _loose.Remove(animator);
        _animators.Add(animator);
        _newcomers.Add(animator);
    }

    internal void Remove(Animator animator) => _animators.Remove(animator);

    /// <summary>Lets the limbs of a figure lead its bones until its animator is switched on again.</summary>
    internal void Loosen(Animator animator)
    {
        if (Puppet.RendererOf(animator.Object) is { } renderer)
            _loose[animator] = new LooseFigure(animator, renderer);
    }

    internal void Add(Timeline timeline) => _timelines.Add(timeline);

    internal void Remove(Timeline timeline) => _timelines.Remove(timeline);

    internal void Add(SplineFollower follower) => _followers.Add(follower);

    internal void Remove(SplineFollower follower) => _followers.Remove(follower);

    /// <summary>Lays out a controller's clips for a skeleton; figures of one kind share the result.</summary>
    internal Fitting Fit(AnimatorController controller, Skeleton skeleton)
    {
        if (!_fittings.TryGetValue(controller, out var fittings))
            _fittings.Add(controller, fittings = new(Skeleton.Alike));

        if (!fittings.TryGetValue(skeleton, out var fitting))
            fittings.Add(skeleton, fitting = new Fitting(controller, skeleton));

        _scratch.MakeRoomFor(fitting.BoneCount);
        return fitting;
    }

    internal void Advance()
    {
        _timelines.Run();
        _animators.Run();
    }

    internal void Follow() => _followers.Run();

    /// <summary>Poses figures that have come too late for this frame, and puts loose limbs and held parts where their objects have ended up.</summary>
    internal void Finish()
    {
        foreach (var animator in _newcomers)
        {
            if (animator is { IsRunning: true, HasMoved: false })
                animator.Advance(_scratch, isLate: true);
        }

        _newcomers.Clear();

        foreach (var (animator, figure) in _loose)
        {
            if (figure.IsOver)
                _loose.Remove(animator);
            else if (animator.Object.IsActive)
                figure.Follow();
        }

        Handled.RemoveWhere(static renderer => !renderer.IsAlive());

        foreach (var renderer in Handled)
        {
            if (renderer.IsRunning)
                renderer.Handles!.Follow();
        }
    }
}
