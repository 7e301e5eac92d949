/*
 * Each press asks the injected level system for a single LevelUp.
 */
namespace Game.UI;

public sealed class LevelUpCheatButton : CheatButton
{
    [Inject] private readonly ICharacterLevelSystem _characterLevelSystem = null!;

    protected override void Cheat() => _characterLevelSystem.LevelUp();
}
