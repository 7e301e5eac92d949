/*
 * Passes contacts of the bullet's trigger on to the model, as long as the bullet is interactable.
 * An enemy is hurt and pushed before the model hears of the hit; an obstacle only stops the
 * bullet.
 */
using Game.MVC;

namespace Game.Entity.Guns;

/// <summary>Hurts the first enemy that the bullet meets.</summary>
public sealed class TriggerBulletView(BulletModel model, BulletInspector inspector) : View<BulletModel>(model)
{
    protected override void OnSubscribeEvents()
    {
        inspector.ContactTrigger.OnTargetTriggered += OnTargetTriggered;
        inspector.ContactTrigger.OnObstacleTriggered += OnObstacleTriggered;
    }

    protected override void OnUnsubscribeEvents()
    {
        inspector.ContactTrigger.OnTargetTriggered -= OnTargetTriggered;
        inspector.ContactTrigger.OnObstacleTriggered -= OnObstacleTriggered;
    }

    private void OnTargetTriggered(IEnemyDamageable enemy, Vector3 direction)
    {
        if (!Model.IsInteractable)
            return;

        enemy.ApplyDamage(Model.Damage, Model.IsCharacter);
        enemy.Push(direction);

        if (inspector.PushPower > 0)
            enemy.SinglePushToDirection(direction * inspector.PushPower);

        // Clears IsInteractable and ends the flight first; the enemy's own event comes second, the
        // order that BulletModel states.
        Model.CallTriggeredEvent();
        Model.CallZombieTriggeredEvent();
    }

    private void OnObstacleTriggered()
    {
        if (Model.IsInteractable)
            Model.CallTriggeredEvent();
    }
}
