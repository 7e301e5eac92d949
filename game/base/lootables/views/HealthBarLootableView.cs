/*
 * Takes a bar from the pool at a blow, shows the health before and after it, and returns the bar
 * once it reports its deactivation. While _healthBar is set, further blows reuse that bar; while
 * it is null, the next blow tries to borrow one.
 */
using Game.Events;

namespace Game.Entity;

/// <summary>Borrows a health bar for as long as the object is being struck.</summary>
public sealed class HealthBarLootableView : LootableView
{
    [Inject] private readonly LootablesHBPoolObject _lootableHBPool = null!;

    private LootableHealthBar? _healthBar;

    public override void OnSubscribeEvents()
    {
        Model.OnDamaged += OnDamaged;
        Model.OnHealthOver += OnHealthOver;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnDamaged -= OnDamaged;
        Model.OnHealthOver -= OnHealthOver;
    }

    private void OnDamaged(int previousHealth)
    {
        if (_healthBar is not null)
            _healthBar.RestoreDeactivation();
        else if (!TryBorrow(previousHealth))
            return;

        _healthBar!.UpdateHealthValue(Share(Model.CurrentHealth));
        _healthBar.DelayedUpdateDamageValue(Share(Model.CurrentHealth));
    }

    private void OnHealthOver() => _healthBar?.Deactivate();

    private bool TryBorrow(int health)
    {
        // If the pool gives none, this blow goes without a bar and the field stays null, so the
        // next blow tries again.
        if ((_healthBar = _lootableHBPool.GetPooledObject()) is null)
            return false;

        _healthBar.ActivateTemporary();
        _healthBar.OnDeactivated += GiveBack;
        EventHolder<LootableEvents.OnHealthBarSet>.CallEvent(new(Transform.Position, _healthBar));
        // Starts from the health before the blow, so the update that follows shows the loss: from
        // 100 to 70 of 100, the bar is set to 1 and then updated to 0.7.
        _healthBar.SetHealth(Share(health));
        return true;
    }

    private void GiveBack()
    {
        var healthBar = _healthBar!;
        _healthBar = null;
        // Without this, the bar's next borrower would also trigger this view when the bar
        // deactivates.
        healthBar.OnDeactivated -= GiveBack;
        healthBar.RemoveAnchor();
        _lootableHBPool.SetPooledObject(healthBar);
    }

    private float Share(int health) => CalculatorHandler.GetPercentage(health, Model.Data.Health) / 100;
}
