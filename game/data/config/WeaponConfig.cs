/*
 * Holds the weapon levels and hands their numbers to the content check for completeness.
 */
namespace Game.Config;

[Authored]
public sealed class WeaponConfig : Asset, IChecked
{
    public required LevelWeaponContainer LevelWeaponContainer { get; set; }

    void IChecked.Check(ContentCheck check) => check.HasAllLevels(LevelWeaponContainer.Levels, nameof(LevelWeaponContainer));
}
