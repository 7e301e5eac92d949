/*
 * Translates the events of the enemy's model into parameters, triggers and layer weights of its
 * animator. Initialization, death and the end of a climb go through Rebind, which starts the
 * animator afresh and writes back the values kept in fields here. A hit raises the damage layer to
 * full weight and changes the pace; the end of the stagger fades the layer out and restores the
 * pace. A slow-down takes precedence over the pace of a stagger.
 */
namespace Game.Entity;

/// <summary>Tells the figure what the enemy is doing. Each one has a walk of its own, from dragging a foot to lurching.</summary>
public sealed class AnimationEnemyView : GeneralEnemyView
{
    private const string _walkingType = "WalkingType";
    private const string _isRunning = "IsRunning";
    private const string _motionKey = "Motion";
    private const string _speedKey = "Speed";
    private const string _damageType = "DamageType";
    private const string _appearKey = "Appear";
    private const string _damageKey = "Damage";
    private const string _damageLayerKey = "DamageLayer";
    private const string _attackKey = "Attack";
    private const string _attackOverKey = "AttackOver";
    /// <summary>
    /// FallEnemyView uses this trigger and the next one by their literal names, so a rename has to
    /// be made there too.
    /// </summary>
    private const string _deadForwardKey = "DeadForward";
    private const string _deadBackwardKey = "DeadBackward";
    private const string _fenceKey = "Fence";
    private const int _damageLayerIndex = 1;
    private const float _damageLayerFade = 0.33f;

    [Authored, FillsItself] private readonly Animator _enemyAniamtor = null!;

    private float _walkingTypeValue;
    /// <summary>
    /// The last pace that was set, kept so that Rebind can write it again.
    /// </summary>
    private float _speed = 1;
    private Tween _damageLayer;

    [Authored]
    public Vector2 WalkingTypeRange { get; private set; } = new(0, 2);

    /// <summary>
    /// Drawn here and not in OnInit, so the enemy keeps its walk however often it is initialized.
    /// </summary>
    public override void OnInitializing() => _walkingTypeValue = World.Random.Range(WalkingTypeRange.X, WalkingTypeRange.Y);

    public override void OnSubscribeEvents()
    {
        Model.OnInit += OnInit;
        Model.OnWaveAwaitSpawn += PlayFromAnywhere;
        Model.OnAppeared += PlayFromAnywhere;
        Model.OnAppear += OnAppear;
        Model.OnStartMotion += OnStartMotion;
        Model.OnStopMotion += OnStopMotion;
        Model.OnDamaged += OnDamaged;
        Model.OnDamagedOver += OnDamagedOver;
        Model.OnPush += OnPush;
        Model.OnSlowDownStart += SetSpeed;
        Model.OnSlowDownStop += OnSlowDownStop;
        Model.OnDeadForward += OnDeadForward;
        Model.OnDeadBackward += OnDeadBackward;
        Model.OnTargetAttack += OnTargetAttack;
        Model.OnTargetAttackOver += OnTargetAttackOver;
        Model.OnClimbFence += OnClimbFence;
        Model.OnClimbFenceOver += OnClimbFenceOver;
    }

    private void OnInit()
    {
        // Must come before Rebind, which writes _speed to the animator; a pace left from a
        // slow-down would otherwise carry over.
        _speed = 1;
        Rebind();
    }

    /// <summary>Begins anew, but keeps its own way to walk.</summary>
    private void Rebind()
    {
        // A fade that still runs would go on changing the layer's weight after the reset.
        _damageLayer.Kill();
        _enemyAniamtor.Rebind();
        // Only these three values are written back. The motion flag is not: it waits for the next
        // OnStartMotion or OnStopMotion.
        _enemyAniamtor.Set(_walkingType, _walkingTypeValue);
        _enemyAniamtor.Set(_isRunning, Model.IsRunning);
        _enemyAniamtor.Set(_speedKey, _speed);
    }

    /// <summary>Starts the idle clip at a random moment, so that a crowd doesn't sway in step.</summary>
    private void PlayFromAnywhere() => _enemyAniamtor.Play("Idle", World.Random.Range(0f, 1));

    private void OnAppear()
    {
        _enemyAniamtor.Rewind();
        _enemyAniamtor.Trigger(_appearKey);
    }

    private void OnStartMotion() => _enemyAniamtor.Set(_motionKey, true);

    private void OnStopMotion() => _enemyAniamtor.Set(_motionKey, false);

    private void OnDamaged()
    {
        // Stops the fade of an earlier hit, which would pull down the weight that is set to 1
        // next.
        _damageLayer.Kill();
        _enemyAniamtor.SetWeight(_damageLayerIndex, 1);
        _enemyAniamtor.Trigger(_damageKey);
        _enemyAniamtor.Trigger(_damageLayerKey);

        // While a slow-down lasts, its own pace stays in force, and a hit doesn't replace it.
        if (!Model.IsSlowDown)
            SetSpeed(GameConfig.Instance.Enemy.EnemyDamageReceive.DamageSpeedCoef);
    }

    private void OnDamagedOver()
    {
        // A corpse doesn't straighten up.
        if (Model.IsDead)
            return;

        // Each state has a stagger timer of its own, so a second fade may begin while the first one runs.
        _damageLayer.Kill();
        // Fades from 1 to 0 in 0.33 seconds, even if an earlier fade was cut short at, say, 0.4.
        // InSine begins gently: at half time the weight is still about 0.7.
        _damageLayer = World.Tweens
            .Value(
                _enemyAniamtor,
                static animator => animator.GetWeight(_damageLayerIndex),
                static (animator, weight) => animator.SetWeight(_damageLayerIndex, weight),
                0,
                _damageLayerFade,
                from: 1)
            .Ease(Ease.InSine)
            .TiedTo(Object);

        if (!Model.IsSlowDown)
            SetSpeed(1);
    }

    /// <summary>
    /// Only stores the direction as a number for the animator; the trigger for the stagger is
    /// raised in OnDamaged. The last case takes Right and any value not named above.
    /// </summary>
    private void OnPush(PushDirection direction) => _enemyAniamtor.Set(_damageType, direction switch
    {
        PushDirection.Forward => 0,
        PushDirection.Backward => 1,
        PushDirection.Left => 2,
        _ => 3,
    });

    private void OnSlowDownStop() => SetSpeed(1);

    private void SetSpeed(float speed)
    {
        _speed = speed;
        _enemyAniamtor.Set(_speedKey, speed);
    }

    private void OnDeadForward() => Fall(_deadForwardKey);

    private void OnDeadBackward() => Fall(_deadBackwardKey);

    private void Fall(string trigger)
    {
        // The reset comes first, since it would wipe out the trigger if it came after.
        Rebind();
        _enemyAniamtor.Trigger(trigger);
    }

    private void OnTargetAttack()
    {
        // It may have stopped only just now, and would miss the new attack while it puts its arms down.
        _enemyAniamtor.Cancel(_attackOverKey);
        _enemyAniamtor.Trigger(_attackKey);
    }

    private void OnTargetAttackOver()
    {
        // The reverse of OnTargetAttack: an attack trigger not yet used up would start another
        // blow after the end.
        _enemyAniamtor.Cancel(_attackKey);
        _enemyAniamtor.Trigger(_attackOverKey);
    }

    private void OnClimbFence() => _enemyAniamtor.Trigger(_fenceKey);

    private void OnClimbFenceOver()
    {
        // A rebind would lift an enemy that died on the fence out of its fall.
        if (!Model.IsDead)
            Rebind();
    }
}
