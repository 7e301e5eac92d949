namespace Game.Core;

/// <summary>An orb that carries experience. It hops out of a kill and lies there, until it flies to the player or its time is up.</summary>
public sealed class ExperienceEntity : Component
{
    /// <summary>Seconds in which the sound and the trail of an ended orb die away.</summary>
    private const float DespawnDelay = 1;

    /// <summary>Real seconds on the ground, so they also pass while the game is paused.</summary>
    [Authored] private readonly float _lifeCycleDurationAfterDrop = 20;

    /// <summary>The visible body, on a child object.</summary>
    [Authored] private readonly ParticleSystem _mainParentFX = null!;
    [Authored, FillsItself] private readonly SoftShadow _shadowFX = null!;
    [Authored, FillsItself] private readonly Collider _trigger = null!;
    [Authored, FillsItself] private readonly Trail _trailRenderer = null!;
    [Authored, FillsItself] private readonly AudioSource _collectAudio = null!;

    /// <summary>Height of the hop in metres.</summary>
    [Authored] private readonly FloatRange _jumpPower = 1;

    /// <summary>Length of the hop in metres.</summary>
    [Authored] private readonly FloatRange _jumpDirectionForce = 1;
    [Authored] private readonly float _jumpDuration = 0.45f;
    [Authored] private readonly Curve _jumpCurve = null!;
    [Authored] private readonly List<PathPointPreset> _pointPresets = [];

    /// <summary>Seconds for each metre of the flight.</summary>
    [Authored] private readonly float _pickUpDuration = 0.05f;
    [Authored] private readonly Ease _pickUpCurve = Ease.InQuad;

    private ICharacterLevelSystem _characterLevelSystem = null!;
    private IExperienceSpawner _spawner = null!;
    private Vector3 _localMainParentFXPosition;
    private float _jumpHeight;
    private Tween _motion;
    private Tween _lifeCycle;
    private Action? _arrive;
    private Action? _expire;
    private Action? _despawn;

    /// <summary>0 once its life is over.</summary>
    public int ExperienceValue { get; private set; }

    /// <summary>The orb hops or lies: it isn't on its way to the player yet, and its time isn't up.</summary>
    public bool IsCatchable => _trigger.Enabled;

    private Transform Body => _mainParentFX.Transform;

    public void InitializeAndDrop(int experienceValue, ICharacterLevelSystem characterLevelSystem, IExperienceSpawner spawner)
    {
        (ExperienceValue, _characterLevelSystem, _spawner) = (experienceValue, characterLevelSystem, spawner);
        DropAnimation();
        _lifeCycle = World.Tweens.Call(_jumpDuration + _lifeCycleDurationAfterDrop, _expire ??= LifeCycleOver).Real().On(this);
        _trigger.Enabled = _shadowFX.Enabled = true;
    }

    /// <summary>Flies to the collector along a path in the collector's space, so that it arrives wherever the player walks.</summary>
    public void PickUp(ExperienceEntityCollector collector)
    {
        _lifeCycle.Kill();
        _motion.Kill();
        _trigger.Enabled = false;
        _trailRenderer.Enabled = true;
        Transform.SetParent(collector.Transform);

        Span<Vector3> path = stackalloc Vector3[_pointPresets.Count + 1];
        var seconds = BuildPath(Transform.LocalPosition, path) * _pickUpDuration;

        _motion = World.Tweens.Sequence()
            .Append(Transform.TweenLocalPath(path, seconds).Ease(_pickUpCurve))
            .Join(Body.TweenLocalPosition(_localMainParentFXPosition, seconds).Ease(_pickUpCurve))
            .OnDone(_arrive ??= OnPickUpComplete)
            .On(this);
    }

    protected override void OnCreate()
    {
        _trigger.Enabled = false;
        _localMainParentFXPosition = Body.LocalPosition;
    }

    private void DropAnimation()
    {
        _trailRenderer.Enabled = false;
        _trailRenderer.Clear();
        Body.LocalPosition = _localMainParentFXPosition;
        _jumpHeight = _jumpPower.Pick(World.Random);

        var direction = PathPointPreset.DrawDirection(World.Random, DirectionPreset.Both, DirectionPreset.None, DirectionPreset.Both);
        var landing = Transform.Position + (direction * _jumpDirectionForce.Pick(World.Random));

        _motion = World.Tweens.Sequence()
            .Append(Transform.TweenPosition(landing, _jumpDuration).Ease(Ease.Linear))
            .Join(World.Tweens.Value(this, static _ => 0f, static (orb, share) => orb.Hop(share), 1f, _jumpDuration).Ease(_jumpCurve))
            .On(this);
    }

    private void Hop(float share) => Body.LocalPosition = _localMainParentFXPosition + (Vector3.UnitY * (_jumpHeight * 4 * share * (1 - share)));

    /// <summary>Fills in the points that follow the start, the last one being the origin. Returns the length in metres.</summary>
    private float BuildPath(Vector3 start, Span<Vector3> path)
    {
        var (length, last) = (0f, start);

        for (var i = 0; i < path.Length; i++)
        {
            path[i] = i < _pointPresets.Count ? _pointPresets[i].DrawPoint(World.Random, start) : Vector3.Zero;
            length += Vector3.Distance(last, path[i]);
            last = path[i];
        }

        return length;
    }

    private void OnPickUpComplete()
    {
        _characterLevelSystem.AddExperience(ExperienceValue);
        LifeCycleOver();
    }

    private void LifeCycleOver()
    {
        _motion.Kill();
        _lifeCycle.Kill();
        ExperienceValue = 0;
        Transform.SetParent(null);
        _trigger.Enabled = _shadowFX.Enabled = false;
        _mainParentFX.Stop(clear: true);
        _collectAudio.Play();
        World.Tweens.Call(DespawnDelay, _despawn ??= () => _spawner.Despawn(this)).On(this);
    }
}
