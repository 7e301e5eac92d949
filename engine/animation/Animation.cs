namespace Engine;

/// <summary>Advances all animators and timelines, and the followers of splines after the tweens.</summary>
public sealed class Animation
{
    private readonly Dictionary<(AnimatorController, Skeleton), Fitting> _fittings = [];
    private readonly AnimationScratch _scratch = new();
    private readonly HookList _animators;

    internal Animation(World world)
    {
        _animators = new HookList(world.Log, animator => ((Animator)animator).Advance(_scratch));
        world.Assets.AddKind("moves", [".glb"], ClipReader.Read);
        world.Assets.AddKind("animators", [".json"], file => ControllerReader.Read(file, world.Assets.Get<ClipSet>));
    }

    internal void Add(Animator animator) => _animators.Add(animator);

    internal void Remove(Animator animator) => _animators.Remove(animator);

    /// <summary>Lays out a controller's clips for a skeleton; figures of one kind share the result.</summary>
    internal Fitting Fit(AnimatorController controller, Skeleton skeleton)
    {
        if (!_fittings.TryGetValue((controller, skeleton), out var fitting))
            _fittings.Add((controller, skeleton), fitting = new Fitting(controller, skeleton));

        return fitting;
    }

    internal void Advance() => _animators.Run();

    internal void Follow() { }
}

/// <summary>Room to work in, shared by all animators, which take turns.</summary>
internal sealed class AnimationScratch
{
    public const int MostBones = 64;

    public BonePose[] Pose { get; } = new BonePose[MostBones];

    public BonePose[] Over { get; } = new BonePose[MostBones];

    public List<int> Calls { get; } = new(16);

    public List<int> UsedTriggers { get; } = new(8);
}
