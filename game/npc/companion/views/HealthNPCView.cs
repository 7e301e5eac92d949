/*
 * Ties a companion's health bar, damage numbers and healing to the events of his model. Healing is
 * a repeating routine kept in _recovering: StartHealing begins it and Heal raises one healing
 * event a turn. StopHealing ends it at full health, on the stop event, when he goes out of action
 * and when the view unsubscribes.
 */
namespace Game.NPCs;

/// <summary>Shows a companion's health and the damage that he takes, and heals him step by step between waves.</summary>
public sealed class HealthNPCView(
    NPCModel model, NPCInspector inspector, LootableDamageTextController damageTextController, CoroutineHandler coroutineHandler)
    : NPCView<NPCModel>(model)
{
    private readonly HealthBar _healthBar = inspector.HealthBar;
    /// <summary>
    /// Null while no healing runs, which is how StartHealing tells that it may begin a loop.
    /// </summary>
    private Routine? _recovering;

    protected override void OnInitialized()
    {
        _healthBar.Init();
        _healthBar.Deactivate();
    }

    protected override void OnSubscribeEvents()
    {
        Model.OnDamaged += _healthBar.UpdateHealth;
        Model.OnHealing += _healthBar.RecoverHealth;
        Model.OnRecoverStart += OnOutOfAction;
        Model.OnUpgradeStart += OnOutOfAction;
        Model.OnRecoverComplete += _healthBar.Reset;
        Model.OnUpgradeComplete += _healthBar.Reset;
        Model.OnDamageVisualize += OnDamageVisualize;
        Model.OnStartHealing += StartHealing;
        Model.OnStopHealing += StopHealing;
    }

    protected override void OnUnsubscribeEvents()
    {
        Model.OnDamaged -= _healthBar.UpdateHealth;
        Model.OnHealing -= _healthBar.RecoverHealth;
        Model.OnRecoverStart -= OnOutOfAction;
        Model.OnUpgradeStart -= OnOutOfAction;
        Model.OnRecoverComplete -= _healthBar.Reset;
        Model.OnUpgradeComplete -= _healthBar.Reset;
        Model.OnDamageVisualize -= OnDamageVisualize;
        Model.OnStartHealing -= StartHealing;
        Model.OnStopHealing -= StopHealing;
        // The loop does not hang on the events above, so it has to be ended here or it would go on
        // healing.
        StopHealing();
    }

    /// <summary>Recovery and training both end with full health, and their timer takes the place of the bar.</summary>
    private void OnOutOfAction()
    {
        StopHealing();
        _healthBar.SmoothDeactivate();
    }

    private void OnDamageVisualize(int damage) => damageTextController.DamageVisualize(damage, inspector.DamagePoint.Position);

    /// <summary>
    /// A second start event leaves a running loop alone. HealingFrequency is read only when a loop
    /// begins, so a new value counts from the next start.
    /// </summary>
    private void StartHealing() => _recovering ??= coroutineHandler.LoopCoroutine(Model.UpgradeData.HealingFrequency, Heal);

    private void Heal()
    {
        // With a maximum of 100 he is healed at 99, and the loop ends at 100.
        if (Model.CurrentHealth < Model.UpgradeData.Health)
            Model.CallHealingEvent();
        else
            StopHealing();
    }

    private void StopHealing()
    {
        coroutineHandler.KillCoroutine(_recovering);
        _recovering = null;
    }
}
