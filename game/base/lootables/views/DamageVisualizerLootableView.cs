/*
 * Passes the model's two damage events on to the shared text controller, adding the world position
 * of an authored point. A blow raises either the ordinary or the critical event, so it yields one
 * number.
 */
namespace Game.Entity;

/// <summary>Shows each blow's damage as a floating number.</summary>
public sealed class DamageVisualizerLootableView : LootableView
{
    [Authored] private readonly Transform _damageVisulizationPoint = null!;
    [Inject] private readonly LootableDamageTextController _damageTextController = null!;

    public override void OnSubscribeEvents()
    {
        Model.OnDamageVisualize += OnDamageVisualize;
        Model.OnCritDamageVisualize += OnCritDamageVisualize;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnDamageVisualize -= OnDamageVisualize;
        Model.OnCritDamageVisualize -= OnCritDamageVisualize;
    }

    /// <summary>
    /// The model passes the blow's full damage, not the health lost: 50 damage against 20 health
    /// arrives here as 50.
    /// </summary>
    private void OnDamageVisualize(int damage) => _damageTextController.DamageVisualize(damage, _damageVisulizationPoint.Position);

    private void OnCritDamageVisualize(int damage) => _damageTextController.CritDamageVisualize(damage, _damageVisulizationPoint.Position);
}
