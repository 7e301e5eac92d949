/*
 * Passes the authored amount to the injected level system, which decides what the experience
 * brings.
 */
namespace Game.UI;

public sealed class AddExperienceCheatButton : CheatButton
{
    [Authored] private readonly int _experienceValue;

    [Inject] private readonly ICharacterLevelSystem _characterLevelSystem = null!;

    protected override void Cheat() => _characterLevelSystem.AddExperience(_experienceValue);
}
