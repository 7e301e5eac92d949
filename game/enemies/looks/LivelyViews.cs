namespace Game.Entity;

/// <summary>Made of felt: every hit squashes it for a moment.</summary>
public sealed class SquashEnemyView : GeneralEnemyView
{
    [Authored] private readonly Transform _figure = null!;
    [Authored] private readonly Vector3 _squash = new(0.1f, -0.1f, 0.1f);
    [Authored] private readonly float _seconds = 0.22f;

    private Tween _punch;

    public override void OnSubscribeEvents() => Model.OnDamaged += OnDamaged;

    private void OnDamaged()
    {
        _punch.Complete();
        _punch = _figure.PunchScale(_squash, _seconds, vibrato: 5);
    }
}

/// <summary>Takes slower steps when the crowd holds the enemy up, so that its feet don't slide.</summary>
public sealed class StrideEnemyView : GeneralEnemyView
{
    /// <summary>Whoever is stuck still shuffles.</summary>
    private const float Slowest = 0.35f;

    [Authored, FillsItself] private readonly Animator _animator = null!;
    [Authored, FillsItself] private readonly NavAgent _agent = null!;

    protected override void OnFrame()
    {
        var isOnItsWay = _agent.MaxSpeed > 0 && _animator.StateOf() is "Walk" or "Run";
        var pace = isOnItsWay ? Math.Clamp(_agent.Velocity.Length() / _agent.MaxSpeed, Slowest, 1) : 1;
        _animator.Speed = Maths.MoveTowards(_animator.Speed, pace, World.Time.Delta * 4);
    }
}

/// <summary>Falls away from the shot that kills it. Who burns to death falls as the model says.</summary>
public sealed class FallEnemyView : GeneralEnemyView
{
    private const float TurnSeconds = 0.12f;

    [Authored, FillsItself] private readonly Animator _animator = null!;

    private bool _isFalling;

    public override void OnSubscribeEvents()
    {
        Model.OnDead += () => _isFalling = true;
        Model.OnPush += OnPush;
    }

    /// <summary>A shot first hurts and then pushes, so the push comes when it is dead already.</summary>
    private void OnPush(PushDirection direction)
    {
        if (!_isFalling || !Model.IsDead)
            return;

        _isFalling = false;

        if (direction == PushDirection.Backward)
        {
            _animator.Cancel("DeadForward");
            _animator.Trigger("DeadBackward");
        }
        else if (direction != PushDirection.Forward)
        {
            var aside = direction == PushDirection.Right ? Transform.Right : -Transform.Right;
            Transform.TweenRotation(Maths.LookRotation(aside), TurnSeconds).TiedTo(Object);
        }
    }
}

/// <summary>Throws up earth when the enemy crawls out of it, and dust when it falls. Heavy ones make the ground tremble.</summary>
public sealed class EarthEnemyView : GeneralEnemyView
{
    [Authored] private readonly ParticleSystem _earth = null!;
    [Authored] private readonly ParticleSystem _dust = null!;

    /// <summary>Until a falling body hits the ground.</summary>
    [Authored] private readonly float _fallSeconds = 0.38f;

    /// <summary>Metres by which the view trembles.</summary>
    [Authored] private readonly float _weight;

    [Authored] private readonly AudioSource _thud = null!;
    [Authored] private readonly SoundPackData _thuds = null!;

    private Action? _hitGround;

    public override void OnSubscribeEvents()
    {
        Model.OnAppear += _earth.Play;
        Model.OnDead += OnDead;

        if (_weight > 0)
            Model.OnBlow += HitGround;
    }

    private void OnDead() => World.Tweens.Call(_fallSeconds, _hitGround ??= HitGround).TiedTo(Object);

    private void HitGround()
    {
        _dust.Play();
        _thuds.PlayAny(_thud);

        if (_weight > 0)
            World.Cameras.Shake(Transform.Position, _weight);
    }
}
