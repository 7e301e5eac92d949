/*
 * Fills a card's level text and its two stat bars each time the model announces new data. The bars
 * use the X values of damage and speed; the subclass for advertised cards adds the Y values by
 * overriding OnProgressBarSet, which needs no subscription of its own because the delegate calls
 * the override.
 */
namespace Game.UI;

/// <summary>Shows the kind's level and its bars of damage and speed. Where it has none, its summary takes their room.</summary>
public class StatsTurretBuyButtonView : TurretBuyButtonView
{
    /// <summary>
    /// Turns percent into the fill of a bar: a damage of 45 gives 0.45.
    /// </summary>
    protected const float PerCent = 0.01f;

    [Authored] private readonly Label _levelCounter = null!;
    [Authored] private readonly LocalizationTextFormatObjects _localizationLevelText = null!;
    [Authored] private readonly SceneObject _damage = null!;
    [Authored] private readonly SceneObject _speed = null!;
    [Authored] private readonly Image _damageProgressBar = null!;
    [Authored] private readonly Image _speedProgressBar = null!;

    public override void OnSubscribeEvents() => Model.OnProgressBarSet += OnProgressBarSet;

    public override void OnUnsubscribeEvents() => Model.OnProgressBarSet -= OnProgressBarSet;

    protected virtual void OnProgressBarSet(BaseTurretData data)
    {
        // A stat of zero or less hides its whole block, not just the bar.
        _damage.SetActive(data.Damage.X > 0);
        _speed.SetActive(data.Speed.X > 0);
        _damageProgressBar.Fill = data.Damage.X * PerCent;
        _speedProgressBar.Fill = data.Speed.X * PerCent;
        _localizationLevelText.SetupText(_levelCounter, data.Level);
    }
}
