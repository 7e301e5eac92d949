/*
 * Flies contact bullets and deals their damage through the events of one shared model. A shot
 * reaches MotionBulletView as OnFire and becomes a tween, while FirstTouchBulletView listens to
 * the trigger beside the collider. A touch runs the subclass's Hurt and then CallTriggeredEvent,
 * which clears IsInteractable and, through OnTriggered, stops the tween. Handlers are added in
 * OnSubscribeEvents and removed in OnUnsubscribeEvents, so the two must stay paired.
 */
namespace Game.Entity;

public sealed class MotionBulletView : ContactBulletView
{
    [Authored, FillsItself] private readonly Body _bulletRb = null!;

    private Action _completed = null!;
    private Tween _motionTween;

    public override void OnInitializing() => _completed = Model.CallLifeTimeOver;

    public override void OnSubscribeEvents()
    {
        Model.OnFire += OnFire;
        Model.OnTriggered += OnTriggered;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnFire -= OnFire;
        Model.OnTriggered -= OnTriggered;
        _motionTween.Kill();
    }

    private void OnFire(Vector3 shootingSpread)
    {
        // The field holds one flight at a time. An older one left running would keep moving the
        // same body, and nothing could stop it any more.
        _motionTween.Kill();
        _motionTween = _bulletRb.Fly(Model.Data, shootingSpread).OnDone(_completed);
    }

    private void OnTriggered() => _motionTween.Kill();
}

/// <summary>Does its harm at the first touch of each shot.</summary>
public abstract class FirstTouchBulletView : ContactBulletView
{
    [Authored, FillsItself] private readonly BulletTrigger _trigger = null!;

    public override void OnSubscribeEvents()
    {
        _trigger.OnTargetTriggered += OnTargetTriggered;
        _trigger.OnObstacleTriggered += OnObstacleTriggered;
    }

    public override void OnUnsubscribeEvents()
    {
        _trigger.OnTargetTriggered -= OnTargetTriggered;
        _trigger.OnObstacleTriggered -= OnObstacleTriggered;
    }

    /// <param name="enemy">Nobody if it has hit a wall.</param>
    /// <param name="direction">The way along the ground by which he is pushed.</param>
    protected abstract void Hurt(IEnemyDamageable? enemy, Vector3 direction);

    private void OnTargetTriggered(IEnemyDamageable enemy, Vector3 direction)
    {
        // Firing sets this flag and the first touch clears it, so a bullet that enters two
        // colliders in one shot acts on the first alone.
        if (!Model.IsInteractable)
            return;

        Hurt(enemy, direction);
        Model.CallTriggeredEvent();
        Model.CallZombieTriggeredEvent();
    }

    private void OnObstacleTriggered()
    {
        if (!Model.IsInteractable)
            return;

        // A wall still goes through Hurt: with a null enemy TriggerBulletView does nothing, but
        // OverlapedTriggerView hurts whoever stands near.
        Hurt(null, Vector3.Zero);
        Model.CallTriggeredEvent();
    }
}

/// <summary>Hurts the one whom it hits.</summary>
public sealed class TriggerBulletView : FirstTouchBulletView
{
    protected override void Hurt(IEnemyDamageable? enemy, Vector3 direction)
    {
        enemy?.ApplyDamage(Model.Damage, Model.IsCharacter);
        enemy?.Push(direction);
    }
}

/// <summary>Hurts everybody around what it hits.</summary>
public sealed class OverlapedTriggerView : FirstTouchBulletView
{
    [Authored] private readonly float _damageRadius;

    protected override void Hurt(IEnemyDamageable? enemy, Vector3 direction)
    {
        var place = Transform.Position;

        foreach (var near in World.FindAround<IEnemyDamageable>(place, _damageRadius, GameConfig.Instance.Enemy.General.EnemyLayer))
        {
            near.ApplyDamage(Model.Damage, Model.IsCharacter);
            // Each enemy is pushed away from the hit, not along the bullet's way.
            near.Push((near.GetPosition() - place).Direction());
        }
    }
}
