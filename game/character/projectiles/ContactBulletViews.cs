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
        _motionTween.Kill();
        _motionTween = _bulletRb.Fly(Model.Data, shootingSpread).OnDone(_completed);
    }

    private void OnTriggered() => _motionTween.Kill();
}

/// <summary>Hurts the one whom it hits.</summary>
public sealed class TriggerBulletView : ContactBulletView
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

    private void OnTargetTriggered(IEnemyDamageable enemy, Vector3 direction)
    {
        if (!Model.IsInteractable)
            return;

        enemy.ApplyDamage(Model.Damage, Model.IsCharacter);
        enemy.Push(direction);
        Model.CallTriggeredEvent();
        Model.CallZombieTriggeredEvent();
    }

    private void OnObstacleTriggered()
    {
        if (Model.IsInteractable)
            Model.CallTriggeredEvent();
    }
}

/// <summary>Hurts everybody around what it hits.</summary>
public sealed class OverlapedTriggerView : ContactBulletView
{
    [Authored, FillsItself] private readonly BulletTrigger _trigger = null!;
    [Authored] private readonly float _damageRadius;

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

    private void OnTargetTriggered(IEnemyDamageable enemy, Vector3 direction)
    {
        if (!Model.IsInteractable)
            return;

        Burst();
        Model.CallZombieTriggeredEvent();
    }

    private void OnObstacleTriggered()
    {
        if (Model.IsInteractable)
            Burst();
    }

    private void Burst()
    {
        var place = Transform.Position;

        foreach (var enemy in World.FindAround<IEnemyDamageable>(place, _damageRadius, GameConfig.Instance.Enemy.General.EnemyLayer))
        {
            enemy.ApplyDamage(Model.Damage, Model.IsCharacter);
            enemy.Push((enemy.GetPosition() - place).Direction());
        }

        Model.CallTriggeredEvent();
    }
}
