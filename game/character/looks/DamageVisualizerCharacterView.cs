/*
 * Passes each amount of damage or healing that the model reports to one handler, by a separate
 * call for each kind. The handler is initialised in OnInitializing, which has to run before the
 * first amount arrives.
 */
namespace Game.Entity;

public sealed class DamageVisualizerCharacterView : CharacterView
{
    [Authored, FillsItself] private readonly DamageVisualizeHandler _damageHandler = null!;

    public override void OnInitializing() => _damageHandler.Initialize();

    public override void OnSubscribeEvents()
    {
        Model.OnDamageVisualize += OnDamageVisualize;
        Model.OnRecoveryVisualize += OnRecoveryVisualize;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnDamageVisualize -= OnDamageVisualize;
        Model.OnRecoveryVisualize -= OnRecoveryVisualize;
    }

    private void OnDamageVisualize(int damage) => _damageHandler.VisualizeDamage(damage);

    private void OnRecoveryVisualize(int value) => _damageHandler.VisualizeHealing(value);
}
