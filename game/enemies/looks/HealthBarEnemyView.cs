/*
 * Keeps an enemy's health bar in step with its model. Each change of health shows the bar for a
 * while, and both initialization and death fade it out.
 */
namespace Game.Entity;

/// <summary>The health bar over an enemy.</summary>
public sealed class EnemiesHealthBar : BaseHealthBar;

public sealed class HealthBarEnemyView : GeneralEnemyView
{
    [Authored, FillsItself] private readonly EnemiesHealthBar _healthBar = null!;

    public override void OnSubscribeEvents()
    {
        Model.OnHealthInit += OnHealthInit;
        Model.OnHealthUpdate += OnHealthUpdate;
        Model.OnDead += _healthBar.SmoothDeactivate;
    }

    private void OnHealthInit()
    {
        // Restored before it fades, so the bar doesn't keep the values of before.
        _healthBar.Restore();
        _healthBar.SmoothDeactivate();
    }

    private void OnHealthUpdate(int maxHealth, int currentHealth)
    {
        // Turns the percentage into a share of the maximum, which both updates below take.
        var share = CalculatorHandler.GetPercentage(currentHealth, maxHealth) / 100;
        _healthBar.ActivateTemporary();
        _healthBar.UpdateHealthValue(share);
        _healthBar.DelayedUpdateDamageValue(share);
    }
}
