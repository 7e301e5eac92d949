namespace Game.Entity;

/// <summary>Base of the views that deal a bullet's damage, once for each shot, at its first touch.</summary>
public abstract class FirstTouchBulletView : ContactBulletView
{
    [Authored, FillsItself] private readonly BulletTrigger _trigger = null!;

    public override void OnInitializing()
    {
        _trigger.OnTargetTriggered += OnTargetTriggered;
        _trigger.OnObstacleTriggered += OnObstacleTriggered;
    }

    /// <param name="enemy">Null if it has hit a wall.</param>
    /// <param name="direction">The way along the ground by which he is pushed.</param>
    protected abstract void Hurt(IEnemyDamageable? enemy, Vector3 direction);

    private void OnTargetTriggered(IEnemyDamageable enemy, Vector3 direction)
    {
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

        Hurt(null, Vector3.Zero);
        Model.CallTriggeredEvent();
    }
}
