/*
 * Redraws a bar and a label from the enemy manager's counts, once on enabling, which catches up
 * with kills made in the meantime, and again on each kill reported while enabled.
 */
namespace Game.MiniGame;

/// <summary>Shows how many kills are still needed to get away.</summary>
public sealed class KillCounter : Component
{
    [Authored] private readonly Image _bar = null!;
    [Authored] private readonly Label _label = null!;
    [Authored] private readonly LocalizationTextFormatToLocalizationText _kills = null!;

    [Inject] private readonly EnemyManager _enemyManager = null!;

    protected override void OnEnable()
    {
        _enemyManager.OnKill += Show;
        Show();
    }

    protected override void OnDisable() => _enemyManager.OnKill -= Show;

    private void Show()
    {
        // The cast keeps the fraction: 3 kills of 12 fill 0.25, where whole numbers would give 0.
        // The lower bound of 1 avoids a division by zero when the target is 0.
        _bar.Fill = (float)_enemyManager.KilledCount / Math.Max(_enemyManager.TargetKill, 1);
        _kills.Show(_label, _enemyManager.KilledCount, _enemyManager.TargetKill);
    }
}
