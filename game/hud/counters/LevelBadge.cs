/*
 * Keeps level, experience and power on the badge in step with the character. Each enabling writes
 * the present figures without animation and starts listening; disabling stops it. A level-up
 * redraws through Show, while a power change also lets PowerCounter count from the old figure to
 * the new.
 */
using System.Globalization;
using Game.Events;

namespace Game.UI;

/// <summary>The character's level and power. It appears together with his first power.</summary>
public sealed class LevelBadge : Component
{
    [Authored] private readonly SceneObject _content = null!;
    [Authored] private readonly Label _level = null!;
    [Authored] private readonly Label _experience = null!;
    [Authored] private readonly Image _progress = null!;
    [Authored, FillsItself] private readonly PowerCounter _power = null!;

    [Inject] private readonly ICharacterLevelSystem _characterLevelSystem = null!;

    protected override void OnEnable()
    {
        EventHolder<CharacterEvents.OnPowerChanged>.AddListener(OnPowerChanged);
        EventHolder<CharacterEvents.OnLevelUp>.AddListener(OnLevelUp);
        _power.SetNumber(CharacterSaveHandler.GetPower);
        Show();
    }

    protected override void OnDisable()
    {
        EventHolder<CharacterEvents.OnPowerChanged>.RemoveListener(OnPowerChanged);
        EventHolder<CharacterEvents.OnLevelUp>.RemoveListener(OnLevelUp);
    }

    private void OnPowerChanged(CharacterEvents.OnPowerChanged e)
    {
        // Show comes first because the content is hidden until there is power, and the counter is
        // to count in view. Show reads the saved power, not the event, so the save must be written
        // before the event is raised.
        Show();
        _power.SetNumber(e.Previous, e.Current);
    }

    private void OnLevelUp(CharacterEvents.OnLevelUp e) => Show();

    private void Show()
    {
        var (gathered, target) = (_characterLevelSystem.CurrentExperience, _characterLevelSystem.TargetExperience);
        _content.SetActive(Vantrel.remoteConfig.IsLevelUpSystemAvailable && CharacterSaveHandler.GetPower > 0);
        _level.Text = _characterLevelSystem.CurrentLevel.ToText();
        _experience.Text = string.Create(CultureInfo.InvariantCulture, $"{gathered} / {target}");
        _progress.Fill = (float)gathered / target;
    }
}
