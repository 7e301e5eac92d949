/*
 * Writes the level that arrives with the model's event into the counter, through a localized
 * format, so the wording around the number follows the language.
 */
namespace Game.UI;

/// <summary>Shows the level that the turret will reach.</summary>
public sealed class LevelTurretUpgradeView : TurretUpgradeView
{
    [Authored] private readonly Label _levelCounter = null!;
    [Authored] private readonly LocalizationTextFormatObjects _localizationLevelText = null!;

    public override void OnSubscribeEvents() => Model.OnLevelSet += Show;

    public override void OnUnsubscribeEvents() => Model.OnLevelSet -= Show;

    private void Show(int level) => _localizationLevelText.SetupText(_levelCounter, level);
}
