/*
 * Writes the old name and level as soon as the model is initialized, then starts pumps whose
 * callbacks write the new ones. The level is pumped on each upgrade, the name only if the type of
 * weapon changes.
 */
namespace Game.UI;

/// <summary>Pumps the level to the new number, and the name to that of a new type of weapon.</summary>
public sealed class HeadlineWeaponProgressUIView(WeaponProgressUIModel model, WeaponProgressInspector inspector)
    : WeaponProgressUIView(model)
{
    private const float LevelAfterNameSeconds = 0.5f;

    protected override void OnSubscribeEvents() => Model.OnInitialize += OnInitialize;

    protected override void OnUnsubscribeEvents() => Model.OnInitialize -= OnInitialize;

    private void OnInitialize(WeaponData current, WeaponData next, bool isNewWeaponType)
    {
        var (pump, delay) = (inspector.HeadlinePump, inspector.HeadlinesAnimationDelay);
        SetName(current);
        SetLevel(current);
        // With a delay of 1 second the name's pump is due at 1 and the level's at 1.5, even when
        // the name stays.
        pump.Play(inspector.HeadlineLevel, delay + LevelAfterNameSeconds, isFlashing: true, () => SetLevel(next));

        if (isNewWeaponType)
            pump.Play(inspector.HeadlineName, delay, isFlashing: false, () => SetName(next));
    }

    /// <summary>
    /// A weapon without this text leaves the label as it was.
    /// </summary>
    private void SetName(WeaponData weapon) => weapon.LocalizationUpgradeText?.SetupText(inspector.HeadlineName);

    private void SetLevel(WeaponData weapon) => inspector.LocalizationLevelText.Show(inspector.HeadlineLevel, weapon.Level);
}
