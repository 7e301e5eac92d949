/*
 * Declares bus messages about the character's state; the changes of power and gems carry the old
 * and new amounts, so a listener needn't remember the previous one.
 */
namespace Game.Events;

public static class CharacterEvents
{
    public sealed record OnDamaged;
    public sealed record OnCharacterHealthOver;
    public sealed record OnLevelUp;
    public sealed record OnPowerChanged(int Previous, int Current, float Delay);
    public sealed record OnGemsChanged(int Previous, int Current, float UpdateDelay);
    public sealed record StartToolMultiply;
    public sealed record CompleteToolMultiply;
    public sealed record StartWeaponMultiply;
    public sealed record CompleteWeaponMultiply;
}
