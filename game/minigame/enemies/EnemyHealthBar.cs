/*
 * Shows an enemy's remaining health, driven by the events of its IDamagable and read from its
 * stats holder.
 */
using Game.UI;

namespace Game.MiniGame;

/// <summary>Appears with the first hit, and vanishes at death.</summary>
public sealed class EnemyHealthBar : Component
{
    [Authored] private readonly Image _fillImage = null!;

    private IDamagable _damagable = null!;
    private BaseStatsHolder _statsHolder = null!;

    [Inject]
    public void Construct(IDamagable damagable, BaseStatsHolder statsHolder)
    {
        (_damagable, _statsHolder) = (damagable, statsHolder);
        // Subscribed here and not on enabling, because the bar is inactive until the first hit and
        // must still hear it.
        _damagable.OnDamage += OnDamage;
        _damagable.OnDeath += Hide;
        _fillImage.Fill = 1;
        Hide();
    }

    public void Hide() => Object.SetActive(false);

    protected override void OnDestroy()
    {
        _damagable.OnDamage -= OnDamage;
        _damagable.OnDeath -= Hide;
    }

    /// <summary>
    /// A deadly hit raises OnDamage before OnDeath, so Hide has the last word.
    /// </summary>
    private void OnDamage(DamageData data)
    {
        if (!Object.IsActive)
            Object.SetActiveWithAnimation();

        // With 25 of 100 health left, the fill is 0.25.
        _fillImage.Fill = _statsHolder.Health.Remap(0, _statsHolder.MaxHealth, 0, 1);
    }
}
