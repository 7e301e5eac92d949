/*
 * Lets workshop code written over IUpgrades work on the gun without naming it. Nothing is kept
 * here: phase and seconds left live in CharacterSaveHandler, levels come from GameConfig, and the
 * gun's own perk methods adjust price and duration.
 */
namespace Game.Data;

/// <summary>The levels of the gun, as its workshop sees them.</summary>
public sealed class WeaponUpgrades : IUpgrades
{
    public static string SkipPlacement => VantrelConfig.REW_SKIP_WEAPON_UPGRADE;

    public static UpgradeProgressType Progression
    {
        get => CharacterSaveHandler.WeaponProgression;
        set => CharacterSaveHandler.SetWeaponProgressType(value);
    }

    public static int LeftDuration
    {
        get => CharacterSaveHandler.WeaponLeftDuration;
        set => CharacterSaveHandler.SetWeaponTargetDuration(value);
    }

    /// <summary>
    /// Looks up the level after the saved one, so level 1 asks for level 2. When the container has
    /// no such level, the result is null.
    /// </summary>
    public static BaseUpgradeData? Next =>
        GameConfig.Instance.Weapon.LevelWeaponContainer.TryGetWeaponBy(CharacterSaveHandler.WeaponLevel + 1, out var next) ? next : null;

    public static List<ResourceCapacity> Price(BaseUpgradeData level, IPerkBonusProvider perks) => perks.ModifyGunPriceByPerks(level.Resources);

    public static TimeSpan Duration(BaseUpgradeData level, IPerkBonusProvider perks) => perks.ModifyGunCraftingSpeedByPerks(level.Duration);
}
