/*
 * Initializes the damage handler and passes on to it each amount of damage that the model reports
 * through OnDamageVisualize.
 */
namespace Game.Entity;

public sealed class DamageVisualizerEnemyView : GeneralEnemyView
{
    [Authored, FillsItself] private readonly DamageVisualizeHandler _damageHandler = null!;

    public override void OnInitializing() => _damageHandler.Initialize();

    public override void OnSubscribeEvents() => Model.OnDamageVisualize += OnDamageVisualize;

    private void OnDamageVisualize(int damage) => _damageHandler.VisualizeDamage(damage);
}
