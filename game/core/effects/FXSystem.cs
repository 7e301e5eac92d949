namespace Game.Pool;

/// <summary>A particle effect that goes back to its pool by itself, once the last of its particles is gone.</summary>
public sealed class FXSystem : Component
{
    [Authored, FillsItself]
    private readonly ParticleSystem _fx = null!;

    private readonly List<ParticleSystem> _parts = [];
    private FXPoolObject? _pool;

    public ParticleSystem GetFX() => _fx;

    /// <summary>Names the pool to go back to, each time it is taken.</summary>
    public void Initialize(FXPoolObject pool) => _pool = pool;

    public void Play() => _fx.Play();

    protected override void OnCreate()
    {
        Object.GetAllInChildren(_parts, includeInactive: true);

        foreach (var part in _parts)
            part.Stopped += OnStopped;
    }

    private void OnStopped()
    {
        foreach (var part in _parts)
        {
            if (part.IsPlaying)
                return;
        }

        _pool?.SetPooledObject(this);
    }
}
